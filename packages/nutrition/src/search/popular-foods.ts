import type { MealSlot, NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { OPEN_CUISINES } from '../foods/regions';
import { COMMON_MEALS } from './common-meals';

export type PopularFoodsOptions = Pick<NutritionPreferences, 'country' | 'cuisines'> & {
  readonly slot: MealSlot;
  readonly limit?: number;
};

/**
 * What people of a country eat most at a meal, for who hasn't logged any yet. Where nobody has written that down, its
 * popular dishes that suit the meal, then the others, then those of the user's kitchens from elsewhere.
 */
export function popularFoods(
  foods: readonly FoodRecord[],
  { country, cuisines, slot, limit = 15 }: PopularFoodsOptions,
): FoodRecord[] {
  const common = COMMON_MEALS[country]?.[slot] ?? [];
  // A sandwich is of no kitchen.
  const isOfKitchen = ({ id, meta }: FoodRecord) =>
    meta !== undefined &&
    (!meta.cuisine ||
      cuisines.includes(meta.cuisine) ||
      (common.includes(id) && OPEN_CUISINES.includes(meta.cuisine)));
  const rank = (food: FoodRecord) => {
    const place = common.indexOf(food.id);
    if (place !== -1) return place;
    const { meta, countryCodes } = food;
    const isLocal = countryCodes.includes(country);
    // A dish belongs to the first of its countries, and is as popular as it is there.
    const isOwn = countryCodes[0] === country;
    const suits = meta?.slots.includes(slot) ?? false;
    return common.length + (isLocal ? 0 : 20) + (suits ? 0 : 10) + (isOwn ? 0 : 4) - (meta?.popular ?? 0);
  };
  return foods
    .filter((food) => isOfKitchen(food) && (common.includes(food.id) || food.meta?.kind === 'dish'))
    .map((food) => ({ food, rank: rank(food) }))
    .sort((one, other) => one.rank - other.rank)
    .slice(0, limit)
    .map(({ food }) => food);
}
