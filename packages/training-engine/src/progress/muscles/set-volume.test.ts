/*
 * Checks the kilograms times repetitions that a set counts for, first from the external load
 * alone, then with the moved body included. Each row takes a set of ten reps through `lifted`,
 * changes a detail of it and names the expected product.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { testSet } from '../../testing/sample-sets.testing';
import { setExternalVolume, setTrainingVolume } from './set-volume';

const NOW = '2026-03-08T12:00:00.000Z';
/**
 * `loadKg` lands in `load.value` as it is, so together with `unit: 'lb'` it means pounds.
 */
const lifted = (
  exerciseId: string,
  loadKg: number | null,
  load: Partial<SetEvent['load']> = {},
  fields: Partial<SetEvent> = {},
): SetEvent => {
  const set = testSet({ exerciseId, occurredAtUtc: NOW, reps: 10, ...fields });
  return { ...set, load: { ...set.load, value: loadKg, ...load } };
};

describe('the external load of ten reps', () => {
  it.each<[string, SetEvent, number]>([
    ['a bar', lifted('barbell_bench', 100), 1000],
    ['plates on each side', lifted('leg_press', 20, { semantics: 'plateLoadedPerSide' }), 400],
    ['two dumbbells', lifted('db_curl', 20), 400],
    ['a dumbbell on one side', lifted('db_curl', 20, {}, { side: 'left' }), 200],
    ['two dumbbells on one leg', lifted('db_walking_lunge', 20, {}, { side: 'left' }), 400],
    ['one dumbbell in both hands', lifted('goblet_squat', 20), 200],
    ['pounds', lifted('barbell_bench', 100, { unit: 'lb' }), 453.59],
    ['a band', lifted('barbell_bench', 20, { semantics: 'band' }), 0],
    ['a planned set', lifted('barbell_bench', 100, {}, { completion: 'planned' }), 0],
    ['a deleted set', lifted('barbell_bench', 100, {}, { deletedAtUtc: NOW }), 0],
  ])('of %s', (_name, set, volume) => {
    // At six digits, 453.59 matches a converted load of 45.359 kg but not the unrounded 45.359237.
    expect(setExternalVolume(set)).toBeCloseTo(volume, 6);
  });
});

// A nordic curl counts 0.7 of the body: (80 × 0.7 + 10) × 10 = 660, and with help (56 - 20) × 10 =
// 360. Without a body weight the external volume stands in, which is 0 for assistance.
it.each<[string, SetEvent, number | null, number]>([
  ['the body and what hangs from it', lifted('nordic_curl', 10, { semantics: 'addedToBodyweight' }), 80, 660],
  ['the body less the help', lifted('nordic_curl', 20, { semantics: 'assistance' }), 80, 360],
  ['the load alone', lifted('nordic_curl', 10, { semantics: 'addedToBodyweight' }), null, 100],
  ['nothing', lifted('nordic_curl', 20, { semantics: 'assistance' }), null, 0],
  ['half for an archer’s one side', lifted('archer_pushup', null, {}, { side: 'left' }), 100, 360],
  ['all of it for both', lifted('archer_pushup', null), 100, 720],
])('moves %s', (_name, set, bodyweightKg, volume) => {
  expect(setTrainingVolume(set, bodyweightKg)).toBeCloseTo(volume, 6);
});
