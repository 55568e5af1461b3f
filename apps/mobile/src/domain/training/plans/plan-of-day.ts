import { MS_PER_DAY, PLAN_BUNDLE_DAYS } from '@velmo/contracts';
import { soundRequest, workoutAgain } from '@velmo/planner';
import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { applyRamadanPlan } from '../session-plan/ramadan-plan';
import { planBundleRequest } from './plan-request';
import { plannerInputForState } from './planner-input';

type Workout = Pick<Extract<PlanDecision, { readonly kind: 'workout' }>, 'plan' | 'reasons'>;

/**
 * A workout of this phone's plans as it is on a day: after the workouts that it doesn't know of yet, and in Ramadan. A new plan
 * comes a moment after each workout, but not without a network, where one week may have to do for months.
 */
export function workoutOfDay<Planned extends Workout>(
  workout: Planned,
  state: AppState,
  now: string,
): Planned {
  const renewed = isOutOfDate(workout.plan, state, now)
    ? { ...workout, ...workoutAgain(workout, requestNow(state, now)) }
    : workout;
  const plan = applyRamadanPlan(renewed.plan, state.ramadan, now, state.timezone);
  return plan === renewed.plan ? renewed : { ...renewed, plan };
}

export const planOfDay = (plan: SessionPlan, state: AppState, now: string): SessionPlan =>
  workoutOfDay({ plan, reasons: [] }, state, now).plan;

const isOutOfDate = ({ createdAtUtc }: SessionPlan, { sessions }: AppState, now: string): boolean =>
  Date.parse(now) - Date.parse(createdAtUtc) >= PLAN_BUNDLE_DAYS * MS_PER_DAY ||
  sessions.some(({ finishedAt }) => finishedAt !== null && finishedAt > createdAtUtc);

/** What the server would be told now. */
function requestNow(state: AppState, now: string) {
  const input = plannerInputForState(state, now);
  return soundRequest(planBundleRequest(input, { state, ownerId: state.id, variant: '', previousPlans: [] }));
}
