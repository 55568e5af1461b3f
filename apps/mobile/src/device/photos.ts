import { type ImagePickerAsset, requestCameraPermissionsAsync } from 'expo-image-picker';
import { closeAddress, openAddress } from './files';
import { pickedFiles, removePhoto } from './photo-files';
import { pendingPick, pick } from './picker';
import { type JpegSize, type Photo, smallCopy, smallJpeg } from './small-jpeg';

export type { Photo };

type Answer<Taken> =
  | { readonly status: 'taken'; readonly photo: Taken }
  | { readonly status: 'cancelled' | 'refused' | 'failed' };

export type PhotoAnswer = Answer<Photo>;

/** A picture as the phone's gallery gives it. It lies in the cache until `removePhoto`. */
export type PickedAnswer = Answer<{ readonly uri: string }>;

export type PhotoSize = JpegSize & {
  /** 0 to 1: what the camera keeps. */
  readonly quality: number;
  /** The user may cut the photo first. */
  readonly canCrop?: true;
};

/** The server takes no more. */
const LONGEST_BASE64 = 4_194_304;

/** One photo, from the camera or from the user's own, as small as is asked. */
export const takePhoto = (
  purpose: string,
  from: 'camera' | 'library',
  size: PhotoSize,
): Promise<PhotoAnswer> =>
  answered(async () => {
    if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return { status: 'refused' };
    const others = pickedFiles();
    const photo = await small(await pick(purpose, from, picture(size.quality, size.canCrop)), size);
    // Cutting a photo leaves a copy that the picker doesn't tell of.
    for (const uri of pickedFiles()) if (!others.includes(uri)) await removePhoto(uri);
    return photo;
  });

/** The photo that was taken when Android ended the app meanwhile. */
export const pendingPhoto = (purpose: string, size: PhotoSize): Promise<PhotoAnswer> =>
  answered(async () => small(await pendingPick(purpose), size));

/** One of the user's own pictures as it is, but for the quality, from 0 to 1. */
export const pickPicture = (purpose: string, quality: number): Promise<PickedAnswer> =>
  answered(async () => picked(await pick(purpose, 'library', picture(quality))));

/** The picture that was picked when Android ended the app meanwhile. */
export const pendingPicture = (purpose: string): Promise<PickedAnswer> =>
  answered(async () => picked(await pendingPick(purpose)));

/** A copy of a photo that the app keeps among its documents. It lies in the cache until `removePhoto`. */
export async function copyOfPhoto(path: string, size: JpegSize): Promise<Photo | undefined> {
  const address = await openAddress(path);
  try {
    return await smallCopy(address, size);
  } finally {
    closeAddress(address);
  }
}

const picture = (quality: number, allowsEditing = false) => ({
  mediaTypes: ['images' as const],
  quality,
  allowsEditing,
});

async function answered<Taken>(ask: () => Promise<Answer<Taken>>): Promise<Answer<Taken>> {
  try {
    return await ask();
  } catch {
    return { status: 'failed' };
  }
}

const picked = ([asset]: readonly ImagePickerAsset[]): PickedAnswer =>
  asset ? { status: 'taken', photo: { uri: asset.uri } } : { status: 'cancelled' };

async function small([asset]: readonly ImagePickerAsset[], size: PhotoSize): Promise<PhotoAnswer> {
  if (!asset) return { status: 'cancelled' };
  const { uri, width, height } = asset;
  const taken = width > 0 ? smallJpeg({ source: uri, width, height }, size) : smallCopy(uri, size);
  const photo = await taken.catch(() => undefined);
  if (uri !== photo?.uri) await removePhoto(uri);
  if (!photo) return { status: 'failed' };
  if (photo.base64.length <= LONGEST_BASE64) return { status: 'taken', photo };
  await removePhoto(photo.uri);
  return { status: 'failed' };
}
