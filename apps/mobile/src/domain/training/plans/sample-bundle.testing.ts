/*
 * Builds one week's bundle from the decisions that a test hands over and puts it into the plan
 * cache in place of the bundles that were there. Both exported helpers end in `keepPlan`, which
 * dates the days one after another from today. The clock import stands first, so it has run before
 * the timestamps here are taken.
 */
import '../../basics/clock/tuesday-noon.testing';
import { localDay, shiftDate } from '@velmo/contracts';
import type { PlanBundle, PlanBundleDay, PlanDecision, ReadySession } from '@velmo/training-engine';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession } from '../../../state/samples';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from './plan-cache';

export const PLAN_OWNER = sampleId(7, 1);

const plan = { ...sampleSession(1).plan, createdAtUtc: new Date().toISOString() };
export const WORKOUT_DAY: PlanDecision = { kind: 'workout', plan, reasons: [], versions: plan.versions };
export const REST_DAY: PlanDecision = { kind: 'rest', options: [], reasons: [], reconsiderAfter: null };

/** Puts a plan from today on into this phone's memory, in place of any other. */
export const planFromToday = (...decisions: readonly PlanDecision[]): void =>
  keepPlan(decisions.map((decision) => ({ decision, sessions: [] })));

/** Likewise, but a day of rest with a ready session of 25 minutes. */
export const planSessionToday = (kind: ReadySession['kind'], style?: ReadySession['style']): void =>
  keepPlan([{ decision: REST_DAY, sessions: [{ kind, minutes: 25, plan, ...(style && { style }) }] }]);

function keepPlan(days: readonly Pick<PlanBundleDay, 'decision' | 'sessions'>[]): void {
  const nowMs = Date.now();
  const today = localDay(nowMs, initialState().timezone);
  // Now lies within the bundle's span, from one minute ago to ten days ahead. A day's place gives
  // its date, so the second of two decisions falls on tomorrow.
  const bundle: PlanBundle = {
    schemaVersion: 1,
    bundleId: crypto.randomUUID(),
    userId: PLAN_OWNER,
    scope: 'week',
    issuedAt: new Date(nowMs - 60_000).toISOString(),
    expiresAt: new Date(nowMs + 10 * 86_400_000).toISOString(),
    days: days.map((day, place) => ({ date: shiftDate(today, place), alternatives: [], ...day })),
    signature: { alg: 'ed25519', value: '' },
  };
  // With no decisions the cache holds no bundle at all, rather than one without days.
  const bundles = days.length > 0 ? [{ bundle, variant: '' }] : [];
  setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles });
}
