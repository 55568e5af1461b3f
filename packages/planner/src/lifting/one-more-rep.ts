import { clamp } from '@velmo/contracts';
import type { Demand } from './demand';
import type { PastSession } from './past-sessions';

/**
 * The range from one rep more than last time on: many log what a set asks for, and would stay at its lowest reps for good.
 * Reps that are to be left today and weren't last time come off.
 */
export function oneMoreRep(
  [low, high]: readonly [number, number],
  { fewestReps, atMs, rir }: Pick<PastSession, 'fewestReps' | 'atMs' | 'rir'>,
  targetRir: number,
  demand: Demand,
): [number, number] {
  const missingRir = rir === null ? demand.rir - demand.rirOn(new Date(atMs).toISOString()) : targetRir - rir;
  return [clamp(fewestReps + 1 - Math.max(0, missingRir), low, high), high];
}
