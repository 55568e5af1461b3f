import { PICTURE_FILES } from './picture-files.generated';

/** What an image view is given to show a picture that comes with the app. */
export type PictureSource = number | { readonly uri: string };

/** Finds a built-in picture by its name. A phone loads it when it is first asked for. */
export const builtInPictureSource = (name: string): PictureSource | undefined => PICTURE_FILES[name]?.();
