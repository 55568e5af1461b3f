import { dayOrUtcDay, shiftDate, weekdayOf } from '@velmo/contracts';
import { type CalendarSession, sessionsByLocalDay } from './sessions-by-day';

/** A month as a grid of whole weeks. Weekdays are counted from Sunday, which is 0. */
export type CalendarMonth = {
  /** "2026-03" */
  readonly month: string;
  readonly weekStartsOn: number;
  /** In the order of the columns. */
  readonly weekdays: readonly number[];
  readonly weeks: readonly (readonly CalendarCell[])[];
  /** Days of this month with a workout. */
  readonly activeDays: number;
  readonly sessionCount: number;
};

export type CalendarCell = {
  readonly day: string;
  /** Of the month. */
  readonly date: number;
  /** The first and the last week are filled up from the months beside. */
  readonly inMonth: boolean;
  readonly isToday: boolean;
  readonly isFuture: boolean;
  readonly sessionIds: readonly string[];
};

export function buildCalendarMonth({
  month,
  sessions,
  timezone,
  now,
  weekStartsOn,
}: {
  readonly month: string;
  readonly sessions: readonly CalendarSession[];
  readonly timezone: string;
  readonly now: string;
  readonly weekStartsOn: number;
}): CalendarMonth {
  if (!/^\d{4}-\d\d$/.test(month)) throw new Error('Invalid calendar month');
  const trained = sessionsByLocalDay(sessions, timezone);
  const today = dayOrUtcDay(now, timezone);
  const first = `${month}-01`;
  const leading = (weekdayOf(first) - weekStartsOn + 7) % 7;
  const weekCount = Math.ceil((leading + daysOf(month)) / 7);

  const cellOf = (place: number): CalendarCell => {
    const day = shiftDate(first, place - leading);
    return {
      day,
      date: Number(day.slice(8)),
      inMonth: day.startsWith(month),
      isToday: day === today,
      isFuture: day > today,
      sessionIds: trained.get(day) ?? [],
    };
  };
  const weeks = Array.from({ length: weekCount }, (_, week) =>
    WEEK.map((weekday) => cellOf(week * 7 + weekday)),
  );
  const active = weeks.flat().filter(({ inMonth, sessionIds }) => inMonth && sessionIds.length > 0);
  return {
    month,
    weekStartsOn,
    weekdays: WEEK.map((place) => (weekStartsOn + place) % 7),
    weeks,
    activeDays: active.length,
    sessionCount: active.reduce((count, { sessionIds }) => count + sessionIds.length, 0),
  };
}

/** The month so many months after another; before it where the number is negative. */
export function shiftMonth(month: string, delta: number): string {
  const [year = 0, number = 1] = month.split('-').map(Number);
  const months = year * 12 + number - 1 + delta;
  const shifted = months - Math.floor(months / 12) * 12;
  return `${String(Math.floor(months / 12)).padStart(4, '0')}-${String(shifted + 1).padStart(2, '0')}`;
}

const daysOf = (month: string): number => Number(shiftDate(`${shiftMonth(month, 1)}-01`, -1).slice(8));

const WEEK = [0, 1, 2, 3, 4, 5, 6];
