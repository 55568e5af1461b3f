/*
 * Checks how an estimate is made consistent, matched to known foods, turned into a food of its own
 * and summed to a range of energy. The rice item can't be true as it stands, with grams below its
 * low bound and more fibre than carbohydrate, and each case changes a few of its fields. The
 * search is replaced by one that returns every food it is given and notes its arguments, so order
 * and number of queries can be checked too.
 */
import { type MealEstimate, type MealEstimateItem, mealEstimateSchema } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { sampleFood } from '../foods/sample-food.testing';
import { estimateEnergyRange, estimateFoodRecord, sanitizeEstimate } from './meal-estimate';
import { type FoodSearch, resolveEstimateWith } from './resolve-estimate';

const rice: MealEstimateItem = {
  nameEn: 'White rice',
  nameAr: 'رز أبيض',
  matchName: 'rice',
  grams: 200.4,
  gramsLow: 250,
  gramsHigh: 299.5,
  preparation: 'deep_fried',
  confidence: 'medium',
  per100: { kcal: 200, proteinG: 10, carbG: 20, fatG: 5, fiberG: 40, sugarG: 30, sodiumMg: 3 },
};
const estimateOf = (change: Partial<MealEstimateItem> = {}): MealEstimate => ({
  isFood: true,
  dishNameEn: '',
  dishNameAr: '',
  items: [{ ...rice, ...change }],
  hiddenExtras: [],
  questionEn: '',
  questionAr: '',
});

describe('sanitizeEstimate', () => {
  // In the second row 120 g of macros shrink by 100/120 to 25, 50 and 25 g. These give 4 * 25 + 4
  // * 50 + 9 * 25 = 525 kcal, and 300 is about 43 % off, beyond the tolerance of 35 %, so 525
  // replaces it. The third row has no macros to compare with: its 90 kcal stay, while fibre falls
  // to 0 + 5 and sugar to 0.
  it.each([
    [{}, { kcal: 200, carbG: 20, fiberG: 25, sugarG: 20 }],
    [
      { kcal: 300, proteinG: 30, carbG: 60, fatG: 30 },
      { kcal: 525, proteinG: 25, carbG: 50, fatG: 25 },
    ],
    [
      { kcal: 90, proteinG: 0, carbG: 0, fatG: 0 },
      { kcal: 90, fiberG: 5, sugarG: 0 },
    ],
  ])('makes what 100 g hold possible: %j', (change, expected) => {
    const clean = sanitizeEstimate(estimateOf({ per100: { ...rice.per100, ...change } }));
    expect(clean.items[0]?.per100).toMatchObject(expected);
    expect(mealEstimateSchema.parse(clean)).toStrictEqual(clean);
  });

  it('puts the grams between their bounds', () => {
    expect(sanitizeEstimate(estimateOf()).items[0]).toMatchObject({
      gramsLow: 200.4,
      grams: 200.4,
      gramsHigh: 299.5,
    });
  });
});

