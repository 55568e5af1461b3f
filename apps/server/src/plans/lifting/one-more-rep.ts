import { clamp } from '@velmo/contracts';
import type { Demand } from './demand';

/**
 * The range from one rep more than last time on: many log what a set asks for, and would stay at its lowest reps for good.
 * Reps that are to be left today and weren't last time come off.
 */
export function oneMoreRep(
  [low, high]: readonly [number, number],
  last: { readonly fewestReps: number; readonly atMs: number },
  demand: Demand,
): [number, number] {
  const easier = Math.max(0, demand.rir - demand.rirOn(new Date(last.atMs).toISOString()));
  return [clamp(last.fewestReps + 1 - easier, low, high), high];
}
