import type { FoodRecord } from '../foods/food';
import { nutritionPolicy } from '../targets/policy';
import type { NutritionPlanDay } from './meal-plan';

export const sodiumIn = (food: FoodRecord | undefined, grams: number): number =>
  ((food?.nutrientsPer100g.sodiumMg ?? 0) * grams) / 100;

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
