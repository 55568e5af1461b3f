/*
 * Checks how a logged score is turned into done sets of the running workout. One started workout,
 * a bench press followed by two movements that alternate over four rounds, is the base of each
 * case. Scores go through withScoredRounds, and setsIn boils the resulting state down to short
 * lists that can be compared at a glance.
 */
import type { WodScore } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { setsOfWorkout } from '../../basics/log/workout-in-log';
import { countedIds, TEST_SESSION, TEST_START, testBlock, testPlan } from '../sample-workout.testing';
import { withStartedWorkout } from '../start-workout';
import { withScoredRounds } from './scored-wod';

const move = { code: 'CROSSFIT_MOVE', args: { unit: 'reps' } };
const plan = testPlan([
  testBlock('barbell_bench', { sets: 1 }),
  testBlock('pullup', { sets: 4, repRange: [5, 5], reasons: [move] }),
  testBlock('pushup', { sets: 4, repRange: [10, 10], reasons: [move] }),
]);
const score = (result: Partial<WodScore>, minute: number): WodScore => ({
  ...{ id: 'wod', planId: TEST_SESSION, format: 'amrap', tier: 'scaled' },
  atUtc: new Date(Date.parse(TEST_START) + minute * 60_000).toISOString(),
  ...result,
});
const start = withStartedWorkout(initialState(), plan, {
  sessionId: TEST_SESSION,
  now: TEST_START,
  newId: countedIds(),
});

/** What the workout holds: reps of what is done, and "–" for what is still to do. */
function setsIn(state: AppState): Record<string, (number | string | null)[]> {
  // Deleted sets are dropped here, so a round that is no longer asked for shortens the list
  // instead of showing "–".
  const sets = setsOfWorkout(state.sets, activeWorkout(state)?.id ?? '').filter((set) => !set.deletedAtUtc);
  const of = (id: string) =>
    sets
      .filter(({ exerciseId }) => exerciseId === id)
      .map((set) => (set.completion === 'completed' ? set.reps : '–'));
  return { bench: of('barbell_bench'), pullup: of('pullup'), pushup: of('pushup') };
}

it('ticks off what a score tells of, and asks for no further rounds', () => {
  const first = score({ rounds: 2, reps: 7 }, 20);
  const scored = withScoredRounds(start, first, undefined);
  // Rounds 1 and 2 are full. Of the 7 further reps, 5 cover the third pull-up set and the 2 left
  // don't fill 10 push-ups, so that set goes.
  expect(setsIn(scored)).toEqual({ bench: ['–'], pullup: [5, 5, 5], pushup: [10, 10] });
  // A score that was put right counts anew.
  const second = withScoredRounds(scored, score({ rounds: 3, reps: 0 }, 25), first);
  expect(setsIn(second)).toEqual({ bench: ['–'], pullup: [5, 5, 5], pushup: [10, 10, 10] });
  const all = withScoredRounds(start, score({ format: 'rep_scheme', timeSeconds: 300 }, 20), undefined);
  expect(setsIn(all).pushup).toEqual([10, 10, 10, 10]);
  // Without rounds a capped score counts from zero: 17 − 5 − 10 leaves 2, too few for the second 5
  // pull-ups.
  const outOfTime = score({ format: 'rep_scheme', capped: true, timeSeconds: 420, reps: 17 }, 20);
  expect(setsIn(withScoredRounds(start, outOfTime, undefined))).toMatchObject({ pullup: [5], pushup: [10] });
  expect(withScoredRounds(start, score({ planId: 'another', rounds: 2 }, 20), undefined)).toBe(start);
});
