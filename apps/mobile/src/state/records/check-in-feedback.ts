import type { MuscleId } from '@velmo/contracts';
import type { TrainingFeedback } from '@velmo/training-engine';

/** The latest recovery check-in: what is always answered, and what the user told beyond it. */
export type CheckInFeedback = TrainingFeedback & {
  /** 0 (none) to 3 (severe); a muscle without an answer is absent. */
  readonly soreness: NonNullable<TrainingFeedback['soreness']>;
  readonly energy: NonNullable<TrainingFeedback['energy']>;
  readonly restRequested: boolean;
  /** In a row, up to the night before last: the answer about last night may still be changed. */
  readonly earlierPoorNights?: number;
  /** When each question was answered. Check-ins of earlier versions have one time for all, beside them in the state. */
  readonly answeredAtUtc?: AnswerTimes;
};

export type AnswerTimes = Readonly<Partial<Record<CheckInQuestion, string>>>;

export type CheckInQuestion = 'energy' | 'sleep' | 'cycleSymptoms' | 'restRequested' | MuscleId;
