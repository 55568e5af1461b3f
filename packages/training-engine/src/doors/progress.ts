export type { Achievement } from '../progress/achievements';
export {
  detectPerformancePlateau,
  type PerformanceAssessment,
  type PerformanceContext,
  type PerformanceStatus,
  plateauOf,
} from '../progress/assessment';
export { type ConsistencyRecord, deriveConsistency } from '../progress/consistency';
export {
  assessDeloadNeed,
  DELOAD_BLOCK_WEEKS,
  DELOAD_BLOCK_WEEKS_OLDER,
  DELOAD_COOLDOWN_DAYS,
  type DeloadAssessment,
} from '../progress/deload-assessment';
export type { DeloadSignal } from '../progress/deload-findings';
export { DELOAD_WEEK_DAYS, endDeloadWeek, startDeloadWeek } from '../progress/deload-week';
export { type EffortBand, effortBand } from '../progress/effort';
export { type ExerciseMastery, exerciseMastery } from '../progress/exercise-mastery';
export { deriveFlexibleStreak, type FlexibleStreak } from '../progress/flexible-streak';
export { isMainLift, needsCalibration } from '../progress/main-lifts';
export { MASTERY_LEVELS, type MasteryLevel } from '../progress/mastery-levels';
export { type MissedWorkoutRecovery, missedWorkoutRecovery } from '../progress/missed-workouts';
export { deriveMuscleAdaptation, type MuscleAdaptation } from '../progress/muscle-adaptation';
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
export { type MuscleRecovery, type RecoverySummary, recoverySummary } from '../progress/recovery-summary';
export { recordsInSessions } from '../progress/session-records';
export { type SupersetSuggestion, suggestSupersets } from '../progress/supersets';
export type { ProgressionItem, ProgressionTrack, TrackStatus } from '../progress/track';
export { trendDirection } from '../progress/trend-direction';
export { userReadiness } from '../progress/user-readiness';
export { type EffortWeek, type WeeklyEffortReport, weeklyEffortReport } from '../progress/weekly-effort';
export { rirOf as setRir } from '../set-log/set-log';
