import type { SetEvent } from '@velmo/contracts';
import { dayReader } from '../basics/day-reader';
import { HOUR_MS } from '../basics/numbers';

/** Longer workouts were forgotten, not trained through. */
export const LONGEST_NIGHT_MS = 12 * HOUR_MS;
/** Who begins before four in the morning hasn't slept yet. */
const NIGHT_MS = 4 * HOUR_MS;

/**
 * Tells the local day of each set, of sets in order of time. It is the one on which the workout began: who trains past
 * midnight has trained on that evening, and has the next day still ahead. Where workouts are held against what was planned,
 * `isPlanned` tells of a day whether it was for training.
 */
export function workoutDays(
  timezone: string,
  isPlanned?: (day: string) => boolean,
): (set: Pick<SetEvent, 'sessionId' | 'occurredAtUtc'>) => string {
  const dayOf = isPlanned ? plannedDayReader(timezone, isPlanned) : dayReader(timezone);
  const workouts = new Map<string, { readonly startMs: number; readonly day: string }>();
  return ({ sessionId, occurredAtUtc }) => {
    const atMs = Date.parse(occurredAtUtc);
    const workout = workouts.get(sessionId);
    if (workout && atMs - workout.startMs < LONGEST_NIGHT_MS) return workout.day;
    const day = dayOf(atMs);
    workouts.set(sessionId, { startMs: atMs, day });
    return day;
  };
}

/**
 * Tells which day's workout each one was, of workouts in order of their start. One that begins in the night is the evening's
 * where that was planned and nothing was trained on it; else it is that of the day that has just begun.
 */
export function plannedDayReader(
  timezone: string,
  isPlanned: (day: string) => boolean,
): (startMs: number) => string {
  const dayOf = dayReader(timezone);
  const trained = new Set<string>();
  return (startMs) => {
    const today = dayOf(startMs);
    const evening = dayOf(startMs - NIGHT_MS);
    const day = evening !== today && isPlanned(evening) && !trained.has(evening) ? evening : today;
    trained.add(day);
    return day;
  };
}
