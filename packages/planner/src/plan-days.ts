import { PLAN_BUNDLE_DAYS } from '@velmo/contracts';
import type { PlanBundleDay } from '@velmo/training-engine';
import { asIfDone, toldIfDone } from './as-if-done';
import { dayAlone, planDay } from './plan-day';
import type { PlanningRequest } from './planning-request';
import { dateOf, todayNow, todayOf } from './today';
import { atUsualPace } from './usual-pace';

/** The user's days from today on, each planned as if those before it had been done. The same request gives the same plan. */
export function planDays(request: PlanningRequest): PlanBundleDay[] {
  const firstDate = dateOf(request);
  const days: PlanBundleDay[] = [];
  let { events: log, workouts } = request;
  for (let ahead = 0; ahead < (isForOneDay(request) ? 1 : PLAN_BUNDLE_DAYS); ahead++) {
    const today = todayOf(request, firstDate, ahead, log, workouts);
    const day = planDay(today);
    days.push(day);
    workouts = new Map([...workouts, ...toldIfDone(day)]);
    log = [...log, ...atUsualPace(asIfDone(day, today), workouts)];
  }
  return days;
}

/** A plan that the user asked for in place of today's; it says nothing about the days after. */
export const isForOneDay = ({ options }: Pick<PlanningRequest, 'options'>): boolean =>
  options.todayOnly === true || (options.variant ?? '') !== '';

/** Today and nothing beside it, for a phone that plans by itself: it makes the rest when somebody asks for it. */
export const planToday = (request: PlanningRequest): PlanBundleDay => dayAlone(todayNow(request));
