import { expect, it } from 'vitest';
import { generateNutritionPlan } from './generate-plan';
import { EATERS, weekFor } from './people.testing';
import { nutritionPlanSchema } from './stored-plan';

it('takes every plan as it is, also one that is read back from JSON', () => {
  for (const input of [
    ...Object.values(EATERS),
    weekFor({ energyKcal: 2000, proteinG: 100, carbG: 250, fatG: 60 }, { kitchen: 'none' }),
  ]) {
    const plan = generateNutritionPlan(input);
    expect(nutritionPlanSchema.parse(plan)).toEqual(plan);
    const stored = JSON.stringify(plan);
    expect(nutritionPlanSchema.parse(JSON.parse(stored))).toEqual(JSON.parse(stored));
    // It travels with the rest of the user's profile, which has room for half a million letters.
    expect(stored.length).toBeLessThan(60_000);
  }
});
