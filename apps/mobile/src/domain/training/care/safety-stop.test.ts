/*
 * Checks that a warning sign shuts off each listed way to get a workout, and that a later
 * screening opens them again. The functions under test read their plans from a shared cache, which
 * is filled before each test with a bundle that has something to offer to all of them, and emptied
 * afterwards. Each function is tried with a healthy state first, then with stopped ones. The last
 * two tests cover plans that were made during the stop, and the start of a workout itself.
 */
import {
  newCareMode,
  type PlanBundle,
  type PlanBundleDay,
  type ReadySession,
  type SessionPlan,
  withCareCheckIn,
  withCareMode,
} from '@velmo/training-engine';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession } from '../../../state/samples';
import { withStartedWorkout } from '../../workout/start-workout';
import { readySession, todaysBundleDay } from '../plans/bundle-days';
import { careSessionPlan } from '../plans/care-session-plan';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../plans/plan-cache';
import { isPlanNeeded } from '../plans/plan-needed';
import { plannerInputForState } from '../plans/planner-input';
import { swapBlock } from '../plans/swaps';
import { bundleDayFor, planForInput, planForState, shortVersionFor } from '../plans/todays-plan';
import { routineFromPlan } from '../routines/routine';
import { adaptRoutine, routineDecision } from '../routines/routine-plan';
import { activeSessionPlan, chairSessionPlan, noSessionText } from '../week/light-sessions';
import { currentNudge } from '../week/training-week';
import { SAFETY_STOP, SAFETY_STOP_TEXT } from './safety-stop';

const NOW = '2026-03-02T09:00:00.000Z';
const { plan } = sampleSession(1);

const fromRoutine = () => routineFromPlan(plan, sampleId(6, 1), 'Chest', NOW);
const inputOf = (state: AppState) => plannerInputForState(state, NOW);

/** What shows the user a workout, a session, or something to train in it. */
const GIVES_TRAINING: Readonly<Record<string, (state: AppState) => unknown>> = {
  activeSessionPlan: (state) => activeSessionPlan(state, NOW, { kind: 'cardio', minutes: 20 }),
  adaptRoutine: (state) => adaptRoutine(fromRoutine(), inputOf(state)),
  bundleDayFor: (state) => bundleDayFor(state, plan, NOW),
  careSessionPlan: (state) => careSessionPlan(state, NOW),
  chairSessionPlan: (state) => chairSessionPlan(state, NOW),
  // On some day of the week there is one.
  currentNudge: (state) =>
    [2, 3, 4, 5, 6, 7, 8].map((day) => currentNudge(state, `2026-03-0${day}T09:00:00.000Z`)).find(Boolean) ??
    null,
  planForInput: (state) => planForInput(state, inputOf(state)),
  planForState: (state) => planForState(state, NOW),
  readySession: (state) => readySession(state, NOW, { kind: 'mobility', minutes: 20 }),
  routineDecision: (state) => routineDecision(inputOf(state), fromRoutine()),
  shortVersionFor: (state) => shortVersionFor(state, NOW),
  // The replacement has to be among the alternatives that `bundleWith` lists for the block.
  swapBlock: (state) => swapBlock(state, { plan, blockIndex: 0, replacementId: 'chest_press', now: NOW }),
  todaysBundleDay: (state) => todaysBundleDay(state, NOW),
};

/**
 * One day that holds a decision, alternatives, a short version and a session of each kind used
 * above, all made from the same workout. With a part left out, the function that reads it could
 * return nothing even for a healthy user, and the test would prove nothing about the stop.
 */
