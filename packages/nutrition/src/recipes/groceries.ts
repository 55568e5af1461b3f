import type { FoodNames, FoodState } from '../foods/food';
import { type GroceryItem, groceryItemSchema, type UserRecipe, userRecipeSchema } from './user-recipe';

const MAX_SERVINGS = 1000;

/** One line to shop for: the items of one food in one version and state. */
export type GroceryTotal = {
  readonly key: string;
  readonly foodId: string;
  readonly names: FoodNames;
  readonly grams: number;
  readonly state: FoodState;
  readonly itemIds: readonly string[];
  /** All of it is bought. */
  readonly checked: boolean;
};

/** What to buy for so many servings of a recipe. */
export function recipeGroceries(recipe: UserRecipe, servings: number, newId: () => string): GroceryItem[] {
  if (!(servings > 0 && servings <= MAX_SERVINGS)) throw new Error('Invalid servings');
  const { id: recipeId, ingredients, servings: made } = userRecipeSchema.parse(recipe);
  return ingredients.map(({ food, grams }) => ({
    id: newId(),
    foodId: food.id,
    foodVersion: food.version,
    state: food.state,
    names: food.names,
    grams: (grams * servings) / made,
    checked: false,
    recipeId,
  }));
}

/** The list as one shops for it, in the order in which the foods first appear. */
export function groceryTotals(items: readonly GroceryItem[]): GroceryTotal[] {
  const lines = new Map<string, GroceryTotal>();
  for (const item of items) {
    const { id, foodId, foodVersion, state, names, grams, checked } = groceryItemSchema.parse(item);
    const key = `${foodId}:${foodVersion}:${state}`;
    const line = lines.get(key) ?? { key, foodId, names, grams: 0, state, itemIds: [], checked: true };
    lines.set(key, {
      ...line,
      grams: line.grams + grams,
      itemIds: [...line.itemIds, id],
      checked: line.checked && checked,
    });
  }
  return [...lines.values()];
}
