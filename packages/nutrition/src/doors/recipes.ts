export { calculateRecipe, type RecipeCalculation, type RecipeDefinition } from '../recipes/calculate-recipe';
export { type GroceryTotal, groceryTotals, recipeGroceries } from '../recipes/groceries';
export {
  type GroceryItem,
  groceryItemSchema,
  type RecipeFoodSnapshot,
  recipeFoodSnapshotSchema,
  type UserRecipe,
  userRecipeSchema,
} from '../recipes/user-recipe';
export { calculateUserRecipe, saveUserRecipe, userRecipeFood } from '../recipes/user-recipe-food';
