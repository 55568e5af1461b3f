import { useSyncExternalStore } from 'react';
import {
  getPlanBundleCache,
  type PlanBundleCache,
  subscribePlanBundleCache,
} from '../domain/plans/plan-cache';

/** The plans on this phone. The caller is drawn anew with every change of them. */
export const usePlanBundles = (): PlanBundleCache =>
  useSyncExternalStore(subscribePlanBundleCache, getPlanBundleCache, getPlanBundleCache);
