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
  /** Those that are shown to who has trained them alone. */
  readonly trainedIds?: ReadonlySet<string> | undefined;
};

/** The exercises that a search of the library finds, the likeliest first. */
export function libraryExercises({
  query,
  filters,
  isPictured,
  isCore,
  availability,
  trainedIds,
}: LibrarySearch): readonly ExerciseRecord[] {
  const all = isCore ? coreExercises(query) : searchExercises(query, EXERCISES, trainedIds);
  const found = filterExercises(all, filters);
  if (!isPictured && !availability) return found;
  return found.filter(
    (exercise) =>
      (!isPictured || hasExerciseMedia(exercise.id)) &&
      (!availability || isPossibleWith(exercise, availability)),
  );
}

/** Who types a name also means what no plan chooses by itself, and what is only in the rest of the library. */
function coreExercises(query: string): readonly ExerciseRecord[] {
  if (query.trim() === '') return RECOMMENDED_CORE;
  const found = searchExercises(query);
  return found[0] && isReviewed(found[0]) ? found.filter(isReviewed) : found;
}

const isReviewed = ({ reviewStatus }: ExerciseRecord) => reviewStatus !== 'sourceImported';

/** What is unknown counts as missing; what is taken for now is there. */
const isPossibleWith = (
  { equipmentAlternatives }: ExerciseRecord,
  availability: EquipmentProfile['availability'],
): boolean =>
  equipmentAlternatives.some((kit) =>
    kit.every((item) => availability[item] === 'present' || availability[item] === 'temporarilyBusy'),
  );
