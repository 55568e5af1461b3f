/*
 * Turns the chosen meals and their fitted amounts into the meals a plan stores. Each item's base
 * grams are scaled by its multiple, then priced and given nutrients. The meals' own sums stay at
 * zero and must be filled in afterwards.
 */
import { type MealSlot, round2 } from '@velmo/contracts';
import { foodCost, type UserFoodPrices } from '../foods/food-cost';
import type { ChosenMeals } from './choose-meals';
import { amountsIn, roundAmounts } from './item-amounts';
import type { NutritionPlanItem, NutritionPlanMeal } from './meal-plan';
import type { PlanSlot } from './plan-slots';
import type { SizedItem } from './sized-item';

type Shop = { readonly country: string; readonly prices: UserFoodPrices | undefined };

const DISPLAY_ORDER: readonly MealSlot[] = ['suhoor', 'breakfast', 'lunch', 'iftar', 'snack', 'dinner'];

/** The chosen meals as a plan holds them, in the order in which the day shows them. */
export function plannedMeals(
  day: string,
  slots: readonly PlanSlot[],
  { meals, fit }: ChosenMeals,
  shop: Shop,
): NutritionPlanMeal[] {
  // One iterator runs through all meals, so the multiples must be used up in planning order, item
  // by item. The sort for display therefore has to come last.
  const multiples = fit.x.values();
  return slots
    .map(({ slot }, index): NutritionPlanMeal => {
      // The index tells two snacks of one day apart, and it is the place in planning order, not in
      // display order.
      const id = `${day}-${slot}-${index}`;
      // A slot without a chosen meal still gives a meal, with no items.
      const { template, items = [] } = meals[index] ?? {};
      return {
        id,
        slot,
        ...(template && { templateId: template.id, names: template.names }),
        items: items.map((item, place) =>
          plannedItem(`${id}-${place}`, item, multiples.next().value ?? 1, shop),
        ),
        ...NOT_ADDED_UP,
      };
    })
    .sort((a, b) => DISPLAY_ORDER.indexOf(a.slot) - DISPLAY_ORDER.indexOf(b.slot));
}

const NOT_ADDED_UP = { kcal: 0, proteinG: 0, carbG: 0, fatG: 0, cost: null };

function plannedItem(
  id: string,
  { food, baseG, unit, unitG, portionId }: SizedItem,
  share: number,
  { country, prices }: Shop,
): NutritionPlanItem {
  // Portion, nutrients and cost all follow from these whole grams, so they agree: 120 g times 1.26
  // is 151 g, not 151.2.
  const grams = Math.round(baseG * share);
  const cost = foodCost(food, grams, country, prices);
  return {
    id,
    foodId: food.id,
    grams,
    portion:
      unit === 'g'
        ? { value: grams, unit }
        : { value: round2(grams / unitG), unit, ...(portionId && { portionId }) },
    ...roundAmounts(amountsIn(food, grams)),
    cost: cost === null ? null : round2(cost),
  };
}
