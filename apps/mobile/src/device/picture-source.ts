import { PICTURE_FILES } from './picture-files.generated';

/** What an image view takes for a built-in picture. A phone loads each one when it is first asked for. */
export const builtInPictureSource = (name: string): number | undefined => PICTURE_FILES[name]?.();
