import type { LocalizedText } from '@velmo/contracts';

/** What an exercise is called in Egypt, and the names that it had when that was settled. */
export type ExerciseNameRow = {
  readonly source: LocalizedText;
  readonly ar: string;
  /** The source name as it stands, one written by hand, or one made from the source name. */
  readonly method: 'source' | 'authored' | 'composed';
  readonly review: 'pending';
};

/** By exercise id. */
export type ExerciseNameRows = Readonly<Record<string, ExerciseNameRow>>;
