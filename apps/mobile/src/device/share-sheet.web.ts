import type { View } from 'react-native';
import { saveFile } from './share-file.web';

/** The width that stories have. */
const PICTURE_WIDTH = 1080;

/** Where a browser can't share pictures, it saves this one among the user's downloads. */
export async function shareViewAsPng(view: View, name: string): Promise<void> {
  const { toBlob } = await import('html-to-image');
  const element = view as unknown as HTMLElement;
  const picture = await toBlob(element, { pixelRatio: PICTURE_WIDTH / element.offsetWidth });
  if (!picture) throw new Error('The browser drew no picture');
  const files = [new File([picture], `${name}.png`, { type: 'image/png' })];
  if (navigator.canShare?.({ files })) await untilClosed(navigator.share({ files }));
  else saveFile(`${name}.png`, picture);
}

export async function shareText(text: string): Promise<void> {
  if (!('share' in navigator)) throw new Error('This browser shares nothing');
  await untilClosed(navigator.share({ text }));
}

/** Who closes the sheet has changed their mind; nothing went wrong. */
async function untilClosed(sharing: Promise<void>): Promise<void> {
  try {
    await sharing;
  } catch (error) {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
}
