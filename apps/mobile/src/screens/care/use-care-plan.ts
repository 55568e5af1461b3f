import type { CareMode } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { useCallback } from 'react';
import { careSessionPlan } from '../../domain/care/care-session-plan';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { useNow } from '../../ui/use-now';

/** Today's care session of the chosen length, and whether it may still be on its way. */
export function useCarePlan({ sessionMinutes }: CareMode): {
  readonly plan: SessionPlan | null;
  readonly isComing: boolean;
} {
  usePlanBundles();
  const now = useNow();
  const plan = useAppState(
    useCallback((state: AppState) => careSessionPlan(state, now, sessionMinutes), [now, sessionMinutes]),
  );
  const isFetching = useIsFetchingPlan(REGULAR);
  return { plan, isComing: !plan && isFetching };
}

const REGULAR = Object.freeze({});
