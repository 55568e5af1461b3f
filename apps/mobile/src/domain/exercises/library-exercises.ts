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

const REVIEWED = EXERCISES.filter(({ reviewStatus }) => reviewStatus !== 'sourceImported');

/** The exercises that a search of the library finds, the likeliest first. */
export function libraryExercises({
  query,
  filters,
  isPictured,
  isCore,
  availability,
}: LibrarySearch): readonly ExerciseRecord[] {
  // Who types a name may also mean what no plan chooses by itself.
  const core = query.trim() === '' ? RECOMMENDED_CORE : REVIEWED;
  const found = filterExercises(searchExercises(query, isCore ? core : EXERCISES), filters);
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
