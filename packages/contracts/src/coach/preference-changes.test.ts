/*
 * Checks the answers that the coach and AI providers give: single preference changes, the whole
 * output, session hints and dishes seen in a photo. The factories for empty values supply complete
 * bases, so a case can remove or alter one field. The cases mostly probe presence and limits, as a
 * missing key, a null and an undefined value are treated differently.
 */
import { expect, test } from 'vitest';
import { emptyTrainingFormulaChange } from '../training/training-formula';
import {
  coachOutputSchema,
  coachProviderOutputSchema,
  coachSessionHintsSchema,
  emptyCoachSessionHints,
  photoCandidatesSchema,
  preferenceChangeSchema,
} from './preference-changes';

/**
 * Lacks just `targetRir`. A formula change must name all its fields, so this one is refused while
 * the complete empty one passes.
 */
const { targetRir: _left, ...partOfAFormula } = emptyTrainingFormulaChange();

test.each<[unknown, boolean]>([
  [{ field: 'daysPerWeek', value: 7 }, true],
  [{ field: 'daysPerWeek', value: 0 }, false],
  [{ field: 'daysPerWeek', value: 7, extra: 1 }, false],
  [{ field: 'style', value: 'crossfit' }, true],
  [{ field: 'style' }, false],
  [{ field: 'trainingFormula', value: emptyTrainingFormulaChange() }, true],
  [{ field: 'trainingFormula', value: partOfAFormula }, false],
  [{ field: 'equipmentFilter', value: [''] }, false],
  [{ field: 'musclePriority', value: 1 }, false],
  [{ field: '__proto__', value: 1 }, false],
  [null, false],
])('the change %j passes: %s', (change, passes) => {
  expect(preferenceChangeSchema.safeParse(change).success).toBe(passes);
});

// The provider schema reuses the fields of `coachOutputSchema` and replaces the optional
// `sessionHints` with a required one, so the same output passes one and fails the other.
test('a provider must give session hints, the app may leave them out', () => {
  const change = { field: 'daysPerWeek', value: 3 };
  const output = {
    changes: Array(5).fill(change),
    needsClarification: false,
    clarification: null,
    safetyFlags: ['pain'],
    explanation: '',
  };
  const hinted = { ...output, sessionHints: emptyCoachSessionHints() };
  expect(coachOutputSchema.safeParse(output).success).toBe(true);
  expect(coachOutputSchema.safeParse({ ...output, changes: Array(6).fill(change) }).success).toBe(false);
  expect(coachProviderOutputSchema.safeParse(output).success).toBe(false);
  expect(coachProviderOutputSchema.parse(hinted)).toEqual(hinted);
});

// An optional hint may be undefined, but `painPattern` is only nullable: with nothing to say it
// must be null.
test.each<[object, boolean]>([
  [{ muscleEmphasis: [{ muscleId: 'chest', weight: 2 }] }, true],
  [{ muscleEmphasis: [{ muscleId: 'chest', weight: 0.4 }] }, false],
  [{ todaySoreness: [{ muscleId: 'chest', level: 0 }] }, false],
  [{ todayStyle: undefined, crowdedGym: undefined }, true],
  [{ painPattern: undefined }, false],
])('session hints with %j pass: %s', (hints, passes) => {
  const checked = coachSessionHintsSchema.safeParse({ ...emptyCoachSessionHints(), ...hints });
  expect(checked.success).toBe(passes);
});

// The low weight stays at 100 g, so a high weight of 100 passes as an equal bound and 80 fails.
test('photo candidates weigh from low to high, and are five at most', () => {
  const accepts = (gramsHigh: number, count = 1) => {
    const components = [{ name: 'Rice', gramsLow: 100, gramsHigh }];
    const candidate = { nameAr: 'رز', nameEn: 'Rice', components, confidence: 'low', unknownPreparation: [] };
    return photoCandidatesSchema.safeParse({ candidates: Array(count).fill(candidate), questions: [] })
      .success;
  };
  expect(accepts(100, 5)).toBe(true);
  expect(accepts(80)).toBe(false);
  expect(accepts(100, 6)).toBe(false);
});
