import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { cameraFile, photoWantedFor, pickedFiles, removePhoto, setPhotoWantedFor } from './photo-files';

// Whatever is picked is picked for a purpose. When Android has ended the app meanwhile, it goes to who asks with the
// same one: a picture of the body must not end up in a scan of a meal.

/** What the user took or chose; nothing when they went back. */
export async function pick(
  purpose: string,
  from: 'camera' | 'library',
  options: ImagePickerOptions,
): Promise<readonly ImagePickerAsset[]> {
  const open = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  setPhotoWantedFor(purpose);
  try {
    return (await open({ exif: false, ...options })).assets ?? [];
  } finally {
    setPhotoWantedFor(undefined);
  }
}

/** What the user took or chose while Android ended the app. */
export async function pendingPick(purpose: string): Promise<readonly ImagePickerAsset[]> {
  if (photoWantedFor() !== purpose) return [];
  setPhotoWantedFor(undefined);
  const result = await getPendingResultAsync();
  const assets = (result && 'assets' in result && result.assets) || takenByCamera();
  // These are copies: what the camera wrote itself lies beside them.
  const copies = new Set(assets.map(fileName));
  for (const uri of pickedFiles()) if (!copies.has(fileName({ uri }))) await removePhoto(uri);
  return assets;
}

/** Its size isn't known. */
function takenByCamera(): ImagePickerAsset[] {
  const uri = cameraFile();
  return uri ? [{ uri, width: 0, height: 0, type: uri.endsWith('.mp4') ? 'video' : 'image' }] : [];
}

const fileName = ({ uri }: { readonly uri: string }): string => uri.slice(uri.lastIndexOf('/') + 1);
