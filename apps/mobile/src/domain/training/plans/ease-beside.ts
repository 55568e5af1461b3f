import { EXERCISES, type ExerciseRecord, exerciseById, isEasier, isUnloaded } from '@velmo/exercise-catalog';
import { mainMuscle } from '@velmo/training-engine';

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

const MOST_FORMS = 9;

/** What moves like an exercise and asks for less, with nothing but the body: the forms that plans know. */
export function easierForms(exerciseId: string): readonly string[] {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return [];
  return EXERCISES.filter(
    (other) =>
      other.pattern === exercise.pattern &&
      isUnloaded(other) &&
      isKnownToPlans(other) &&
      mainMuscle(other) === mainMuscle(exercise) &&
      isEasier(other, exercise),
  )
    .map(({ id }) => id)
    .slice(0, MOST_FORMS);
}

/** Whether plans may go on with it, be it as a step on the way to something harder. */
export const isKnownToPlans = ({ autoPlan, calisthenics }: ExerciseRecord): boolean =>
  autoPlan !== false || calisthenics !== undefined;
