export {
  type DietQualitySummary,
  dietQualitySummary,
  type EatLess,
  type EatMore,
} from '../planning/diet-quality';
export { DISLIKE_PRESETS, dislikeName } from '../planning/dislike-presets';
export { eatenAgain, foodsCalled } from '../planning/eaten-again';
export { type DayFit, fitDay } from '../planning/fit-day';
export { type ExclusionReason, exclusionReason, foodAllowed } from '../planning/food-exclusions';
export {
  FOOD_GRADE_VERSION,
  type FoodGrade,
  type GradeLetter,
  gradeFood,
  gradeRank,
  type LetteredFood,
} from '../planning/food-grade';
export {
  dailyBudget,
  defaultNutritionPreferences,
  hasOwnCuisines,
  preferenceAffinity,
  preferencesIn,
} from '../planning/food-preferences';
export { foodsFor } from '../planning/foods-for';
export { generateNutritionPlan, PLANNER_VERSION } from '../planning/generate-plan';
export type { GradeReason } from '../planning/grade-terms';
export { healthierAlternatives } from '../planning/healthier-alternatives';
export {
  type NutritionPlan,
  type NutritionPlanDay,
  type NutritionPlanItem,
  type NutritionPlanMeal,
  nutritionPlanSchema,
} from '../planning/meal-plan';
export type { NutritionPlanInput, PlannedDay } from '../planning/plan-input';
export { planNotes } from '../planning/plan-notes';
export { type PlanSlot, planSlots } from '../planning/plan-slots';
export { summarizeDay, summarizeMeal, totalCost } from '../planning/plan-summaries';
export { saltyDays } from '../planning/planned-sodium';
export { preferencesFingerprint } from '../planning/preferences-fingerprint';
export { HEALTH_GRADE_WEIGHT } from '../planning/rank-meals';
export { makeItem, type SizedItem } from '../planning/sized-item';
