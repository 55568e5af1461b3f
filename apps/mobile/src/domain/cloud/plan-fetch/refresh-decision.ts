import {
  MS_PER_DAY,
  MS_PER_MINUTE,
  PLAN_BUNDLE_VALID_DAYS,
  planBundleUnusableReason,
} from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { getPlanBundleCache } from '../../training/plans/plan-cache';

export type RefreshReason = 'startup' | 'change' | 'workout_finished' | 'foreground' | 'online';

export type RefreshInputs = {
  readonly activeWorkout: boolean;
  /** In a row. */
  readonly failures: number;
  readonly lastAttemptMs: number;
  readonly nowMs: number;
  readonly reason: RefreshReason;
  /** A plan for today is there. */
  readonly covered: boolean;
  readonly planningKey: string;
  readonly lastPlanningKey: string | null;
  readonly lastFetchMs: number | null;
};

const LONGEST_WAIT_MINUTES = 60;
const OLD_AFTER_MS = 20 * 60 * MS_PER_MINUTE;

/** Whether the week's plan should be fetched now. */
export function shouldRefreshWeek(inputs: RefreshInputs): boolean {
  const { failures, nowMs, reason, planningKey, lastFetchMs } = inputs;
  if (inputs.activeWorkout) return false;
  const waitMs = failures > 0 ? Math.min(LONGEST_WAIT_MINUTES, 2 ** (failures - 1)) * MS_PER_MINUTE : 0;
  // A time ahead is of a clock that was wrong, and would hold up the plan until then.
  const sinceMs = (ms: number) => Math.abs(nowMs - ms);
  if (reason !== 'online' && sinceMs(inputs.lastAttemptMs) < waitMs) return false;
  if (!inputs.covered || reason === 'workout_finished') return true;
  if (planningKey !== inputs.lastPlanningKey && reason !== 'foreground') return true;
  return lastFetchMs === null || sinceMs(lastFetchMs) > OLD_AFTER_MS;
}

/** Whether a regular plan that can be used now holds today. */
export function hasWeekBundleFor({ cloudOwnerId, timezone }: AppState, now: string): boolean {
  if (!cloudOwnerId) return false;
  const today = localDay(now, timezone);
  return getPlanBundleCache().bundles.some(
    ({ bundle, variant }) =>
      variant === '' &&
      planBundleUnusableReason(bundle, { userId: cloudOwnerId, now }) === null &&
      bundle.days.some(({ date }) => date === today),
  );
}

/** Whole days until the newest regular plan expires; null without one. */
export function weekBundleDaysLeft(ownerId: string | null, now: string): number | null {
  const newest = getPlanBundleCache().bundles.findLast(
    ({ bundle, variant }) => variant === '' && bundle.userId === ownerId,
  );
  if (!newest) return null;
  const days = (Date.parse(newest.bundle.expiresAt) - Date.parse(now)) / MS_PER_DAY;
  return days > 0 ? Math.min(PLAN_BUNDLE_VALID_DAYS, Math.ceil(days)) : 0;
}
