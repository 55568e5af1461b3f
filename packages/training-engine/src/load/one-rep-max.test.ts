/*
 * Checks the estimates of the one-rep max and the choice of sets they are drawn from. The formulas
 * are tested on bare numbers first, then the search for the best set and the filter for comparable
 * history on sets built by `bench`. Ages are counted back from the fixed `NOW`, so the limits of
 * the time window don't depend on the day the tests run.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { daysAfter, testSet } from '../testing/sample-sets.testing';
import {
  bestEstimatedOneRepMax,
  comparableExerciseHistory,
  estimatedOneRepMax,
  estimateOneRepMax,
  loadForReps,
  oneRepMaxFactor,
} from './one-rep-max';

const NOW = '2026-06-30T12:00:00.000Z';

describe('the one-rep max formula', () => {
  // Three reps show the blend: Brzycki gives 1.05887 and counts for 0.6, Epley gives 1.1 and
  // counts for 0.4, together 1.07532. Reserve adds to the reps, so 10 with 2 left is 1 + 12 / 30 =
  // 1.4. A negative or NaN reserve counts as none, and 20 reps are held at 15.
  test.each([
    [1, null, 1],
    [2, null, 1.03621],
    [3, null, 1.07532],
    [5, null, 1.15836],
    [6, null, 1.2],
    [10, null, 1.33333],
    [10, 2, 1.4],
    [10, -2, 1.33333],
    [10, Number.NaN, 1.33333],
    [20, null, 1.5],
    [0, null, 1],
  ])('%d reps with %s in reserve', (reps, rir, factor) => {
    expect(oneRepMaxFactor(reps, rir)).toBeCloseTo(factor, 5);
  });

  it('leads back from the maximum to the load', () => {
    expect(estimateOneRepMax(100, 1)).toBe(100);
    expect(estimateOneRepMax(100, 10, 2)).toBeCloseTo(140, 9);
    expect(loadForReps(140, 10, 2)).toBeCloseTo(100, 9);
  });
});

it.each([
  [0, 100],
  [1, 100],
  [5, 116.667],
  [12, 140],
  [15, 140],
])('puts 100 kg for %d reps beside other sets as %d kg', (reps, kg) => {
  expect(estimatedOneRepMax(100, reps)).toBeCloseTo(kg, 3);
});

describe('the best estimate', () => {
  const best = (...sets: SetEvent[]) =>
    bestEstimatedOneRepMax({ events: sets, now: NOW, exerciseId: 'barbell_bench' });

  it('is the strongest set, with how far it can be trusted', () => {
    const [light, heavy] = [bench(10, { reps: 5, rir: 0 }), bench(3, { reps: 5, rir: 1 })];
    expect(best(light, heavy)).toEqual({
      // Six reps' worth: 100 kg × 1.2.
      kg: 120,
      setId: heavy.id,
      reps: 5,
      loadKg: 100,
      rir: 1,
      atUtc: heavy.occurredAtUtc,
      confidence: 'high',
    });
  });

  it('keeps the earlier of two equal sets', () => {
    // Both come to 115.8 kg. Only a strictly greater estimate replaces the best, so the earlier
    // set wins because it is looked at first, although it is passed in last here.
    const [later, earlier] = [bench(3), bench(10)];
    expect(best(later, earlier)).toMatchObject({ setId: earlier.id, rir: null, confidence: 'low' });
  });

  // Each row spoils one thing in a set that would otherwise count: 57 days is one past the usual
  // window of 56, and 13 reps is one past the most that count.
  test.each<[string, SetEvent]>([
    ['done before the window', bench(57)],
    ['of too many reps', bench(1, { reps: 13 })],
    ['that hurt', bench(1, { painReported: true })],
    ['with another technique', bench(1, { techniqueChange: true })],
    ['to warm up', bench(1, { kind: 'warmup' })],
    ['with help', bench(1, { load: { ...bench(1).load, semantics: 'assistance' } })],
    ['without a load', bench(1, { load: { ...bench(1).load, value: null } })],
  ])('passes over a set %s', (_name, set) => {
    expect(best(set)).toBeNull();
  });

  it('takes another window, and the usual one instead of nonsense', () => {
    // The set is exactly 30 days old, and the start of the window belongs to it, so 30 finds the
    // set and 29 doesn't. Zero and NaN fall back to 56 days.
    const within = (windowDays: number) =>
      bestEstimatedOneRepMax({ events: [bench(30)], now: NOW, exerciseId: 'barbell_bench', windowDays });
    expect([within(29), within(30), within(0), within(Number.NaN)].map((found) => found !== null)).toEqual([
      false,
      true,
      true,
      true,
    ]);
  });
});

describe('comparable history', () => {
  const exercise = exerciseById('barbell_bench');
  const history = (events: readonly SetEvent[], question = {}) =>
    exercise ? comparableExerciseHistory({ events, now: NOW, exercise, ...question }) : undefined;

  it('holds only sets that were measured alike', () => {
    const plain = bench(5);
    const onMachineA = bench(4, { equipmentInstanceId: 'a' });
    // Half a rep gets past `hasReps`, which asks only for a finite number above zero.
    const others = [
      bench(3, { variantId: 'wide_grip' }),
      bench(3, { load: { ...plain.load, semantics: 'perDumbbell' } }),
      bench(3, { side: 'left' }),
      bench(3, { painReported: true }),
      bench(3, { reps: 8.5 }),
      bench(3, { rir: 12 }),
    ];
    const log = [...others, onMachineA, plain];
    expect(history(log)).toEqual([plain]);
    // The machine has to match exactly: leaving it out means null, not any machine, so the plain
    // set drops out here and the one on machine A did above. A user left out does mean any.
    expect(history(log, { equipmentInstanceId: 'a' })).toEqual([onMachineA]);
    expect(history(log, { userId: 'someone_else' })).toEqual([]);
  });

  it('takes both sides of one-sided work, and sets that were logged for both together', () => {
    const row = exercise && { ...exercise, unilateral: true };
    const [left, right, both] = [bench(3, { side: 'left' }), bench(2, { side: 'right' }), bench(1)];
    expect(history([left, right, both], { exercise: row })).toEqual([left, right, both]);
    expect(history([left, right, both], { exercise: row, side: 'right' })).toEqual([right]);
  });
});

/** 100 kg for 5 reps on the bench, some days before now. */
function bench(daysAgo: number, fields: Partial<SetEvent> = {}): SetEvent {
  const occurredAtUtc = daysAfter(NOW, -daysAgo);
  // The fields replace whole properties, so a row that changes one part of `load` has to spread
  // the rest of it back in.
  return { ...testSet({ exerciseId: 'barbell_bench', occurredAtUtc, loadKg: 100, reps: 5 }), ...fields };
}
