import { clamp, MS_PER_DAY, median, shiftDate, weekdayOf } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { activeDurationMs } from '../../basics/log/session-clock';
import { sessionsByLocalDay } from '../../training/week/sessions-by-day';

/** How somebody trains already. */
export type UsualWeek = {
  readonly daysPerWeek: number;
  /** Null where the log doesn't tell how long the workouts took. */
  readonly minutes: number | null;
};

const MEMORY_DAYS = 56;
/** In less time nobody shows what is usual. */
const FEWEST_DAYS = 14;
/** What is shorter was written down afterwards. */
const LEAST_MINUTES = 10;

/** What the last two months of the log tell, up to the last workout; null while that is too little. */
export function usualWeek(sessions: readonly WorkoutSession[]): UsualWeek | null {
  const done = sessions.filter(
    ({ status, startedAt }) => status === 'completed' && !Number.isNaN(Date.parse(startedAt)),
  );
  const days = done.map(({ startedAt }) => Math.floor(Date.parse(startedAt) / MS_PER_DAY));
  const last = days.reduce((latest, day) => Math.max(latest, day), 0);
  const first = days.reduce((earliest, day) => Math.min(earliest, day), last);
  // A log of three a week from Monday to Friday lacks the weekend after it.
  const weeks = Math.min(MEMORY_DAYS, Math.ceil((last - first + 1) / 7) * 7) / 7;
  if (weeks * 7 < FEWEST_DAYS) return null;
  const isRecent = (day: number) => day > last - weeks * 7;
  const trained = new Set(days);
  const daysOfWeeks = Array.from(
    { length: weeks },
    (_, ago) => [...trained].filter((day) => Math.floor((last - day) / 7) === ago).length,
  );
  const minutes = done
    .filter((_, index) => isRecent(days[index] ?? 0))
    .map((session) => activeDurationMs(session) / 60_000)
    .filter((length) => length >= LEAST_MINUTES);
  return {
    // A holiday or an illness makes nobody's habit.
    daysPerWeek: clamp(Math.round(median(daysOfWeeks)), 2, 6),
    minutes: minutes.length > 0 ? median(minutes) : null,
  };
}

const WEEKDAYS = [0, 1, 2, 3, 4, 5, 6];
/** Of the weeks that were as full as usual; who trains whenever there is time has no weekdays of their own. */
const OF_MOST_WEEKS = 0.7;

/** The weekdays on which somebody trains already, by the last two months of the log; 0 is Sunday. */
export function usualWeekdays(sessions: readonly WorkoutSession[], timezone: string): readonly number[] {
  const done = sessionsByLocalDay(sessions, timezone);
  const last = [...done.keys()].at(-1);
  if (!last) return [];
  const weeks = Array.from({ length: MEMORY_DAYS / 7 }, (_, ago) =>
    WEEKDAYS.map((day) => shiftDate(last, -7 * ago - day))
      .filter((date) => done.has(date))
      .map(weekdayOf),
  );
  const usualDays = median(weeks.map(({ length }) => length));
  const full = weeks.filter(({ length }) => length >= usualDays);
  return WEEKDAYS.filter(
    (weekday) => full.filter((days) => days.includes(weekday)).length >= OF_MOST_WEEKS * full.length,
  );
}
