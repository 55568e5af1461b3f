/*
 * Checks how much time a running workout has left as its sets are done, added or skipped. The plan
 * is first cut to the sets that are still there, then the engine tells what remains of them, and
 * that is stretched by what the whole plan takes beyond its exercises.
 */
import { sessionTimeStatus } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { TEST_SESSION, TEST_START, testBlock, testPlan, testSet } from '../sample-workout.testing';
import { planAsItStands, withTimeBetweenSets } from './plan-as-it-stands';

const blocks = [
  testBlock('barbell_bench', { sets: 2, estimatedSeconds: 600 }),
  testBlock('db_curl', { sets: 2, estimatedSeconds: 400 }),
];
const plan = testPlan(blocks, { estimatedSeconds: 1250 });
const isOpen = { completion: 'planned' } as const;
const sets = [
  testSet(1, 'barbell_bench', { ...isOpen, kind: 'warmup' }),
  testSet(2, 'barbell_bench', isOpen),
  testSet(3, 'barbell_bench', isOpen),
  testSet(4, 'db_curl', isOpen),
  testSet(5, 'db_curl', isOpen),
];
const left = (events: typeof sets) => {
  const status = sessionTimeStatus({
    plan: planAsItStands(plan, events),
    events,
    sessionId: TEST_SESSION,
    startedAtUtc: TEST_START,
    now: TEST_START,
  });
  return withTimeBetweenSets(status.remainingSeconds, plan, events);
};
const done = (set: (typeof sets)[number]) => ({ ...set, completion: 'completed' as const });
const skipped = (set: (typeof sets)[number]) => ({ ...set, deletedAtUtc: TEST_START });

it('begins with the time that the plan was said to take, and ends with none, whatever was skipped', () => {
  // The blocks take 600 + 400 = 1000 seconds of the 1250, so each second counts 1.25 times. A
  // third curl set makes its 400 into 600, and 1200 becomes 1500; the bench alone gives 600 × 1.25
  // = 750.
  expect(left(sets)).toBe(1250);
  expect(left([...sets, testSet(6, 'db_curl', isOpen)])).toBe(1500);
  expect(left(sets.map((set) => (set.exerciseId === 'db_curl' ? skipped(set) : set)))).toBe(750);
  expect(left(sets.map((set) => (set.exerciseId === 'db_curl' ? skipped(set) : done(set))))).toBe(0);
  // Nobody gets warm again for the second exercise, which has no lighter sets either.
  expect(left(sets.map((set) => (set.exerciseId === 'db_curl' ? set : done(set))))).toBe(351.5);
});
