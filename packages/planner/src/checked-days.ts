import { type PlanBundleDay, planBundleSchema } from '@velmo/training-engine';
import * as z from 'zod/mini';

const { days: daysSchema } = planBundleSchema.shape;

/** The phone checks nothing inside a signed plan, so that a wrong one must never be signed. */
export function checkedDays(days: readonly PlanBundleDay[]): readonly PlanBundleDay[] {
  const read = daysSchema.safeParse(days);
  if (!read.success) throw new Error(z.prettifyError(read.error));
  return days;
}
