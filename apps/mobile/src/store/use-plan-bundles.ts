import { useSyncExternalStore } from 'react';
import type { PlanRequest } from '../domain/cloud/plan-fetch/plan-fetcher';
import {
  getPlanBundleCache,
  type PlanBundleCache,
  subscribePlanBundleCache,
} from '../domain/training/plans/plan-cache';
import { useAppState } from './app-context';
import { planFetcher } from './cloud';

/** The plans on this phone. The caller is drawn anew with every change of them. */
export const usePlanBundles = (): PlanBundleCache =>
  useSyncExternalStore(subscribePlanBundleCache, getPlanBundleCache, getPlanBundleCache);

/** Whether a plan is on its way, whoever asked for it. Nobody waits for one that isn't named. */
export function useIsFetchingPlan(request: PlanRequest | undefined): boolean {
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const isFetching = () => request !== undefined && planFetcher.isFetching(ownerId, request);
  return useSyncExternalStore(planFetcher.subscribe, isFetching, isFetching);
}
