export { ENGLISH_TERMINOLOGY_REGIONS, englishGymTerms } from '../naming/english-gym-terms';
export type { ExerciseNameRow } from '../naming/exercise-name-row';
export {
  arabicExerciseName,
  EXERCISE_ARABIC_NAMES,
  exerciseCountryAliases,
  exerciseNameCoverage,
  exerciseNameForSource,
  exerciseNamesWithin,
} from '../naming/exercise-names';
export { EXERCISE_NAME_REVIEW } from '../naming/exercise-naming';
export { inSentence } from '../naming/in-sentence';
export { EXERCISE_TERMINOLOGY_COUNTRIES, exerciseNameCountry } from '../naming/naming-country';
