export { resolveTrainingStyle, TRAINING_STYLES, withTrainingStyle } from '@velmo/contracts';
export { createDefaultEquipment } from '@velmo/exercise-catalog';
export {
  calisthenicsOneRepMax,
  systemLoadKg,
  type WeightedTwin,
  weightedTwinLevel,
} from './calisthenics/bodyweight-load';
export {
  applyCheckIn,
  type CalisthenicsCheckIn,
  type CalisthenicsCheckInAnswer,
  CHECK_IN_DAYS,
  calisthenicsCheckIn,
  STALLED_SESSIONS,
} from './calisthenics/check-in';
export { FIRST_ECCENTRIC_FATIGUE, firstEccentricWindow } from './calisthenics/first-eccentrics';
export { CALISTHENICS_V1_STEP_IDS } from './calisthenics/first-ladder-layout';
export {
  HYBRID_PATTERN_GYM,
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERN_TEXT,
  HYBRID_PATTERNS,
  type HybridPattern,
  type HybridSessionKind,
  hybridGroupOfLadder,
  hybridGymFilter,
  hybridLadders,
} from './calisthenics/hybrid-groups';
export {
  describeHybridCoachChange,
  HYBRID_DEFAULT_BODYWEIGHT,
  HYBRID_DEFAULT_LAYOUT,
  HYBRID_LAYOUT_TEXT,
  HYBRID_MIXED_MAX_SKILLS,
  HYBRID_MIXED_SKILL_MINUTES,
  type HybridChangeIssue,
  type HybridCoachChange,
  type HybridLayout,
  type HybridSettings,
  hybridSessionKind,
  hybridSettings,
  validateHybridCoachChange,
} from './calisthenics/hybrid-settings';
export {
  RETURN_ALL_STEP_BACK_DAYS,
  RETURN_DOSE_DAYS,
  RETURN_SKILL_STEP_BACK_DAYS,
} from './calisthenics/ladder-course';
export { type LadderDose, ladderDose, MAX_LADDER_SETS } from './calisthenics/ladder-dose';
export {
  CALISTHENICS_CONFIRM_EXIT,
  CALISTHENICS_EXERCISE_IDS,
  CALISTHENICS_PREP_STEPS,
  ladderStepId,
} from './calisthenics/ladder-exercises';
export { ALMOST_READY_SHARE, type GateProgress, type RequirementProgress } from './calisthenics/ladder-gates';
export { CALISTHENICS_DOORWAY_UNSAFE, kitAvailable } from './calisthenics/ladder-kit';
export { LADDER_PAIRS, ladderPairRest } from './calisthenics/ladder-pairs';
export type { LadderPosition, LadderPositions, LadderStatus } from './calisthenics/ladder-position';
export { type LadderInput, ladderPositions, lockedSteps } from './calisthenics/ladder-positions';
export { calisthenicsOverview, type LadderOverview } from './calisthenics/overview';
export {
  type LadderSteps,
  LEVEL_CHECK_DAYS,
  type LevelCheck,
  levelCheckDue,
  type PlacementAnswers,
  placementLevels,
} from './calisthenics/placement';
export { PLACEMENT_QUESTIONS, type PlacementQuestion } from './calisthenics/placement-questions';
export { CALISTHENICS_CUE_CODES, CALISTHENICS_FIXED_DOSE_CODES } from './calisthenics/reason-codes';
export {
  CORE_ROUND_REST_SECONDS,
  CORE_TRANSITION_SECONDS,
  calisthenicsGroups,
  groupTimeDelta,
  PAIR_ROUND_REST_SECONDS,
  PAIR_TRANSITION_SECONDS,
} from './calisthenics/session-groups';
export { calisthenicsSessionSignals, type SessionSignals } from './calisthenics/session-signals';
export { calisthenicsSettings, type ResolvedCalisthenicsSettings } from './calisthenics/settings';
export { calisthenicsSimilarity } from './calisthenics/similarity';
export {
  type SkillPlan,
  type SkillSession,
  skillBlocks,
  skillHoldBudget,
} from './calisthenics/skill-practice';
export { isStraightArmSkill, MAX_STRAIGHT_ARM_SKILLS } from './calisthenics/skills';
export { STALE_LADDER_DAYS, staleLadders, WEEKLY_STRENGTH_LADDERS } from './calisthenics/stale-ladders';
export { CALISTHENICS_START_STEPS } from './calisthenics/start-steps';
export { type CalisthenicsFocus, calisthenicsStepSpec } from './calisthenics/step-spec';
export { activeCareMode } from './care/active-care-mode';
export { adaptiveExcluded, applyAdaptiveLimits } from './care/adaptive-limits';
export {
  type AdaptiveSide,
  adaptiveNotesForBlock,
  adaptiveReasons,
  adaptiveSide,
  limitFor,
} from './care/adaptive-sides';
export { CARE_AREA_RESTRICTIONS, type CareAreaRestriction } from './care/area-restrictions';
export { careAdvice, carePainTrendFor, careReferral, careTodayAdjustment } from './care/care-advice';
export { CARE_AREA_GROUPS, CARE_AREAS, CARE_MODE_NAME, type CareAreaGroup } from './care/care-areas';
export { careEntryForBlock, careNoteForBlock } from './care/care-block';
export { type CareStage, careStage, continuedCareMode, newCareMode, withCareStage } from './care/care-mode';
export { CARE_NOTES, type CareNoteKey } from './care/care-notes';
export { CARE_PROGRAMS } from './care/care-programs';
export { applyCareRestrictions, isBarredByCare } from './care/care-restrictions';
export {
  careCheckInFor,
  careMode,
  withAdaptiveLimits,
  withCareCheckIn,
  withCareMode,
  withStage,
} from './care/care-state';
export { CARE_CAUTION_ADVICE, CARE_DISCLAIMER, CARE_SESSION_CHECK } from './care/care-texts';
export {
  CARE_ADVANCE_MIN_DAYS,
  CARE_ADVANCE_MIN_SESSIONS,
  CARE_EASE_PAIN,
  CARE_FLARE_RISE,
  CARE_GENTLE_DAY_PAIN,
  CARE_GREEN_MAX_PAIN,
  CARE_MIN_SESSION_MINUTES,
  CARE_MIN_WALK_SECONDS,
  CARE_RESCREEN_DAYS,
  CARE_REST_DAY_PAIN,
  CARE_REVIEW_AFTER_DAYS,
  CARE_STOP_PAIN,
} from './care/care-thresholds';
export { mentionsCareTopic } from './care/care-topics';
export {
  type CompletedCheckIn,
  careDoneToday,
  completedCareSessions,
  isFlare,
  painReports,
} from './care/check-ins';
export {
  CARE_CLINICAL_REVIEWS,
  type CareClinicalReview,
  type CareContentKind,
  type CareContentReview,
  careContentReview,
  careReviewLabel,
  reviewersForDrill,
} from './care/content-review';
export { type CareDayAdjustment, careDayAdjustment } from './care/day-adjustment';
export { CARE_EDUCATION, type CareEducationArticle, careEducationFor } from './care/education';
export {
  ARM_MUSCLES,
  directMuscles,
  FLOOR_ID,
  fromOwnChair,
  IMPACT_ID,
  isArmMove,
  isImpact,
  isLegMove,
  LEG_ID,
  LEG_MUSCLES,
  LEG_PATTERNS,
  needsFloor,
  needsStanding,
  needsTwoHands,
  OWN_CHAIR_EQUIPMENT,
  onSeatedMachine,
  SEATED_ID,
  SEATED_MACHINES,
  STANDING_ID,
  STANDING_PATTERNS,
  TWO_HAND_EQUIPMENT,
  TWO_HAND_ID,
} from './care/exercise-demands';
export { careGentleBlocks, withGentleCareDay } from './care/gentle-day';
export { PAIN_REGION_PATTERNS } from './care/pain-region-patterns';
export { type CarePainTrend, carePainTrend, meanRestingPain } from './care/pain-trend';
export { ARM_PROGRAMS } from './care/programs/arm-programs';
export { BACK_PROGRAMS } from './care/programs/back-programs';
export type { CareEntry, CareProgram, CareProgramStage } from './care/programs/care-program';
export { CORE_PROGRAMS } from './care/programs/core-programs';
export { GENERAL_PROGRAMS } from './care/programs/general-programs';
export { LEG_PROGRAMS } from './care/programs/leg-programs';
export { NECK_PROGRAMS } from './care/programs/neck-programs';
export { POSTURE_PROGRAMS } from './care/programs/posture-programs';
export { CARE_RED_FLAGS, type CareRedFlag } from './care/red-flags';
export { type CareReferralReason, careReferralAdvice } from './care/referral';
export { CARE_PROGRAM_REVIEWERS, CARE_REVIEWER_LABELS, type CareReviewerRole } from './care/reviewers';
export {
  type CareScreeningLevel,
  careRedFlagActive,
  careRedFlagsFor,
  careScreeningResult,
  isTrainingStopped,
} from './care/screening';
export { type CareStageAdvice, careStageAdvice } from './care/stage-advice';
export {
  BENCHMARKS,
  type BenchmarkMovement,
  type BenchmarkWod,
  EVERYDAY_BENCHMARK_NAMES,
} from './crossfit/benchmark-table';
export { benchmarkById, benchmarkRecords, isBenchmarkPr } from './crossfit/benchmarks';
export { CROSSFIT_REASON_TEXT } from './crossfit/reason-texts';
export {
  CROSSFIT_SKILLS,
  type CrossfitSettings,
  crossfitSettings,
  defaultCrossfitLevel,
  defaultCrossfitSkills,
} from './crossfit/settings';
export { type Wod, type WodMovement, wodDirectMuscles, wodExerciseIds, wodOfPlan } from './crossfit/wod';
export {
  isForTime,
  SCORING,
  TIER_NAMES,
  TIER_SHORT_NAMES,
  type TimeDomain,
  timeDomainOf,
  WOD_FORMAT_NAMES,
  type WodScoring,
  type WodUnit,
  wodScoring,
} from './crossfit/wod-formats';
export { withWodScore, wodScoreValue } from './crossfit/wod-score';
export { LEVEL_PLAN, WOD_TEMPLATES, type WodTemplate } from './crossfit/wod-templates';
export { describeCrossfitCoachChange, wodHeadline } from './crossfit/wod-texts';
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
  PELVIC_FLOOR_DRILLS,
  type PelvicFloorDrill,
  type PelvicFloorDrillId,
  pelvicDrill,
} from './pelvic-floor/drills';
export { retireLegacyPelvicCare } from './pelvic-floor/legacy-care';
export { PELVIC_FLOOR_LEVELS, type PelvicFloorLevel, pelvicLevel } from './pelvic-floor/levels';
export {
  activeReminderTimes,
  DEFAULT_PELVIC_FLOOR,
  PELVIC_FLOOR_SITUATIONS,
  type PelvicFloorFocus,
  type PelvicFloorSettings,
  type PelvicFloorSituation,
  pelvicSettings,
  reminderClock,
  setPelvicLevel,
} from './pelvic-floor/pelvic-settings';
export {
  type PelvicFloorRating,
  type PelvicFloorSession,
  ratePelvicFloorSession,
  recordPelvicFloorSession,
} from './pelvic-floor/practice-log';
export {
  type PelvicFloorPhase,
  type PelvicFloorPlan,
  type PelvicFloorStep,
  pelvicFloorPlan,
  pelvicPhase,
} from './pelvic-floor/practice-plan';
export {
  pelvicDaysThisWeek,
  pelvicLevelSuggestion,
  pelvicReviewDue,
  pelvicSetsToday,
} from './pelvic-floor/practice-progress';
export { PELVIC_SAFETY_NOTES, type PelvicSafetyNote, pelvicSafetyNotes } from './pelvic-floor/safety-notes';
export {
  type AttemptIssue,
  type AttemptPlan,
  planAttempts,
  thirdAfterSecond,
  validateAttempts,
} from './powerlifting/attempts';
export { barStep, roundDownKg, roundNearestKg } from './powerlifting/bar-steps';
export { meetWarmups, testDayRamp } from './powerlifting/heavy-warmups';
export {
  dailyBest,
  type LiftEstimate,
  laggingLiftFromRatios,
  liftEstimates,
  planningFromDays,
} from './powerlifting/lift-estimates';
export { type PerLift, POWERLIFTING_LIFTS, setLoadKg } from './powerlifting/lifts';
export {
  MAX_TEST_MIN_DAYS,
  MAX_TEST_REQUEST_DAYS,
  MAX_TEST_SPACING_DAYS,
  type MaxTestBlocker,
  type MaxTestMode,
  maxTestBlocker,
  maxTestMode,
  maxTestsToday,
  REP_MAX_TEST_REPS,
  type SafetyKit,
  safetyKit,
  testPending,
} from './powerlifting/max-test';
export {
  activeWeakPoints,
  careExcludesCompetitionLift,
  type PowerliftingOverview,
  powerliftingOverview,
  type WeakPointRegion,
  type WeakPoints,
} from './powerlifting/overview';
export { PL_SET_PLAN, powerliftingSafetyNotice, testSafetyCode } from './powerlifting/reason-codes';
export { POWERLIFTING_REASON_TEXT } from './powerlifting/reason-texts';
export { loadForRpe, powerliftingE1rm, RPE_PERCENT_CHART, rpePercent } from './powerlifting/rpe-chart';
export { gated, powerliftingSettings, type ResolvedPowerlifting } from './powerlifting/settings';
export { type AxialReadiness, axialSummary } from './powerlifting/spine-load';
export {
  dotsScore,
  ipfGlScore,
  type PowerliftingScores,
  powerliftingScores,
  type ScoreSex,
  wilks2020Score,
  wilksScore,
} from './powerlifting/strength-scores';
export {
  PHASE_CYCLES,
  PHASE_TEXT,
  type PowerliftingBlock,
  type PowerliftingPhase,
  powerliftingBlock,
} from './powerlifting/training-block';
export { IPF_WEIGHT_CLASSES, ipfWeightClass, type WeightClass } from './powerlifting/weight-class';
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
  plateauOf,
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
export { arNum as arabicNumber } from './reasons/numbers';
export { blockCues, renderReasonTokens, SET_CUE_CODES } from './reasons/reason-texts';
export { type ReasonToken, reasonTokenSchema } from './reasons/reason-token';
export {
  engineCatalog,
  isEquipmentEligible,
  isExerciseAllowed,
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
export { computeExposure, type MuscleExposure, setRpe } from './set-log/exposure';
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
export { crossfitFatigueMultiplier, powerliftingFatigueMultiplier } from './set-log/style-fatigue';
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
