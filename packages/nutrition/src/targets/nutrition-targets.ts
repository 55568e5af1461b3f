import { checks, type NutritionFormula } from '@velmo/contracts';
import type * as z from 'zod/mini';

const { closedRecord, numberIn } = checks;

/** What to eat on a day. */
export const nutritionTargetsSchema = closedRecord({
  energyKcal: numberIn(0, 10_000),
  proteinG: numberIn(0, 2000),
  carbG: numberIn(0, 5000),
  fatG: numberIn(0, 2000),
});
export type NutritionTargets = z.infer<typeof nutritionTargetsSchema>;

/** The formula with its defaults filled in. */
export type ResolvedNutritionFormula = {
  readonly [Field in keyof NutritionFormula]-?: Exclude<NutritionFormula[Field], undefined>;
};
