import { type ExerciseFeedbackEntry, MAX_EXERCISE_FEEDBACK_ENTRIES } from '@velmo/contracts';

/** The log with one more answer; beyond its length the oldest ones go. */
export const appendExerciseFeedback = (
  log: readonly ExerciseFeedbackEntry[] | undefined,
  entry: ExerciseFeedbackEntry,
): ExerciseFeedbackEntry[] => [...(log ?? []), entry].slice(-MAX_EXERCISE_FEEDBACK_ENTRIES);
