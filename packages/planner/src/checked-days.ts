import { workoutSessionSchema } from '@velmo/training-engine';
import * as z from 'zod/mini';
import type { PlanBundleDay } from './bundle-day';

const { plan: planSchema } = workoutSessionSchema.shape;

/** The phone checks nothing inside a signed plan, so that a wrong one must never be signed. */
export function checkedDays(days: readonly PlanBundleDay[]): readonly PlanBundleDay[] {
  for (const { date, decision, sessions, short } of days) {
    const workouts = [...(decision.kind === 'workout' ? [decision] : []), ...(short ? [short] : [])];
    const plans = [...sessions, ...workouts].map(({ plan }) => plan);
    for (const plan of plans) {
      const read = planSchema.safeParse(plan);
      if (!read.success) throw new Error(`${plan.focus} of ${date}: ${z.prettifyError(read.error)}`);
    }
  }
  return days;
}
