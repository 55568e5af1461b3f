import type { PlanBlock } from '@velmo/training-engine';
import { extrasAround } from './lifting/extras';
import type { PlanningRequest } from './planning-request';
import { todayNow } from './today';

/** How a plan would warm up for these exercises, and stretch after them. */
export function drillsAround(
  exerciseIds: readonly string[],
  request: PlanningRequest,
): { readonly warmup: readonly PlanBlock[]; readonly cooldown: readonly PlanBlock[] } {
  const { before, after } = extrasAround(exerciseIds, todayNow(request));
  return {
    warmup: before.filter(({ role }) => role === 'warmup'),
    cooldown: after.filter(({ role }) => role === 'cooldown'),
  };
}
