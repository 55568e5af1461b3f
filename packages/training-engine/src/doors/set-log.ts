export { DEFAULT_CONFIG, ENGINE_VERSION, type EngineConfig } from '../set-log/engine-config';
export { computeExposure, type MuscleExposure, setRpe } from '../set-log/exposure';
export { FIRST_ECCENTRIC_FATIGUE, firstEccentricWindow } from '../set-log/first-eccentrics';
export { asWrittenDown, isMistyped } from '../set-log/mistyped-loads';
export {
  eventsOfUser,
  latestSetEvents,
  performedSets,
  setsBetween,
  setsSince,
} from '../set-log/performed-sets';
export { practisedExercises } from '../set-log/practised-exercises';
export { type MuscleProjection, projectTraining, type TrainingProjection } from '../set-log/projection';
export {
  createSetEvent,
  isMobilityModality,
  isOfSide,
  isWorkSet,
  loadToKg,
} from '../set-log/set-log';
export { groupedByExercise, setsOfExercise } from '../set-log/sets-by-exercise';
export { textHash } from '../set-log/stable-hash';
export { crossfitFatigueMultiplier, isRushed, powerliftingFatigueMultiplier } from '../set-log/style-fatigue';
export { normalizeSetEvent, type SetEventIssue } from '../set-log/validate-set';
export { beginningAt, NIGHT_ENDS, workoutDays } from '../set-log/workout-days';
