import { type SetEvent, shiftDate, wallClockMs } from '@velmo/contracts';
import { dayReader } from '../basics/day-reader';
import { HOUR_MS } from '../basics/numbers';

/** Longer workouts were forgotten, not trained through. */
export const LONGEST_NIGHT_MS = 12 * HOUR_MS;
/** Who begins before this hour of the morning hasn't slept yet. */
const NIGHT_ENDS = 4;

/**
 * Tells the local day of each set, of sets in order of time. It is the one on which the workout began: who trains past
 * midnight has trained on that evening, and has the next day still ahead. Where workouts are held against what was planned,
 * `isPlanned` tells of a day whether it was for training, and `isLight` of a session whether it tired nobody.
 */
export function workoutDays(
  timezone: string,
  isPlanned?: (day: string) => boolean,
  isLight: (sessionId: string) => boolean = () => false,
): (set: Pick<SetEvent, 'sessionId' | 'occurredAtUtc'>) => string {
  const dayOf = isPlanned ? plannedDayReader(timezone, isPlanned) : dayReader(timezone);
  const workouts = new Map<string, { readonly startMs: number; readonly day: string }>();
  return ({ sessionId, occurredAtUtc }) => {
    const atMs = Date.parse(occurredAtUtc);
    const workout = workouts.get(sessionId);
    if (workout && atMs - workout.startMs < LONGEST_NIGHT_MS) return workout.day;
    const day = dayOf(atMs, isLight(sessionId));
    workouts.set(sessionId, { startMs: atMs, day });
    return day;
  };
}

/**
 * Tells which day's workout each one was, of workouts in order of their start. One that begins in the night is the evening's
 * where that was planned and nothing was trained on it; else it is that of the day that has just begun. A light session is no
 * evening's workout, and takes none from it.
 */
export function plannedDayReader(
  timezone: string,
  isPlanned: (day: string) => boolean,
): (startMs: number, isLight?: boolean) => string {
  const dayOf = dayReader(timezone);
  const trained = new Set<string>();
  return (startMs, isLight = false) => {
    const today = dayOf(startMs);
    if (isLight) return today;
    const evening = shiftDate(today, -1);
    // The clock is slow to ask, and tells nothing new by day.
    const mayBeNight = dayOf(startMs - (NIGHT_ENDS + 1) * HOUR_MS) !== today;
    const isNight = mayBeNight && hourOf(startMs, timezone) < NIGHT_ENDS;
    const day = isNight && isPlanned(evening) && !trained.has(evening) ? evening : today;
    trained.add(day);
    return day;
  };
}

const hourOf = (instantMs: number, timezone: string): number =>
  new Date(wallClockMs(timezone, instantMs) ?? instantMs).getUTCHours();
