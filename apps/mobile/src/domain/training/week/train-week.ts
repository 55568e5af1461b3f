/*
 * Builds the seven days of the calendar's week that holds today, with what was planned and done on
 * each. The same schedule and week start serve both the search for trained days and the cells, so
 * the two agree on where the week begins.
 */
import { daysOfWeek, weekdayOf, weekStartOf } from '@velmo/contracts';
import { isPlanned } from '@velmo/training-engine';
import { type CalendarSession, daysDone } from './sessions-by-day';

/** A day of the calendar's week. */
export type WeekCell = {
  readonly day: string;
  /** 0 is Sunday. */
  readonly weekday: number;
  readonly done: boolean;
  readonly today: boolean;
  readonly planned: boolean;
};

/** The week in which today lies. */
export function trainWeek({
  sessions,
  scheduledWeekdays,
  makeUpDays,
  restDays,
  weekStarts,
  today,
  timezone,
}: {
  readonly sessions: readonly CalendarSession[];
  readonly scheduledWeekdays: number[];
  /** Days that were added to make up for a missed workout. */
  readonly makeUpDays?: string[] | undefined;
  readonly restDays?: string[] | undefined;
  readonly weekStarts?: string[] | undefined;
  readonly today: string;
  readonly timezone: string;
}): { readonly cells: readonly WeekCell[]; readonly done: number; readonly planned: number } {
  // The schedule also helps to tell whose workout one begun at night was.
  const schedule = { scheduledWeekdays, makeUpDays, restDays };
  const trained = daysDone(sessions, timezone, schedule, weekStartOf(today, { weekStarts }));
  const cells = daysOfWeek(today, { weekStarts }).map((day) => ({
    day,
    weekday: weekdayOf(day),
    done: trained.has(day),
    today: day === today,
    planned: isPlanned(day, schedule),
  }));
  // Done counts trained days, not workouts, and includes unplanned days. Planned is the number of
  // usual weekdays: an added day or a day off changes its cell but not this number.
  return { cells, done: cells.filter(({ done }) => done).length, planned: scheduledWeekdays.length };
}
