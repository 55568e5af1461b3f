import type { TrainingFeedback } from '@velmo/training-engine';

/** The latest recovery check-in: what is always answered, and what the user told beyond it. */
export type CheckInFeedback = TrainingFeedback & {
  /** 0 (none) to 3 (severe); a muscle without an answer is absent. */
  readonly soreness: NonNullable<TrainingFeedback['soreness']>;
  readonly energy: NonNullable<TrainingFeedback['energy']>;
  readonly restRequested: boolean;
};
