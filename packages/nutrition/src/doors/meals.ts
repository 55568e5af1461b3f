export { handMeasuresFor, handPortionGrams } from '../meals/hand-portions';
export { logTime, zonedNoonIso } from '../meals/log-time';
export {
  createMealComponent,
  hasMass,
  MANUAL_GRAMS_VERSION,
  type MealComponent,
  setComponentGrams,
} from '../meals/meal-component';
export {
  createMealEntry,
  type MealEntry,
  mealEntrySchema,
  mealKcal,
  mealsKcal,
  sourceSnapshotIds,
} from '../meals/meal-entry';
export { mealHour, mealSlot, slotAtHour } from '../meals/meal-slot';
export { type MealLogContext, newMeal } from '../meals/new-meal';
export {
  HAND_MEASURES,
  type HandMeasure,
  HOUSEHOLD_MEASURES,
  type HouseholdMeasure,
  VISUAL_COMPARISONS,
} from '../meals/portion-guide';
export { nutrientsForGrams, type Quantity, resolveQuantity } from '../meals/quantity';
export {
  ATWATER_TOLERANCE,
  type AtwaterCheck,
  atwaterCheck,
  componentKey,
  isQuickAdd,
  isQuickAddComponent,
  QUICK_ADD_FOOD_ID,
  QUICK_ADD_MAX_KCAL,
  QUICK_ADD_MAX_MACRO_G,
  QUICK_ADD_VERSION,
  quickAddComponent,
  quickAddMeal,
} from '../meals/quick-add';
export { type FrequentMeal, frequentShortcuts, recentMealShortcuts, repeatMeal } from '../meals/repeat-meal';
export { copyMeals, type MealSuggestion, mealsOfDay, sameAsYesterday } from '../meals/same-as-yesterday';
export {
  logSavedMeal,
  SAVED_MEALS_MAX,
  type SavedMeal,
  savedMealFrom,
  savedMealKcal,
  sortSavedMeals,
  upsertSavedMeal,
} from '../meals/saved-meal';
export { aggregateNutrients, type NutrientTotals, summarizeMeals } from '../meals/totals';
