export {
  type DietQualitySummary,
  dietQualitySummary,
  type EatLess,
  type EatMore,
  type EatMoreCode,
} from '../planning/diet-quality';
export {
  FOOD_GRADE_VERSION,
  type FoodGrade,
  type GradeFrequency,
  type GradeLetter,
  gradeFood,
  gradeRank,
  type LetteredFood,
  type UngradedFood,
} from '../planning/food-grade';
export type { GradeReason } from '../planning/grade-terms';
export { type HealthierAlternative, healthierAlternatives } from '../planning/healthier-alternatives';
export type {
  NutritionPlan,
  NutritionPlanDay,
  NutritionPlanItem,
  NutritionPlanMeal,
} from '../planning/meal-plan';
