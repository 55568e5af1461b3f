export type Workout = {
  readonly title: string;
  readonly completedAt: string;
  /** The day on which it began where the user was. */
  readonly localDate: string;
};

export const trainingDays = (workouts: readonly Workout[]): number =>
  new Set(workouts.map(({ localDate }) => localDate)).size;
