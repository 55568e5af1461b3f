import { MS_PER_DAY } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { isLight } from '../plans/is-light';
import { isPlanOutdated, planForState } from '../plans/todays-plan';
import { localWeekday } from '../week/training-week';

const DAYS = [0, 1, 2, 3, 4, 5, 6];

/**
 * What the lifting of the next seven days trains, by weekday, as far as the plans on this phone tell. Of today it is what was
 * trained already, if anything.
 */
export function plannedFocuses(state: AppState, now: string): ReadonlyMap<number, string> {
  const { sessions, timezone } = state;
  const today = localDay(now, timezone);
  // A plan from before the latest change says nothing about the week that follows from it.
  const ahead = isPlanOutdated(state, now) ? [] : DAYS;
  const focuses = ahead.flatMap((days) => {
    const then = new Date(Date.parse(now) + days * MS_PER_DAY).toISOString();
    const decision = planForState(state, then, { askedAt: now });
    if (decision.kind !== 'workout' || isLight(decision.plan)) return [];
    return [[localWeekday(then, timezone), decision.plan.focus] as const];
  });
  const begun = sessions.findLast(
    ({ plan, startedAt }) => !isLight(plan) && localDay(startedAt, timezone) === today,
  );
  return new Map([...focuses, ...(begun ? [[localWeekday(now, timezone), begun.plan.focus] as const] : [])]);
}
