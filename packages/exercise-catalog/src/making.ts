/**
 * What the catalog is made with, for the package that makes it. Nothing here needs the finished catalog, which isn't there
 * before its first build.
 */
export { arabicDigits as arDigits } from '@velmo/contracts';
export { CARE_EXERCISE_IDS, type CareExerciseId } from './care-exercise-ids';
export type { CatalogTable } from './catalog-table';
export {
  type ClassifiedExercise,
  CREDITED_MODALITIES,
  classifyFamily,
  familyByName,
  isDrill,
  plainName,
} from './credit/classify-family';
export { CROSSFIT_FAMILY_TABLE } from './credit/crossfit-families';
export { PATTERN_FAMILIES } from './credit/family-rules';
export {
  high,
  low,
  type MovementFamily,
  type MovementFamilyId,
  type MuscleCredit,
  medium,
  type VariantRule,
} from './credit/movement-family';
export { POWERLIFTING_FAMILY_TABLE } from './credit/powerlifting-families';
export { EQUIPMENT, isListedEquipment } from './equipment';
export type {
  Anatomy,
  BodyDemand,
  ContentStatus,
  ExerciseDraft,
  ExerciseLogging,
  ExerciseModality,
  ExerciseRecord,
  Joint,
  LadderRung,
  LoadSemantics,
  LocalizedLists,
  MovementPattern,
  MuscleContribution,
  Popularity,
  PressAngle,
  Provenance,
  ReviewStatus,
  SessionRole,
  SkillTier,
} from './exercise';
export { nameLine } from './foreign-names/exercise-names';
export { BARS, everyKitHas, FREE_WEIGHTS, HANGING_KIT, SEATED_MACHINES } from './kit/held-kit';
export { directMuscles, MUSCLES } from './muscles';
export { nameText } from './name-text';
export { exerciseNameRows } from './naming/exercise-name-rows';
export { exerciseNaming } from './naming/exercise-naming';
export { GYM_NAMES, namePattern } from './naming/gym-names';
export { numberDuplicateNames } from './naming/number-duplicate-names';
export { normalizeSearch } from './normalize-search';
export { soundOf } from './sound-of';
export { SOURCE_EQUIPMENT } from './source-equipment';
export { type LadderPlace, ladderStepOf, SKILL_HOLD_SET_SHARE } from './styles/calisthenics/ladder-steps';
export { powerliftingMovement } from './styles/powerlifting/movements';
export { indexWords } from './word-index';
