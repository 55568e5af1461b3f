import { remembered } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import type { PlanBundleDay } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { sessionOverrideFor } from './session-override';

/**
 * The planned day of who has less time than it takes: its short version, where that comes nearer to the time there is. A plan
 * for just that long comes a moment later, and without a network not at all.
 */
export function shortenedDay(state: AppState, day: PlanBundleDay, now: string): PlanBundleDay {
  const minutes = sessionOverrideFor(state, localDay(now, state.timezone))?.durationMinutes;
  const { decision, short } = day;
  if (minutes === undefined || !short || decision.kind !== 'workout') return day;
  const planned = decision.plan.durationMinutes;
  const isNearer = Math.abs(short.plan.durationMinutes - minutes) < planned - minutes;
  return isNearer ? shortened(day) : day;
}

const shortened = remembered((day: PlanBundleDay): PlanBundleDay => {
  const { decision, short, alternatives } = day;
  if (!short || decision.kind !== 'workout') return day;
  const ids = decision.plan.blocks.map(({ exerciseId }) => exerciseId);
  return {
    ...day,
    decision: { ...decision, plan: short.plan, reasons: short.reasons },
    alternatives: short.plan.blocks.map(({ exerciseId }) => alternatives[ids.indexOf(exerciseId)] ?? []),
  };
});
