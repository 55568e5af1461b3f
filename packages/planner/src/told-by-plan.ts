import type { PlanBundleWorkout } from '@velmo/contracts';
import { isLightPlan, isLoweredSlowly, type SessionPlan } from '@velmo/training-engine';

/** What later plans need to know of a workout, and its sets don't tell; empty for most. */
export function toldByPlan(plan: SessionPlan): Pick<PlanBundleWorkout, 'light' | 'slow'> {
  const slow = plan.blocks.flatMap(({ exerciseId, tempo }) => (isLoweredSlowly(tempo) ? exerciseId : []));
  return {
    ...(isLightPlan(plan) && { light: true }),
    ...(slow.length > 0 && { slow }),
  };
}
