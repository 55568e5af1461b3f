/*
 * Decodes small made-up rows and compares the records with what their short forms mean. Most tests
 * spread the same base `row` and override just the fields they are about, so what they expect of
 * the other fields comes from that row or from the decoder's defaults.
 */
import { expect, it } from 'vitest';
import { decodeFood, decodeReference } from './decode-food';
import type { FoodDbRow, ReferenceRow } from './food-documents';

const origin = { version: 'v', importedAt: '2026-12-23', categories: ['Snacks'] };
const row: FoodDbRow = {
  i: 'food',
  n: ['Food', 'أكل'],
  w: 'اكل|food',
  g: 'main',
  $: 2,
  p: 2,
  v: [100, 5, 10, 4],
  src: 'recipe',
  ic: 'plate',
};

it('reads slots, tiers and allergens from their short forms', () => {
  // 71 is 64 + 4 + 2 + 1: the first three bits are slots, the seventh stands for none and is
  // ignored. The cost of 7 is cut to 5 and the popularity of 0 raised to 1.
  const food = decodeFood({ ...row, s: 71, $: 7, p: 0, al: 'milk,egg?,celery', cc: 'EG,,SA' }, origin);
  expect(food.meta).toMatchObject({ slots: ['breakfast', 'lunch', 'dinner'], costTier: 5, popular: 1 });
  expect(food.allergens).toMatchObject({ milk: 'contains', egg: 'may_contain', wheat: 'absent' });
  // Celery isn't among the nine known allergens and adds no key.
  expect(Object.keys(food.allergens)).toHaveLength(9);
  expect(food.countryCodes).toEqual(['EG', 'SA']);
});

it('keeps unknown values unknown, and no energy below nothing', () => {
  // Place 5 holds sugar and place 7 trans fat; the null between them must not show up among the
  // micros.
  const food = decodeFood({ ...row, v: [-3, null, 10, 4, null, 6, null, 0.1] }, origin);
  expect(food.nutrientsPer100g).toEqual({
    energyKcal: 0,
    proteinG: null,
    carbG: 10,
    fatG: 4,
    fiberG: null,
    sodiumMg: null,
  });
  expect(food.micros).toEqual({ sugarG: 6, transFatG: 0.1 });
  expect({ ...food }.micros).toBe(food.micros);
  // Passes only while `micros` is enumerable, although it starts out as a getter.
  expect(JSON.parse(JSON.stringify(food)).micros).toEqual(food.micros);
});

it('offers a dish by the serving, an ingredient only as its row says', () => {
  const serving = { id: 'serving', names: { ar: 'حصة', en: '1 serving' }, grams: 250, approximate: true };
  expect(decodeFood({ ...row, k: 'd', sv: 250 }, origin).portions).toEqual([serving]);
  expect(decodeFood({ ...row, sv: 250 }, origin).portions).toEqual([]);
});

it('tells measured foods from recipes, and tags what holds alcohol', () => {
  // The 37 zeros put 0.6 at the place of alcohol, just above the limit of 0.5.
  const alcoholic = [...Array(37).fill(0), 0.6];
  const measured = decodeFood({ ...row, src: 'sr', f: 42, t: 'vegan,vegan', v: alcoholic }, origin);
  expect(measured).toMatchObject({
    dietaryTags: ['vegan', 'contains_alcohol'],
    estimateBasis: 'analytical',
    reviewStatus: 'source_imported',
    source: { id: 'usda-sr', externalId: '42', license: 'CC0-1.0', importedAt: '2026-12-23' },
  });
  expect(measured.source.url).toMatch(/\/food-details\/42\/nutrients$/);
  expect(decodeFood(row, origin)).toMatchObject({
    estimateBasis: 'recipe_calculated',
    reviewStatus: 'needs_local_review',
    source: { id: 'velmo-recipe-usda', quality: 'recipe_estimate' },
  });
});

it.each([
  ['pastry', 'dish'],
  ['snacks', 'ingredient'],
  ['bread', 'ingredient'],
])('reads a reference food of the group %s as a kind of %s', (g, kind) => {
  // Without `$` and `p` in the row, the cost tier of 2 can only be the decoder's own.
  const { $: _cost, p: _popular, ...common } = row;
  const reference: ReferenceRow = { ...common, i: 'ref-42', g, src: 'fndds', uc: 0 };
  const food = decodeReference(reference, origin);
  expect(food.meta).toMatchObject({
    kind,
    tier: 'reference',
    fdcId: 42,
    sourceCategory: 'Snacks',
    costTier: 2,
  });
  expect(food.source).toMatchObject({ id: 'usda-fndds', externalId: '42' });
});
