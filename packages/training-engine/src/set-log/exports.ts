export { DEFAULT_CONFIG, ENGINE_VERSION, type EngineConfig } from './engine-config';
export { computeExposure, type MuscleExposure, setRpe } from './exposure';
export { FIRST_ECCENTRIC_FATIGUE, firstEccentricWindow } from './first-eccentrics';
export { type MuscleProjection, projectTraining, type TrainingProjection } from './projection';
export {
  estimateReadiness,
  type MuscleReadiness,
  type Readiness,
  type ReadinessBand,
  type ReadinessInput,
  rankRecoveredMuscles,
  readinessConfig,
  type SorenessPolicy,
  targetMuscleCount,
} from './readiness';
export { createSetEvent, isMobilityModality, latestSetEvents, loadToKg } from './set-log';
export { crossfitFatigueMultiplier, powerliftingFatigueMultiplier } from './style-fatigue';
export { type NormalizedSetEvent, normalizeSetEvent, type SetEventIssue } from './validate-set';
