import type { TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { autoPlanCatalog } from '../basics/catalog-index';
import type { Place } from '../basics/kit';
import { harmfulTo, isExerciseAllowed, isExerciseEligible } from './eligibility';

/** Whether a plan can hold cardio at all: from a wheelchair, or with a sore ankle at home, there may be none. */
export function isCardioPossible(profile: TrainingProfile, place: Place, now: string): boolean {
  // Nearly everybody can walk, and the whole catalog takes a phone long to read.
  if (isWalkPossible(profile, now)) return true;
  const isHarmful = harmfulTo(profile, now);
  return autoPlanCatalog().some(
    (exercise) =>
      exercise.modality === 'cardio' && isExerciseEligible(exercise, profile, place) && !isHarmful(exercise),
  );
}

/** Whether the user can be asked to go for a walk. */
export function isWalkPossible(profile: TrainingProfile, now: string): boolean {
  const walking = exerciseById('walking');
  return walking !== undefined && isExerciseAllowed(walking, profile) && !harmfulTo(profile, now)(walking);
}
