import type { WorkoutSession } from '@velmo/training-engine';

/** A finished workout as the calendar shows it. */
export type CalendarWorkout = {
  readonly session: WorkoutSession;
  readonly minutes: number | null;
  /** How many sets were done. */
  readonly sets: number;
  readonly exercises: readonly string[];
};
