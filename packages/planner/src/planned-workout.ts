import type { BlockAlternative, ReasonToken, SessionPlan } from '@velmo/training-engine';

/** A workout for a day, with what may stand in for each of its blocks. */
export type PlannedWorkout = {
  readonly plan: SessionPlan;
  readonly alternatives: readonly (readonly BlockAlternative[])[];
  readonly reasons: readonly ReasonToken[];
};
