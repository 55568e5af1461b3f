/*
 * Checks how many warm-up sets a lift gets and which loads and reps they have, for bars,
 * dumbbells, a band and a missing load. The last test loads in pounds, where rounding to
 * hundredths of a kilogram could cost a whole step.
 */
import type { LoadSemantics } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { smartWarmupCount, warmupSetsFor } from './warmup-sets';

test('fewer working reps ask for more warm-up', () => {
  // The reps stand on both sides of the limits 5, 8 and 12.
  const counts = [5, 6, 8, 9, 12, 13].map((reps) => [
    smartWarmupCount(reps, true),
    smartWarmupCount(reps, false),
  ]);
  expect(counts).toEqual([
    [3, 3],
    [2, 1],
    [2, 1],
    [1, 0],
    [1, 0],
    [0, 0],
  ]);
});

const bar = { semantics: 'barTotal', emptyImplementKg: 20 } as const;
// The loads fit steps of 2.5 kg, rounded down. For the light bar, 40 and 60 percent of 30 are less
// than the empty 20, so both become 20 and the second one goes; 80 percent, 24, becomes 22.5.
test.each<
  [string, { semantics: LoadSemantics; emptyImplementKg?: number }, number, number | null, number[][]]
>([
  [
    'a heavy bar',
    bar,
    3,
    100,
    [
      [40, 8],
      [60, 5],
      [80, 3],
    ],
  ],
  [
    'a light bar, where a repeat is dropped',
    bar,
    3,
    30,
    [
      [20, 8],
      [22.5, 3],
    ],
  ],
  ['a bar just heavy enough', bar, 1, 25, [[20, 8]]],
  ['a bar too light', bar, 1, 24.9, []],
  [
    'two sets',
    bar,
    2.4,
    100,
    [
      [40, 8],
      [70, 4],
    ],
  ],
  ['more sets than there are', bar, 4, 100, []],
  ['dumbbells', { semantics: 'perDumbbell' }, 1, 12, [[5, 8]]],
  ['light dumbbells', { semantics: 'perDumbbell' }, 3, 7, []],
  ['a band', { semantics: 'band' }, 3, 40, []],
  ['no known load', bar, 3, null, []],
])('%s', (_name, { semantics, ...implement }, count, workingLoadKg, sets) => {
  const exercise = { loadSemantics: semantics };
  const ramp = warmupSetsFor({ count, workingLoadKg, exercise, incrementKg: 0, ...implement });
  expect(ramp.map(({ loadKg, reps }) => [loadKg, reps])).toEqual(sets);
});

test('leads up in the steps of a stack in pounds, though they are kept as kilograms', () => {
  // 40 lb are kept as 18.14 kg, and half of that, 9.07, is just under 20 lb (9.0718 kg); the
  // hundredth added before rounding down saves the step.
  const poundsBefore = (pounds: number, count: number) =>
    warmupSetsFor({
      count,
      workingLoadKg: Math.round((pounds / 2.20462262) * 100) / 100,
      exercise: { loadSemantics: 'machineStack' },
      incrementKg: 5,
      unit: 'lb',
    }).map(({ loadKg }) => Math.round(loadKg * 2.20462262));
  expect(poundsBefore(40, 1)).toEqual([20]);
  expect(poundsBefore(50, 2)).toEqual([20, 30]);
});
