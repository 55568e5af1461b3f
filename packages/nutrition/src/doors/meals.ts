export { logTime, zonedNoonIso } from '../log-time';
export { createMealComponent, type MealComponent } from '../meal-component';
export { createMealEntry, type MealEntry, mealEntrySchema } from '../meal-entry';
export type { ResolvedEstimateItem } from '../resolved-estimate';
export type { SavedMeal } from '../saved-meal';
export { aggregateNutrients, type NutrientTotals } from '../totals';
export {
  type GroceryItem,
  groceryItemSchema,
  type RecipeFoodSnapshot,
  recipeFoodSnapshotSchema,
  type UserRecipe,
  userRecipeSchema,
} from '../user-recipe';
