/*
 * Checks the search for the next workout against a made-up week of plans, and the key that tells
 * when a state needs planning again. planWorkoutOn puts the week into the plan cache, and the
 * forecast is then asked from the state that beforeEach builds. That state is new for each test
 * but the cache isn't, so a test that wants a forecast has to fill it first.
 */
import { shiftDate } from '@velmo/contracts';
import type { PlanBundle, PlanDecision } from '@velmo/training-engine';
import { beforeEach, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession } from '../../../state/samples';
import { nextWorkoutForecast, nextWorkoutForecastStepwise } from './next-workout';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from './plan-cache';
import { planningKey } from './planning-key';

const OWNER = sampleId(7, 1);
const NOW = '2026-03-02T09:00:00.000Z';
const plan = { ...sampleSession(1).plan, id: 'plan-2026-03-04-push', createdAtUtc: NOW };
const workout: PlanDecision = { kind: 'workout', plan, reasons: [], versions: plan.versions };
const rest: PlanDecision = { kind: 'rest', options: [], reasons: [], reconsiderAfter: null };

const cardio: PlanDecision = { ...workout, plan: { ...plan, focus: 'cardio' } };

/** A week of rest but for one day, counted from today, and maybe one of cardio. */
function planWorkoutOn(workoutDay: number, cardioDay?: number): void {
  // Days run from 0 to 6, so a workoutDay of 9 matches none and leaves the week without that
  // workout.
  const bundle: PlanBundle = {
    schemaVersion: 1,
    bundleId: 'week',
    userId: OWNER,
    scope: 'day',
    issuedAt: '2026-03-02T05:00:00.000Z',
    expiresAt: '2026-03-30T05:00:00.000Z',
    days: Array.from({ length: 7 }, (_, day) => ({
      date: shiftDate('2026-03-02', day),
      decision: day === workoutDay ? workout : day === cardioDay ? cardio : rest,
      alternatives: [],
      sessions: [],
    })),
    signature: { alg: 'Ed25519', value: '' },
  };
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
}

let state: AppState;
beforeEach(() => {
  state = {
    ...initialState(),
    cloudOwnerId: OWNER,
    timezone: 'Africa/Cairo',
    sessions: [{ ...sampleSession(1), startedAt: '2026-02-20T09:00:00.000Z' }],
  };
});

// Optional cardio is held back until the search ends: with a workout on day 2 the cardio of day 1
// loses, and alone on day 3 it is the answer. A workout today ends the search before its first
// step.
it.each([
  ['two days ahead', 2, undefined, '2026-03-04T09:00:00.000Z'],
  ['two days ahead, after optional cardio', 2, 1, '2026-03-04T09:00:00.000Z'],
  ['optional cardio, and the only one', 9, 3, '2026-03-05T09:00:00.000Z'],
  ['today already', 0, undefined, undefined],
  ['beyond the plans on this phone', 9, undefined, undefined],
])('finds a workout that is %s', (_when, day, cardioDay, availableAt) => {
  planWorkoutOn(day, cardioDay);
  expect(nextWorkoutForecast(state, NOW)?.availableAt).toBe(availableAt);
});

it('knows whether the workout was picked before the last one that was done', () => {
  planWorkoutOn(2);
  const isOfBefore = (finishedAt: string) => {
    const sessions = state.sessions.map((session) => ({ ...session, finishedAt }));
    return nextWorkoutForecast({ ...state, sessions }, NOW)?.isOfBefore;
  };
  // A workout finished at the very moment of asOf doesn't count as later; one second more does.
  const { asOf } = plan.versions;
  expect([asOf, new Date(Date.parse(asOf) + 1000).toISOString()].map(isOfBefore)).toEqual([false, true]);
});

it('tells a newcomer of the first workout, and stops when nobody waits any more', async () => {
  planWorkoutOn(2);
  expect(nextWorkoutForecast({ ...state, sessions: [] }, NOW)?.plan.id).toBe(plan.id);
  // The first question gets 1 > 1, so one step runs, which only finds that today is rest. The
  // second gets 2 > 1 and ends the search before a day ahead is looked at.
  let asked = 0;
  const forecast = await nextWorkoutForecastStepwise(state, NOW, () => ++asked > 1);
  expect([forecast, asked]).toEqual([null, 2]);
});

it('knows the key of an unchanged state without hashing, and makes another one for each change and day', () => {
  const key = planningKey(state, NOW, false, {});
  expect(planningKey({ ...state, locale: 'en' }, '2026-03-02T20:00:00.000Z', false, {})).toBe(key);
  // Cairo is two hours ahead here, so 22:30 UTC is already 00:30 on the 3rd, while 20:00 is still
  // the 2nd.
  expect(planningKey(state, '2026-03-02T22:30:00.000Z', false, {})).not.toBe(key);
  expect(planningKey(state, NOW, true, {})).not.toBe(key);
  expect(planningKey({ ...state, sessions: [] }, NOW, false, {})).not.toBe(key);
});
