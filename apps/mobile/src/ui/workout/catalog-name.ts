import { exerciseById } from '@velmo/exercise-catalog';
import type { NameOf } from '../../domain/workout/loads/load-source';

export const catalogNameOf: NameOf = (exerciseId) => exerciseById(exerciseId)?.name;
