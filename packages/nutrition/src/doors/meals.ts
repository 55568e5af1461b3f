export { logTime, zonedNoonIso } from '../meals/log-time';
export { createMealComponent, hasMass, type MealComponent, setComponentGrams } from '../meals/meal-component';
export { createMealEntry, type MealEntry, mealEntrySchema } from '../meals/meal-entry';
export { nutrientsForGrams, type Quantity, resolveQuantity } from '../meals/quantity';
export type { SavedMeal } from '../meals/saved-meal';
export { aggregateNutrients, type NutrientTotals, summarizeMeals } from '../meals/totals';
