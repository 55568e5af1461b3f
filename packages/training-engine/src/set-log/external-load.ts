import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { recordedKg } from './exposure';

/** How many times the logged load is moved; what is left out moves nothing from outside the body. */
const LOADS_MOVED: Readonly<Partial<Record<LoadSemantics, number>>> = {
  barTotal: 1,
  machineStack: 1,
  addedToBodyweight: 1,
  plateLoadedPerSide: 2,
  perDumbbell: 2,
};

/** All that a repetition moves beside the body: both dumbbells, and the plates of both sides. */
export function externalLoadKg({ load, side }: SetEvent, exercise: ExerciseRecord | undefined): number {
  // Who lunges with one leg at a time still holds a dumbbell in each hand.
  const isOneDumbbell =
    load.semantics === 'perDumbbell' &&
    (exercise?.oneImplement === true || (side !== 'bilateral' && exercise?.pattern !== 'lunge'));
  return (recordedKg(load) ?? 0) * (isOneDumbbell ? 1 : (LOADS_MOVED[load.semantics] ?? 0));
}
