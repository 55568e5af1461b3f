import { instantInDays } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { isLightPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { isPlanOutdated, planForState } from '../plans/todays-plan';
import { extraMinutesOf } from '../session-plan/plan-texts';
import { finishedOn, isEveningLeft } from '../week/today';
import { localWeekday } from '../week/training-week';

const DAYS = [0, 1, 2, 3, 4, 5, 6];

/** How long the extras of the next lifting take, drills for a sore area among them; undefined where no plan tells. */
export function plannedExtraMinutes(state: AppState, now: string): number | undefined {
  if (isPlanOutdated(state, now)) return undefined;
  for (const days of DAYS) {
    const decision = planForState(state, instantInDays(now, days, state.timezone), { askedAt: now });
    if (decision.kind === 'workout' && !isLightPlan(decision.plan)) return extraMinutesOf(decision.plan);
  }
  return undefined;
}

/**
 * What the lifting of the next seven days trains, by weekday, as far as the plans on this phone tell. Of today it is what was
 * trained already, if anything.
 */
export function plannedFocuses(state: AppState, now: string): ReadonlyMap<number, string> {
  const { timezone } = state;
  const today = localDay(now, timezone);
  // A plan from before the latest change says nothing about the week that follows from it.
  const ahead = isPlanOutdated(state, now) ? [] : DAYS;
  const focuses = ahead.flatMap((days) => {
    const then = instantInDays(now, days, timezone);
    const decision = planForState(state, then, { askedAt: now });
    if (decision.kind !== 'workout' || isLightPlan(decision.plan)) return [];
    return [[localWeekday(then, timezone), decision.plan.focus] as const];
  });
  // In the night that is still the workout of the evening before.
  const running = isEveningLeft(state, now) ? undefined : activeWorkout(state);
  const begun = [...finishedOn(state, today), ...(running ? [running] : [])].findLast(
    ({ plan }) => !isLightPlan(plan),
  );
  return new Map([...focuses, ...(begun ? [[localWeekday(now, timezone), begun.plan.focus] as const] : [])]);
}
