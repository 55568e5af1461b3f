/*
 * Checks how validateFoodScanCandidates sorts a vision model's claims into usable and rejected
 * ones, against the foods it takes by default. The tests vary one valid egg, whose id has to be
 * among those foods.
 */
import { expect, it } from 'vitest';
import { validateFoodScanCandidates } from './scan-candidates';

const egg = {
  observedName: 'egg',
  likelyCatalogFoodIds: ['egg-boiled'],
  preparationCandidates: ['boiled'],
  visibleComponents: [],
  hiddenIngredientsUnknown: ['oil'],
};

it('keeps what a scan may say, ten foods at most', () => {
  // Equal ends make a valid range, and an unknown key such as the note is dropped without costing
  // the candidate.
  const seen = { ...egg, portionRangeG: [50, 50], note: 'fresh' };
  expect(validateFoodScanCandidates([seen])).toEqual({
    candidates: [{ ...egg, portionRangeG: [50, 50] }],
    rejected: 0,
  });
  // All twelve are valid, so the two rejected are those past the tenth.
  const many = validateFoodScanCandidates(Array.from({ length: 12 }, () => egg));
  expect([many.candidates.length, many.rejected]).toEqual([10, 2]);
  expect(many.candidates[0]).not.toHaveProperty('portionRangeG');
});

it.each([
  null,
  'egg',
  [],
  { ...egg, calories: null },
  { ...egg, observedName: 'e'.repeat(301) },
  { ...egg, likelyCatalogFoodIds: ['egg-boiled', 'unicorn'] },
  { ...egg, visibleComponents: undefined },
  { ...egg, preparationCandidates: Array.from({ length: 21 }, () => 'boiled') },
  { ...egg, portionRangeG: [300, 200] },
  { ...egg, portionRangeG: [0, 100] },
  { ...egg, portionRangeG: [100] },
  { ...egg, portionRangeG: [100, 6000] },
])('rejects %j', (candidate) => {
  // The egg behind it has to survive, as one bad candidate must not spoil the list.
  expect(validateFoodScanCandidates([candidate, egg])).toEqual({ candidates: [egg], rejected: 1 });
});

it('refuses what is no list', () => {
  expect(() => validateFoodScanCandidates({ 0: egg })).toThrow('Food scan candidates must be an array');
  expect(validateFoodScanCandidates([])).toEqual({ candidates: [], rejected: 0 });
});
