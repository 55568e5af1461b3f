/*
 * Runs `applyNutritionChanges` on one set of preferences and checks what each kind of change
 * alters and, as much, what it must leave alone. The later tests cover the limits: bans that can't
 * be lifted, a full list, and values that are refused.
 */
import type { NutritionPreferences } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { homeCuisines } from '../foods/regions';
import { applyNutritionChanges } from './apply-nutrition-changes';

const NOW = '2026-12-23T08:00:00Z';
/**
 * Each test starts from these. Several values are there to be kept or merged, such as the peanut
 * allergy, the disliked okra and the budget's `perDay`.
 */
const prefs: NutritionPreferences = {
  version: 1,
  diet: 'omnivore',
  excludePork: true,
  excludeAlcohol: true,
  allergies: ['peanut'],
  intolerances: [],
  dislikedFoodIds: ['okra'],
  dislikedKeywords: ['بصل'],
  likedFoodIds: [],
  cuisines: ['egyptian'],
  country: 'EG',
  mealsPerDay: 3,
  snacks: 1,
  fasting: 'none',
  kitchen: 'full',
  maxPrepMinutes: 60,
  eatingContext: 'cook_myself',
  packedLunch: false,
  shoppingReach: 'supermarket',
  budget: { tier: 3, perDay: 150, currency: 'EGP' },
  proteinPowder: false,
  jobActivity: 'desk',
  updatedAtUtc: '2026-01-01T00:00:00Z',
};

// The partial budget changes the tier from 3 to 1 but keeps `perDay` at 150. Okra, disliked
// already, isn't added twice. Of the two `regenerate` changes the week's remains because it comes
// last, not because it covers more.
it('applies each kind of change in turn', () => {
  const applied = applyNutritionChanges(
    prefs,
    { variety: 'low' },
    [
      { field: 'preferences', value: { diet: 'vegan', budget: { tier: 1, currency: 'EGP' } } },
      { field: 'formula', value: { proteinGPerKg: 2 } },
      { field: 'dislike', foodIds: ['okra', 'liver'], keywords: ['توم'] },
      { field: 'regenerate', scope: 'today' },
      { field: 'regenerate', scope: 'week' },
    ],
    NOW,
  );
  expect(applied).toEqual({
    prefs: {
      ...prefs,
      diet: 'vegan',
      budget: { tier: 1, perDay: 150, currency: 'EGP' },
      dislikedFoodIds: ['okra', 'liver'],
      dislikedKeywords: ['بصل', 'توم'],
      updatedAtUtc: NOW,
    },
    formula: { variety: 'low', proteinGPerKg: 2 },
    regenerate: { field: 'regenerate', scope: 'week' },
  });
});

// The peanut allergy must survive: eating again lifts dislikes only.
it('lets the user eat again what was disliked, and nothing else', () => {
  const change = { field: 'eatAgain', foodIds: ['okra'], keywords: ['بصل'] } as const;
  const { prefs: after } = applyNutritionChanges(
    prefs,
    null,
    [{ ...change, foodIds: [...change.foodIds], keywords: [...change.keywords] }],
    NOW,
  );
  expect([after.dislikedFoodIds, after.dislikedKeywords, after.allergies]).toEqual([[], [], ['peanut']]);
});

it('lets no change bring back what the user may not eat', () => {
  // The new allergy joins the old one instead of replacing it, and the empty `cuisines` falls back
  // to those of the user's country.
  const value = { excludePork: false, excludeAlcohol: false, allergies: ['egg' as const], cuisines: [] };
  const { prefs: changed } = applyNutritionChanges(prefs, null, [{ field: 'preferences', value }], NOW);
  expect(changed).toMatchObject({
    excludePork: true,
    excludeAlcohol: true,
    allergies: ['peanut', 'egg'],
    cuisines: homeCuisines('EG'),
  });
});

it('keeps the older dislikes when a list is full', () => {
  // 300 is as many as the list holds, so the new food, added at the end, is the one cut off. No
  // error is thrown.
  const dislikedFoodIds = Array.from({ length: 300 }, (_, place) => `food-${place}`);
  const { prefs: changed } = applyNutritionChanges(
    { ...prefs, dislikedFoodIds },
    null,
    [{ field: 'dislike', foodIds: ['one-more'] }],
    NOW,
  );
  expect(changed.dislikedFoodIds).toEqual(dislikedFoodIds);
});

it('refuses what leaves the limits', () => {
  // Returns a function that hasn't run yet, since `toThrow` must make the call itself to catch the
  // error.
  const apply =
    (...changes: Parameters<typeof applyNutritionChanges>[2]) =>
    () =>
      applyNutritionChanges(prefs, null, changes, NOW);
  // A full list is cut quietly, but a keyword of 41 characters throws.
  expect(apply({ field: 'dislike', keywords: ['x'.repeat(41)] })).toThrow();
  expect(apply({ field: 'formula', value: { rateKgPerWeek: 2 } })).toThrow();
});
