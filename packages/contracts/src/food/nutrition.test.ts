/*
 * Tests the stored eating preferences, the adjustable formula and the changes that can be made to
 * either. Much of it concerns strictness: which records refuse an unknown field, which drop it,
 * and which fields may be absent. The preference and change cases draw on one valid set of
 * preferences.
 */
import { describe, expect, test } from 'vitest';
import {
  type NutritionPreferences,
  nutritionChangeSchema,
  nutritionFormulaSchema,
  nutritionFormulaShape,
  nutritionPreferencesSchema,
} from './nutrition';

const preferences: NutritionPreferences = {
  version: 1,
  diet: 'omnivore',
  excludePork: true,
  excludeAlcohol: true,
  allergies: [],
  intolerances: ['lactose'],
  dislikedFoodIds: [],
  dislikedKeywords: [],
  likedFoodIds: [],
  cuisines: [],
  country: 'EG',
  mealsPerDay: 3,
  snacks: 1,
  fasting: 'none',
  kitchen: 'full',
  maxPrepMinutes: 45,
  eatingContext: 'mixed',
  packedLunch: false,
  shoppingReach: 'supermarket',
  budget: { tier: 2, currency: 'EGP' },
  proteinPowder: false,
  jobActivity: 'desk',
  updatedAtUtc: '2026-03-01T18:30:00.000Z',
};

describe('preferences', () => {
  test('drop what a budget adds, and nothing else', () => {
    // The budget is a lenient record inside a closed one. Its extra note is dropped and the rest
    // is kept, while the same note one level up makes parsing fail.
    const stored = { ...preferences, budget: { ...preferences.budget, perDay: 120.5, note: 'old' } };
    expect(nutritionPreferencesSchema.parse(stored)).toEqual({
      ...preferences,
      budget: { tier: 2, perDay: 120.5, currency: 'EGP' },
    });
    expect(nutritionPreferencesSchema.safeParse({ ...preferences, note: 'old' }).success).toBe(false);
  });

  test.each<[string, object]>([
    ['another version', { version: 2 }],
    ['a country in lower case', { country: 'eg' }],
    ['a free day', { budget: { tier: 2, perDay: 0, currency: 'EGP' } }],
    ['a currency sign', { budget: { tier: 2, currency: '£' } }],
  ])('refuse %s', (_fault, change) => {
    expect(nutritionPreferencesSchema.safeParse({ ...preferences, ...change }).success).toBe(false);
  });
});

test('a formula may hold any of its fields, also none, but no other', () => {
  expect(nutritionFormulaSchema.parse({})).toEqual({});
  // 0.2 is the lowest fraction allowed, so this also shows that the limit itself is accepted.
  expect(nutritionFormulaSchema.parse({ fatEnergyFraction: 0.2 })).toEqual({ fatEnergyFraction: 0.2 });
  expect(nutritionFormulaSchema.safeParse({ proteinGPerKg: 2.7 }).success).toBe(false);
  expect(nutritionFormulaSchema.safeParse({ fibreG: 30 }).success).toBe(false);
  // The shape holds the bare rules, in which a value is required; fields become optional only in
  // the schema built from it.
  expect(nutritionFormulaShape.proteinGPerKg.safeParse(undefined).success).toBe(false);
});

// A preferences change can't touch version or updatedAtUtc, since both are taken out of the closed
// record. Its fields are optional only at the top level, so a budget must be given whole: a tier
// without a currency fails. An empty formula passes here, unlike in a dietitian's change. An empty
// keyword passes too, because the minimum length is zero, and 21 food ids exceed the limit of 20.
test.each<[boolean, object]>([
  [true, { field: 'formula', value: {} }],
  [true, { field: 'preferences', value: { snacks: 2 } }],
  [false, { field: 'preferences', value: { snacks: 2, version: 1 } }],
  [false, { field: 'preferences', value: { updatedAtUtc: preferences.updatedAtUtc } }],
  [false, { field: 'preferences', value: { budget: { tier: 1 } } }],
  [true, { field: 'dislike', keywords: [''] }],
  [false, { field: 'dislike', foodIds: Array(21).fill('liver') }],
  [true, { field: 'regenerate', scope: 'meal' }],
  [false, { field: 'regenerate', scope: 'meal', slot: 'brunch' }],
  [false, { field: 'constructor' }],
])('accepts: %s, the change %j', (accepted, change) => {
  expect(nutritionChangeSchema.safeParse(change).success).toBe(accepted);
});
