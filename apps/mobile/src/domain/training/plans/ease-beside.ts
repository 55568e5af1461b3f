import { exerciseById, isEasier } from '@velmo/exercise-catalog';

export type Ease = 'easier' | 'alike' | 'harder';

/** How hard an exercise is beside another one for the same muscles. */
export function easeBeside(exerciseId: string, otherId: string): Ease {
  const [exercise, other] = [exerciseById(exerciseId), exerciseById(otherId)];
  if (!exercise || !other) return 'alike';
  // No drill for a sore joint is as hard as an exercise that trains.
  const [isDrill, isOtherDrill] = [exercise, other].map(({ modality }) => modality === 'rehab');
  if (isDrill !== isOtherDrill) return isDrill ? 'easier' : 'harder';
  if (isEasier(exercise, other)) return 'easier';
  return isEasier(other, exercise) ? 'harder' : 'alike';
}
