export { ACHIEVEMENT_TITLES, type Achievement, type AchievementId } from '../progress/achievements';
export {
  detectPerformancePlateau,
  isStuck,
  movedKg,
  NEW_BEST_DAYS,
  type PerformanceAssessment,
  type PerformanceStatus,
  type PlannedEffort,
  plateauOf,
} from '../progress/assessment';
export { blockPeriodization, type PeriodizationStatus } from '../progress/block-periodization';
export { type ConsistencyRecord, deriveConsistency, derivingConsistency } from '../progress/consistency';
export {
  assessDeloadNeed,
  DELOAD_BLOCK_WEEKS,
  DELOAD_BLOCK_WEEKS_OLDER,
  DELOAD_COOLDOWN_DAYS,
  type DeloadAssessment,
} from '../progress/deload-assessment';
export { DELOAD_WEEK_DAYS, endDeloadWeek, startDeloadWeek } from '../progress/deload-week';
export { EXTERNAL_LOADS, effortBand } from '../progress/effort';
export { type ExerciseAffinity, learnExerciseAffinity } from '../progress/exercise-affinity';
export { appendExerciseFeedback } from '../progress/exercise-feedback';
export { type ExerciseMastery, exerciseMastery } from '../progress/exercise-mastery';
export { explainExerciseInclusion } from '../progress/exercise-reasons';
export { exerciseFeedbackEffect, type FeedbackEffect } from '../progress/feedback-effect';
export { deriveFlexibleStreak, type FlexibleStreak } from '../progress/flexible-streak';
export { type LiftProgress, liftProgress, weekOfSets } from '../progress/goal-progress';
export { holidaysSince, keptShare } from '../progress/holidays';
export {
  LEARN_WINDOW_DAYS,
  type LearnedPreference,
  learnExercisePreferences,
} from '../progress/learned-preferences';
export { BLOCK_TEXT, type LiftingBlock, personalizedBlocks } from '../progress/lifting-blocks';
export { assessLoadJump, type LoadJumpCheck } from '../progress/load-jump';
export { isMainLift, needsCalibration } from '../progress/main-lifts';
export { MASTERY_LEVELS } from '../progress/mastery-levels';
export { isPlanned, type MissedWorkoutRecovery, missedWorkoutRecovery } from '../progress/missed-workouts';
export { mainLiftsFromHistory } from '../progress/most-trained-lifts';
export {
  deriveMuscleAdaptation,
  judgingMuscles,
  type MuscleAdaptation,
  setsPerWeeklyTarget,
} from '../progress/muscle-adaptation';
export { type MuscleDoseTrend, muscleDoseTrends } from '../progress/muscle-dose';
export {
  deriveMuscleMilestones,
  type MuscleMastery,
  type MuscleMilestone,
  muscleMastery,
} from '../progress/muscle-practice';
export {
  createPersonalChallenge,
  PERSONAL_CHALLENGE_DAYS,
  PERSONAL_CHALLENGE_LIMITS,
  type PersonalChallenge,
  type PersonalChallengeStatus,
  personalChallengeStatus,
} from '../progress/personal-challenges';
export { progressionTracks } from '../progress/progression-tracks';
export {
  assessProgressRecommendations,
  type PerformanceRecommendation,
  proposeProgramAdjustment,
  type VolumeAdjustmentProposal,
} from '../progress/proposals';
export {
  planRecalibration,
  type RecalibrationProposal,
  type RecalibrationSession,
} from '../progress/recalibration';
export { type RecoverySummary, recoverySummary } from '../progress/recovery-summary';
export {
  findingRecords,
  recordSetIds,
  recordSets,
  recordsInSessions,
  type StrengthRecord,
} from '../progress/session-records';
export { type SessionTimeStatus, sessionTimeStatus } from '../progress/session-time';
export { setExternalVolume, setTrainingVolume, workoutVolume } from '../progress/set-volume';
export { setsBySession } from '../progress/sets-by-session';
export { detectSideImbalances, type SideImbalance, unilateralOptionsFor } from '../progress/side-imbalance';
export { settledMuscles, sparedMuscles } from '../progress/spared-muscles';
export { STIMULUS_TEXT, stimulusLevel } from '../progress/stimulus';
export {
  isStrengthJump,
  LOADED_GAIN,
  PHYSIQUE_MIN_DAYS_FOR_JUMP,
  REPS_GAIN,
  REPS_GAIN_MIN,
  type StrengthGain,
  strengthGains,
} from '../progress/strength-gains';
export { type StrengthTrend, strengthTrend, topStrengthTrends } from '../progress/strength-trend';
export { suggestSupersets } from '../progress/supersets';
export type { ProgressionItem, ProgressionTrack } from '../progress/track';
export { type UndertrainedMuscle, undertrainedMuscles } from '../progress/undertrained-muscles';
export { userReadiness } from '../progress/user-readiness';
export { type EffortWeek, type WeeklyEffortReport, weeklyEffortReport } from '../progress/weekly-effort';
export { SHARE_OF_ROUND, setsByMuscle, weeklySetsByMuscle } from '../progress/weekly-sets';
export { rirOf as setRir } from '../set-log/set-log';
