/*
 * Checks what the user is told between two sets: whether to take another band, and how the next
 * set was changed by the last one. Small helpers vary reps, load and reps in reserve around a
 * fixed pair of sets and a one-block plan.
 */
import { expect, it } from 'vitest';
import { testBlock, testPlan, testSet } from '../sample-workout.testing';
import { otherBandDue, setJustChanged } from './workout-moment';

it('advises another band as long as more sets follow with one that allows only a few reps', () => {
  const codeAfter = (exerciseId: string, reps: number, nextId = exerciseId) => {
    const plan = testPlan([testBlock(exerciseId, { repRange: [12, 20] })]);
    return otherBandDue(testSet(1, exerciseId, { reps }), testSet(2, nextId), plan)?.code;
  };
  expect(codeAfter('band_row', 5)).toBe('BAND_TOO_STRONG');
  expect(codeAfter('band_assisted_pullup', 5)).toBe('BAND_HELPS_TOO_LITTLE');
  // Each case fails one condition: 10 reps aren't far too few for a range from 12, the next set is
  // of another exercise, or the lift uses no band.
  expect([
    codeAfter('band_row', 10),
    codeAfter('band_row', 5, 'plank'),
    codeAfter('single_db_row', 5),
  ]).toEqual([undefined, undefined, undefined]);
});

it('tells what the last set has changed about the next', () => {
  const last = testSet(1, 'barbell_bench', { reps: 8, loadKg: 60 });
  const plan = testPlan([testBlock('barbell_bench', { targetRir: 2 })]);
  const next = (loadKg: number, reps: number, fields = {}, rir: number | null = null) =>
    setJustChanged(
      { ...last, rir },
      testSet(2, 'barbell_bench', { revision: 2, reps, loadKg, ...fields }),
      plan,
    );
  expect([next(62.5, 8), next(57.5, 8), next(60, 9), next(60, 8)]).toEqual([
    'allDone',
    'lighter',
    'moreReps',
    undefined,
  ]);
  // With a targetRir of 2, 3 reps left means it was easy, while exactly 2 already counts as
  // outdone.
  expect([next(62.5, 8, {}, 3), next(62.5, 8, {}, 2)]).toEqual(['heavier', 'outdone']);
  const afterMany = setJustChanged(
    { ...last, reps: 20 },
    testSet(2, 'barbell_bench', { revision: 2, loadKg: 70 }),
    plan,
  );
  expect(afterMany).toBe('outdone');
  // One rep less is told only if the last set left fewer than the 2 asked for; an unknown rir
  // stays silent.
  expect([next(60, 7, {}, 1), next(60, 7, {}, 2), next(60, 7)]).toEqual(['fewerReps', undefined, undefined]);
  const asMany = testSet(2, 'barbell_bench', { revision: 2, reps: 14, loadKg: 60 });
  expect(setJustChanged({ ...last, reps: 14 }, asMany, plan)).toBe('asMany');
  const afterFew = (loadKg: number) =>
    setJustChanged(
      testSet(1, 'barbell_bench', { reps: 6, loadKg }),
      testSet(2, 'barbell_bench', { revision: 2, reps: 6, loadKg }),
      plan,
    );
  // 6 reps lie below the block's range, so repeating them is worth telling; a load of 0 gets its
  // own answer.
  expect([afterFew(60), afterFew(0)]).toEqual(['asDone', 'asDoneUnloaded']);
  // As it was planned, or changed by the user since then.
  expect(next(60, 7, { revision: 1 })).toBeUndefined();
  expect(next(60, 7, { recordedAtUtc: '2026-03-02T17:05:00.000Z' })).toBeUndefined();
});
