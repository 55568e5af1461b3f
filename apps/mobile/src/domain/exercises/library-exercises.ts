import type { EquipmentProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, RECOMMENDED_CORE, searchExercises } from '@velmo/exercise-catalog';
import { hasExerciseMedia } from '../media/shown-media';
import { type ExerciseFilters, filterExercises } from './exercise-filters';

export type LibrarySearch = {
  readonly query: string;
  readonly filters: ExerciseFilters;
  /** Only exercises with pictures. */
  readonly isPictured: boolean;
  /** Only exercises that have Arabic texts of their own. */
  readonly isCore: boolean;
  /** Only exercises for which all is there. Absent: whatever they need. */
  readonly availability?: EquipmentProfile['availability'] | undefined;
};

/** The exercises that a search of the library finds, in the catalog's order. */
export function libraryExercises({
  query,
  filters,
  isPictured,
  isCore,
  availability,
}: LibrarySearch): readonly ExerciseRecord[] {
  const found = filterExercises(searchExercises(query, isCore ? RECOMMENDED_CORE : EXERCISES), filters);
  if (!isPictured && !availability) return found;
  return found.filter(
    (exercise) =>
      (!isPictured || hasExerciseMedia(exercise.id)) &&
      (!availability || isPossibleWith(exercise, availability)),
  );
}

/** What is unknown counts as missing; what is taken for now is there. */
const isPossibleWith = (
  { equipmentAlternatives }: ExerciseRecord,
  availability: EquipmentProfile['availability'],
): boolean =>
  equipmentAlternatives.some((kit) =>
    kit.every((item) => availability[item] === 'present' || availability[item] === 'temporarilyBusy'),
  );
