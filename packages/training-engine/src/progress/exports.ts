export {
  detectPerformancePlateau,
  type PerformanceAssessment,
  type PerformanceContext,
  type PerformanceStatus,
  plateauOf,
} from './assessment';
export { deriveMuscleAdaptation, type MuscleAdaptation } from './muscle-adaptation';
export {
  assessProgressRecommendations,
  type PerformanceRecommendation,
  proposeProgramAdjustment,
  type VolumeAdjustmentProposal,
} from './proposals';
