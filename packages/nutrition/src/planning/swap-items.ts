/*
 * Puts other foods into a meal plan and brings its sums up to date, leaving the plan it was given
 * unchanged. Both exported functions turn their request into a function that names an item's
 * replacement, and one shared walk applies it through days, meals and items. An item or meal
 * without a swap comes back as the same object, and such identity decides what is summed again.
 */
import { type NutritionPreferences, round2 } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { foodCost, type UserFoodPrices } from '../foods/food-cost';
import { amountsIn, roundAmounts } from './item-amounts';
import type { NutritionPlan, NutritionPlanDay, NutritionPlanItem, NutritionPlanMeal } from './meal-plan';
import { summarizeDay, summarizeMeal, totalCost } from './plan-summaries';
import type { SwapOption } from './swap-options';

export type SwapTarget = { readonly day: string; readonly mealId: string; readonly itemId: string };
export type SwapChoice = Pick<SwapOption, 'food' | 'grams' | 'cost'>;

/** Tells what takes an item's place, or null for one that stays. */
type Replace = (item: NutritionPlanItem) => SwapChoice | null;

/** The plan with another food in one item's place. */
export function applySwap(
  plan: NutritionPlan,
  foods: readonly FoodRecord[],
  { day, mealId, itemId }: SwapTarget,
  choice: SwapChoice,
): NutritionPlan {
  const replace: Replace = (item) => (item.id === itemId ? choice : null);
  // Other days hand back their own meals array, which tells changeDays to keep them as they are.
  // An id that matches nothing swaps nothing and raises no error.
  return changeDays(plan, foods, (planDay) =>
    planDay.day === day
      ? planDay.meals.map((meal) => (meal.id === mealId ? swapInMeal(meal, replace) : meal))
      : planDay.meals,
  );
}

/** The plan with another food wherever it serves the first, each time for the same energy. */
export function applySwapEverywhere(
  plan: NutritionPlan,
  foods: readonly FoodRecord[],
  fromFoodId: string,
  { food, grams }: Pick<SwapChoice, 'food' | 'grams'>,
  { country }: Pick<NutritionPreferences, 'country'>,
  priceOverrides?: UserFoodPrices,
  /** What was eaten stays in the plan as it was. */
  isEaten: (day: string, itemId: string) => boolean = () => false,
): NutritionPlan {
  const energyKcal = food.nutrientsPer100g.energyKcal ?? 0;
  // Grams follow each item's own energy in steps of 5 g: 400 kcal of a food with 130 kcal per 100
  // g is 307.7 g, so 310 g. Without a known energy the given grams are used.
  const replace: Replace = ({ foodId, kcal }) => {
    if (foodId !== fromFoodId) return null;
    const matched = energyKcal > 0 ? Math.round(((kcal / energyKcal) * 100) / 5) * 5 : grams;
    const cost = foodCost(food, matched, country, priceOverrides);
    return { food, grams: matched, cost: cost === null ? null : round2(cost) };
  };
  return changeDays(plan, foods, ({ day, meals }) =>
    meals.map((meal) => swapInMeal(meal, (item) => (isEaten(day, item.id) ? null : replace(item)))),
  );
}

function changeDays(
  plan: NutritionPlan,
  foods: readonly FoodRecord[],
  mealsOf: (day: NutritionPlanDay) => NutritionPlanMeal[],
): NutritionPlan {
  const foodsById = new Map(foods.map((food) => [food.id, food]));
  const days = plan.days.map((day) => {
    const meals = mealsOf(day);
    return meals === day.meals ? day : summarizeDay({ ...day, meals }, foodsById);
  });
  return { ...plan, days, weekCost: totalCost(days) };
}

/** A meal with another food is no longer the ready-made meal whose name it had. */
function swapInMeal(meal: NutritionPlanMeal, replace: Replace): NutritionPlanMeal {
  const items = meal.items.map((item) => {
    const choice = replace(item);
    return choice ? swappedItem(item, choice) : item;
  });
  // A swapped item is a new object even for the same food, so comparing references is enough. An
  // empty meal comes back as it is.
  if (items.every((item, index) => item === meal.items[index])) return meal;
  const { templateId: _template, names: _names, ...rest } = meal;
  return summarizeMeal({ ...rest, items });
}

function swappedItem(item: NutritionPlanItem, { food, grams, cost }: SwapChoice): NutritionPlanItem {
  // The id stays, so a later swap still finds the item. A dish counts in servings: 300 g at a
  // default serving of 200 g is 1.5. After swaps from A to B to C, swappedFrom still says A.
  return {
    id: item.id,
    foodId: food.id,
    grams,
    portion:
      food.meta?.kind === 'dish'
        ? { value: round2(grams / defaultServingGrams(food)), unit: 'serving', portionId: 'serving' }
        : { value: grams, unit: 'g' },
    ...roundAmounts(amountsIn(food, grams)),
    cost,
    swappedFrom: item.swappedFrom ?? item.foodId,
  };
}
