export {
  assessMicronutrients,
  isWellKnown,
  knownMean,
  type MicronutrientAssessment,
  type MicronutrientStatus,
} from '../intakes/assess-micronutrients';
export { type DayMicroIntake, dayMicroIntake } from '../intakes/day-intake';
export { intakeSoFar, knownIntake, knowsFoods } from '../intakes/known-intake';
export { labelConversions } from '../intakes/label-conversions';
export { nutrientBoosters } from '../intakes/nutrient-boosters';
export { type MicroProjection, projectMicros } from '../intakes/project-micros';
export {
  AMINO_REFERENCE_MG_PER_G,
  type AminoScore,
  complementHint,
  foodProteinQuality,
  type MealProteinQuality,
  mealProteinQuality,
  qualityAdjustedProtein,
  qualityBand,
  scoreAmino,
} from '../intakes/protein-quality';
export {
  DRI_NUTRIENTS,
  dietaryReferenceIntakes,
  fiberTargetG,
  lifeStage,
  type ReferenceIntake,
  type ReferencePerson,
  SODIUM_LIMIT_MG,
} from '../intakes/reference-intakes';
export type { LifeStage } from '../intakes/reference-table';
export { supplementCatalog } from '../intakes/supplement-catalog';
export {
  findSupplement,
  type SupplementIntake,
  scheduleDueOn,
  supplementIntake,
} from '../intakes/supplement-intake';
export {
  type ScheduledSupplement,
  type SupplementDailyLimits,
  type SupplementDoseWarning,
  supplementDailyLimits,
  supplementDoseWarnings,
} from '../intakes/supplement-limits';
