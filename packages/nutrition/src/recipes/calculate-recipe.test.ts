/*
 * Checks the recipe calculation on small round numbers: foods of 100, 200 and 900 kcal per 100 g,
 * and a dish of two of them. The first cases follow energy, fibre, iron and allergens into the
 * result, and the table at the end pairs each bad recipe with its message. The cases spread the
 * shared dish into a new object and leave it as it was, so they don't depend on their order.
 */
import { describe, expect, it } from 'vitest';
import { sampleFood } from '../foods/sample-food.testing';
import { calculateRecipe, type RecipeDefinition } from './calculate-recipe';

/**
 * Fibre has to be set here: the sample food has none known, and one unknown value would make the
 * sum for the whole dish unknown.
 */
const foodOf = (id: string, energyKcal: number) => {
  const { nutrientsPer100g } = sampleFood();
  return sampleFood({ id, nutrientsPer100g: { ...nutrientsPer100g, energyKcal, fiberG: 2 } });
};
const foods = [
  foodOf('rice', 100),
  { ...foodOf('beans', 200), version: 'v2', micros: { ironMg: 4 } },
  { ...foodOf('ghee', 900), allergens: { milk: 'contains' as const } },
];
const dish: RecipeDefinition = {
  id: 'dish',
  cookedYieldG: 150,
  servings: 2,
  ingredients: [
    { foodId: 'rice', grams: 100, expectedState: 'cooked' },
    { foodId: 'beans', grams: 100 },
  ],
};
const ghee = { foodId: 'ghee', pouredGrams: 10, retainedGrams: 10, assumption: 'All of it is eaten.' };

describe('calculateRecipe', () => {
  it('spreads what went in over the weight that came out', () => {
    const calculation = calculateRecipe(dish, foods);
    // 100 g of each gives 100 + 200 = 300 kcal. These 200 g came out as 150 g, so 100 g of the
    // dish holds 300 * 100 / 150 = 200 kcal, and one of two servings 150 kcal in 75 g.
    expect(calculation).toMatchObject({
      total: { nutrients: { energyKcal: 300, fiberG: 4 } },
      nutrientsPer100g: { energyKcal: 200 },
      nutrientsPerServing: { energyKcal: 150, fiberG: 2 },
      servingGrams: 75,
      allergens: { milk: 'unknown' },
    });
  });

  it('counts the oil that stays in the food, with its allergens', () => {
    const fried = calculateRecipe({ ...dish, retainedOil: ghee }, foods);
    // 10 g of ghee at 900 kcal per 100 g adds 90 to the 300.
    expect(fried.total.nutrients.energyKcal).toBe(390);
    expect(fried.ingredientSnapshots.map(({ foodId }) => foodId)).toEqual(['rice', 'beans', 'ghee']);
    expect(fried.allergens.milk).toBe('contains');
    const drained = calculateRecipe({ ...dish, retainedOil: { ...ghee, retainedGrams: 0 } }, foods);
    expect(drained.allergens.milk).toBe('unknown');
  });

  it('takes off what cooking destroys, but not from micronutrients', () => {
    const ingredients = [{ foodId: 'beans', grams: 100, retentionFactor: 0.5 }];
    const [beans] = calculateRecipe({ ...dish, ingredients }, foods).ingredientSnapshots;
    expect(beans).toMatchObject({ nutrientSnapshot: { energyKcal: 100 }, microSnapshot: { ironMg: 4 } });
  });

  it('leaves unknown what one ingredient does not know', () => {
    // The search takes the first match, so this rice without known fibre hides the one in the
    // shared list.
    const { total, nutrientsPerServing } = calculateRecipe(dish, [sampleFood({ id: 'rice' }), ...foods]);
    expect(nutrientsPerServing.fiberG).toBeNull();
    expect(total.coverage.fiberG).toEqual({ known: 1, total: 2, complete: false });
  });

  // Each change replaces whole fields of a valid dish, so one thing is wrong at a time. The factor
  // -0.1 passes the test for "at most 1" and is stopped later, when the nutrients are scaled,
  // hence its differently worded message.
  it.each<[string, Partial<RecipeDefinition>]>([
    ['cooked yield must be a positive finite number', { cookedYieldG: 0 }],
    ['servings must be a positive finite number', { servings: Number.NaN }],
    ['poured oil must be a nonnegative finite number', { retainedOil: { ...ghee, pouredGrams: -1 } }],
    ['retained oil must be a nonnegative finite number', { retainedOil: { ...ghee, retainedGrams: -1 } }],
    ['Oil retention needs a valid assumption', { retainedOil: { ...ghee, retainedGrams: 12 } }],
    ['Oil retention needs a valid assumption', { retainedOil: { ...ghee, assumption: '' } }],
    [
      'Oil cannot be counted in both ingredients and retained oil',
      { retainedOil: { ...ghee, foodId: 'rice' } },
    ],
    ['Unknown food/version: beans', { ingredients: [{ foodId: 'beans', foodVersion: 'v1', grams: 1 }] }],
    [
      'Raw/cooked state mismatch: rice',
      { ingredients: [{ foodId: 'rice', grams: 1, expectedState: 'dry' }] },
    ],
    [
      'Retention factor must be at most 1',
      { ingredients: [{ foodId: 'rice', grams: 1, retentionFactor: 1.2 }] },
    ],
    [
      'factor must be a nonnegative finite number',
      { ingredients: [{ foodId: 'rice', grams: 1, retentionFactor: -0.1 }] },
    ],
    ['quantity must be a positive finite number', { ingredients: [{ foodId: 'rice', grams: 0 }] }],
  ])('refuses a recipe: %s', (message, change) => {
    expect(() => calculateRecipe({ ...dish, ...change }, foods)).toThrow(message);
  });
});
