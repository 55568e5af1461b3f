/*
 * Checks in which sets a movement of the workout of the day gets logged, from the plan through to
 * the planned events. Each case puts a format and a movement into one block and compares the rows
 * that come out.
 */
import type { PlanBlock } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { plannedSessionEvents } from '../../workout/planned-sets';
import {
  countedIds,
  TEST_SESSION,
  TEST_START,
  testBlock,
  testPlan,
} from '../../workout/sample-workout.testing';

type Args = Readonly<Record<string, string | number>>;

/** Repetitions, or seconds, of the sets that the one movement of a workout of the day is logged in. */
function rowsOf(wod: Args, movement: Args, fields: Partial<PlanBlock> = {}) {
  // One block carries both reasons, as the first movement also says what the workout is.
  const reasons = [
    { code: 'CROSSFIT_WOD', args: wod },
    { code: 'CROSSFIT_MOVE', args: movement },
  ];
  // The fields come last, so that a case can replace the two sets.
  const plan = testPlan([testBlock('goblet_squat', { reasons, sets: 2, ...fields })]);
  const session = { userId: 'user', sessionId: TEST_SESSION, now: TEST_START, unit: 'kg' as const };
  const events = plannedSessionEvents(plan, { ...session, id: countedIds() });
  return events.map(({ reps, durationSeconds }) => reps ?? `${durationSeconds} s`);
}

const ten = { amount: 10, unit: 'reps' };
const timed = { amount: 60, unit: 'seconds' };

// Rows of [8, 8] are the block's own two sets, which stay when the workout gives no rows. The
// falling times share 3 × 60 = 180 seconds by 21, 15 and 9 of 45, so the first gets 180 × 21 / 45
// = 84. Twelve rounds are over the limit of ten.
test.each<[string, Args, Args, Partial<PlanBlock>, (number | string)[]]>([
  ['five rounds', { format: 'rounds_for_time', rounds: 5 }, ten, {}, [10, 10, 10, 10, 10]],
  ['falling repetitions', { format: 'rep_scheme', scheme: '21-15-9' }, ten, {}, [21, 15, 9]],
  ['one long round', { format: 'chipper' }, { amount: 49.6, unit: 'reps' }, {}, [50]],
  [
    'falling times',
    { format: 'for_time', scheme: '21-15-9' },
    timed,
    { sets: 3, durationSeconds: 60 },
    ['84 s', '60 s', '36 s'],
  ],
  ['more rounds than fit', { format: 'rounds_for_time', rounds: 12 }, ten, {}, [8, 8]],
  ['rounds without a number', { format: 'rounds_for_time' }, ten, {}, [8, 8]],
  ['as many rounds as possible', { format: 'amrap', rounds: 5 }, ten, {}, [8, 8]],
  ['calories', { format: 'for_time' }, { amount: 20, unit: 'calories' }, {}, [8, 8]],
  ['a format that nobody knows', { format: 'new' }, ten, {}, [8, 8]],
])('%s', (_, wod, movement, fields, rows) => {
  expect(rowsOf(wod, movement, fields)).toEqual(rows);
});
