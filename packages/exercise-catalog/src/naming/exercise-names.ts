import { EXERCISE_ARABIC_NAMES } from './exercise-arabic-names.generated';
import { exerciseNaming } from './exercise-naming';

/** What the exercises of the shipped catalog are called from country to country. */
export const { arabicExerciseName, exerciseNameForSource, exerciseCountryAliases, exerciseNameCoverage } =
  exerciseNaming(EXERCISE_ARABIC_NAMES);
