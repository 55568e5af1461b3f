export {
  estimateActivityEnergyKcal,
  estimateStepEnergyKcal,
  estimateWorkoutEnergyKcal,
  MET_TABLE,
} from '../targets/activity-energy';
export { bmiCategory, calculateBmi, goalDifficulty, goalTimeline } from '../targets/body-mass';
export {
  ADULT_AGE,
  type BodyForEnergy,
  bodyMassIndex,
  energyFloorKcal,
  isCoveredAge,
  isCoveredByEquation,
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
} from '../targets/calculate-targets';
export { completedTargets } from '../targets/completed-targets';
export { dailyEnergyBudget, rolloverKcal } from '../targets/energy-budget';
export { enoughProteinG, lacksProtein, leastProteinG, type SizedBody } from '../targets/enough-protein';
export {
  type ActivityEvidence,
  CARDIO_MET,
  type CardioEvidence,
  exerciseKcalPerDay,
  LIFTING_SESSION_MET,
} from '../targets/exercise-energy';
export { calculateExtraTargets, type ExtraTargets } from '../targets/extra-targets';
export { NUTRITION_FORMULA_DEFAULTS, resolveNutritionFormula } from '../targets/formula';
export { type NutritionBody, nutritionBodySchema } from '../targets/nutrition-body';
export { type NutritionTargets, nutritionTargetsSchema } from '../targets/nutrition-targets';
export { maxGoalRateKgPerWeek, nutritionPolicy, paceOf } from '../targets/policy';
export {
  cycledEnergy,
  fastestOfEnergyKg,
  type SmartTargetsInput,
  type SmartTargetsResult,
  smartTargets,
} from '../targets/smart-targets';
export {
  type IntakeDay,
  proposeNutritionTrend,
  TREND_WINDOW_DAYS,
  type TrendProposal,
  type WeighIn,
} from '../targets/trend-proposal';
