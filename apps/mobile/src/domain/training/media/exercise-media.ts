import type { BuiltInPicture } from './built-in-picture';
import type { LicensedDrawing } from './licensed-drawing';
import { LICENSED_DRAWINGS } from './tables/licensed.generated';

/** Pictures of others, shown under their licence: title, author, licence and a link go with them. */
export type LicensedMedia = {
  /** The start. */
  readonly thumbnail: BuiltInPicture;
  /** The end, small: tells exercises apart in a list, where many begin alike. */
  readonly small: BuiltInPicture;
  readonly animation?: BuiltInPicture;
  readonly second?: BuiltInPicture;
  /** The positions in order. */
  readonly frames?: readonly BuiltInPicture[];
  readonly author: string;
  readonly license: string;
  readonly source: string;
  readonly sourceTitle: string;
  /** The pictures show a relative, with other kit or in another position. */
  readonly similar?: true;
};

/** The licensed pictures of an exercise, by its id. */
export const EXERCISE_MEDIA: Readonly<Record<string, LicensedMedia>> = Object.fromEntries(
  LICENSED_DRAWINGS.flatMap((drawing) => {
    const [, , fits, similar] = drawing;
    const media = mediaOf(drawing);
    const relative: LicensedMedia = { ...media, similar: true };
    return [
      ...fits.map((exerciseId) => [exerciseId, media] as const),
      ...similar.map((exerciseId) => [exerciseId, relative] as const),
    ];
  }),
);

function mediaOf([num, title]: LicensedDrawing): LicensedMedia {
  const picture = (name: string): BuiltInPicture => ({ builtIn: `licensed/everkinetic_${num}_${name}` });
  const [start, end] = [picture('start'), picture('end')];
  return {
    thumbnail: start,
    small: picture('small'),
    second: end,
    frames: [start, end],
    author: 'Greg Priday / Everkinetic',
    license: 'CC-BY-SA-4.0',
    source: 'https://github.com/everkinetic/data',
    sourceTitle: title,
  };
}