const bundleWith = (workout: SessionPlan): PlanBundle => {
  const session = (kind: ReadySession['kind']) => ({ kind, minutes: 20, plan: workout });
  const day: PlanBundleDay = {
    date: '2026-03-02',
    decision: { kind: 'workout', plan: workout, reasons: [], versions: workout.versions },
    alternatives: workout.blocks.map((block) => [
      { exerciseId: 'chest_press', kind: 'busy', block: { ...block, exerciseId: 'chest_press' } },
    ]),
    sessions: [session('cardio'), session('chair'), session('mobility'), session('care')],
    short: { plan: workout, reasons: [] },
  };
  // `NOW` lies between the issue and the expiry, the day's date is that of `NOW`, and the user is
  // the `cloudOwnerId` of the state `well`.
  return {
    schemaVersion: 1,
    bundleId: 'week',
    userId: sampleId(7, 1),
    scope: 'week',
    issuedAt: '2026-03-02T05:00:00.000Z',
    expiresAt: '2026-03-30T05:00:00.000Z',
    days: [day],
    signature: { alg: 'Ed25519', value: '' },
  };
};

/**
 * Set up a day before `NOW`, so the warning sign below comes after it and isn't settled by it.
 */
const care = newCareMode({
  areas: ['knee'],
  plan: 'alongside',
  sessionsPerWeek: 2,
  sessionMinutes: 20,
  now: '2026-03-01T09:00:00.000Z',
});
const well = withCareMode({ ...initialState(), cloudOwnerId: sampleId(7, 1) }, care);
const chestPain = { sessionId: 'today', atUtc: NOW, painBefore: 0, painAfter: null, redFlag: true };
const warned = withCareCheckIn(well, chestPain);

beforeEach(() =>
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ variant: '', bundle: bundleWith(plan) }] }),
);
afterEach(() => setPlanBundleCache(EMPTY_PLAN_CACHE));

test.each(Object.entries(GIVES_TRAINING))('%s gives nothing after a warning sign', (_name, given) => {
  // Without this check, a function that returns nothing to anybody would pass the rest.
  expect(given(well)).toBeTruthy();
  expect(given(well)).not.toEqual(SAFETY_STOP);

  // The stop hangs on the check-in and not on Care mode: neither removing the mode nor switching
  // it off may give training back.
  const { careMode: _removed, ...withoutCare } = warned.profile;
  const switchedOff = withCareMode(warned, { ...care, enabled: false });
  for (const stopped of [warned, switchedOff, { ...warned, profile: withoutCare }]) {
    // Both answers are fine, as some functions return a decision and others just nothing.
    expect([null, SAFETY_STOP]).toContainEqual(given(stopped));
  }
  // Answered at 10:00, an hour after the warning at 09:00, the questions end the stop although the
  // check-in is still stored.
  expect(given(withCareMode(warned, { ...care, screenedAtUtc: '2026-03-02T10:00:00.000Z' }))).toBeTruthy();
});

test('a plan that was made during the stop doesn’t outlast it', () => {
  const [before, during] = [bundleWith(plan), bundleWith(plan)];
  // The same day as before, but with the stop stored as its decision, as a plan made for a stopped
  // user would have it.
  const stopped = { ...during, days: during.days.map((day) => ({ ...day, decision: SAFETY_STOP })) };
  const bundles = [before, stopped].map((bundle) => ({ variant: '', bundle }));
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles });
  expect(planForState(well, NOW).kind).toBe('workout');
  // With the stop as the only stored decision, a user who is well again must get a new plan
  // instead of seeing the old stop.
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: bundles.slice(1) });
  expect(isPlanNeeded(planForState(well, NOW))).toBe(true);
});

test('no workout starts, whoever made its plan, and the reason is told', () => {
  const start = (state: AppState) =>
    withStartedWorkout(state, plan, { sessionId: 'new', now: NOW, newId: () => sampleId(8, 1) });
  expect(start(well).sessions).toHaveLength(1);
  // Starting throws instead of returning the state unchanged, so a caller can't mistake a refusal
  // for a started workout. The text is the message of `refuseWhenStopped`.
  expect(() => start(warned)).toThrow('SAFETY_STOP');
  expect(noSessionText(warned, NOW)).toBe(SAFETY_STOP_TEXT);
});
