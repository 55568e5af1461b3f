import { useEffectEvent, useLayoutEffect } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import type { PlanRequest } from '../../domain/cloud/plan-fetch/plan-fetcher';
import { planVariant } from '../../domain/training/plans/plan-cache';
import { planToRenew } from '../../domain/training/plans/todays-plan';
import { useAppActions, useAppState } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { usePlanBundles } from '../../store/use-plan-bundles';

/**
 * Gets a new plan as soon as one that is older than the settings, or of an earlier week, comes into view. The regular refresh waits for further
 * changes, and the old workout could be started meanwhile. Gives whether the plan is still the old one. Where settings
 * are changed one after another, `settleMs` lets them come to rest: each request carries years of training.
 */
export function useNewerPlan(now: string, request: PlanRequest = REGULAR, settleMs = 0): boolean {
  const { current } = useAppActions();
  usePlanBundles();
  const { force = false, options, generation } = request;
  const variant = planVariant(force, options, generation);
  const outdated = useAppState((state) =>
    activeWorkout(state) ? undefined : planToRenew(state, now, variant),
  );
  const fetchNewer = useEffectEvent(() => fetchPlanBundle(current(), request));
  // Before anything is painted: what the new plan replaces isn't even seen for a moment.
  useLayoutEffect(() => {
    if (!outdated) return;
    if (settleMs === 0) {
      fetchNewer();
      return;
    }
    const timer = setTimeout(fetchNewer, settleMs);
    return () => clearTimeout(timer);
  }, [outdated, settleMs]);
  return outdated !== undefined;
}

const REGULAR: PlanRequest = Object.freeze({});
