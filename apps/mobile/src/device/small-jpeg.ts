import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { removePhoto } from './photo-files';

/** A JPEG in a file of the cache. It lies there until `removePhoto`. */
export type Photo = {
  readonly uri: string;
  /** The bytes of the JPEG. */
  readonly base64: string;
};

export type JpegSize = {
  /** In pixels. */
  readonly longestSide: number;
  /** 0 to 1: what the JPEG keeps. */
  readonly compress: number;
};

export type LargePicture = {
  /** Its address, or what a video player gave. */
  readonly source: Parameters<typeof ImageManipulator.manipulate>[0];
  readonly width: number;
  readonly height: number;
};

/** A copy that is no larger than asked. Undefined when its bytes can't be read. */
export async function smallJpeg(
  { source, width, height }: LargePicture,
  { longestSide, compress }: JpegSize,
): Promise<Photo | undefined> {
  const context = ImageManipulator.manipulate(source);
  if (Math.max(width, height) > longestSide) {
    context.resize(width >= height ? { width: longestSide } : { height: longestSide });
  }
  const image = await context.renderAsync();
  const { uri, base64 } = await image.saveAsync({ format: SaveFormat.JPEG, compress, base64: true });
  // Else several large pictures in a row stay in memory together.
  context.release();
  image.release();
  if (base64) return { uri, base64 };
  await removePhoto(uri);
  return undefined;
}

/** Likewise, of a picture whose size isn't known. */
export async function smallCopy(uri: string, size: JpegSize): Promise<Photo | undefined> {
  const picture = ImageManipulator.manipulate(uri);
  const source = await picture.renderAsync();
  try {
    return await smallJpeg({ source, width: source.width, height: source.height }, size);
  } finally {
    picture.release();
    source.release();
  }
}
