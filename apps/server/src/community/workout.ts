import type { LocalizedText } from '@velmo/contracts';

export type Workout = {
  readonly title: LocalizedText;
  readonly completedAt: string;
  /** The day on which it began where the user was. */
  readonly localDate: string;
};

export const trainingDays = (workouts: readonly Workout[]): number =>
  new Set(workouts.map(({ localDate }) => localDate)).size;
