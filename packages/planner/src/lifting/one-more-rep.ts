import { clamp } from '@velmo/contracts';
import type { Demand } from './demand';
import type { PastSession } from './past-sessions';

/**
 * The range from what every set of last time shows to be possible. Who did the same in each of them, or had more in reserve
 * than was asked for, does one more: many log what a set asks for, and would stay at its lowest reps for good. Reps that are
 * to be left today and weren't last time come off.
 */
export function oneMoreRep(
  [low, high]: readonly [number, number],
  { firstReps, fewestReps, atMs, rir }: Pick<PastSession, 'firstReps' | 'fewestReps' | 'atMs' | 'rir'>,
  targetRir: number,
  demand: Demand,
): [number, number] {
  const hasMore = firstReps === fewestReps || (rir !== null && rir > targetRir);
  const missingRir = rir === null ? demand.rir - demand.rirOn(new Date(atMs).toISOString()) : targetRir - rir;
  return [clamp(fewestReps + Number(hasMore) - Math.max(0, missingRir), low, high), high];
}
