/*
 * Turns a moment into the days of its week, flagged for display. The moment first becomes a day in
 * the user's timezone, and that day fixes both the week shown and the start from which trained
 * days are looked up.
 */
import { dayOrUtcDay, daysOfWeek, weekdayOf, weekStartOf } from '@velmo/contracts';
import { isPlanned } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { daysDone } from './sessions-by-day';

export type WeekStripDay = {
  readonly day: string;
  /** 0 is Sunday. */
  readonly weekday: number;
  /** Of the month. */
  readonly date: number;
  readonly done: boolean;
  readonly today: boolean;
  readonly past: boolean;
  readonly planned: boolean;
};

/** The week of a moment: what was trained, and what is planned. */
export function weekStrip(
  { timezone, sessions, profile }: Pick<AppState, 'timezone' | 'sessions' | 'profile'>,
  now: string,
): WeekStripDay[] {
  const today = dayOrUtcDay(now, timezone);
  const trained = daysDone(sessions, timezone, profile, weekStartOf(today, profile));
  return daysOfWeek(today, profile).map((day) => {
    const weekday = weekdayOf(day);
    // Days are `YYYY-MM-DD` text, so `<` and `>` follow the calendar, and `slice(8)` of
    // `2026-03-08` gives 8. Today is neither past nor planned.
    return {
      day,
      weekday,
      date: Number(day.slice(8)),
      done: trained.has(day),
      today: day === today,
      past: day < today,
      planned: day > today && isPlanned(day, profile),
    };
  });
}
