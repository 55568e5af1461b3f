/*
 * Checks when a finished workout may go on, and what going on changes in the state. The tests
 * begin with a workout of three sets that ended 20 minutes after TEST_START, then ask about a
 * later minute. The time is passed in as milliseconds, so the longest break can be tested to the
 * minute.
 */
import { expect, test } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { activeWorkout } from '../basics/log/active-workout';
import { activeDurationMs } from '../basics/log/session-clock';
import { withFinishedWorkout } from './finish-workout';
import { withWorkoutReopened, workoutToGoOnWith } from './reopen-workout';
import { countedIds, TEST_SESSION, TEST_START, testBlock, testPlan } from './sample-workout.testing';
import { withStartedWorkout } from './start-workout';

const MINUTE = 60_000;
const START_MS = Date.parse(TEST_START);

/** A workout that was finished after 20 minutes, with so many of its three sets done. */
function finished(done: number, fields: Partial<AppState> = {}): AppState {
  const plan = testPlan([testBlock('db_bench', { sets: 3 })]);
  const moment = { sessionId: TEST_SESSION, now: TEST_START, newId: countedIds() };
  const begun = withStartedWorkout({ ...initialState(), ...fields }, plan, moment);
  const sets = begun.sets.map((set, place) =>
    place < done ? { ...set, completion: 'completed' as const } : set,
  );
  return withFinishedWorkout({ ...begun, sets }, TEST_SESSION, START_MS + 20 * MINUTE);
}

test('a workout that was finished by mistake goes on where it stood', () => {
  const before = finished(1, { resultsRevealed: [TEST_SESSION], healthExported: [TEST_SESSION, 'other'] });
  const nowMs = START_MS + 25 * MINUTE;
  const after = withWorkoutReopened(before, TEST_SESSION, nowMs);
  const running = activeWorkout(after);
  // The very same array, not an equal copy: going on changes the session and leaves its sets
  // alone.
  expect(after.sets).toBe(before.sets);
  // The 20 minutes before the end and one after minute 25 make 21, so the 5 minutes between them
  // don't count.
  expect(running && activeDurationMs(running, nowMs + MINUTE)).toBe(21 * MINUTE);
  // Its end will be told anew.
  expect([after.resultsRevealed, after.healthExported]).toEqual([[], ['other']]);
});

test('care asks again for the pain after it', () => {
  const rated = { sessionId: TEST_SESSION, atUtc: TEST_START, painBefore: 2, painAfter: 2, redFlag: false };
  const before = finished(1, { careCheckIns: [rated] });
  const after = withWorkoutReopened(before, TEST_SESSION, START_MS + 25 * MINUTE);
  expect(activeWorkout(after)?.id).toBe(TEST_SESSION);
  // Only painAfter goes back to null; the pain before and the red flag stay as they were told.
  expect(after.careCheckIns).toEqual([{ ...rated, painAfter: null }]);
});

test('only what has sets left goes on, and not for long', () => {
  const goesOn = (state: AppState, minutes: number) =>
    workoutToGoOnWith(state, START_MS + minutes * MINUTE) !== undefined;
  // Minute 49 is 29 minutes after the end and minute 51 is 31, on either side of the longest break
  // of 30.
  expect(goesOn(finished(1), 49)).toBe(true);
  expect(goesOn(finished(1), 51)).toBe(false);
  expect(goesOn(finished(3), 25)).toBe(false);
  // Minute 25 is well within the break, so it is the other running workout alone that rules this
  // one out.
  const next = withStartedWorkout(finished(1), testPlan([testBlock('db_bench')]), {
    sessionId: 'next',
    now: new Date(START_MS + 22 * MINUTE).toISOString(),
    newId: countedIds(),
  });
  expect(goesOn(next, 25)).toBe(false);
});
