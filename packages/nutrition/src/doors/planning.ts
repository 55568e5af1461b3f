export type {
  NutritionPlan,
  NutritionPlanDay,
  NutritionPlanItem,
  NutritionPlanMeal,
} from '../planning/meal-plan';
