import { EXERCISES } from '../catalog';
import type { ExerciseNameRows } from './exercise-name-row';
import { exerciseNameRows } from './exercise-name-rows';
import { exerciseNaming } from './exercise-naming';

/** What each exercise of the catalog is called in Egypt. */
export const EXERCISE_ARABIC_NAMES: ExerciseNameRows = exerciseNameRows(EXERCISES);

/** What the exercises of the catalog are called from country to country. */
export const {
  arabicExerciseName,
  exerciseNameForSource,
  exerciseNamesWithin,
  exerciseCountryAliases,
  exerciseNameCoverage,
} = exerciseNaming(EXERCISE_ARABIC_NAMES);
