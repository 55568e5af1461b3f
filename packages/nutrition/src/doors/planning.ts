export type { NutritionPlan, NutritionPlanDay, NutritionPlanItem, NutritionPlanMeal } from '../meal-plan';
export { type NutritionBody, nutritionBodySchema } from '../nutrition-body';
export {
  type FoodDayConfirmation,
  type NutritionAdjustment,
  type NutritionReviewState,
  nutritionReviewStateSchema,
} from '../nutrition-review';
export { type NutritionTargets, nutritionTargetsSchema } from '../targets';
