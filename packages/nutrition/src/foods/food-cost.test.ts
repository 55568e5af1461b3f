/*
 * Checks what `foodCost` answers for each way of finding a price, and that the table of countries
 * keeps the order and completeness its users count on. Most cases use small made-up foods; one
 * goes through the real curated foods, so new data without a price fails here.
 */
import { expect, it } from 'vitest';
import { countryInfo } from './countries';
import type { FoodRecord } from './food';
import { foodCost } from './food-cost';
import { databaseFoods } from './food-database';
import type { FoodMeta } from './food-meta';

function food(meta?: Partial<FoodMeta>, dietaryTags: string[] = []): FoodRecord {
  return { id: 'food', dietaryTags, ...(meta && { meta }) } as FoodRecord;
}

const listed = { kind: 'dish', group: 'main', costPer100g: { EG: 10, USD: 1 } } as const;

// Eating out multiplies by 2.5, so 10 becomes 25, unless the food is tagged as home-cooked.
// Without an Egyptian price the dollar is converted: 1 x 52.4 x 0.35 = 18.34.
it.each<[string, FoodRecord, string, number | null]>([
  ['street food', food(listed, ['street_food']), 'EG', 25],
  ['fast food', food({ ...listed, group: 'fast_food' }), 'EG', 25],
  ['street food made at home', food(listed, ['street_food', 'home_cooked']), 'EG', 10],
  ['a dollar price in Egypt', food({ costPer100g: { USD: 1 } }), 'EG', 52.4 * 0.35],
  ['a country that we have no prices for', food(listed), 'IN', null],
  ['a food that nobody priced', food({ kind: 'dish', group: 'main', costTier: 2 }), 'EG', null],
])('prices 100 g of %s', (_what, priced, country, cost) => {
  const found = foodCost(priced, 100, country);
  if (cost === null) expect(found).toBeNull();
  else expect(found).toBeCloseTo(cost, 10);
});

it('knows what each food costs that a plan may hold', () => {
  expect(databaseFoods().filter(({ meta }) => !meta?.costPer100g)).toEqual([]);
});

it("puts the user's own price before all others", () => {
  // 20 x 150 / 100 = 30: neither the unknown country nor the street food factor matters.
  expect(foodCost(food(listed, ['street_food']), 150, 'IN', { food: 20 })).toBe(30);
  expect(foodCost(food(), 150, 'EG', { food: 20 })).toBe(30);
});

it('has five budgets that rise, with their texts, for each country', () => {
  expect(Object.keys(countryInfo)).toHaveLength(23);
  for (const [country, { budgetTiers }] of Object.entries(countryInfo)) {
    expect(
      budgetTiers.map(({ tier }) => tier),
      country,
    ).toEqual([1, 2, 3, 4, 5]);
    const ends = budgetTiers.flatMap(({ perDayLocal }) => perDayLocal);
    // Sorting must change nothing, so ranges may touch but not overlap.
    expect(ends, country).toEqual(ends.toSorted((one, other) => one - other));
    for (const { descriptionAr, descriptionEn } of budgetTiers)
      expect(descriptionAr && descriptionEn).toBeTruthy();
  }
  expect(countryInfo.EG?.budgetTiers[2]?.labelEn).toBe('Middle class');
});
