export { EXERCISES, exerciseById, RECOMMENDED_CORE, validateCatalog } from '../catalog';
export { classifyFamily } from '../credit/classify-family';
export type { MovementFamilyId } from '../credit/movement-family';
export { isEasier } from '../easier';
export {
  type Anatomy,
  type BodyDemand,
  CATALOG_VERSION,
  type Confidence,
  type ContentStatus,
  type EquipmentItem,
  type ExerciseDraft,
  type ExerciseLogging,
  type ExerciseModality,
  type ExerciseRecord,
  type Joint,
  type LadderRung,
  type LoadSemantics,
  type LocalizedLists,
  type MovementPattern,
  type MuscleContribution,
  type Popularity,
  type PressAngle,
  type Provenance,
  type ReviewStatus,
  type SessionRole,
  type SkillTier,
} from '../exercise';
export { exercisesCalled, exercisesNamed } from '../exercises-named';
export { matchExerciseName } from '../foreign-names/match-exercise-name';
export { directMuscles, MUSCLES, type Muscle, muscleName } from '../muscles';
export { normalizeSearch } from '../normalize-search';
export { isPelvicFloorDrill, PELVIC_FLOOR_SOURCE_IDS, RETIRED_PELVIC_FLOOR_IDS } from '../pelvic-floor';
export { POPULARITY_IDS } from '../popularity';
export { searchExercises } from '../search';
export { CARE_EXERCISE_IDS } from '../tables/care/care-exercise-ids';
export { EVIDENCE_PICKS } from '../tables/staples/evidence-picks';
export { UNVERIFIED_MEDIA_IDS } from '../texts/unverified-media';
