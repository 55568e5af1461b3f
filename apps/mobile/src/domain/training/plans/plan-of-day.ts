import { localDay } from '@velmo/localisation';
import { dayOfPlan, workoutAgain } from '@velmo/planner';
import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { hasWeightOf } from '../../person/places/own-weights';
import { applyRamadanPlan } from '../session-plan/ramadan-plan';
import { regularPlanningKey } from './planning-key';
import { requestNow } from './request-now';
import { hasMissedSince, type PlanWish, planForState } from './todays-plan';

type Workout = Pick<Extract<PlanDecision, { readonly kind: 'workout' }>, 'plan' | 'reasons'>;

/** What the plan says for a day, with all that its workout asks for by then. */
export function decisionOfDay(state: AppState, now: string, wish?: PlanWish): PlanDecision {
  const decision = planForState(state, now, wish);
  return decision.kind === 'workout' ? workoutOfDay(decision, state, now) : decision;
}

/**
 * A workout of this phone's plans as it is on a day: after the workouts, settings and answers that it doesn't know of yet, and
 * in Ramadan. A new plan comes a moment after each of them, but not without a network, where one week may have to do for months.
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

/**
 * Whether it was made for another day, before the user trained, changed a setting, or told how they feel or what they have, or for
 * who trains on the days in between, and they didn't.
 */
export function isOutOfDate(plan: SessionPlan, state: AppState, now: string): boolean {
  const { blocks, createdAtUtc, versions } = plan;
  const { equipment, profile, feedbackReportedAtUtc: toldAt = '', sessions, timezone } = state;
  const today = localDay(now, timezone);
  const madeOn = localDay(createdAtUtc, timezone);
  return (
    (dayOfPlan(plan) !== today && madeOn !== today) ||
    versions.preference !== profile.preferenceVersion ||
    toldAt > createdAtUtc ||
    !blocks.every((block) => hasWeightOf(block, equipment)) ||
    sessions.some(({ finishedAt }) => finishedAt !== null && finishedAt > createdAtUtc) ||
    hasMissedSince(state, plan, now)
  );
}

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
