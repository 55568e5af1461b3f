import { MEDIA_SET, RESEMBLES, SHOWN_BY } from './tables/media-set.generated';

export type MediaRow = {
  /** The media key. */
  readonly spec: string;
  /** The pictures show a relative, with other kit or in another position. */
  readonly similar?: true;
};

/** Which demonstration an exercise has, by exercise id. */
export const KELTO_V3_ROWS: Readonly<Record<string, MediaRow>> = Object.fromEntries<MediaRow>([
  ...MEDIA_SET.map(([key]) => [key, { spec: key }] as const),
  ...SHOWN_BY.map(([exerciseId, spec]) => [exerciseId, { spec }] as const),
  ...RESEMBLES.map(([exerciseId, spec]) => [exerciseId, { spec, similar: true }] as const),
]);
