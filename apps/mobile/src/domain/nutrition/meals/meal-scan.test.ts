/*
 * Checks a scanned plate from its estimate to the logged meal: totals, corrections by the user,
 * the dish name, hidden extras, what is sent back and what is stored. Two items carry most cases:
 * rice that is matched to a database food with a wide range, and a sauce that has only estimated
 * values and no spread.
 */
import { mealEstimateSchema } from '@velmo/contracts';
import { databaseFood, type FoodRecord } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import type { ResolvedMealEstimate, ScannedItem } from '../../../state/records/scan-history';
import { uuid } from '../../../state/uuid';
import {
  addedItem,
  estimateTotals,
  extraFood,
  halalItems,
  previousEstimate,
  withDishOf,
  withLess,
  withMore,
  withScanChecked,
  withScanLogged,
} from './meal-scan';

const now = '2026-02-03T12:00:00.000Z';
const food = (id: string): FoodRecord => {
  const found = databaseFood(id);
  if (!found) throw new Error(`No food ${id}`);
  return found;
};
/**
 * The narrower range replaces the one from half to twice the weight that an added item gets by
 * default.
 */
const rice: ScannedItem = { ...addedItem(food('rice-white-cooked'), uuid, 200), range: [150, 260] };
/**
 * Without a foodId the values per 100 g come from the estimate. The range equals the weight, so
 * any spread in the totals must come from elsewhere.
 */
const sauce: ScannedItem = {
  ...rice,
  key: 'sauce',
  nameEn: 'Sauce',
  nameAr: 'صوص',
  grams: 50,
  range: [50, 50],
  foodId: null,
  source: 'estimate',
  estimatePer100: { kcal: 100, proteinG: 1, carbG: 10, fatG: 6, fiberG: 0, sugarG: 4, sodiumMg: 300 },
};
const estimate: ResolvedMealEstimate = {
  isFood: true,
  dish: { ar: 'رز بالصوص', en: 'Rice with sauce' },
  items: [rice, sauce],
  hiddenExtras: ['cooking oil', 'boiled'],
};
const scan = { scanId: 'scan', estimate, items: [rice, sauce] };

it('counts what was matched by its food, the rest by the estimate, and extras only at the upper end', () => {
  const state = initialState();
  const { kcal, range } = estimateTotals(state, [sauce], 2);
  // 50 g at 100 kcal per 100 g are 50 kcal. The two extras raise only the upper end, by 80 kcal
  // together.
  expect([kcal, range]).toEqual([50, { low: 50, high: 130 }]);
  const unsure = estimateTotals(state, [rice], 0).range;
  const sure = estimateTotals(state, [{ ...rice, confirmed: true }], 0).range;
  expect(unsure.high - unsure.low).toBeGreaterThan(sure.high - sure.low);
  expect(estimateTotals(state, [{ ...rice, useEstimate: true }], 0).kcal).toBeGreaterThan(0);
});

it('weighs more and less within what a correction can say', () => {
  // 2900 × 1.15 would be 3335 and is held at 3000. One gram less 15 % rounds back to 1, so an item
  // never reaches 0 this way.
  expect(withMore({ ...rice, grams: 2900 }).grams).toBe(3000);
  expect(withLess({ ...rice, grams: 1 })).toMatchObject({ grams: 1, confirmed: true });
});

it('calls the dish after its foods once the user has changed them, not their weight', () => {
  const dishOf = (after: readonly ScannedItem[]) =>
    withDishOf(initialState(), estimate, { before: estimate.items, after }).dish.en;
  const banana = addedItem(food('banana'), uuid);
  // In turn: a new weight keeps the name, a removed food changes it, an added food is joined with
  // a plus, and an empty plate keeps the name it had.
  expect([dishOf([withMore(rice), sauce]), dishOf([rice]), dishOf([sauce, banana]), dishOf([])]).toEqual([
    'Rice with sauce',
    'Boiled white rice (no fat)',
    'Sauce + Bananas',
    'Rice with sauce',
  ]);
});

it('finds an extra by whole words, and none where nothing fits', () => {
  const state = initialState();
  expect(extraFood(state, 'cooking oil', 'EG')).toMatchObject({
    grams: 14,
    food: { meta: { group: 'oils_fats' } },
  });
  // The word "boiled" contains "oil", which a search for parts of words would take for fat.
  expect(extraFood(state, 'boiled', 'EG')?.food.meta?.group).not.toBe('oils_fats');
  expect(extraFood(state, 'xqzwv', 'EG')).toBeUndefined();
});

it('leaves out what isn’t halal', () => {
  const ham = { ...sauce, key: 'ham', nameEn: 'Pork ham', nameAr: 'خنزير' };
  expect(halalItems({ ...estimate, items: [rice, ham] })).toEqual([rice]);
});

it('sends back an estimate that the server accepts, whatever the user made of it', () => {
  // Each field breaks a limit in its own way: a name that is too long, an empty one, a weight
  // below 1 g and a range that is far too wide. The schema is the judge, so the test also fails
  // when its limits become stricter than the cuts.
  const long = { ...sauce, nameEn: 'x'.repeat(150), nameAr: '', grams: 0.4, range: [0, 9000] as const };
  const heavy = { ...rice, grams: 8000 };
  const items = [long, heavy, ...Array.from({ length: 20 }, () => rice)];
  const previous = previousEstimate({ ...estimate, hiddenExtras: Array(9).fill('y'.repeat(90)) }, items);
  expect(mealEstimateSchema.safeParse(previous).error).toBeUndefined();
});

it('logs a scan once, with the doubt that is left, and keeps the latest 40', () => {
  const target = { slot: 'lunch' as const, day: '2026-02-01' };
  const items = [rice, { ...sauce, confirmed: true }];
  const checked = withScanChecked(initialState(), scan, now);
  const state = withScanLogged(checked, { ...scan, items }, target, { now, newId: uuid });
  const [meal] = state.meals;
  expect(meal).toMatchObject({ slot: 'lunch', localDay: '2026-02-01', scanId: 'scan' });
  // The unconfirmed rice keeps its range in the meal; the confirmed sauce has none left.
  expect(
    meal?.components.map(({ quantity, estimateBasis }) => [quantity.estimateRangeG, estimateBasis]),
  ).toEqual([
    [[150, 260], 'photo_assisted'],
    [undefined, 'photo_assisted'],
  ]);
  // The scan was kept once when it was checked and again when it was logged, yet there is one
  // entry, now with the meal's id.
  expect(state.scanHistory).toMatchObject([{ id: 'scan', loggedMealId: meal?.id }]);
  const many = Array.from({ length: 41 }, (_, place) => `${place}`).reduce(
    (latest, scanId) => withScanChecked(latest, { ...scan, scanId }, now),
    state,
  );
  // 41 new scans on top of the logged one make 42. The newest comes first, so the two oldest have
  // dropped out.
  expect([many.scanHistory?.length, many.scanHistory?.[0]?.id]).toEqual([40, '40']);
});
