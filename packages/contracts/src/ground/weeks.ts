import { daysBetween, shiftDate, weekdayOf } from './calendar-days';

/**
 * The days from which on somebody's weeks begin on that weekday: where they live, or moved to. Until the first of them weeks
 * begin on Monday. What was counted by its week stays as it was, since no week behind them changes.
 */
export type Weeks = { readonly weekStarts?: readonly string[] | undefined };

const A_MONDAY = '1900-01-01';

/** The day that begins a day's week. */
export function weekStartOf(day: string, { weekStarts = [] }: Weeks): string {
  const since = weekStarts.reduce((last, each) => (each > last && each <= day ? each : last), A_MONDAY);
  return shiftDate(day, -(daysBetween(since, day) % 7));
}

/** The day that begins the week after a day's: sooner than in seven days where weeks begin on another weekday from then on. */
export function nextWeekStart(day: string, weeks: Weeks): string {
  const usual = shiftDate(weekStartOf(day, weeks), 7);
  return (weeks.weekStarts ?? []).reduce((next, each) => (each > day && each < next ? each : next), usual);
}

/** The days of a day's week. */
export function daysOfWeek(day: string, weeks: Weeks): readonly string[] {
  const start = weekStartOf(day, weeks);
  const length = daysBetween(start, nextWeekStart(day, weeks));
  return Array.from({ length }, (_, place) => shiftDate(start, place));
}

/** Weekdays, or all of them, in the order that weeks have where somebody lives now; 0 is Sunday. */
export function weekdaysInOrder(
  { weekStarts = [] }: Weeks,
  weekdays: readonly number[] = [0, 1, 2, 3, 4, 5, 6],
): readonly number[] {
  const first = weekdayOf([A_MONDAY, ...weekStarts].sort().at(-1) ?? A_MONDAY);
  const placeOf = (weekday: number) => (weekday - first + 7) % 7;
  return [...weekdays].sort((one, other) => placeOf(one) - placeOf(other));
}
