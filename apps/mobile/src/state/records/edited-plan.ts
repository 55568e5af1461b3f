import type { SessionPlan, WorkoutSession } from '@velmo/training-engine';

/** What the user has made of a day's workout before its start. */
export type EditedPlan = {
  readonly localDay: string;
  /** The planned work that it was made from. Another workout isn't changed by it. */
  readonly madeFrom: string;
  readonly plan: SessionPlan;
  /** What is done for this once, and in the place of which exercise. */
  readonly standIns?: NonNullable<WorkoutSession['standIns']>;
};
