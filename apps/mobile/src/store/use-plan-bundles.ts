import { useEffect, useState, useSyncExternalStore } from 'react';
import type { PlanRequest } from '../domain/cloud/plan-fetch/plan-fetcher';
import {
  getPlanBundleCache,
  type PlanBundleCache,
  subscribePlanBundleCache,
} from '../domain/plans/plan-cache';
import { useAppState } from './app-context';
import { loadPlanBundleCache, planFetcher } from './cloud';

/** The plans on this phone. The caller is drawn anew with every change of them. */
export const usePlanBundles = (): PlanBundleCache =>
  useSyncExternalStore(subscribePlanBundleCache, getPlanBundleCache, getPlanBundleCache);

/** Until the plans on this phone have been read, nobody can tell that one is missing. */
export function useArePlansRead(): boolean {
  const [isRead, setIsRead] = useState(false);
  useEffect(() => {
    loadPlanBundleCache().then(() => setIsRead(true));
  }, []);
  return isRead;
}

/** Whether a plan is on its way, whoever asked for it. */
export function useIsFetchingPlan(request: PlanRequest): boolean {
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const isFetching = () => planFetcher.isFetching(ownerId, request);
  return useSyncExternalStore(planFetcher.subscribe, isFetching, isFetching);
}
