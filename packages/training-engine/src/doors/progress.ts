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
