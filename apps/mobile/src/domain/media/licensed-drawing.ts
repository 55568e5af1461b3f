import type { BuiltInPicture } from './built-in-picture';

/** A drawing of the source, with the exercises that it shows and those that it only resembles. */
export type LicensedDrawing = {
  readonly start: BuiltInPicture;
  readonly end: BuiltInPicture;
  readonly small: BuiltInPicture;
  readonly title: string;
  readonly fits: readonly string[];
  readonly similar: readonly string[];
};
