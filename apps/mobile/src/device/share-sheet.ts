import { Share, type View } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';
import { sharePngFile } from './share-file';

/** Offers a view, as it is drawn, to the phone's other apps. */
export async function shareViewAsPng(view: View, name: string): Promise<void> {
  const picture = await captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' });
  try {
    if (!(await sharePngFile(`${name}.png`, picture))) throw new Error('This phone shares no files');
  } finally {
    releaseCapture(picture);
  }
}

export async function shareText(message: string): Promise<void> {
  await Share.share({ message });
}
