import type { BuiltInPicture } from './built-in-picture';

export const KELTO_MEDIA_VERSION = 'v2';

export type KeltoMedia = {
  readonly still: BuiltInPicture;
  readonly thumb: BuiltInPicture;
  /** Where the clip once lay on the media host. */
  readonly video: string;
  readonly similar: true;
};

/** The set before this one, by exercise: all of it was drawn anew since. */
export const KELTO_MEDIA: Readonly<Record<string, KeltoMedia>> = Object.freeze({});

/** Clips that come with the app, by exercise: none yet. */
export const BUNDLED_CORE_MOTION: Readonly<Record<string, number>> = Object.freeze({});
