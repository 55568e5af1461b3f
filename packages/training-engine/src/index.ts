export { resolveTrainingStyle, TRAINING_STYLES, withTrainingStyle } from '@velmo/contracts';
export { createDefaultEquipment } from '@velmo/exercise-catalog';
export {
  baseRepRange,
  boundRepRange,
  type ExerciseDose,
  estimateBlockSeconds,
  HOLD_CAP_SECONDS,
  HOLD_EXERCISE_IDS,
  HOLD_STEP_SECONDS,
  manualExerciseDose,
  PRESCRIPTION_LIMITS,
  REP_EXTENSION_FOR_COARSE_STEPS,
  type RepRange,
} from './load/dose';
export {
  EMPTY_IMPLEMENT_KG,
  emptyImplementKg,
  FREE_WEIGHT_STEP_KG,
  KETTLEBELL_SIZES_KG,
  LOAD_EQUIVALENCE,
  type LoadClass,
  loadClassOf,
  MACHINE_STEP_KG,
  plannedLoadStepKg,
  type RoundingDirection,
  roundPlannedLoadKg,
  takesExternalLoad,
} from './load/load-steps';
export { autoregulateNextSet, type NextSetChange, type NextSetQuestion, repTolerance } from './load/next-set';
export {
  type BestOneRepMax,
  bestEstimatedOneRepMax,
  comparableExerciseHistory,
  E1RM_MAX_REPS,
  E1RM_WINDOW_DAYS,
  estimateOneRepMax,
  loadForReps,
  oneRepMaxFactor,
} from './load/one-rep-max';
export { type ShortenedSession, shortenActiveSession } from './load/session-shortening';
export { formatTempo, tempoFor, tempoSecondsPerRep } from './load/tempo';
export { MIN_DUMBBELL_WARMUP_KG, smartWarmupCount, type WarmupSet, warmupSetsFor } from './load/warmup-sets';
export {
  deloadWeekActive,
  detrainingFactor,
  goalIsolationRepDefaults,
  goalRepDefaults,
  HIGH_REP_ISOLATION_MUSCLES,
  HIGH_REP_ISOLATION_RANGE,
  OLDER_ADULT_AGE,
  olderAdult,
  profileAge,
  type ResolvedTrainingFormula,
  resolveTrainingFormula,
  savedFormula,
  VARIETY_PRESETS,
  volumeTier,
} from './profile/formula';
export {
  DEFAULT_PROGRESSION_POLICY,
  type PeriodizationPhase,
  type ProgressionPolicy,
  periodizationPhase,
  progressionPolicy,
} from './profile/periodization';
export {
  PREFERENCE_MINUTES,
  type PreferencePatch,
  type PreferencePatchIssue,
  type PreferencePatchResult,
  type PreferenceProposal,
  validatePreferencePatch,
} from './profile/preference-patch';
export { createDefaultProfile, rescheduleWeekdays, scheduleWeekdays } from './profile/profile';
export {
  type KitSplitChoice,
  SPLIT_TEMPLATES,
  type SplitChoice,
  type SplitId,
  type SplitSlot,
  selectSplit,
  selectSplitForKit,
} from './profile/splits';
export {
  STARTING_LIFT_RATIOS,
  STARTING_LIFT_REASON_TEXT,
  STARTING_LIFT_RECENCY_DAYS,
  STARTING_LIFT_SLOT_TEXT,
  STARTING_LIFT_SLOTS,
  STARTING_LIFT_VARIATIONS,
  type StartingLiftConvention,
  type StartingLiftSlot,
  type StartingLiftVariation,
} from './profile/starting-lift-tables';
export {
  activeStartingLifts,
  SELF_REPORT_ANCHOR_CAP,
  SELF_REPORT_FACTOR,
  STARTING_LIFT_MAX_AGE_DAYS,
  STARTING_LIFT_REFERENCE_BODYWEIGHT_KG,
  STARTING_LIFT_RETIRE_SESSIONS,
  type StartingLiftOptions,
  type StartingLiftPrescription,
  type StartingLiftReference,
  sameStartingLiftMovement,
  startingLiftAgeDays,
  startingLiftBounds,
  startingLiftCapKg,
  startingLiftConfidence,
  startingLiftE1rmKg,
  startingLiftInputError,
  startingLiftPrescription,
  startingLiftReference,
  startingLiftRepFloor,
  startingLiftUnusual,
  startingLiftVariation,
} from './profile/starting-lifts';
export {
  detectPerformancePlateau,
  type PerformanceAssessment,
  type PerformanceContext,
  type PerformanceStatus,
} from './progress/assessment';
export {
  deriveMuscleAdaptation,
  EXPERIENCE_VOLUME,
  type MuscleAdaptation,
} from './progress/muscle-adaptation';
export {
  assessProgressRecommendations,
  type PerformanceRecommendation,
  proposeProgramAdjustment,
  type VolumeAdjustmentProposal,
} from './progress/proposals';
export { MUSCLE_TEXT, WEEKDAY_TEXT } from './reasons/names';
export { type ReasonToken, reasonTokenSchema } from './reasons/reason-token';
export {
  engineCatalog,
  isEquipmentEligible,
  isExerciseEligible,
  loadedEquipmentId,
  type PainToday,
  RELATED_RESTRICTED_PATTERNS,
} from './selection/eligibility';
export {
  CABLE_BLOCKS_PER_SESSION,
  DUAL_CABLE_EXERCISES,
  etiquettePenalty,
  type StationUse,
  stationOf,
} from './selection/etiquette';
export {
  BARBELL_STAPLES,
  exercisePopularity,
  POPULARITY_BONUS,
  POPULARITY_QUALITY,
  POPULARITY_SWAP,
  type PopularityTier,
  popularityOf,
} from './selection/popularity';
export * from './session';
export { DEFAULT_CONFIG, ENGINE_VERSION, type EngineConfig } from './set-log/engine-config';
export { computeExposure, type MuscleExposure } from './set-log/exposure';
export { type MuscleProjection, projectTraining, type TrainingProjection } from './set-log/projection';
export {
  estimateReadiness,
  type MuscleReadiness,
  RECOVERY_RANKED_MUSCLES,
  type Readiness,
  type ReadinessBand,
  type ReadinessInput,
  rankRecoveredMuscles,
  readinessConfig,
  type SorenessPolicy,
  targetMuscleCount,
} from './set-log/readiness';
export { createSetEvent, isMobilityModality, latestSetEvents, loadToKg } from './set-log/set-log';
export { type NormalizedSetEvent, normalizeSetEvent, type SetEventIssue } from './set-log/validate-set';
export {
  CARDIO_HISTORY_DAYS,
  type CardioEffort,
  type CardioOutingStats,
  cardioOutings,
} from './week/cardio-outings';
export {
  CARDIO_BUILD_UP,
  CARDIO_PROGRESS_CODES,
  type CardioDose,
  CONTINUOUS_RUN_SECONDS,
  INTERVAL_WORK_LADDER,
  NEW_TO_CARDIO_MINUTES,
  progressCardio,
  RUN_WALK_LADDER,
} from './week/cardio-progress';
export {
  CARDIO_STRAIN_HOURS,
  type CardioStrain,
  recentCardioStrain,
  withCardioStrain,
} from './week/cardio-strain';
export { type WeeklyHealthProgress, weeklyHealthProgress } from './week/health-progress';
export {
  HYBRID_PRESETS,
  type HybridDay,
  type HybridPreset,
  type HybridRunVolume,
  hybridProfilePatch,
  hybridRunVolume,
  planHybridWeek,
} from './week/hybrid-running';
export {
  isExtraBlock,
  mixExtraMinutes,
  OFF_TRAINING_MIX,
  OLDER_ADULT_MIX_DEFAULTS,
  RECOMMENDED_TRAINING_MIX,
  recommendedTrainingMix,
  resolveTrainingMix,
} from './week/mix';
export { type DailyNudge, type NudgeRecord, pickDailyNudge } from './week/nudges';
export {
  type CardioEffortTarget,
  cardioEffortTarget,
  EXTRA_PART_ORDER,
  FINISHER_EASY_START_SECONDS,
  INTERVAL_EASY_START_SECONDS,
  type PlanTime,
  planTime,
} from './week/plan-time';
export { maxIntervalDaysPerWeek, planTrainingWeek, type WeekPlanDay } from './week/week-plan';
