export {
  detectPerformancePlateau,
  type PerformanceAssessment,
  type PerformanceContext,
  type PerformanceStatus,
  plateauOf,
} from '../progress/assessment';
export { deriveMuscleAdaptation, type MuscleAdaptation } from '../progress/muscle-adaptation';
export {
  assessProgressRecommendations,
  type PerformanceRecommendation,
  proposeProgramAdjustment,
  type VolumeAdjustmentProposal,
} from '../progress/proposals';
