import { round2 } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { LoadUnit } from '../../basics/units/load-units';
import { loadKindOf } from '../../training/exercises/how-to-log';

/** The plates that gyms have, largest first. */
export const PLATES: Readonly<Record<LoadUnit, readonly number[]>> = Object.freeze({
  kg: Object.freeze([25, 20, 15, 10, 5, 2.5, 1.25]),
  lb: Object.freeze([45, 35, 25, 10, 5, 2.5]),
});

const TOLERANCE = 1e-9;

/** What to put on each side of a bar for a total load. */
export function platesPerSide(
  total: number,
  bar: number,
  unit: LoadUnit,
  plates: readonly number[] = PLATES[unit],
): {
  /** Of one side, largest first. */
  readonly plates: readonly number[];
  /** What the plates can't make up, both sides together. */
  readonly remainder: number;
  readonly belowBar: boolean;
} {
  const belowBar = total < bar - TOLERANCE;
  if (total <= 0 || belowBar) return { plates: [], remainder: 0, belowBar };

  const side: number[] = [];
  let missing = (total - bar) / 2;
  for (const plate of [...plates].sort((a, b) => b - a)) {
    while (missing >= plate - TOLERANCE) {
      side.push(plate);
      missing = round2(missing - plate);
    }
  }
  return { plates: side, remainder: round2(missing * 2), belowBar: false };
}

/** Whether the load of an exercise is put together from plates. */
export const hasPlates = (exercise: ExerciseRecord): boolean =>
  exercise.logging === 'repsLoad' && ['barTotal', 'plateLoadedPerSide'].includes(loadKindOf(exercise));
