import { remembered } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { planToday } from '@velmo/planner';
import { isNextCareGentle, type PlanBundleDay, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { isWorkoutLeft } from '../week/today';
import { REGULAR_PLAN } from './plan-cache';
import { planningKey } from './planning-key';
import { type DayWish, requestFor } from './request-now';

/** Planning takes a phone up to a second, and screens, notices and the coach ask for the same day. */
const MOST_KNOWN = 8;
let known: readonly { readonly key: string; readonly day: PlanBundleDay }[] = [];

/**
 * The day as this phone plans it for who has no account: the very workout that the server would send them. It stays the same
 * until they train, or change or tell something that plans are made from.
 */
export function ownDay(state: AppState, now: string, wish: DayWish = {}): PlanBundleDay {
  const { force = false, options = REGULAR_PLAN, generation = 0 } = wish;
  // After some other workouts the first of them comes again.
  const turn = generation > 0 ? ((generation - 1) % MOST_OTHERS) + 1 : 0;
  const key = `${planningKey(state, now, force, options)}:${turn}`;
  const found = known.find((each) => each.key === key);
  if (found) return found.day;
  const seen = Array.from({ length: turn }, (_, before) =>
    ownDay(state, now, { ...wish, generation: before }),
  );
  const previousPlans = seen.flatMap(({ decision }) => (decision.kind === 'workout' ? decision.plan : []));
  const request = requestFor(state, asOfLastWord(state, now), wish, previousPlans);
  const day = planToday({ ...request, digest: key });
  known = [{ key, day }, ...known].slice(0, MOST_KNOWN);
  return day;
}
const MOST_OTHERS = 4;

/**
 * What this day brings by itself: who hasn't trained here yet, or has a workout left, needn't wait for a day of theirs. While a
 * workout runs it stays the day that this one began from, whatever is done of it.
 */
export function ownToday(state: AppState, now: string): PlanBundleDay {
  const running = activeWorkout(state);
  if (running) return ownDayOf(running.plan, state, now);
  return ownDay(state, now, { force: beginsAnyDay(state) || isWorkoutLeft(state, now) });
}

/** A joint that was too sore for its first care session rests between the next ones, as with anybody else. */
const beginsAnyDay = (state: AppState): boolean =>
  isNewHere(state) && !isNextCareGentle({ careCheckIns: state.careCheckIns ?? [], sets: state.sets });

/** Nobody rests from nothing. */
export const isNewHere = ({ sessions }: Pick<AppState, 'sessions'>): boolean =>
  !sessions.some(({ status, plan }) => status === 'completed' && plan.focus !== 'imported');

/** The day that a workout was planned for, as it was before that began. */
export function ownDayOf(plan: SessionPlan, state: AppState, now: string): PlanBundleDay {
  const isThis = ({ decision }: PlanBundleDay) => decision.kind === 'workout' && decision.plan.id === plan.id;
  const shown = known.find(({ day }) => isThis(day));
  if (shown) return shown.day;
  const { startedAt = now } = state.sessions.find(({ id }) => id === plan.id) ?? {};
  const before = {
    ...state,
    sessions: state.sessions.filter(({ id }) => id !== plan.id),
    sets: setsBeside(state.sets, plan.id),
  };
  const day = ownToday(before, startedAt);
  return day.decision.kind === 'workout' ? day : ownDay(before, startedAt, { force: true });
}

const setsBeside = remembered((sets: AppState['sets'], workoutId: string) =>
  sets.filter(({ sessionId }) => sessionId !== workoutId),
);

/** A screen may ask with the time at which its hour began, before what was logged and told since. */
function asOfLastWord(state: AppState, now: string): string {
  const { feedbackReportedAtUtc = '', sessions, timezone } = state;
  const last = [now, feedbackReportedAtUtc, sessions.at(-1)?.finishedAt ?? ''].sort().at(-1) ?? now;
  return last !== now && localDay(last, timezone) === localDay(now, timezone) ? last : now;
}
