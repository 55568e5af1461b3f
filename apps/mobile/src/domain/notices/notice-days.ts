import { dayOrUtcDay, MS_PER_DAY, shiftDate, weekdayOf } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';

export const todayOf = ({ timezone }: Pick<AppState, 'timezone'>, now: string): string =>
  dayOrUtcDay(now, timezone);

/** The first such weekday from a day on, that day included; 0 is Sunday. */
export const nextWeekday = (day: string, weekday: number): string =>
  shiftDate(day, (weekday - weekdayOf(day) + 7) % 7);

export const isAhead = (atUtc: string, now: string): boolean => Date.parse(atUtc) > Date.parse(now);

type CheckIn = Pick<AppState, 'feedback' | 'feedbackReportedAtUtc'>;

/** How the user felt today; nothing from an older check-in. */
export function freshFeedback(
  { feedback, feedbackReportedAtUtc }: CheckIn,
  now: string,
): AppState['feedback'] | undefined {
  const isFresh = feedbackReportedAtUtc && Date.parse(now) - Date.parse(feedbackReportedAtUtc) <= MS_PER_DAY;
  return isFresh ? feedback : undefined;
}

export const asksForRest = (state: CheckIn, now: string): boolean =>
  freshFeedback(state, now)?.restRequested === true;
