import { exerciseById, isEasier } from '@velmo/exercise-catalog';

export type Ease = 'easier' | 'alike' | 'harder';

/** How hard an exercise is beside another one for the same muscles. */
export function easeBeside(exerciseId: string, otherId: string): Ease {
  const [exercise, other] = [exerciseById(exerciseId), exerciseById(otherId)];
  if (!exercise || !other) return 'alike';
  if (isEasier(exercise, other)) return 'easier';
  return isEasier(other, exercise) ? 'harder' : 'alike';
}
