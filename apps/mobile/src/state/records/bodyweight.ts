/*
 * Validates a dated weigh-in in kilograms at run time; the weight goal is a compile-time type
 * alone, so nothing here checks its values.
 */
import { checks, uuidSchema } from '@velmo/contracts';
import type * as z from 'zod/mini';

const { closedRecord, dateTime, numberIn } = checks;

export const bodyweightSchema = closedRecord({ id: uuidSchema, date: dateTime(), kg: numberIn(30, 350) });
export type Bodyweight = z.infer<typeof bodyweightSchema>;

export type WeightGoal = {
  readonly targetKg: number;
  /** The latest weight when the goal was set. */
  readonly startKg: number;
  readonly startDate: string;
  readonly targetDate: string;
};
