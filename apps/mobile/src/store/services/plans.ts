import { loadPlanBundleCache } from '../cloud';

export type PlansService = {
  /** Reads the plans on this phone, once. */
  readonly loadPlans: () => Promise<void>;
};

export const plans: PlansService = { loadPlans: loadPlanBundleCache };
