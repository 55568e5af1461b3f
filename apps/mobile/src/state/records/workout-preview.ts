import type { SessionPlan } from '@velmo/training-engine';

/** The next workout as it was last shown, so that it doesn't change from one look to the next. */
export type WorkoutPreview = {
  /** What the plan was made from. */
  readonly key: string;
  readonly plan: SessionPlan;
  /** The plans shown before the user asked for another one. */
  readonly earlierPlans: readonly SessionPlan[];
  /** How often the user asked for another one. */
  readonly generation: number;
};
