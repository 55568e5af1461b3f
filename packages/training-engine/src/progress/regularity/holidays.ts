import { localDay, sum, type TrainingProfile, wallClockMs, weekStartOf } from '@velmo/contracts';
import { clamp, DAY_MS, WEEK_MS } from '../../basics/numbers';

/** A time without a workout, in ms. */
type Break = { readonly fromMs: number; readonly toMs: number };

/** Nobody trains through so long a time without a workout. */
export const BREAK_DAYS = 14;
/** Somebody who trains every week and then not at all for so long was away or ill. */
const HOLIDAY_DAYS = 10;
const COMPARED_WEEKS = 4;

/**
 * The holidays that reach past a moment, up to now. Their weeks say nothing about the usual ones. Many short breaks are
 * a habit and no holidays.
 */
export function holidaysSince(
  sinceMs: number,
  workoutsMs: readonly number[],
  nowMs: number,
): readonly Break[] {
  const breaks = [...workoutsMs.slice(1), nowMs].flatMap((toMs, place): Break[] => {
    const fromMs = workoutsMs[place];
    return fromMs === undefined || toMs <= sinceMs ? [] : [{ fromMs, toMs }];
  });
  const lasting = (days: number) => breaks.filter(({ fromMs, toMs }) => toMs - fromMs >= days * DAY_MS);
  const short = lasting(HOLIDAY_DAYS);
  return short.length === 1 ? short : lasting(BREAK_DAYS);
}

/**
 * The share of the planned workouts that was done in the last four whole weeks, apart from holidays. It stays the same
 * all week, whichever days of it have gone.
 */
export function keptShare(
  workoutsMs: readonly number[],
  { daysPerWeek, ...profile }: Pick<TrainingProfile, 'daysPerWeek' | 'timezone' | 'weekStarts'>,
  nowMs: number,
): number {
  const endMs = weekStartMs(nowMs, profile);
  const sinceMs = endMs - COMPARED_WEEKS * WEEK_MS;
  const away = holidaysSince(sinceMs, workoutsMs, nowMs);
  const awayMs = sum(
    away.map(({ fromMs, toMs }) => Math.max(0, Math.min(toMs, endMs) - Math.max(fromMs, sinceMs))),
  );
  const planned = (daysPerWeek * (endMs - sinceMs - awayMs)) / WEEK_MS;
  const done = workoutsMs.filter((startMs) => startMs >= sinceMs && startMs < endMs).length;
  return planned < 1 ? 1 : clamp(done / planned, 0, 1);
}

/** The midnight with which its week begins, where the user is; the hour that clocks may have moved since is left out. */
export function weekStartMs(
  nowMs: number,
  { timezone, ...weeks }: Pick<TrainingProfile, 'timezone' | 'weekStarts'>,
): number {
  const clockMs = wallClockMs(timezone, nowMs) ?? nowMs;
  return nowMs - (clockMs - Date.parse(weekStartOf(localDay(clockMs, 'UTC'), weeks)));
}

/** Tells of a moment whether it lies in the first week after a break, when nobody trains as hard as usual. */
export function returnWeeks(workoutsMs: readonly number[]): (atMs: number) => boolean {
  const returnsMs = workoutsMs.filter(
    (startMs, place) => startMs - (workoutsMs[place - 1] ?? startMs) >= HOLIDAY_DAYS * DAY_MS,
  );
  return (atMs) => returnsMs.some((startMs) => startMs <= atMs && atMs < startMs + 7 * DAY_MS);
}
