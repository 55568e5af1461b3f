export {
  type DeficiencyRisk,
  deficiencyRiskInsights,
  type RiskLevel,
  riskOf,
} from '../reviews/deficiency-risks';
export {
  componentEnergyRange,
  type DailyEnergyRange,
  type EnergyRange,
  energyRangeForMeals,
  INSIGHTS_VERSION,
  PORTION_UNCERTAINTY,
  type WidePortion,
  withPortionRange,
} from '../reviews/energy-range';
export { type FoodTip, type FoodTipsInput, foodImprovementTips } from '../reviews/food-tips';
export { type MissingMicroReport, missingMicroReport, type UntoldFood } from '../reviews/missing-micros';
export {
  type FoodDayConfirmation,
  type NutritionAdjustment,
  type NutritionReviewSettings,
  type NutritionReviewState,
  nutritionReviewStateSchema,
} from '../reviews/nutrition-review';
