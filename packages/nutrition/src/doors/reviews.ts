export {
  type FoodDayConfirmation,
  type NutritionAdjustment,
  type NutritionReviewSettings,
  type NutritionReviewState,
  nutritionReviewStateSchema,
} from '../reviews/nutrition-review';
