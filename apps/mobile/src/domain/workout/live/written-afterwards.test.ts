/*
 * Checks when a workout's sets count as written down in one go, using four sets at an even spacing
 * and changing the gap, the kind or the number of sets.
 */
import { expect, test } from 'vitest';
import { sampleSet } from '../../../state/samples';
import { TEST_SESSION, TEST_START } from '../sample-workout.testing';
import { isWrittenAfterwards } from './written-afterwards';

const setsApart = (seconds: number, kind: 'working' | 'warmup' = 'working') =>
  [1, 2, 3, 4].map((number) =>
    sampleSet(number, 0, {
      sessionId: TEST_SESSION,
      kind,
      occurredAtUtc: new Date(Date.parse(TEST_START) + number * seconds * 1000).toISOString(),
    }),
  );

// Dropping the first of four leaves three, one fewer than it takes, at the same quick pace.
test.each([
  ['sets ticked one after the other', setsApart(4), true],
  ['sets with hardly a rest', setsApart(40), false],
  ['a warm-up that was ticked at once', setsApart(4, 'warmup'), false],
  ['three sets', setsApart(4).slice(1), false],
])('%s', (_what, sets, isAfterwards) => {
  expect(isWrittenAfterwards(TEST_SESSION, sets)).toBe(isAfterwards);
});
