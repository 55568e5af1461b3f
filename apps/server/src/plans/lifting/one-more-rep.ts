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
  demand: Demand,
): [number, number] {
  const easier = Math.max(0, demand.rir - (rir ?? demand.rirOn(new Date(atMs).toISOString())));
  return [clamp(fewestReps + 1 - easier, low, high), high];
}
