import { useEffect } from 'react';
import { outdatedPlan } from '../../domain/plans/plan-outdated';
import { activeWorkout } from '../../domain/workout/active-workout';
import { useAppActions, useAppState } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { usePlanBundles } from '../../store/use-plan-bundles';

/**
 * Gets a new plan as soon as one that is older than the settings comes into view. The regular refresh waits for further
 * changes, and the old workout could be started meanwhile. Gives whether the plan is still the old one.
 */
export function useNewerPlan(now: string): boolean {
  const { current } = useAppActions();
  usePlanBundles();
  const outdated = useAppState((state) => (activeWorkout(state) ? undefined : outdatedPlan(state, now)));
  useEffect(() => {
    if (outdated) fetchPlanBundle(current());
  }, [outdated, current]);
  return outdated !== undefined;
}
