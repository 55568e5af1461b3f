/*
 * Checks how a care day is made gentler, first on plan blocks alone and then on a running session
 * with its set log. `running` builds that state with a chosen number of sets begun, and the tests
 * compare what comes back with it. Identity matters as much as values: where nothing gets shorter,
 * the very same list or state has to return.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, test } from 'vitest';
import type { PlanBlock, WorkoutSession } from '../basics/session';
import { testSet } from '../testing/sample-sets.testing';
import { careGentleBlocks, withGentleCareDay } from './gentle-day';

const NOW = '2026-03-01T10:00:00.000Z';
const block = (changes: Partial<PlanBlock>): PlanBlock =>
  ({
    exerciseId: 'chin_tuck',
    sets: 1,
    estimatedSeconds: 100,
    durationSeconds: null,
    reasons: [],
    ...changes,
  }) as PlanBlock;
/**
 * The estimate equals the duration, so a shortened walk's scaled estimate comes out as its new
 * duration.
 */
const walk = (durationSeconds: number) =>
  block({ exerciseId: 'walking', role: 'finisher', durationSeconds, estimatedSeconds: durationSeconds });
const GENTLE = [{ code: 'CARE_GENTLE_DAY' }];

test('one set of each exercise and half the walk, in whole minutes and no less than five', () => {
  // Half of 900 is 7.5 minutes, rounded up to 8; half of 420 rounds to 4 minutes and is lifted to
  // the least of 5.
  expect([900, 600, 420].map((seconds) => careGentleBlocks([walk(seconds)])[0]?.durationSeconds)).toEqual([
    480, 300, 300,
  ]);
  expect(careGentleBlocks([block({ sets: 3 }), walk(900)])).toEqual([
    block({ estimatedSeconds: 33, reasons: GENTLE }),
    { ...walk(480), reasons: GENTLE },
  ]);
  // Walking counts as a walk by its cardio modality too, not just as a finisher.
  expect(careGentleBlocks([{ ...walk(900), role: 'main' }])[0]?.durationSeconds).toBe(480);
  const gentle = [block({}), walk(300)];
  expect(careGentleBlocks(gentle)).toBe(gentle);
});

/** Three side-by-side sets of a drill, of which `done` are begun, and a planned walk. */
function running(done: number) {
  const planned = { sessionId: 'care', occurredAtUtc: NOW, completion: 'planned' } as const;
  const drills = [0, 1, 2].flatMap((pair) =>
    (['left', 'right'] as const).map((side, index) =>
      testSet({
        ...planned,
        exerciseId: 'chin_tuck',
        side,
        pairedSetId: `pair ${pair}`,
        // The last begun pair has only its left side done.
        completion: pair < done - 1 || (pair === done - 1 && index === 0) ? 'completed' : 'planned',
      }),
    ),
  );
  // A warm-up and a set of another session share the drill's exercise, so only their kind and
  // session keep them from being removed.
  const warmup = testSet({ ...planned, exerciseId: 'chin_tuck', kind: 'warmup' });
  const other = testSet({ ...planned, exerciseId: 'chin_tuck', sessionId: 'other' });
  const stroll = testSet({ ...planned, exerciseId: 'walking', durationSeconds: 900 });
  const session = {
    id: 'care',
    status: 'active',
    plan: { blocks: [block({ sets: 3, estimatedSeconds: 300 }), walk(900)], estimatedSeconds: 1200 },
  } as unknown as WorkoutSession;
  return { sessions: [session], sets: [...drills, warmup, other, stroll] };
}

test.each([
  [0, [0, 0, 1, 1, 1, 1]],
  [1, [0, 0, 1, 1, 1, 1]],
  [2, [0, 0, 0, 0, 1, 1]],
])('with %i sets begun, the rest of the planned ones go', (done, removed) => {
  const state = running(done);
  const gentle = withGentleCareDay(state, 'care', NOW);
  const isRemoved = (set: SetEvent) => (set.deletedAtUtc === NOW ? 1 : 0);
  expect(gentle.sets.map(isRemoved)).toEqual([...removed, 0, 0, 0]);
  expect(gentle.sets.at(-1)).toMatchObject({ durationSeconds: 480, revision: 2, recordedAtUtc: NOW });
  expect(
    gentle.sets.filter((set, index) => set !== state.sets[index]).every((set) => set.revision === 2),
  ).toBe(true);
  // One drill set of 300 / 3 = 100 seconds and a walk of 480 make 580.
  expect(gentle.sessions[0]?.plan).toMatchObject({ estimatedSeconds: 580, blocks: [{ sets: 1 }, {}] });
});

test('changes nothing without a running session, nor once the day is as gentle as can be', () => {
  const state = running(1);
  expect(withGentleCareDay(state, 'other', NOW)).toBe(state);
  // The first pass cuts the walk from 900 to 480 seconds and the second to the least of 300, so
  // only a third finds nothing to change.
  const twice = withGentleCareDay(withGentleCareDay(state, 'care', NOW), 'care', NOW);
  expect(withGentleCareDay(twice, 'care', NOW)).toBe(twice);
});
