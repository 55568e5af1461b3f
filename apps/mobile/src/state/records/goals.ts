/*
 * Validates two kinds of training goal, a load for a number of repetitions in one exercise and a
 * weekly number of sets for one muscle, and derives their types from the schemas.
 */
import { checks, muscleIdSchema, uuidSchema } from '@velmo/contracts';
import type * as z from 'zod/mini';

const { closedRecord, dateTime, integerIn, numberIn, text } = checks;

export const liftGoalSchema = closedRecord({
  id: uuidSchema,
  exerciseId: text(1, 200),
  loadKg: numberIn(0, 1000),
  reps: integerIn(1, 1000),
  createdAtUtc: dateTime(),
});
export type LiftGoal = z.infer<typeof liftGoalSchema>;

export const muscleGoalSchema = closedRecord({
  id: uuidSchema,
  muscleId: muscleIdSchema,
  /** Working sets over seven days. */
  weeklySets: integerIn(1, 30),
  createdAtUtc: dateTime(),
});
export type MuscleGoal = z.infer<typeof muscleGoalSchema>;
