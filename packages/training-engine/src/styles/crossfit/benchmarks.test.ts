/*
 * Checks the benchmark table and the ranking of scores against it. The first part pins counts and
 * the fields each format needs, so that an accidental edit to a row is noticed; the rest builds
 * small sets of scores to see which one is the record and which would beat it.
 */
import type { WodScore } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { BENCHMARKS, type BenchmarkWod, EVERYDAY_BENCHMARK_NAMES } from './benchmark-table';
import { benchmarkById, benchmarkRecords, isBenchmarkPr } from './benchmarks';

/**
 * Gives each score its own id; isBenchmarkPr skips rivals with the same id, so equal ones would
 * hide each other.
 */
let count = 0;
/**
 * Makes an rx score for fran without a result; the given fields come last and override these
 * defaults.
 */
const scoreOf = (fields: Partial<WodScore>): WodScore => {
  count += 1;
  return {
    id: `wod-${count}`,
    atUtc: '2026-03-10T12:00:00.000Z',
    format: 'for_time',
    tier: 'rx',
    benchmarkId: 'fran',
    ...fields,
  };
};

describe('the table', () => {
  const movements = BENCHMARKS.flatMap((benchmark) => benchmark.movements);
  // Counts how often each distinct key occurs, such as { 3: 4 } for four workouts of 3 rounds.
  const countOf = (keys: readonly (string | number)[]) =>
    Object.fromEntries([...new Set(keys)].sort().map((key) => [key, keys.filter((k) => k === key).length]));
  const shapes = (kind: BenchmarkWod['kind']) =>
    countOf(BENCHMARKS.filter((wod) => wod.kind === kind).map(({ format }) => format));

  it('covers the formats as athletes know them', () => {
    expect(shapes('girl')).toEqual({
      amrap: 3,
      chipper: 1,
      emom: 1,
      for_time: 4,
      rep_scheme: 6,
      rounds_for_time: 6,
    });
    expect(shapes('hero')).toEqual({ amrap: 1, chipper: 1, for_time: 1, rep_scheme: 2, rounds_for_time: 5 });
    expect(countOf(BENCHMARKS.map((wod) => wod.movements.length))).toEqual({ 1: 4, 2: 9, 3: 15, 4: 2, 5: 1 });
    expect(countOf(BENCHMARKS.flatMap(({ rounds = [] }) => rounds))).toEqual({ 3: 4, 5: 6, 7: 1 });
    expect(countOf(BENCHMARKS.flatMap(({ scheme }) => scheme?.join('-') ?? []))).toEqual({
      '10-9-8-7-6-5-4-3-2-1': 1,
      '21-15-9': 4,
      '50-40-30-20-10': 2,
      '9-7-5': 1,
    });
    expect(countOf(movements.map(({ unit }) => unit))).toEqual({ meters: 12, reps: 68 });
    expect(countOf(movements.flatMap(({ rx }) => rx?.unit ?? []))).toEqual({ cm: 3, kg: 21 });
    expect(BENCHMARKS.filter(({ advancedOnly }) => advancedOnly)).toHaveLength(13);
  });

  it('gives each workout what its format needs', () => {
    for (const { id, format, scheme, rounds, minutes, capMinutes, movements: parts } of BENCHMARKS) {
      const isTimed = format === 'amrap' || format === 'emom';
      // The id stands on both sides so that a failure names the workout.
      expect([id, scheme !== undefined]).toEqual([id, format === 'rep_scheme']);
      expect([id, rounds !== undefined]).toEqual([id, format === 'rounds_for_time']);
      expect([id, minutes !== undefined, capMinutes !== undefined]).toEqual([id, isTimed, !isTimed]);
      // The scheme already gives the reps, so another amount would multiply them.
      if (scheme) expect(parts.map(({ amount }) => amount)).toEqual(parts.map(() => 1));
    }
  });

  it('names 29 exercises of the catalog, and each workout once by a single word', () => {
    const exerciseIds = [...new Set(movements.map(({ exerciseId }) => exerciseId))];
    expect(exerciseIds).toHaveLength(29);
    expect(exerciseIds.filter((id) => !exerciseById(id))).toEqual([]);
    expect(new Set(BENCHMARKS.map(({ id }) => id)).size).toBe(31);
    expect(new Set(BENCHMARKS.map(({ name }) => name.ar)).size).toBe(31);
    expect(BENCHMARKS.filter(({ id }) => !/^[a-z]+$/.test(id))).toEqual([]);
    // Every everyday name must still be the id of a benchmark.
    expect([...EVERYDAY_BENCHMARK_NAMES].filter((id) => !benchmarkById(id))).toEqual([]);
  });
});

test('the best result of each benchmark and level is kept, the earlier of equal ones', () => {
  const slow = scoreOf({ timeSeconds: 400 });
  const best = scoreOf({ timeSeconds: 300 });
  const capped = scoreOf({ capped: true, reps: 80, timeSeconds: 600 });
  const scaled = scoreOf({ tier: 'scaled', timeSeconds: 250 });
  // Logged as for_time, though cindy is an amrap and is ranked as one.
  const rounds = scoreOf({ benchmarkId: 'cindy', format: 'for_time', rounds: 15, reps: 3, timeSeconds: 1 });
  // An unknown benchmark and a score without a result are skipped; the second 300 only ties, so
  // the earlier one stays.
  const others = [scoreOf({ benchmarkId: 'unheard' }), scoreOf({}), scoreOf({ timeSeconds: 300 })];
  expect([...benchmarkRecords([slow, best, capped, scaled, rounds, ...others])]).toEqual([
    ['fran|rx', best],
    ['fran|scaled', scaled],
    ['cindy|rx', rounds],
  ]);
});

describe('isBenchmarkPr', () => {
  // Only the first is a real rival for an rx score of fran: the faster 200 and 100 belong to
  // another level and another benchmark, and the last has no result.
  const earlier = [
    scoreOf({ timeSeconds: 300 }),
    scoreOf({ tier: 'scaled', timeSeconds: 200 }),
    scoreOf({ benchmarkId: 'grace', timeSeconds: 100 }),
    scoreOf({}),
  ];

  it.each<[string, Partial<WodScore>, boolean]>([
    ['a faster time', { timeSeconds: 299 }, true],
    ['the same time', { timeSeconds: 300 }, false],
    ['a capped result', { capped: true, reps: 90 }, false],
    ['the first at its level', { tier: 'foundations', capped: true, reps: 10 }, true],
    ['a score without a result', {}, false],
    ['an unknown benchmark', { benchmarkId: 'unheard', timeSeconds: 1 }, false],
  ])('%s', (_name, fields, expected) => {
    expect(isBenchmarkPr(scoreOf(fields), earlier)).toBe(expected);
  });

  it('does not compare a corrected result with itself', () => {
    const [first] = earlier;
    // 350 is slower than the stored 300, but both have the same id, so the old result is left out
    // and no rival with a value remains.
    expect(isBenchmarkPr(scoreOf({ id: first?.id ?? '', timeSeconds: 350 }), earlier)).toBe(true);
  });
});
