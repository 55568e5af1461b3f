/*
 * Recomputes the sums of meals and days from their items, so they can be run again after items
 * change. `summarizeDay` first renews each meal through `summarizeMeal`, then adds up the rounded
 * meal figures, while fiber and protein quality go back to the items and their food records.
 */
import { round1, round2 } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { foodProteinQuality } from '../intakes/protein-quality';
import type { NutritionPlanDay, NutritionPlanMeal } from './meal-plan';

/** From here on a food's protein counts as good. */
const GOOD_PROTEIN_SCORE = 0.75;

/** The meal with its sums, as they follow from its items. */
export function summarizeMeal(meal: NutritionPlanMeal): NutritionPlanMeal {
  const { items } = meal;
  return {
    ...meal,
    kcal: Math.round(sumOf(items, ({ kcal }) => kcal)),
    proteinG: round1(sumOf(items, ({ proteinG }) => proteinG)),
    carbG: round1(sumOf(items, ({ carbG }) => carbG)),
    fatG: round1(sumOf(items, ({ fatG }) => fatG)),
    cost: totalCost(items),
  };
}

/** The day with its meals summed up again, and their sums. */
export function summarizeDay(
  day: NutritionPlanDay,
  foodsById: ReadonlyMap<string, FoodRecord>,
): NutritionPlanDay {
  const meals = day.meals.map(summarizeMeal);
  // Items without a food record are left out here. They still count in the day's energy and
  // macros, but not in fiber or protein quality.
  const known = meals.flatMap(({ items }) =>
    items.flatMap((item) => {
      const food = foodsById.get(item.foodId);
      return food ? [{ item, food }] : [];
    }),
  );
  // Taken from the same known items as the good protein, so the share can't mix two different
  // sets.
  const proteinG = sumOf(known, ({ item }) => item.proteinG);
  // A food without a score counts as not good. With 30 g from good sources out of 80 g, the share
  // is 0.375.
  const goodProteinG = sumOf(known, ({ item, food }) =>
    (foodProteinQuality(food)?.score ?? 0) >= GOOD_PROTEIN_SCORE ? item.proteinG : 0,
  );
  return {
    ...day,
    meals,
    totals: {
      energyKcal: Math.round(sumOf(meals, ({ kcal }) => kcal)),
      proteinG: Math.round(sumOf(meals, (meal) => meal.proteinG)),
      carbG: Math.round(sumOf(meals, ({ carbG }) => carbG)),
      fatG: Math.round(sumOf(meals, ({ fatG }) => fatG)),
      fiberG: Math.round(
        sumOf(known, ({ item, food }) => ((food.nutrientsPer100g.fiberG ?? 0) * item.grams) / 100),
      ),
    },
    cost: totalCost(meals),
    qualityProteinShare: proteinG > 0 ? goodProteinG / proteinG : null,
  };
}

/** Null as soon as one part has no price. */
export function totalCost(parts: readonly { readonly cost: number | null }[]): number | null {
  // An empty list costs 0, not null.
  return parts.some(({ cost }) => cost === null) ? null : round2(sumOf(parts, ({ cost }) => cost ?? 0));
}

const sumOf = <Part>(parts: readonly Part[], amountOf: (part: Part) => number): number =>
  parts.reduce((sum, part) => sum + amountOf(part), 0);
