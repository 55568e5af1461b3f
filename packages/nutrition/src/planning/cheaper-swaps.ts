import type { MealSlot, NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { UserFoodPrices } from '../foods/food-cost';
import { standsForMeat } from '../foods/food-kinds';
import { isOfGroup } from '../foods/food-roles';
import { mainIngredientOf } from '../foods/plate-traits';
import { leastProteinG, type SizedBody } from '../targets/enough-protein';
import { nutritionPolicy } from '../targets/policy';
import type { NutritionPlan, NutritionPlanItem } from './meal-plan';
import { sodiumIn } from './planned-sodium';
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

/** For a single item; several swaps may still meet on one day. */
const MOST_PROTEIN_LOST_G = 6;
const MOST_CALCIUM_LOST_MG = 80;
const MOST_SODIUM_ADDED_MG = 500;
const LOOKED_AT = 12;
/** A day with no more than the least protein loses none. Amounts are rounded. */
const ROUNDING = 1.01;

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
  body?: SizedBody,
): CheaperSwap[] {
  const swaps: CheaperSwap[] = [];
  const swapped = new Set<string>();
  const byId = new Map(foods.map((food) => [food.id, food]));
  let days = plan.days.map(dayOf(byId, body));
  // They would come up on several days: liver has too much vitamin A for that, and soy is no meat every day.
  const others = foods.filter((food) => mainIngredientOf(food) !== 'liver' && !standsForMeat(food));
  for (const { slot, ...planned } of costliestFirst(plan)) {
    if (swaps.length >= limit) break;
    const { from: item } = planned;
    const from = byId.get(item.foodId);
    if (!from || swapped.has(item.foodId)) continue;
    // Squid is rich in calcium, which nobody eats it for.
    const hasFlesh = isOfGroup(from, 'meat', 'poultry', 'fish_seafood');
    const option = swapOptions({
      item,
      slot,
      foods: others,
      prefs,
      priceOverrides,
      cheaperOnly: true,
      limit: swapped.size + LOOKED_AT,
    }).find(({ food, delta }) => {
      const isAlike =
        !swapped.has(food.id) &&
        delta.proteinG > -MOST_PROTEIN_LOST_G &&
        (hasFlesh || delta.calciumMg > -MOST_CALCIUM_LOST_MG) &&
        delta.sodiumMg < MOST_SODIUM_ADDED_MG;
      return isAlike && days.every((day) => isAsGood(dayWith(day, from, food), day));
    });
    if (!option) continue;
    days = days.map((day) => dayWith(day, from, option.food));
    swaps.push({ ...planned, option });
    swapped.add(item.foodId).add(option.food.id);
  }
  return swaps;
}

/** What a day holds after the swaps so far. */
type SwappedDay = {
  readonly items: readonly NutritionPlanItem[];
  readonly leastProteinG: number;
  readonly proteinG: number;
  readonly sodiumMg: number;
};

const dayOf =
  (foods: ReadonlyMap<string, FoodRecord>, body: SizedBody | undefined) =>
  ({ meals, targets, totals }: NutritionPlan['days'][number]): SwappedDay => {
    const items = meals.flatMap((meal) => meal.items);
    return {
      items,
      leastProteinG: ROUNDING * leastProteinG(targets.proteinG, body),
      proteinG: totals.proteinG,
      sodiumMg: sumOf(items, ({ foodId, grams }) => sodiumIn(foods.get(foodId), grams)),
    };
  };

/** The day with another food for the same energy, wherever the first was planned. */
function dayWith(day: SwappedDay, planned: FoodRecord, food: FoodRecord): SwappedDay {
  const { energyKcal, proteinG } = food.nutrientsPer100g;
  const swapped = day.items.filter(({ foodId }) => foodId === planned.id);
  if (swapped.length === 0 || !energyKcal) return day;
  const plannedG = sumOf(swapped, ({ grams }) => grams);
  const grams = (sumOf(swapped, ({ kcal }) => kcal) / energyKcal) * 100;
  return {
    ...day,
    proteinG: day.proteinG + ((proteinG ?? 0) * grams) / 100 - sumOf(swapped, (item) => item.proteinG),
    sodiumMg: day.sodiumMg + sodiumIn(food, grams) - sodiumIn(planned, plannedG),
  };
}

const sumOf = (items: readonly NutritionPlanItem[], amountOf: (item: NutritionPlanItem) => number): number =>
  items.reduce((sum, item) => sum + amountOf(item), 0);

/** Whether a day that had enough protein, or no more salt than a warning asks for, still does; others get no worse. */
const isAsGood = (day: SwappedDay, before: SwappedDay): boolean =>
  day.proteinG >= Math.min(before.proteinG, day.leastProteinG) &&
  day.sodiumMg <= Math.max(before.sodiumMg, nutritionPolicy.sodiumHighMg);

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
