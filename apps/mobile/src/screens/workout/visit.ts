import type { RemovedExercise } from '../../domain/workout/live/change-exercise';
import type { Shortening } from '../../domain/workout/live/shorten-workout';
import type { FeedbackAnswer } from '../../domain/workout/live/swap-reasons';
import type { OpenSheet } from './open-sheet';

/** What the workout's screen holds while it is open, and forgets when it closes. */
export type Visit = {
  readonly sheet: OpenSheet | undefined;
  /** A short answer to what the user just did; a tap takes it away. */
  readonly message: string;
  /** The last exercise that was taken out, the last sets, and what a shorter workout left out: each can come back. */
  readonly removed: RemovedExercise | undefined;
  readonly setsGone: { readonly ids: readonly string[]; readonly how: 'skipped' | 'deleted' } | undefined;
  readonly shortening: Shortening | undefined;
  readonly answers: Readonly<Record<string, FeedbackAnswer>>;
  /** The fields for the effort of a set, once the user has opened or closed them. */
  readonly showEffort: boolean | undefined;
  /** Finished exercises, and finished warm-ups, that the user opened again. */
  readonly openedExercises: ReadonlySet<string>;
  readonly openedWarmups: ReadonlySet<string>;
  /** The phrase to log by; undefined while that field is closed. */
  readonly phrase: string | undefined;
};

export const NEW_VISIT: Visit = Object.freeze({
  sheet: undefined,
  message: '',
  removed: undefined,
  setsGone: undefined,
  shortening: undefined,
  answers: {},
  showEffort: undefined,
  openedExercises: new Set<string>(),
  openedWarmups: new Set<string>(),
  phrase: undefined,
});
