import { checks, trainingGoalSchema, uuidSchema } from '@velmo/contracts';
import { exerciseGroupSchema } from '@velmo/training-engine';
import * as z from 'zod/mini';

const { closedRecord, dateTime, integerIn, listOf, numberIn, text } = checks;

export const MAX_ROUTINES = 20;

const routineBlockSchema = closedRecord({
  exerciseId: text(1, 200),
  sets: integerIn(1, 12),
  repRange: z.tuple([integerIn(1, 50), integerIn(1, 50)]).check(z.refine(([min, max]) => min <= max)),
  restSeconds: numberIn(0, 600),
  /** Length of one set; null for a set counted in repetitions. */
  durationSeconds: z.nullable(integerIn(10, 3600)),
});
export type RoutineBlock = z.infer<typeof routineBlockSchema>;

/** A workout saved to repeat. */
export const routineSchema = closedRecord({
  id: uuidSchema,
  name: text(1, 80),
  durationMinutes: integerIn(15, 120),
  /** Absent is the profile's goal. */
  goal: z.optional(trainingGoalSchema),
  updatedAtUtc: dateTime(),
  exerciseGroups: z.optional(listOf(exerciseGroupSchema, 0, 6)),
  blocks: listOf(routineBlockSchema, 1, 12),
});
export type Routine = z.infer<typeof routineSchema>;