describe('resolveEstimateWith', () => {
  const foodOf = (id: string, energyKcal: number | null): FoodRecord =>
    sampleFood({ id, nutrientsPer100g: { ...sampleFood().nutrientsPer100g, energyKcal } });
  // The estimate says 200 kcal. Foods with 119, 321 or unknown energy don't fit, but 120 does, and
  // it wins over the exact 200 because it comes earlier.
  const pool = [119, 321, null, 120, 320, 200].map((kcal) => foodOf(`food-${kcal}`, kcal));
  /** Finds the whole pool, and notes what it was asked. */
  const spy = (asked: unknown[] = []): FoodSearch => {
    return (query, foods, options) => {
      asked.push([query, foods.length, options]);
      return foods.map((food) => ({ food }));
    };
  };

  it('takes the first food whose energy is near, and keeps the others at hand', () => {
    const [item] = resolveEstimateWith(spy(), estimateOf(), pool);
    expect(item).toMatchObject({
      key: 'item-0',
      grams: 200,
      range: [200, 300],
      foodId: 'food-120',
      source: 'database',
      alternatives: ['food-119', 'food-321', 'food-null', 'food-320', 'food-200'],
    });
  });

  it('lets next to nothing match only next to nothing', () => {
    // At 10 kcal, juice is 35 kcal away and tea 25. Both are far nearer than the 80 kcal accepted
    // for rice, yet only tea passes.
    const diet = estimateOf({ per100: { ...rice.per100, kcal: 10, proteinG: 0, carbG: 2, fatG: 0 } });
    const drinks = [foodOf('juice', 45), foodOf('tea', 35)];
    expect(resolveEstimateWith(spy(), diet, drinks)[0]?.foodId).toBe('tea');
  });

  it('asks by the preparation first, and stops once it has enough', () => {
    const asked: unknown[] = [];
    resolveEstimateWith(spy(asked), estimateOf(), pool, { country: 'EG' });
    const options = { limit: 6, country: 'EG' };
    // The same six foods come back each time, so all four queries are made. Below, eight foods are
    // enough after the first query, and "mixed" adds no word to it.
    expect(asked).toEqual(
      ['rice fried', 'rice', 'رز أبيض', 'White rice'].map((query) => [query, pool.length, options]),
    );
    asked.length = 0;
    resolveEstimateWith(spy(asked), estimateOf({ preparation: 'mixed' }), [
      ...pool,
      foodOf('a', 1),
      foodOf('b', 1),
    ]);
    expect(asked).toEqual([['rice', 8, { limit: 6 }]]);
  });

  it('turns to the other foods only when nothing fits', () => {
    const none = resolveEstimateWith(spy(), estimateOf(), pool.slice(0, 3));
    expect(none[0]).toMatchObject({ foodId: null, source: 'estimate' });
    const asked: unknown[] = [];
    const options = { country: 'EG', fallback: pool };
    expect(resolveEstimateWith(spy(asked), estimateOf(), pool.slice(0, 3), options)[0]?.foodId).toBe(
      'food-120',
    );
    // The fallback is asked last and without the country, even though one was given.
    expect(asked.at(-1)).toEqual(['White rice fried', pool.length, { limit: 6 }]);
    asked.length = 0;
    resolveEstimateWith(spy(asked), estimateOf(), pool, options);
    expect(asked).toHaveLength(4);
  });
});

it('makes a food of the estimate itself', () => {
  // Nothing is sanitized here: the 40 g of fibre stay above the 20 g of carbohydrate.
  const food = estimateFoodRecord(
    { ...rice, estimatePer100: rice.per100 },
    'photo-item-0',
    '2026-03-01T10:00:00Z',
  );
  expect(food).toMatchObject({
    id: 'photo-item-0',
    nutrientsPer100g: { energyKcal: 200, proteinG: 10, carbG: 20, fatG: 5, fiberG: 40, sodiumMg: 3 },
    micros: { sugarG: 30 },
    source: { importedAt: '2026-03-01T10:00:00Z' },
  });
});

// The first row runs from 150 g, 225 kcal rounded down to 220, to 300 g, 450 kcal plus 2 * 40 for
// the extras. Confirmed grams ignore the range. Grams of 200 below a range of 250 to 300 become
// the low end. Negative energy and negative extras count as 0.
it.each([
  [{}, 2, [220, 530]],
  [{ confirmed: true }, 0, [300, 300]],
  [{ range: [250, 300] as const }, 0, [300, 450]],
  [{ kcalPer100: -5 }, 1, [0, 40]],
  [{ kcalPer100: 110, grams: 100, confirmed: true }, -1, [110, 110]],
])('gives a portion with %j and %d hidden extras from and to %j kcal', (change, extras, [low, high]) => {
  const portion = { kcalPer100: 150, grams: 200, range: [150, 300] as const, confirmed: false };
  expect(estimateEnergyRange([{ ...portion, ...change }], extras)).toEqual({ low, high });
});
