import type { MuscleId, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  applyCareRestrictions,
  harmfulTo,
  isExerciseAllowed,
  programAdjustmentEffects,
  sparedMuscles,
} from '@velmo/training-engine';

/** The issue of an action that would bring back what pain, an injury or care keeps out. */
export const PROTECTED = 'PROTECTED';

export const hasSparedMuscle = (
  muscles: readonly MuscleId[],
  profile: TrainingProfile,
  now: string,
): boolean => {
  const spared = sparedMuscles(profile, now);
  return muscles.some((muscle) => spared.includes(muscle));
};

/** Whether an injury or care mode is on, a bad time to lift what the body rules out. */
export const isCaredFor = (profile: TrainingProfile, now: string): boolean =>
  activeCareMode(profile) !== null || programAdjustmentEffects(profile, now).injuredRegions.size > 0;

/** The movements that an injury or care keeps out, whatever the user's own list says. */
export function guardedPatterns(profile: TrainingProfile, now: string): ReadonlySet<string> {
  const { restrictedPatterns: byCare } = applyCareRestrictions({ ...profile, restrictedPatterns: [] });
  return new Set([...programAdjustmentEffects(profile, now).restrictedPatterns, ...byCare]);
}

/** Whether more than the user's own taste keeps one of the exercises out. */
export function hasGuardedExercise(ids: readonly string[], profile: TrainingProfile, now: string): boolean {
  const guarded: TrainingProfile = {
    ...profile,
    excludedExerciseIds: [],
    restrictedPatterns: [...profile.restrictedPatterns, ...guardedPatterns(profile, now)],
  };
  const isHarmful = harmfulTo(profile, now);
  return ids
    .flatMap((id) => exerciseById(id) ?? [])
    .some((exercise) => isHarmful(exercise) || !isExerciseAllowed(exercise, guarded));
}
