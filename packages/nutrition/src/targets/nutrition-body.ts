import { checks, nutritionGoalSchema, targetsModeSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, integerIn, numberIn } = checks;

/** What the daily targets are computed from. */
export const nutritionBodySchema = closedRecord({
  sex: z.enum(['male', 'female']),
  heightCm: numberIn(120, 230),
  birthYear: integerIn(1920, 2015),
  context: z.enum(['none', 'pregnancy', 'lactation']),
  goal: nutritionGoalSchema,
  targetsMode: targetsModeSchema,
});
export type NutritionBody = z.infer<typeof nutritionBodySchema>;
