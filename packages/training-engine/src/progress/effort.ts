import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isMobilityModality, rirOf } from '../set-log/set-log';
import { isCompletedWork } from '../set-log/strength-history';
import { movedKg } from './strength/assessment';

export type EffortBand = 'unknown' | 'easy' | 'stimulating' | 'failure';

/** Up to this many reps in reserve a set builds muscle well. */
const STIMULATING_RIR = 3;

/** Loads that are lifted, and told by a number. */
export const EXTERNAL_LOADS: readonly LoadSemantics[] = [
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
  'addedToBodyweight',
];

/** How close a set came to failure. */
export function effortBand(set: Pick<SetEvent, 'rir' | 'rpe' | 'effortLabel'>): EffortBand {
  const rir = rirOf(set);
  if (rir === null) return 'unknown';
  if (rir <= 0) return 'failure';
  return rir <= STIMULATING_RIR ? 'stimulating' : 'easy';
}

/** Whether a set counts as hard: finished work that trains muscles. */
export const workingLift = (set: SetEvent, exercise: ExerciseRecord | undefined): boolean =>
  exercise !== undefined &&
  isCompletedWork(set) &&
  exercise.modality !== 'cardio' &&
  !isMobilityModality(exercise.modality);

/** The weight that a set moved, the body's with what hung from it; null where the log doesn't measure it. */
export const externalKg = (set: SetEvent): number | null =>
  EXTERNAL_LOADS.includes(set.load.semantics) ? movedKg(set) : null;
