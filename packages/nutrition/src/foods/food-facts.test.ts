/*
 * Checks small rules about the facts of a food: merging allergens, testing stated energy against
 * its nutrients, converting kilojoules, reading typed amounts and choosing the first serving.
 */
import { expect, it } from 'vitest';
import { mergeAllergens } from './allergens';
import { energyDiagnostic, kcalFromKj } from './energy';
import { defaultServingGrams } from './food';
import { parseLocalizedNumber } from './localized-number';
import { sampleFood } from './sample-food.testing';

it('takes the worst that the foods say of an allergen, silence being worse than a no', () => {
  const foods = [sampleFood({ allergens: { milk: 'may_contain', egg: 'absent' } }), sampleFood()];
  expect(mergeAllergens(foods)).toMatchObject({ milk: 'may_contain', egg: 'unknown', shellfish: 'unknown' });
  // Without foods there is nothing to be unsure of, yet all nine allergens still have a key.
  expect(Object.keys(mergeAllergens([]))).toHaveLength(9);
  expect(new Set(Object.values(mergeAllergens([])))).toEqual(new Set(['absent']));
});

// The parts give 10 × 4 + 10 × 4 + 10 × 9 = 170 kcal. A gap of 51 passes and one of 60 doesn't,
// and too little energy counts like too much. Unknown fat leaves no sum to compare with, whereas
// fibre and sodium may be unknown.
it.each([
  [{ energyKcal: 230 }, { calculatedKcal: 170, differenceKcal: 60, needsReview: true }],
  [{ energyKcal: 221 }, { calculatedKcal: 170, differenceKcal: 51, needsReview: false }],
  [{ energyKcal: 100 }, { calculatedKcal: 170, differenceKcal: -70, needsReview: true }],
  [{ energyKcal: null }, { calculatedKcal: 170, differenceKcal: null, needsReview: false }],
  [
    { energyKcal: 900, fatG: null },
    { calculatedKcal: null, differenceKcal: null, needsReview: false },
  ],
])('compares the energy of %j with its parts', (change, expected) => {
  const grams = { proteinG: 10, carbG: 10, fatG: 10, fiberG: null, sodiumMg: null };
  expect(energyDiagnostic({ ...grams, ...change })).toEqual(expected);
});

it('reads kilojoules', () => {
  expect(kcalFromKj(4184)).toBe(1000);
  expect(() => kcalFromKj(-1)).toThrow('kilojoules must be a nonnegative finite number');
});

// The Arabic thousands separator is dropped, but a Latin comma makes the text unreadable. 400
// nines look like a plain number and overflow to infinity, hence null.
it.each<[string, number | null]>([
  ['١٢٫٥', 12.5],
  [' ١٬٢٠٠ ', 1200],
  ['۷', 7],
  ['12.', 12],
  ['.5', 0.5],
  ['', null],
  ['.', null],
  ['-3', null],
  ['1,5', null],
  ['1e3', null],
  ['1 2', null],
  ['9'.repeat(400), null],
])('reads the typed amount %j as %j', (text, value) => {
  expect(parseLocalizedNumber(text)).toBe(value);
});

it('begins with the usual serving, else the first portion, else 100 g', () => {
  // The 160 g come from the sample's first portion: without portions the same food gives 100.
  expect(defaultServingGrams(sampleFood())).toBe(160);
  expect(defaultServingGrams(sampleFood({ portions: [] }))).toBe(100);
});
