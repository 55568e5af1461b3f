/*
 * These tests hold one small recipe against `userRecipeSchema`. The first parses it with extra
 * fields added and expects the plain recipe back, and the second swaps one field at a time for a
 * bad value and expects a refusal.
 */
import { expect, it } from 'vitest';
import { userRecipeSchema } from './user-recipe';

/**
 * `sodiumMg` is null and still passes, whereas leaving nutrients out is refused below.
 */
const food = {
  id: 'egg',
  version: '1',
  names: { ar: 'بيض', en: 'Egg' },
  aliases: [],
  countryCodes: [],
  state: 'raw',
  nutrientsPer100g: { energyKcal: 143, proteinG: 13, carbG: 1, fatG: 10, fiberG: 0, sodiumMg: null },
  portions: [],
  allergens: { egg: 'contains' },
  dietaryTags: [],
  source: { id: 'usda', url: '', license: '', quality: 'source_reported', importedAt: '2026-01-01' },
  estimateBasis: 'analytical',
  reviewStatus: 'source_imported',
};

const omelette = {
  id: 'r1',
  revision: 1,
  names: { ar: 'أومليت', en: 'Omelette' },
  ingredients: [{ food, grams: 120 }],
  cookedYieldG: 110,
  servings: 1.5,
  note: '',
  updatedAtUtc: '2026-03-01T10:00:00+02:00',
};

it('drops what a recipe does not keep of a food', () => {
  // Extra fields are dropped at both depths: `draft` from the recipe, `micros` and `meta` from the
  // food.
  const known = { ...food, micros: { ironMg: 2 }, meta: { kind: 'ingredient' } };
  const recipe = { ...omelette, draft: true, ingredients: [{ food: known, grams: 120 }] };
  expect(userRecipeSchema.parse(recipe)).toStrictEqual(omelette);
});

it.each([
  { ingredients: [] },
  { servings: 0 },
  { revision: 0 },
  { ingredients: [{ food: { ...food, allergens: { garlic: 'contains' } }, grams: 1 }] },
  { ingredients: [{ food: { ...food, nutrientsPer100g: { energyKcal: 143 } }, grams: 1 }] },
  { ingredients: [{ food: { ...food, source: { ...food.source, importedAt: 'May' } }, grams: 1 }] },
])('refuses a recipe with %j', (change) => {
  // The spread replaces whole top-level fields, so `ingredients` must repeat all of the food.
  expect(userRecipeSchema.safeParse({ ...omelette, ...change }).success).toBe(false);
});
