export { CARE_EXERCISE_IDS } from '../care-exercise-ids';
export { EXERCISES, exerciseById, RECOMMENDED_CORE, validateCatalog } from '../catalog';
export type { MovementFamilyId } from '../credit/movement-family';
export { isEasier, isUnloaded, leansOnWall } from '../easier';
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
export { directMuscles, MUSCLES, type Muscle, muscleText } from '../muscles';
export { normalizeSearch } from '../normalize-search';
export { searchExercises } from '../search';
