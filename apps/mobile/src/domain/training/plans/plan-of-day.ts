import { MS_PER_DAY, PLAN_BUNDLE_DAYS } from '@velmo/contracts';
import { soundRequest, workoutAgain } from '@velmo/planner';
import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { applyRamadanPlan } from '../session-plan/ramadan-plan';
import { planBundleRequest } from './plan-request';
import { plannerInputForState } from './planner-input';
import { regularPlanningKey } from './planning-key';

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
    ? { ...workout, ...renewedWorkout(workout, state, now) }
    : workout;
  const plan = applyRamadanPlan(renewed.plan, state.ramadan, now, state.timezone);
  return plan === renewed.plan ? renewed : { ...renewed, plan };
}

export const planOfDay = (plan: SessionPlan, state: AppState, now: string): SessionPlan =>
  workoutOfDay({ plan, reasons: NO_REASONS }, state, now).plan;

const NO_REASONS: Workout['reasons'] = [];

/** Whether there were workouts since a plan was made, or its week is over. */
export const isOutOfDate = ({ createdAtUtc }: SessionPlan, { sessions }: AppState, now: string): boolean =>
  Date.parse(now) - Date.parse(createdAtUtc) >= PLAN_BUNDLE_DAYS * MS_PER_DAY ||
  sessions.some(({ finishedAt }) => finishedAt !== null && finishedAt > createdAtUtc);

type Renewed = { readonly from: Workout; readonly key: string; readonly workout: Workout };
let renewed: readonly Renewed[] = [];
const MOST_KNOWN = 4;

/** Screens, notices and the coach ask for the same workout, which takes a look at the log. */
function renewedWorkout({ plan, reasons }: Workout, state: AppState, now: string): Workout {
  const key = regularPlanningKey(state, now);
  const known = renewed.find(
    (each) => each.from.plan === plan && each.from.reasons === reasons && each.key === key,
  );
  if (known) return known.workout;
  const workout = workoutAgain({ plan, reasons }, requestNow(state, now));
  renewed = [{ from: { plan, reasons }, key, workout }, ...renewed].slice(0, MOST_KNOWN);
  return workout;
}

/** What the server would be told now. */
function requestNow(state: AppState, now: string) {
  const input = plannerInputForState(state, now);
  return soundRequest(planBundleRequest(input, { state, ownerId: state.id, variant: '', previousPlans: [] }));
}
