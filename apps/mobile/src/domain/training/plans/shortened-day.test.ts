/*
 * Gives today's stored workout a short version of 25 minutes, then asks for the plan with five
 * different lengths for today.
 */
import { testBlock } from '@velmo/training-engine/testing/sample-sessions';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { getPlanBundleCache, setPlanBundleCache } from './plan-cache';
import { PLAN_OWNER, planFromToday, WORKOUT_DAY } from './sample-bundle.testing';
import { withTodaysLength } from './session-length';
import { planForState } from './todays-plan';

const NOW = new Date().toISOString();
const { plan } = sampleSession(1);

it('is the short version of the day for who has less time, where that is nearer to it, and takes no longer than they have', () => {
  planFromToday(WORKOUT_DAY);
  const cache = getPlanBundleCache();
  const shortPlan = { ...plan, durationMinutes: 25, blocks: [testBlock('barbell_squat')] };
  const bundles = cache.bundles.map((stored) => ({
    ...stored,
    bundle: {
      ...stored.bundle,
      days: stored.bundle.days.map((day) => ({ ...day, short: { plan: shortPlan, reasons: [] } })),
    },
  }));
  setPlanBundleCache({ ...cache, bundles });
  const state = { ...initialState(), cloudOwnerId: PLAN_OWNER };
  const minutesFor = (wished: number) => {
    const decision = planForState(withTodaysLength(state, wished, NOW), NOW);
    return decision.kind === 'workout' && decision.plan.durationMinutes;
  };
  // For 15 minutes the short version is nearer (10 away against 45) and is cut to 15. For 30 it is
  // nearer too and fits as it is. For 55 the full hour is nearer, so that is cut. Having 90
  // minutes makes nothing longer than the planned 60.
  expect([15, 30, 55, 60, 90].map(minutesFor)).toEqual([15, 25, 55, 60, 60]);
});
