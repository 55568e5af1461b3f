import type { MuscleId } from '@velmo/contracts';
import { directMuscles, exerciseById } from '@velmo/exercise-catalog';

/** The muscles that an exercise trains by itself; none for one that the catalog doesn't know. */
export function targetsOf(exerciseId: string): MuscleId[] {
  const exercise = exerciseById(exerciseId);
  return exercise ? directMuscles(exercise) : [];
}
