/*
 * Checks when the clock of a running workout is held back because nobody trained. The session
 * starts at 10:00 with a set done at 10:15, and each case asks sessionInBreak at a later time.
 * Either the active minutes are compared, or the very same session object is expected back.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { sampleSet } from '../../../state/samples';
import { activeDurationMs } from '../../basics/log/session-clock';
import { TEST_SESSION, testPlan } from '../sample-workout.testing';
import { sessionInBreak } from './session-in-break';

const clock = (time: string) => `2026-03-02T${time}:00.000Z`;
const MINUTE = 60_000;

const running: WorkoutSession = {
  id: TEST_SESSION,
  plan: testPlan([]),
  startedAt: clock('10:00'),
  finishedAt: null,
  status: 'active',
  restEndsAt: null,
  pausedAt: null,
  note: '',
};
const done = sampleSet(1, 0, { sessionId: TEST_SESSION, occurredAtUtc: clock('10:15') });
const next = (durationSeconds: number | null) => ({
  ...sampleSet(2, 0, { sessionId: TEST_SESSION, occurredAtUtc: clock('10:15') }),
  completion: 'planned' as const,
  durationSeconds,
});

// At 10:30 the gap since the last set is 15 minutes and still counts; at 10:40 it is 25, so the
// clock stays at 15. A planned 1800 seconds moves the assumed beginning back to 10:10, before the
// last set ended, so no gap is left.
test.each([
  ['a rest goes on', '10:30', next(null), 30],
  ['a break stands still', '10:40', next(null), 15],
  ['it still does in the evening', '13:30', next(null), 15],
  ['a ride of half an hour goes on', '10:40', next(1800), 40],
])('%s', (_what, time, set, minutes) => {
  const nowMs = Date.parse(clock(time));
  expect(activeDurationMs(sessionInBreak(running, [done, set], nowMs), nowMs)).toBe(minutes * MINUTE);
});

test('what was a break stays one right after the next set', () => {
  const back = sampleSet(3, 0, { sessionId: TEST_SESSION, occurredAtUtc: clock('10:45') });
  const rested = { ...running, pausedDurationMs: 30 * MINUTE };
  // Only 5 seconds have passed since the set at 10:45, so the half hour already held as paused
  // isn't taken off again.
  expect(sessionInBreak(rested, [done, back, next(null)], Date.parse(clock('10:45')) + 5000)).toBe(rested);
});

test('a pause stays what it is', () => {
  const paused = { ...running, pausedAt: clock('10:35') };
  expect(sessionInBreak(paused, [done, next(null)], Date.parse(clock('18:00')))).toBe(paused);
});
