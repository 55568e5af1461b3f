import * as Sharing from 'expo-sharing';
import { Share, type View } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';

/**
 * Offers a view, as it is drawn, to the phone's other apps. The picture is deleted when this ends, however it ends; one
 * that a crash left behind goes at the next start.
 */
export async function shareViewAsPng(view: View, _name: string): Promise<void> {
  if (!(await Sharing.isAvailableAsync())) throw new Error('This phone shares no files');
  const picture = await captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' });
  try {
    await Sharing.shareAsync(picture, { mimeType: 'image/png' });
  } finally {
    releaseCapture(picture);
  }
}

export async function shareText(message: string): Promise<void> {
  await Share.share({ message });
}
