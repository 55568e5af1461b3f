export {
  calculateRecipe,
  type RecipeCalculation,
  type RecipeDefinition,
  type RecipeIngredient,
} from '../recipes/calculate-recipe';
export { type GroceryTotal, groceryTotals, recipeGroceries } from '../recipes/groceries';
export {
  type GroceryItem,
  groceryItemSchema,
  type RecipeFoodSnapshot,
  recipeFoodSnapshotSchema,
  type UserRecipe,
  userRecipeSchema,
} from '../recipes/user-recipe';
export {
  calculateUserRecipe,
  saveUserRecipe,
  type UserRecipeTotals,
  userRecipeFood,
} from '../recipes/user-recipe-food';
