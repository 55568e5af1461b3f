import type { CareMode } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { useCallback, useEffect } from 'react';
import { careSessionPlan } from '../../domain/training/plans/care-session-plan';
import { planForState } from '../../domain/training/plans/todays-plan';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { useNewerPlan } from '../../ui/plan/use-newer-plan';
import { useNow } from '../../ui/use-now';

/** Today's care session of the chosen length. */
export function useCarePlan({ sessionMinutes }: CareMode): SessionPlan | null {
  const bundles = usePlanBundles();
  const now = useNow();
  return useAppState(
    // biome-ignore lint/correctness/useExhaustiveDependencies: the session comes from the plans on this phone
    useCallback(
      (state: AppState) => careSessionPlan(state, now, sessionMinutes),
      [now, sessionMinutes, bundles],
    ),
  );
}

/** What today is for. A care session can be done all the same. */
export function useCareDay(): 'care' | 'rest' | 'other' {
  const bundles = usePlanBundles();
  const now = useNow();
  return useAppState(
    // biome-ignore lint/correctness/useExhaustiveDependencies: today's plan comes from the plans on this phone
    useCallback(
      (state: AppState) => {
        const today = planForState(state, now);
        if (today.kind === 'rest') return 'rest';
        return today.kind === 'workout' && today.plan.focus !== 'care' ? 'other' : 'care';
      },
      [now, bundles],
    ),
  );
}

/**
 * Fetches the plan anew as soon as care mode is set up otherwise: who is here wants to start now. Gives whether one is
 * on its way.
 */
export function useLatestCarePlan(care: CareMode): boolean {
  const { current } = useAppActions();
  const isOutdated = useNewerPlan(useNow());
  const isMissing = useCarePlan(care) === null && !isOutdated;
  const settings = useAppState(({ profile }) => profile.preferenceVersion);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of care mode asks for its own plan
  useEffect(() => {
    if (isMissing) fetchPlanBundle(current());
  }, [isMissing, settings, current]);
  return useIsFetchingPlan(REGULAR_REQUEST) && (isMissing || isOutdated);
}

const REGULAR_REQUEST = Object.freeze({});
