// @vitest-environment jsdom

import { act } from '@testing-library/react';
import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import { afterEach, expect, it, vi } from 'vitest';
import { getPlanBundleCache, setPlanBundleCache } from '../../domain/training/plans/plan-cache';
import { planSettingsKey } from '../../domain/training/plans/plan-settings';
import { PLAN_OWNER, planFromToday, WORKOUT_DAY } from '../../domain/training/plans/sample-bundle.testing';
import { testBlock, testPlan } from '../../domain/workout/sample-workout.testing';
import { planFetcher } from '../../store/cloud';
import { closeApp, openInApp } from '../app-testing';
import { useStartShown } from './use-start-shown';

// The promise is returned so that the next test waits until the app is closed.
afterEach(() => {
  vi.restoreAllMocks();
  return closeApp();
});

const before = WORKOUT_DAY as Extract<PlanDecision, { readonly kind: 'workout' }>;
/**
 * This and the plan at the gym differ in their exercise, by which the test tells which of them was
 * started.
 */
const shown = testPlan([testBlock('push_up')]);
const atTheGym = testPlan([testBlock('barbell_bench')]);
let start: () => Promise<void>;
function Card() {
  start = useStartShown(() => shown);
  return null;
}

/**
 * Stamps all stored bundles with one settings key: the app's own makes them up to date, any other
 * makes them old.
 */
const planWith = (settings: string) => {
  const { bundles, ...cache } = getPlanBundleCache();
  setPlanBundleCache({ ...cache, bundles: bundles.map((stored) => ({ ...stored, settings })) });
};

it.each([
  ['the shown workout', false, true, shown],
  ['the one of the new place', true, true, atTheGym],
  ['the one from before, where no newer one comes', true, false, before.plan],
])('starts %s', async (_which, isOutdated, comes, expected) => {
  planFromToday(before);
  const app = await openInApp(<Card />, { cloudOwnerId: PLAN_OWNER });
  // Taken from the opened app, since the key must fit the state that the hook will read.
  const current = planSettingsKey(app.current());
  planWith(isOutdated ? 'of before' : current);
  vi.spyOn(planFetcher, 'fetchPlanBundle').mockImplementation(async () => {
    if (!comes) return false;
    // The new plan is stored first and stamped after, because `planWith` changes only what already
    // lies in the cache. Where none comes, the cache stays as it was and the old plan is started.
    planFromToday({ ...before, plan: atTheGym });
    planWith(current);
    return true;
  });
  await act(start);
  const exerciseOf = (plan: SessionPlan | undefined) => plan?.blocks[0]?.exerciseId;
  expect(exerciseOf(app.current().sessions[0]?.plan)).toBe(exerciseOf(expected));
});
