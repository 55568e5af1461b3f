export type { Achievement } from '../progress/achievements';
export {
  detectPerformancePlateau,
  type PerformanceAssessment,
  type PerformanceContext,
  type PerformanceStatus,
  plateauOf,
} from '../progress/assessment';
export { type ConsistencyRecord, deriveConsistency } from '../progress/consistency';
export { deriveFlexibleStreak, type FlexibleStreak } from '../progress/flexible-streak';
export { deriveMuscleAdaptation, type MuscleAdaptation } from '../progress/muscle-adaptation';
export {
  assessProgressRecommendations,
  type PerformanceRecommendation,
  proposeProgramAdjustment,
  type VolumeAdjustmentProposal,
} from '../progress/proposals';
export { type MuscleRecovery, type RecoverySummary, recoverySummary } from '../progress/recovery-summary';
export { recordsInSessions } from '../progress/session-records';
export { trendDirection } from '../progress/trend-direction';
export { userReadiness } from '../progress/user-readiness';
