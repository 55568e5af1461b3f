import { remembered } from '@velmo/contracts';
import type { PlanBundleDay, SessionPlan } from '@velmo/training-engine';
import { isLightPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { previewActiveSessionShortening } from '../session-plan/shorten-session';
import { wishesAt } from './session-override';

/**
 * The planned day of who has less time than it takes: its short version, where that comes nearer to the time there is, and of
 * that what there is time for. A plan for just that long comes a moment later, and without a network not at all. One that is
 * older than the settings (`isOld`) may be longer than all workouts shall be now.
 */
export function shortenedDay(state: AppState, day: PlanBundleDay, now: string, isOld = false): PlanBundleDay {
  const ofToday = wishesAt(state, now)?.durationMinutes;
  const minutes = ofToday ?? (isOld && isForLifting(day) ? state.profile.durationMinutes : undefined);
  return minutes === undefined ? day : shortened(day, minutes);
}

/** What is done beside lifting has its own length. */
const isForLifting = ({ decision }: PlanBundleDay): boolean =>
  decision.kind === 'workout' && !isLightPlan(decision.plan);

const shortened = remembered((day: PlanBundleDay, minutes: number): PlanBundleDay => {
  const { decision, short, alternatives } = day;
  if (decision.kind !== 'workout') return day;
  const planned = decision.plan.durationMinutes;
  const isNearer = short && Math.abs(short.plan.durationMinutes - minutes) < planned - minutes;
  const { plan: nearest, reasons } = isNearer ? short : decision;
  const plan = inTime(nearest, minutes);
  if (plan === decision.plan) return day;
  const ids = decision.plan.blocks.map(({ exerciseId }) => exerciseId);
  return {
    ...day,
    decision: { ...decision, plan, reasons },
    alternatives: plan.blocks.map(({ exerciseId }) => alternatives[ids.indexOf(exerciseId)] ?? []),
  };
});

/** Sets that belong together, as those of a workout for time do, stay as they are. */
function inTime(plan: SessionPlan, minutes: number): SessionPlan {
  const isWhole = plan.exerciseGroups?.length || plan.blocks.some(({ setPlan }) => setPlan);
  if (plan.durationMinutes <= minutes || isWhole) return plan;
  const remainingMinutes = minutes - (plan.warmupSeconds + plan.bufferSeconds) / 60;
  const short = previewActiveSessionShortening({ plan, events: [], remainingMinutes });
  return short.fitsBudget ? { ...short.plan, durationMinutes: minutes } : plan;
}
