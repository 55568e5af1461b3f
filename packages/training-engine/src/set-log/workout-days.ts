import type { SetEvent } from '@velmo/contracts';
import { dayReader } from '../basics/day-reader';
import { HOUR_MS } from '../basics/numbers';

/** Longer workouts were forgotten, not trained through. */
export const LONGEST_NIGHT_MS = 12 * HOUR_MS;

/**
 * Tells the local day of each set, of sets in order of time. It is the one on which the workout began: who trains past
 * midnight has trained on that evening, and has the next day still ahead.
 */
export function workoutDays(timezone: string): (set: SetEvent) => string {
  const dayOf = dayReader(timezone);
  const starts = new Map<string, number>();
  return ({ sessionId, occurredAtUtc }) => {
    const atMs = Date.parse(occurredAtUtc);
    const startMs = starts.get(sessionId);
    if (startMs !== undefined && atMs - startMs < LONGEST_NIGHT_MS) return dayOf(startMs);
    starts.set(sessionId, atMs);
    return dayOf(atMs);
  };
}
