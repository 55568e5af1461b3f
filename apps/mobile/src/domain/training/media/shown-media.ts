import { MEDIA_BASE_URL } from '../../../device/build-settings';
import type { BuiltInPicture } from './built-in-picture';
import type { ResolvedV3Media } from './create-v3-resolver';
import { EXERCISE_MEDIA, type LicensedMedia } from './exercise-media';
import { BUNDLED_CORE_MOTION, KELTO_MEDIA } from './kelto-media';
import { preferLicensedMedia } from './prefer-licensed-media';
import { hasV3Media } from './resolve-v3-media';

/** The app's own pictures of an exercise. */
export type OwnMedia = {
  readonly thumb: BuiltInPicture;
  readonly still: BuiltInPicture | string;
  /** The clip, if it is on the phone: its address, or a number for one that comes with the app. */
  readonly motion: string | number | undefined;
  readonly similar: boolean;
};

/** What an exercise is shown by: one of the two, or nothing. */
export type ShownMedia = { readonly own?: OwnMedia; readonly licensed?: LicensedMedia };

/** Chooses among all the pictures of an exercise, given those of the newest set. */
export function shownMedia(
  exerciseId: string,
  v3: ResolvedV3Media | undefined,
  hasClipFailed = false,
): ShownMedia {
  if (v3) return { own: { ...v3, still: v3.still ?? v3.thumb } };

  const kelto = KELTO_MEDIA[exerciseId];
  const motion = BUNDLED_CORE_MOTION[exerciseId];
  const licensed = EXERCISE_MEDIA[exerciseId];
  const prefersLicensed = preferLicensedMedia({
    bundledAnimation: licensed?.animation !== undefined,
    bundledPositions: licensed !== undefined && positionsOf(licensed).length > 0,
    bundledKeltoMotion: motion !== undefined,
    kelto: kelto !== undefined,
    remoteConfigured: MEDIA_BASE_URL.trim() !== '',
    remoteFailed: hasClipFailed,
  });
  if (kelto && !prefersLicensed) return { own: { ...kelto, motion } };
  return licensed ? { licensed } : {};
}

/** The positions of a licensed exercise in order; none when it has a single picture. */
export const positionsOf = ({ frames, thumbnail, second }: LicensedMedia): readonly BuiltInPicture[] =>
  frames ?? (second ? [thumbnail, second] : []);

/** Reads the long lists of pictures ahead of the first one that is shown. */
export function readMediaLists(): void {
  hasExerciseMedia('');
}

export const hasExerciseMedia = (exerciseId: string): boolean =>
  hasV3Media(exerciseId) || KELTO_MEDIA[exerciseId] !== undefined || EXERCISE_MEDIA[exerciseId] !== undefined;
