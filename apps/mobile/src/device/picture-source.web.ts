import type { PictureSource } from './picture-source';

/** A browser gets the folder of pictures as it is. */
export const builtInPictureSource = (name: string): PictureSource => ({ uri: `/pictures/${name}.webp` });
