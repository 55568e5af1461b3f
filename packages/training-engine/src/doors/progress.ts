export { EXTERNAL_LOADS, effortBand } from '../progress/effort';
export { blockPeriodization, type PeriodizationStatus } from '../progress/lighter-weeks/block-periodization';
export {
  assessDeloadNeed,
  DELOAD_BLOCK_WEEKS,
  DELOAD_BLOCK_WEEKS_OLDER,
  DELOAD_COOLDOWN_DAYS,
  type DeloadAssessment,
  isNearMeet,
} from '../progress/lighter-weeks/deload-assessment';
export { weeksWithoutLighter } from '../progress/lighter-weeks/deload-texts';
export { DELOAD_WEEK_DAYS, endDeloadWeek, startDeloadWeek } from '../progress/lighter-weeks/deload-week';
export { BLOCK_TEXT, type LiftingBlock, personalizedBlocks } from '../progress/lighter-weeks/lifting-blocks';
export { type ExerciseMastery, exerciseMastery } from '../progress/mastery/exercise-mastery';
export { MASTERY_LEVELS } from '../progress/mastery/mastery-levels';
export {
  deriveMuscleAdaptation,
  judgingMuscles,
  type MuscleAdaptation,
  setsPerWeeklyTarget,
} from '../progress/muscles/muscle-adaptation';
export { type MuscleDoseTrend, muscleDoseTrends } from '../progress/muscles/muscle-dose';
export {
  deriveMuscleMilestones,
  type MuscleMastery,
  type MuscleMilestone,
  muscleMastery,
} from '../progress/muscles/muscle-practice';
export {
  harderDrills,
  likeWhatHurts,
  movesLikeWhatHurt,
  painfulLately,
  sparesWhatHurts,
  WEEKS_WITHOUT_LIKE,
} from '../progress/muscles/painful-movements';
export { setExternalVolume, setTrainingVolume, workoutVolume } from '../progress/muscles/set-volume';
export {
  detectSideImbalances,
  type SideImbalance,
  unilateralOptionsFor,
} from '../progress/muscles/side-imbalance';
export { settledMuscles, sparedMuscles } from '../progress/muscles/spared-muscles';
export { STIMULUS_TEXT, stimulusLevel } from '../progress/muscles/stimulus';
export { type UndertrainedMuscle, undertrainedMuscles } from '../progress/muscles/undertrained-muscles';
export {
  SHARE_OF_ROUND,
  setsByMuscle,
  setsForMuscles,
  weeklySetsByMuscle,
} from '../progress/muscles/weekly-sets';
export {
  estimateReadiness,
  type MuscleReadiness,
  type Readiness,
  rankRecoveredMuscles,
  readinessConfig,
  targetMuscleCount,
} from '../progress/readiness/readiness';
export { byTiredness, type RecoverySummary, recoverySummary } from '../progress/readiness/recovery-summary';
export { userReadiness } from '../progress/readiness/user-readiness';
export {
  ACHIEVEMENT_TITLES,
  type Achievement,
  type AchievementId,
} from '../progress/regularity/achievements';
export {
  type ConsistencyRecord,
  deriveConsistency,
  derivingConsistency,
} from '../progress/regularity/consistency';
export { deriveFlexibleStreak, type FlexibleStreak } from '../progress/regularity/flexible-streak';
export { holidaysSince, keptShare } from '../progress/regularity/holidays';
export { type MissedWorkoutRecovery, missedWorkoutRecovery } from '../progress/regularity/missed-workouts';
export {
  createPersonalChallenge,
  PERSONAL_CHALLENGE_DAYS,
  PERSONAL_CHALLENGE_LIMITS,
  type PersonalChallenge,
  type PersonalChallengeStatus,
  personalChallengeStatus,
} from '../progress/regularity/personal-challenges';
export { daysOfWorkouts, isPlanned, type PlannedDays } from '../progress/regularity/workouts-of-week';
export { type SessionTimeStatus, sessionTimeStatus } from '../progress/session-time';
export { setsBySession } from '../progress/sets-by-session';
export { RIR_AT_STANDSTILL, stoodStill } from '../progress/standstill';
export {
  detectPerformancePlateau,
  isStuck,
  movedKg,
  NEW_BEST_DAYS,
  type PerformanceAssessment,
  type PerformanceStatus,
  type PlannedEffort,
  plateauOf,
} from '../progress/strength/assessment';
export { type LiftProgress, liftProgress, weekOfSets } from '../progress/strength/goal-progress';
export { assessLoadJump, type LoadJumpCheck } from '../progress/strength/load-jump';
export { LOAD_JUMP_TEXT } from '../progress/strength/load-jump-texts';
export { isMainLift, needsCalibration, repsThatTell } from '../progress/strength/main-lifts';
export { mainLiftsFromHistory } from '../progress/strength/most-trained-lifts';
export { progressionTracks } from '../progress/strength/progression-tracks';
export {
  findingRecords,
  recordSetIds,
  recordSets,
  recordsInSessions,
  type StrengthRecord,
  setToBeat,
  standingRecords,
} from '../progress/strength/session-records';
export {
  isStrengthJump,
  LOADED_GAIN,
  PHYSIQUE_MIN_DAYS_FOR_JUMP,
  REPS_GAIN,
  REPS_GAIN_MIN,
  type StrengthGain,
  strengthGains,
} from '../progress/strength/strength-gains';
export { type StrengthTrend, strengthTrend, topStrengthTrends } from '../progress/strength/strength-trend';
export type { ProgressionItem, ProgressionTrack } from '../progress/strength/track';
export { type ExerciseAffinity, learnExerciseAffinity } from '../progress/suggestions/exercise-affinity';
export { appendExerciseFeedback } from '../progress/suggestions/exercise-feedback';
export { explainExerciseInclusion } from '../progress/suggestions/exercise-reasons';
export { exerciseFeedbackEffect, type FeedbackEffect } from '../progress/suggestions/feedback-effect';
export {
  LEARN_WINDOW_DAYS,
  type LearnedPreference,
  learnExercisePreferences,
} from '../progress/suggestions/learned-preferences';
export {
  assessProgressRecommendations,
  type PerformanceRecommendation,
  proposeProgramAdjustment,
  type VolumeAdjustmentProposal,
} from '../progress/suggestions/proposals';
export {
  planRecalibration,
  type RecalibrationProposal,
  type RecalibrationSession,
} from '../progress/suggestions/recalibration';
export { suggestSupersets } from '../progress/supersets';
export { type EffortWeek, type WeeklyEffortReport, weeklyEffortReport } from '../progress/weekly-effort';
export { rirAsAnswered, rirOf as setRir } from '../set-log/set-log';
