import { shiftDate } from '@velmo/contracts';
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

/** The week in which today lies, as the user's calendar shows it. */
export function trainWeek({
  sessions,
  scheduledWeekdays,
  makeUpDays,
  restDays,
  today,
  todayWeekday,
  weekStartsOn,
  timezone,
}: {
  readonly sessions: readonly CalendarSession[];
  readonly scheduledWeekdays: number[];
  /** Days that were added to make up for a missed workout. */
  readonly makeUpDays?: string[] | undefined;
  readonly restDays?: string[] | undefined;
  readonly today: string;
  readonly todayWeekday: number;
  readonly weekStartsOn: number;
  readonly timezone: string;
}): { readonly cells: readonly WeekCell[]; readonly done: number; readonly planned: number } {
  const schedule = { scheduledWeekdays, makeUpDays, restDays };
  const first = shiftDate(today, -((todayWeekday - weekStartsOn + 7) % 7));
  const trained = daysDone(sessions, timezone, schedule, first);
  const cells = Array.from({ length: 7 }, (_, place) => {
    const day = shiftDate(first, place);
    const weekday = (weekStartsOn + place) % 7;
    return {
      day,
      weekday,
      done: trained.has(day),
      today: day === today,
      planned: isPlanned(day, schedule),
    };
  });
  return { cells, done: cells.filter(({ done }) => done).length, planned: scheduledWeekdays.length };
}
