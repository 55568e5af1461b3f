import type { LocalizedText } from '@velmo/contracts';

export type Workout = {
  readonly title: LocalizedText;
  readonly completedAt: string;
  /** The day on which it began where the user was. */
  readonly localDate: string;
};

/**
 * The days on which somebody trained within so many. These begin and end within a day, and so touch one more; a phone may
 * have sent any.
 */
export const trainingDays = (workouts: readonly Workout[], withinDays: number): number =>
  Math.min(withinDays, new Set(workouts.map(({ localDate }) => localDate)).size);
