import { MS_PER_DAY, type PlanBundleRequest } from '@velmo/contracts';
import type { PlanBundleDay } from '@velmo/training-engine';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';

const planned = new Map<string, PlanBundleDay[]>();

/** Plans anew only for whom it hasn't yet: several tests look at the plans of the same people. */
export function planOnce(body: PlanBundleRequest): PlanBundleDay[] {
  const key = JSON.stringify(body);
  const days = planned.get(key) ?? planDays(readPlanningRequest(body));
  planned.set(key, days);
  return days;
}

/** All tests of a day meet the same people, so that what passes here passes elsewhere, and those of the next day others. */
export const SAME_PEOPLE = { seed: Math.floor(Date.now() / MS_PER_DAY) };
