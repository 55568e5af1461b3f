import { expect, test } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { withFinishedWorkout } from './finish-workout';
import { withLoggedSet } from './log-set';
import { TEST_SESSION, testPlan, testSet } from './sample-workout.testing';
import { activeDurationMs, resumeSession } from './session-clock';

const evening = (time: string) => `2026-03-02T${time}:00.000Z`;
const state = {
  ...initialState(),
  sessions: [
    {
      id: TEST_SESSION,
      plan: testPlan([]),
      startedAt: evening('18:00'),
      finishedAt: null,
      status: 'active' as const,
      restEndsAt: null,
      pausedAt: null,
      note: '',
    },
  ],
  sets: [
    testSet(1, 'db_bench', { occurredAtUtc: evening('18:40') }),
    testSet(2, 'db_bench', { occurredAtUtc: evening('18:50'), completion: 'planned' }),
  ],
};

test.each([
  ['now', evening('19:10'), evening('19:10')],
  ['with its last set when it was forgotten', '2026-03-03T07:00:00.000Z', evening('18:40')],
])('a workout ends %s', (_when, now, end) => {
  expect(withFinishedWorkout(state, TEST_SESSION, Date.parse(now)).sessions[0]?.finishedAt).toBe(end);
});

const nextMorning = (time: string) => `2026-03-03T${time}:00.000Z`;
const MINUTE = 60_000;
/** Logs a set at that time, and ends the workout ten minutes later. */
function minutesWhenContinued(before: AppState, time: string, durationSeconds: number | null = null): number {
  const set = testSet(3, 'db_bench', { occurredAtUtc: time, recordedAtUtc: time, durationSeconds });
  const logged = withLoggedSet(before, set, 90, Date.parse(time));
  const again = withLoggedSet(logged, { ...set, revision: 2 }, 90, Date.parse(time));
  const [session] = withFinishedWorkout(again, TEST_SESSION, Date.parse(time) + 10 * MINUTE).sessions;
  return session ? activeDurationMs(session) / MINUTE : Number.NaN;
}

test('a workout that goes on the next morning has not lasted the night', () => {
  expect(minutesWhenContinued(state, evening('18:50'))).toBe(60);
  expect(minutesWhenContinued(state, nextMorning('07:00'))).toBe(40 + 10);
  expect(minutesWhenContinued({ ...state, sets: [] }, nextMorning('07:00'))).toBe(10);
  // Three hours on the bike are no break.
  expect(minutesWhenContinued(state, evening('21:45'), 3 * 3600)).toBe(235);
});

test('a night that was a pause counts once', () => {
  const sessions = state.sessions.map((session) => ({ ...session, pausedAt: evening('18:40') }));
  const resumed = sessions.map((session) => resumeSession(session, Date.parse(nextMorning('06:55'))));
  expect(minutesWhenContinued({ ...state, sessions: resumed }, nextMorning('07:00'))).toBe(40 + 15);
  expect(minutesWhenContinued({ ...state, sessions }, nextMorning('07:00'))).toBe(40);
});
