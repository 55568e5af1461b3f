import type { FoodRecord } from '../foods/food';
import { nutritionPolicy } from '../targets/policy';
import type { NutritionPlanDay } from './meal-plan';

export const sodiumIn = (food: FoodRecord | undefined, grams: number): number =>
  ((food?.nutrientsPer100g.sodiumMg ?? 0) * grams) / 100;

/** The sodium that a planned day still has room for before it counts as salty. */
export function sodiumLeftMg(
  { meals }: Pick<NutritionPlanDay, 'meals'>,
  foodOf: (id: string) => FoodRecord | undefined,
): number {
  const plannedMg = meals
    .flatMap(({ items }) => items)
    .reduce((sum, { foodId, grams }) => sum + sodiumIn(foodOf(foodId), grams), 0);
  return Math.max(0, nutritionPolicy.sodiumHighMg - plannedMg);
}

/** Planned days with as much salt as the log warns of, and the foods that bring the most of it. */
export function saltyDays(
  days: readonly Pick<NutritionPlanDay, 'day' | 'meals'>[],
  foodOf: (id: string) => FoodRecord | undefined,
): { readonly days: readonly string[]; readonly foods: readonly FoodRecord[] } {
  const salty = days
    .map(({ day, meals }) => ({
      day,
      items: meals
        .flatMap(({ items }) => items)
        .map(({ foodId, grams }) => ({ foodId, sodiumMg: sodiumIn(foodOf(foodId), grams) })),
    }))
    .filter(
      ({ items }) => items.reduce((sum, { sodiumMg }) => sum + sodiumMg, 0) > nutritionPolicy.sodiumHighMg,
    );
  const saltiest = salty.map(({ items }) =>
    items.reduce((one, other) => (other.sodiumMg > one.sodiumMg ? other : one)),
  );
  const ids = [...new Set(saltiest.map(({ foodId }) => foodId))];
  return { days: salty.map(({ day }) => day), foods: ids.flatMap((id) => foodOf(id) ?? []) };
}
