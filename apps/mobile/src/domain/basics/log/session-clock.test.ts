/*
 * Checks how the running time of a workout is counted through pauses, resuming, closing and
 * unreadable times, and how the wishes for one day are merged. The clock tests start from one
 * shared paused workout. The functions under test answer with a copy or with the very session they
 * were given, so that workout stays the same from test to test.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { sessionOverrideFor } from '../../training/plans/session-override';
import { TEST_SESSION, testPlan } from '../../workout/sample-workout.testing';
import { activeDurationMs, completeSession, resumeSession } from './session-clock';

const clock = (time: string) => `2026-03-02T${time}:00.000Z`;
const ms = (time: string) => Date.parse(clock(time));
const MINUTE = 60_000;

/**
 * Ran for 20 minutes and was paused with one minute of rest left. It has no pausedDurationMs,
 * which the clock reads as 0.
 */
const paused: WorkoutSession = {
  id: TEST_SESSION,
  plan: testPlan([]),
  startedAt: clock('10:00'),
  finishedAt: null,
  status: 'active',
  restEndsAt: clock('10:21'),
  pausedAt: clock('10:20'),
  note: '',
};

test('a pause stops the clock of the workout and of its rest', () => {
  // The count stops at the pause: the earlier of 10:50 and 10:20, less 10:00.
  expect(activeDurationMs(paused, ms('10:50'))).toBe(20 * MINUTE);
  // The pause lasted 30 minutes, so the end of the rest moves from 10:21 to 10:51 and the one
  // minute left is kept.
  const resumed = resumeSession(paused, ms('10:50'));
  expect(resumed).toMatchObject({
    pausedAt: null,
    restEndsAt: clock('10:51'),
    pausedDurationMs: 30 * MINUTE,
  });
  expect(activeDurationMs(resumed, ms('11:00'))).toBe(30 * MINUTE);
  expect(resumeSession(resumed, ms('11:00'))).toBe(resumed);
  // The clock was put back during the pause.
  expect(resumeSession(paused, ms('10:10'))).toMatchObject({
    pausedDurationMs: 0,
    restEndsAt: clock('10:11'),
  });
});

test('a workout closes once, out of a pause too', () => {
  // Closing ends the open pause first, which books its 30 minutes: 50 minutes on the clock less 30
  // leave 20, and later questions count to finishedAt, not to now.
  const closed = completeSession(paused, ms('10:50'));
  expect(closed).toMatchObject({
    status: 'completed',
    finishedAt: clock('10:50'),
    restEndsAt: null,
    pausedDurationMs: 30 * MINUTE,
  });
  expect(activeDurationMs(closed, ms('23:00'))).toBe(20 * MINUTE);
  expect(completeSession(closed, ms('23:00'))).toBe(closed);
});

test('times that can’t be read neither stop a workout nor spoil it', () => {
  expect(activeDurationMs({ ...paused, startedAt: '?' }, ms('11:00'))).toBe(0);
  // Date.parse gives NaN here, which counts as a pause of 0 ms; a rest end that can't be moved
  // becomes null.
  const resumed = resumeSession({ ...paused, pausedAt: '?', restEndsAt: '?' }, ms('11:00'));
  expect(resumed).toMatchObject({ pausedAt: null, restEndsAt: null, pausedDurationMs: 0 });
});

test('the wishes for a day are those of the day before and, over them, its own', () => {
  const upcoming = { localDay: '2026-03-02', durationMinutes: 30, crowdedGym: true };
  const next = { localDay: '2026-03-02', style: 'crossfit' as const, crowdedGym: false };
  const state = { upcomingSessionOverride: upcoming, nextSessionOverride: next };
  // Both hold crowdedGym, and the false of the day's own wishes wins; the 30 minutes stay, as
  // nothing overrides them.
  expect(sessionOverrideFor(state, '2026-03-02')).toEqual({ ...upcoming, ...next });
  expect(sessionOverrideFor({ upcomingSessionOverride: upcoming }, '2026-03-02')).toEqual(upcoming);
  expect(sessionOverrideFor(state, '2026-03-03')).toBeUndefined();
});
