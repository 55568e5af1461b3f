import { exerciseById, inSentence } from '@velmo/exercise-catalog';
import type { NameOf } from '../../domain/workout/loads/load-source';

/** As it stands within a sentence. */
export const catalogNameOf: NameOf = (exerciseId) => {
  const exercise = exerciseById(exerciseId);
  return exercise && inSentence(exercise.name);
};
