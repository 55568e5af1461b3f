import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { removePhoto } from './photo-files';

export type Photo = {
  readonly uri: string;
  /** The bytes of the JPEG. */
  readonly base64: string;
};

export type PhotoAnswer =
  | { readonly status: 'taken'; readonly photo: Photo }
  | { readonly status: 'cancelled' | 'refused' | 'failed' };

export type PhotoSize = {
  /** In pixels. */
  readonly longestSide: number;
  /** 0 to 1: what the camera keeps, and what the JPEG keeps. */
  readonly quality: number;
  readonly compress: number;
};

/** The server takes no more. */
const LONGEST_BASE64 = 4_194_304;

/** One photo, from the camera or from the user's own, as small as is asked. */
export async function takePhoto(from: 'camera' | 'library', size: PhotoSize): Promise<PhotoAnswer> {
  try {
    if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return { status: 'refused' };
    const open = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    return await answerOf(await open({ mediaTypes: ['images'], quality: size.quality, exif: false }), size);
  } catch {
    return { status: 'failed' };
  }
}

/** The photo that was taken when Android ended the app meanwhile. */
export async function pendingPhoto(size: PhotoSize): Promise<PhotoAnswer> {
  try {
    const result = await getPendingResultAsync();
    return result && 'assets' in result ? await answerOf(result, size) : { status: 'cancelled' };
  } catch {
    return { status: 'failed' };
  }
}

async function answerOf({ assets }: ImagePickerResult, size: PhotoSize): Promise<PhotoAnswer> {
  const [asset] = assets ?? [];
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
