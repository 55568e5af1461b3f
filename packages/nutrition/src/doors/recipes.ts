export {
  type GroceryItem,
  groceryItemSchema,
  type RecipeFoodSnapshot,
  recipeFoodSnapshotSchema,
  type UserRecipe,
  userRecipeSchema,
} from '../recipes/user-recipe';
