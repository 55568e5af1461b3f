/*
 * Defines two timed cases, the swaps for one item and the best savings of a whole week, both over
 * the full food database. The foods, preferences and week are built once while the module loads,
 * so the runs don't pay for them. Each case has a yardstick that copies the nutrients of every
 * food, work that grows with the same list.
 */
import type { NutritionPreferences } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { foodCost } from '../foods/food-cost';
import { databaseFoods } from '../foods/food-database';
import { cheaperSwaps } from './cheaper-swaps';
import { defaultNutritionPreferences } from './food-preferences';
import { amountsIn, roundAmounts } from './item-amounts';
import type { NutritionPlanItem } from './meal-plan';
import { sampleDay, sampleMeal } from './sample-plan.testing';
import { swapOptions } from './swap-options';

const foods = databaseFoods();
/**
 * Has to stand above the items, because itemOf reads the country from it while the module loads.
 */
const prefs: NutritionPreferences = {
  ...defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z'),
  allergies: ['peanut'],
  dislikedKeywords: ['offal', 'بصل'],
};

/** About as many different foods as a week has, a serving of each. */
const items = foods
  .filter(({ meta }) => meta?.slots.includes('lunch'))
  .filter((_, index) => index % 25 === 0)
  .map(itemOf);
const [item] = items;
if (!item) throw new Error('No food suits lunch');
/**
 * One item makes one day, with the food's id in place of a date.
 */
const week = { days: items.map((each) => sampleDay(each.id, [sampleMeal('lunch', [each])])) };

export default [
  {
    name: 'what can replace a planned food, for preferences that are new',
    // The copy gives every run a new preferences object, so nothing remembered by object identity
    // can shorten it.
    run: () => swapOptions({ item, slot: 'lunch', foods, prefs: { ...prefs } }),
    yardstick: () => foods.map(({ nutrientsPer100g }) => ({ ...nutrientsPer100g })),
    limit: 20,
  },
  {
    name: 'the eight best savings of a week',
    run: () => cheaperSwaps(week, foods, { ...prefs }, undefined, 8),
    yardstick: () => foods.map(({ nutrientsPer100g }) => ({ ...nutrientsPer100g })),
    limit: 100,
  },
];

function itemOf(food: FoodRecord): NutritionPlanItem {
  const grams = defaultServingGrams(food);
  return {
    id: food.id,
    foodId: food.id,
    grams,
    portion: { value: grams, unit: 'g' },
    ...roundAmounts(amountsIn(food, grams)),
    cost: foodCost(food, grams, prefs.country),
  };
}
