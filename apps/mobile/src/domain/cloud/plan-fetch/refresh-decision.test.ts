import { PLAN_BUNDLE_VALID_DAYS } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../training/plans/plan-cache';
import { type RefreshInputs, shouldRefreshWeek, weekBundleDaysLeft } from './refresh-decision';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const NOW = 1000 * HOUR;
const usual: RefreshInputs = {
  activeWorkout: false,
  failures: 0,
  lastAttemptMs: 0,
  nowMs: NOW,
  reason: 'change',
  covered: true,
  planningKey: 'a',
  lastPlanningKey: 'a',
  lastFetchMs: NOW - HOUR,
};

afterEach(() => setPlanBundleCache(EMPTY_PLAN_CACHE));

it.each<[string, boolean, Partial<RefreshInputs>]>([
  ['nothing is new', false, {}],
  ['today has no plan', true, { covered: false, reason: 'foreground' }],
  ['today has no plan, but a workout runs', false, { covered: false, activeWorkout: true }],
  ['a workout has ended', true, { reason: 'workout_finished' }],
  ['the settings changed', true, { planningKey: 'b' }],
  ['the settings changed, and the user returns', false, { planningKey: 'b', reason: 'foreground' }],
  ['the plan is 20 hours old', false, { lastFetchMs: NOW - 20 * HOUR }],
  ['the plan is older', true, { lastFetchMs: NOW - 20 * HOUR - 1, reason: 'foreground' }],
  ['it failed three times', false, { covered: false, failures: 3, lastAttemptMs: NOW - 4 * MINUTE + 1 }],
  ['the wait is over', true, { covered: false, failures: 3, lastAttemptMs: NOW - 4 * MINUTE }],
  [
    'a workout has ended, and the clock was put back',
    true,
    { reason: 'workout_finished', lastAttemptMs: NOW + 3 * HOUR },
  ],
  ['the plan came a day ahead, by a wrong clock', true, { lastFetchMs: NOW + 24 * HOUR }],
  ['the network is back', true, { covered: false, failures: 9, lastAttemptMs: NOW, reason: 'online' }],
])('when %s: %s', (_when, isDue, change) => {
  expect(shouldRefreshWeek({ ...usual, ...change })).toBe(isDue);
});

it('counts the days that a plan is still good for', () => {
  const left = (hours: number) => {
    const bundle = { userId: 'me', expiresAt: new Date(NOW + hours * HOUR).toISOString() } as never;
    setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
    return weekBundleDaysLeft('me', new Date(NOW).toISOString());
  };
  expect([left((PLAN_BUNDLE_VALID_DAYS + 0.5) * 24), left(2), left(-1)]).toEqual([
    PLAN_BUNDLE_VALID_DAYS,
    1,
    0,
  ]);
  expect(weekBundleDaysLeft(null, new Date(NOW).toISOString())).toBeNull();
});
