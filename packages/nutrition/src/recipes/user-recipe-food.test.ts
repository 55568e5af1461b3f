/*
 * Follows one rice pudding through all that is done with a user's recipe: saving a copy, making a
 * food of it, and shopping for it. Both ingredients keep the sample's 130 kcal per 100 g, so the
 * expected numbers can be worked out by hand.
 */
import { expect, it } from 'vitest';
import { customFoodSchema } from '../foods/food';
import { sampleFood } from '../foods/sample-food.testing';
import { groceryTotals, recipeGroceries } from './groceries';
import type { UserRecipe } from './user-recipe';
import { calculateUserRecipe, saveUserRecipe, userRecipeFood } from './user-recipe-food';

const rice = sampleFood({ allergens: { milk: 'absent' } });
const milk = sampleFood({ id: 'milk', state: 'as_sold', allergens: { milk: 'contains' } });
const pudding: UserRecipe = {
  id: 'abc',
  revision: 3,
  names: { ar: 'رز بلبن', en: 'Rice pudding' },
  ingredients: [
    { food: rice, grams: 200 },
    { food: milk, grams: 400 },
  ],
  cookedYieldG: 500,
  servings: 4,
  note: '',
  updatedAtUtc: '2026-03-01T10:00:00.000Z',
};

it('keeps a copy of a recipe that shares nothing with what the screen holds', () => {
  const saved = saveUserRecipe(pudding);
  expect(saved).toStrictEqual(pudding);
  // Equal content is not enough: this looks deep inside the copy for a range that is still the
  // same object as in the original.
  expect(saved.ingredients[0]?.food.portions[0]?.rangeG).not.toBe(rice.portions[0]?.rangeG);
});

it('makes a food of the finished dish', () => {
  const food = userRecipeFood(pudding);
  // The food must pass the schema for custom foods without a field being dropped or changed.
  expect(customFoodSchema.parse(food)).toStrictEqual(food);
  // 200 g and 400 g at 130 kcal make 780 kcal; in 500 g of pudding that is 156 per 100 g. A
  // quarter of the yield is 125 g.
  expect(food).toMatchObject({
    id: 'recipe-abc',
    version: '3',
    nutrientsPer100g: { energyKcal: 156, fiberG: null },
    portions: [{ id: 'serving', grams: 125 }],
    allergens: { milk: 'contains', egg: 'unknown' },
    source: {
      id: 'recipe-abc',
      sourceDescription: 'Calculated from saved ingredient quantities and measured final yield',
    },
  });
  expect(userRecipeFood({ ...pudding, note: 'From my mother' }).source.sourceDescription).toBe(
    'From my mother',
  );
  expect(calculateUserRecipe(pudding)).toMatchObject({
    total: { energyKcal: 780 },
    perServing: { energyKcal: 195 },
  });
});

it('buys for the servings that are wanted', () => {
  let made = 0;
  const buy = (servings: number) => recipeGroceries(pudding, servings, () => `item-${++made}`);
  // The recipe makes 4, so 2 servings need 200 * 2 / 4 = 100 g of rice and 200 g of milk.
  expect(buy(2).map(({ id, grams }) => [id, grams])).toEqual([
    ['item-1', 100],
    ['item-2', 200],
  ]);
  expect(buy(0.5)[0]?.grams).toBe(25);
  // Zero lies just outside the range and 1001 just above it; NaN fails every comparison.
  for (const servings of [0, 1001, Number.NaN]) expect(() => buy(servings)).toThrow('Invalid servings');
});

it('joins what is the same food in the same state', () => {
  const [item] = recipeGroceries(pudding, 4, () => 'a');
  if (!item) throw new Error('No item');
  const items = [
    item,
    { ...item, id: 'b', state: 'raw' as const },
    { ...item, id: 'c', grams: 50, checked: true },
    { ...item, id: 'd', state: 'raw' as const, checked: true },
  ];
  // The cooked line adds 200 + 50 g and the raw one 200 + 200 g. Each has an item still to buy, so
  // neither is checked.
  expect(groceryTotals(items).map(({ itemIds, grams, checked }) => [itemIds, grams, checked])).toEqual([
    [['a', 'c'], 250, false],
    [['b', 'd'], 400, false],
  ]);
  // Left alone, the two checked items make two lines, both checked.
  expect(groceryTotals(items.slice(2)).map(({ checked }) => checked)).toEqual([true, true]);
  expect(() => groceryTotals([{ ...item, grams: 0 }])).toThrow();
});
