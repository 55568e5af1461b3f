import { type SetEvent, shiftDate, wallClockMs } from '@velmo/contracts';
import { dayReader } from '../basics/day-reader';
import { HOUR_MS } from '../basics/numbers';
import { isCompletedWork } from './strength-history';

/** Longer workouts were forgotten, not trained through. */
export const LONGEST_NIGHT_MS = 12 * HOUR_MS;
/** Who begins before this hour of the morning hasn't slept yet; whoever begins later has got up for it. */
export const NIGHT_ENDS = 3;

type LoggedSet = Pick<SetEvent, 'sessionId' | 'occurredAtUtc'> &
  Partial<Pick<SetEvent, 'kind' | 'completion'>>;

/**
 * Tells the local day of each set, of sets in order of time. It is the one on which the workout began: who trains past
 * midnight has trained on that evening, and has the next day still ahead. Where workouts are held against what was planned,
 * `isPlanned` tells of a day whether it was for training, and `isLight` of a session whether it tired nobody. `zoneOf` tells
 * where a session was done, for who has travelled since.
 */
export function workoutDays(
  timezone: string,
  isPlanned: (day: string) => boolean = () => false,
  isLight: (sessionId: string) => boolean = () => false,
  zoneOf: (sessionId: string) => string = () => timezone,
): (set: LoggedSet) => string {
  const { dayOf, take } = plannedDays(isPlanned);
  const workouts = new Map<string, { readonly startMs: number; readonly day: string }>();
  return (set) => {
    const { sessionId, occurredAtUtc } = set;
    const atMs = Date.parse(occurredAtUtc);
    const known = workouts.get(sessionId);
    const isSame = known !== undefined && atMs - known.startMs < LONGEST_NIGHT_MS;
    const workout = isSame
      ? known
      : { startMs: atMs, day: dayOf(beginningAt(atMs, zoneOf(sessionId)), isLight(sessionId)) };
    if (!isSame) workouts.set(sessionId, workout);
    if (isCompletedWork(set) && !isLight(sessionId)) take(workout.day);
    return workout.day;
  };
}

/** The local day on which somebody began, and whether it was in the night, before they had slept. */
export type Beginning = { readonly day: string; readonly isNight: boolean };

export function beginningAt(startMs: number, timezone: string): Beginning {
  const dayOf = dayReader(timezone);
  const day = dayOf(startMs);
  // The clock is slow to ask, and tells nothing new by day.
  const mayBeNight = dayOf(startMs - (NIGHT_ENDS + 1) * HOUR_MS) !== day;
  return { day, isNight: mayBeNight && hourOf(startMs, timezone) < NIGHT_ENDS };
}

/**
 * Which day's workout each one was, asked in order of their start. One that begins in the night is the evening's where that
 * was planned and nobody has taken it yet; else it is that of the day that has just begun. Only lifting takes a day: whoever
 * stretches, or goes home after the warm-up, has its workout still ahead.
 */
export function plannedDays(isPlanned: (day: string, weekdays?: readonly number[]) => boolean) {
  let lastTaken = '';
  return {
    /** `weekdays` are those on which the user trained at that time, where they are known. */
    dayOf({ day, isNight }: Beginning, isLight = false, weekdays?: readonly number[]): string {
      if (isLight || !isNight) return day;
      const evening = shiftDate(day, -1);
      return isPlanned(evening, weekdays) && lastTaken < evening ? evening : day;
    },
    take(day: string): void {
      if (day > lastTaken) lastTaken = day;
    },
  };
}

const hourOf = (instantMs: number, timezone: string): number =>
  new Date(wallClockMs(timezone, instantMs) ?? instantMs).getUTCHours();
