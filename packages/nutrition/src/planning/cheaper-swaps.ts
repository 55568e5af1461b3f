import type { MealSlot, NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { UserFoodPrices } from '../foods/food-cost';
import { standsForMeat } from '../foods/food-kinds';
import { mainIngredientOf } from '../foods/plate-traits';
import type { NutritionPlan, NutritionPlanItem } from './meal-plan';
import { type SwapOption, swapOptions } from './swap-options';

export type CheaperSwap = {
  readonly day: string;
  readonly mealId: string;
  readonly itemId: string;
  /** The item as it is planned. */
  readonly from: NutritionPlanItem;
  readonly option: SwapOption;
};

type Planned = Omit<CheaperSwap, 'option'> & { readonly slot: MealSlot };

/** Several swaps meet on one day, which is to keep its protein and its calcium, and to get no saltier. */
const MOST_PROTEIN_LOST_G = 6;
const MOST_CALCIUM_LOST_MG = 80;
const MOST_SODIUM_ADDED_MG = 500;
const LOOKED_AT = 12;

/**
 * A cheaper food for each of the costliest of the week, the costliest first. Each food comes or goes once: else all days
 * would taste alike, and what one swap has brought another would take away.
 */
export function cheaperSwaps(
  plan: Pick<NutritionPlan, 'days'>,
  foods: readonly FoodRecord[],
  prefs: NutritionPreferences,
  priceOverrides?: UserFoodPrices,
  limit = 6,
): CheaperSwap[] {
  const swaps: CheaperSwap[] = [];
  const swapped = new Set<string>();
  // They would come up on several days: liver has too much vitamin A for that, and soy is no meat every day.
  const others = foods.filter((food) => mainIngredientOf(food) !== 'liver' && !standsForMeat(food));
  for (const { slot, ...planned } of costliestFirst(plan)) {
    if (swaps.length >= limit) break;
    const { from: item } = planned;
    if (swapped.has(item.foodId)) continue;
    const option = swapOptions({
      item,
      slot,
      foods: others,
      prefs,
      priceOverrides,
      cheaperOnly: true,
      limit: swapped.size + LOOKED_AT,
    }).find(
      ({ food, delta }) =>
        !swapped.has(food.id) &&
        delta.proteinG > -MOST_PROTEIN_LOST_G &&
        delta.calciumMg > -MOST_CALCIUM_LOST_MG &&
        delta.sodiumMg < MOST_SODIUM_ADDED_MG,
    );
    if (!option) continue;
    swaps.push({ ...planned, option });
    swapped.add(item.foodId).add(option.food.id);
  }
  return swaps;
}

function costliestFirst({ days }: Pick<NutritionPlan, 'days'>): Planned[] {
  return days
    .flatMap(({ day, meals }) =>
      meals.flatMap(({ id: mealId, slot, items }) =>
        items.map((from) => ({ day, mealId, slot, itemId: from.id, from })),
      ),
    )
    .filter(({ from }) => (from.cost ?? 0) > 0)
    .sort((one, other) => (other.from.cost ?? 0) - (one.from.cost ?? 0));
}
