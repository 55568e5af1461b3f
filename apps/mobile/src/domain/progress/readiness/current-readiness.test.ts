/*
 * Checks how a check-in and recent training shape the readiness of single muscles. It pins down
 * how long a check-in stays in force, what becomes of one with an unusable time, and whose sets
 * count.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSet } from '../../../state/samples';
import { freshFeedback } from '../../person/health/check-in';
import { currentReadiness } from './current-readiness';

const NOW = '2026-03-08T12:00:00.000Z';
const state = initialState();
const hoursAgo = (hours: number) => new Date(Date.parse(NOW) - hours * 3_600_000).toISOString();
/**
 * Without a time the field is left off altogether, as opposed to being set to undefined.
 */
const sore = (reportedAt?: string): AppState => ({
  ...state,
  feedback: { soreness: { chest: 2 }, energy: 'normal', restRequested: false },
  ...(reportedAt && { feedbackReportedAtUtc: reportedAt }),
});

// Exactly 24 hours still counts; at 25 the soreness is dropped and the chest becomes 'unknown'. A
// time that is absent, unreadable or still to come keeps the soreness in force, yet the check-in
// isn't called fresh. That is why band and freshness are tested side by side.
it.each([
  ['an hour short of a day', hoursAgo(23), 'preferLighter', true],
  ['just a day', hoursAgo(24), 'preferLighter', true],
  ['an hour over a day', hoursAgo(25), 'unknown', false],
  ['an unknown time', undefined, 'preferLighter', false],
  ['a time that no clock shows', 'yesterday', 'preferLighter', false],
  ['a time to come', hoursAgo(-1), 'preferLighter', false],
])('takes a check-in of %s', (_name, reportedAt, band, isFresh) => {
  expect(currentReadiness(sore(reportedAt), NOW).chest.band).toBe(band);
  expect(freshFeedback(sore(reportedAt), NOW) !== undefined).toBe(isFresh);
});

it('spares legs after hard cardio, and leaves out what others did', () => {
  // Fifty minutes at an effort of 9, ten hours ago.
  const run = {
    ...sampleSet(1),
    userId: state.id,
    exerciseId: 'treadmill_run',
    kind: 'cardio' as const,
    occurredAtUtc: hoursAgo(10),
    recordedAtUtc: hoursAgo(10),
    durationSeconds: 3000,
    rpe: 9,
  };
  expect(currentReadiness({ ...state, sets: [run] }, NOW).quadriceps.band).toBe('preferLighter');
  // Differs from the run above in its user alone, so 'unknown' shows that the set was passed over.
  const guest = { ...run, userId: '00000000-0000-4000-8000-0000000000aa' };
  expect(currentReadiness({ ...state, sets: [guest] }, NOW).quadriceps.band).toBe('unknown');
});
