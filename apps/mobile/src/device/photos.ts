import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { photoWantedFor, removePhoto, setPhotoWantedFor } from './photo-files';

export type Photo = {
  readonly uri: string;
  /** The bytes of the JPEG. */
  readonly base64: string;
};

type Answer<Taken> =
  | { readonly status: 'taken'; readonly photo: Taken }
  | { readonly status: 'cancelled' | 'refused' | 'failed' };

export type PhotoAnswer = Answer<Photo>;

/** A picture as the phone's gallery gives it. It lies in the cache until `removePhoto`. */
export type PickedAnswer = Answer<{ readonly uri: string }>;

export type PhotoSize = {
  /** In pixels. */
  readonly longestSide: number;
  /** 0 to 1: what the camera keeps, and what the JPEG keeps. */
  readonly quality: number;
  readonly compress: number;
};

/** The server takes no more. */
const LONGEST_BASE64 = 4_194_304;

// Each photo is taken for a purpose. When Android has ended the app meanwhile, the photo goes to who asks with the same
// one: a picture of the body must not end up in a scan of a meal.

/** One photo, from the camera or from the user's own, as small as is asked. */
export const takePhoto = (
  purpose: string,
  from: 'camera' | 'library',
  size: PhotoSize,
): Promise<PhotoAnswer> =>
  answered(async () => {
    if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return { status: 'refused' };
    return small(await launched(purpose, from, size.quality), size);
  });

/** The photo that was taken when Android ended the app meanwhile. */
export const pendingPhoto = (purpose: string, size: PhotoSize): Promise<PhotoAnswer> =>
  answered(async () => small(await pending(purpose), size));

/** One of the user's own pictures as it is, but for the quality, from 0 to 1. */
export const pickPicture = (purpose: string, quality: number): Promise<PickedAnswer> =>
  answered(async () => picked(await launched(purpose, 'library', quality)));

/** The picture that was picked when Android ended the app meanwhile. */
export const pendingPicture = (purpose: string): Promise<PickedAnswer> =>
  answered(async () => picked(await pending(purpose)));

async function answered<Taken>(ask: () => Promise<Answer<Taken>>): Promise<Answer<Taken>> {
  try {
    return await ask();
  } catch {
    return { status: 'failed' };
  }
}

async function launched(
  purpose: string,
  from: 'camera' | 'library',
  quality: number,
): Promise<ImagePickerAsset | undefined> {
  const open = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  setPhotoWantedFor(purpose);
  try {
    return firstOf(await open({ mediaTypes: ['images'], quality, exif: false }));
  } finally {
    setPhotoWantedFor(undefined);
  }
}

async function pending(purpose: string): Promise<ImagePickerAsset | undefined> {
  if (photoWantedFor() !== purpose) return undefined;
  setPhotoWantedFor(undefined);
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? firstOf(result) : undefined;
}

const firstOf = ({ assets }: ImagePickerResult): ImagePickerAsset | undefined => assets?.[0];

const picked = (asset: ImagePickerAsset | undefined): PickedAnswer =>
  asset ? { status: 'taken', photo: { uri: asset.uri } } : { status: 'cancelled' };

async function small(asset: ImagePickerAsset | undefined, size: PhotoSize): Promise<PhotoAnswer> {
  if (!asset) return { status: 'cancelled' };
  const jpeg = await smallJpeg(asset, size).catch(() => undefined);
  if (asset.uri !== jpeg?.uri) await removePhoto(asset.uri);
  if (!jpeg) return { status: 'failed' };
  const { uri, base64 } = jpeg;
  if (base64 && base64.length <= LONGEST_BASE64) return { status: 'taken', photo: { uri, base64 } };
  await removePhoto(uri);
  return { status: 'failed' };
}

async function smallJpeg({ uri, width, height }: ImagePickerAsset, { longestSide, compress }: PhotoSize) {
  const context = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > longestSide) {
    context.resize(width >= height ? { width: longestSide } : { height: longestSide });
  }
  const image = await context.renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress, base64: true });
}
