export {
  areaStarterKit,
  EQUIPMENT_AREA_INFO,
  EQUIPMENT_AREAS,
  equipmentArea,
  equipmentAreas,
  IMPLIED_EQUIPMENT,
  setEquipmentArea,
} from './areas';
export { EXERCISES, exerciseById, RECOMMENDED_CORE, validateCatalog } from './catalog';
export { classifyFamily } from './credit/classify-family';
export type { MovementFamilyId } from './credit/movement-family';
export {
  EQUIPMENT,
  EVERY_GYM_EQUIPMENT,
  EXTRA_EQUIPMENT,
  FACILITY_EQUIPMENT,
  isListedEquipment,
} from './equipment';
export * from './exercise';
export { CHANGE_PLATE_STEP_KG, loadIncrementKg } from './kit/load-increment';
export { MUSCLES, type Muscle } from './muscles';
export { ENGLISH_TERMINOLOGY_REGIONS, englishGymTerms } from './naming/english-gym-terms';
export type { ExerciseNameRow, ExerciseNameRows } from './naming/exercise-name-row';
export {
  arabicExerciseName,
  EXERCISE_ARABIC_NAMES,
  exerciseCountryAliases,
  exerciseNameCoverage,
  exerciseNameForSource,
} from './naming/exercise-names';
export { EXERCISE_NAME_REVIEW } from './naming/exercise-naming';
export {
  EXERCISE_TERMINOLOGY_COUNTRIES,
  type ExerciseNamingCountry,
  type ExerciseTerminologyCountry,
  exerciseNameCountry,
} from './naming/naming-country';
export { normalizeSearch } from './normalize-search';
export { isPelvicFloorDrill, PELVIC_FLOOR_SOURCE_IDS, RETIRED_PELVIC_FLOOR_IDS } from './pelvic-floor';
export {
  createDefaultEquipment,
  EQUIPMENT_TEMPLATES,
  type EquipmentTemplate,
  TEMPLATE_AREAS,
} from './places';
export { POPULARITY_IDS } from './popularity';
export { searchExercises } from './search';
export {
  CALISTHENICS_EQUIPMENT,
  CALISTHENICS_KIT_IDS,
  CALISTHENICS_PARK_TEMPLATE,
  HOME_BAR_TEMPLATE,
} from './tables/calisthenics/kit';
export {
  CALISTHENICS_KIT_TWINS,
  CALISTHENICS_SKILLS,
  calisthenicsLadder,
  type LadderPlace,
  ladderStepOf,
  SKILL_HOLD_SET_SHARE,
} from './tables/calisthenics/ladder-steps';
export {
  CALISTHENICS_LADDERS,
  type CalisthenicsLadder,
  type LadderGate,
  type LadderRequirement,
  type LadderStep,
} from './tables/calisthenics/ladders';
export { CARE_EXERCISE_IDS } from './tables/care/care-exercise-ids';
export { CROSSFIT_BOX_TEMPLATE, CROSSFIT_EQUIPMENT, CROSSFIT_KIT } from './tables/crossfit/kit';
export { CROSSFIT_MOVEMENTS, type CrossfitMovement, crossfitMovement } from './tables/crossfit/movements';
export {
  POWERLIFTING_EQUIPMENT,
  POWERLIFTING_GYM_EXTRAS,
  POWERLIFTING_KIT,
  POWERLIFTING_SUBSTITUTIONS,
  STRONGMAN_KIT,
} from './tables/powerlifting/kit';
export {
  POWERLIFTING_EXERCISE_IDS,
  POWERLIFTING_MOVEMENTS,
  type PowerliftingMovement,
  powerliftingMovement,
} from './tables/powerlifting/movements';
export { EVIDENCE_PICKS } from './tables/staples/evidence-picks';
export { UNVERIFIED_MEDIA_IDS } from './texts/unverified-media';
