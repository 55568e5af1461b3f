export {
  estimateActivityEnergyKcal,
  estimateStepEnergyKcal,
  estimateWorkoutEnergyKcal,
  MET_TABLE,
  type WorkoutIntensity,
} from '../targets/activity-energy';
export {
  type BmiCategory,
  bmiCategory,
  calculateBmi,
  type GoalDifficulty,
  type GoalTimeline,
  goalDifficulty,
  goalTimeline,
} from '../targets/body-mass';
export {
  ADULT_AGE,
  energyFloorKcal,
  isCoveredAge,
  restingEnergyKcal,
  roomToLose,
  SEX_COEFFICIENT,
} from '../targets/body-rules';
export {
  calculateEatBackBaseTargets,
  calculateTargets,
  type ManualTargets,
  type TargetsInput,
  type TargetsOutcome,
  type TargetsWarningCode,
} from '../targets/calculate-targets';
export { dailyEnergyBudget, type EnergyBudget, rolloverKcal } from '../targets/energy-budget';
export {
  type ActivityEvidence,
  type CardioEvidence,
  exerciseKcalPerDay,
  LIFTING_SESSION_MET,
} from '../targets/exercise-energy';
export { calculateExtraTargets, type ExtraTargets } from '../targets/extra-targets';
export { NUTRITION_FORMULA_DEFAULTS, resolveNutritionFormula } from '../targets/formula';
export { type NutritionBody, nutritionBodySchema } from '../targets/nutrition-body';
export {
  type NutritionTargets,
  nutritionTargetsSchema,
  type ResolvedNutritionFormula,
} from '../targets/nutrition-targets';
export { maxGoalRateKgPerWeek, nutritionPolicy, paceOf } from '../targets/policy';
export {
  type DayTargets,
  type EnergyBreakdown,
  MAX_DEFICIT_FRACTION,
  MAX_SURPLUS_FRACTION,
  type SmartTargetsInput,
  type SmartTargetsResult,
  smartTargets,
} from '../targets/smart-targets';
export {
  type IntakeDay,
  proposeNutritionTrend,
  TREND_WINDOW_DAYS,
  type TrendInput,
  type TrendProposal,
  type WeighIn,
} from '../targets/trend-proposal';
