import { localDay } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import {
  calculateUserRecipe,
  createMealEntry,
  type FoodRecord,
  type GroceryItem,
  groceryItemSchema,
  type RecipeFoodSnapshot,
  recipeGroceries,
  saveUserRecipe,
  type UserRecipe,
  userRecipeFood,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { MAX_GROCERIES, MAX_RECIPES } from '../../../state/nutrition';
import { describedGrams } from './described-meal';
import type { Moment } from './log-meals';

const MOST_G = 100_000;

export type DraftIngredient = {
  readonly food: FoodRecord | RecipeFoodSnapshot;
  readonly grams: string;
};

/** A recipe as it is typed. */
export type RecipeDraft = {
  /** Absent for a new one. */
  readonly id?: string;
  /** That of the stored recipe when it was opened. */
  readonly revision: number;
  readonly name: string;
  readonly cookedYield: string;
  readonly servings: string;
  readonly note: string;
  readonly ingredients: readonly DraftIngredient[];
};

export const NEW_RECIPE: RecipeDraft = {
  revision: 0,
  name: '',
  cookedYield: '',
  servings: '1',
  note: '',
  ingredients: [],
};

export const draftOf = (recipe: UserRecipe, name: string): RecipeDraft => ({
  id: recipe.id,
  revision: recipe.revision,
  name,
  cookedYield: String(recipe.cookedYieldG),
  servings: String(recipe.servings),
  note: recipe.note,
  ingredients: recipe.ingredients.map(({ food, grams }) => ({ food, grams: String(grams) })),
});

/** The recipe that a draft stands for, unless something in it is missing or can't be right. */
export function recipeOf(draft: RecipeDraft, { now, newId }: Moment): UserRecipe | undefined {
  const name = draft.name.trim();
  const cookedYieldG = parseNumeric(draft.cookedYield, 1, MOST_G);
  const servings = parseNumeric(draft.servings, 0.1, MOST_G);
  const ingredients = draft.ingredients.map(({ food, grams }) => ({
    food,
    grams: parseNumeric(grams, 0.1, MOST_G) ?? Number.NaN,
  }));
  if (name === '' || cookedYieldG === null || servings === null || ingredients.length === 0) return undefined;
  const recipe = {
    id: draft.id ?? newId(),
    revision: draft.revision + 1,
    names: { ar: name, en: name },
    ingredients,
    cookedYieldG,
    servings,
    note: draft.note,
    updatedAtUtc: now,
  };
  try {
    return saveUserRecipe(recipe);
  } catch {
    // One of its foods, or a weight, can't be kept.
    return undefined;
  }
}

/** Throws when there are too many recipes, or when this one has changed since it was opened. */
export function withRecipe(state: AppState, recipe: UserRecipe): AppState {
  const recipes = state.userRecipes ?? [];
  const stored = recipes.find(({ id }) => id === recipe.id);
  if (recipe.revision === 1 && recipes.length >= MAX_RECIPES) throw new Error('recipe limit');
  if ((stored?.revision ?? 0) !== recipe.revision - 1) throw new Error('stale recipe');
  return { ...state, userRecipes: [...recipes.filter((other) => other !== stored), recipe] };
}

export const withoutRecipe = (state: AppState, id: string): AppState => ({
  ...state,
  userRecipes: (state.userRecipes ?? []).filter((recipe) => recipe.id !== id),
});

/** The grams of so many servings; undefined where that is no amount to log. */
export function servingsGrams(recipe: UserRecipe, servings: number): number | undefined {
  const grams = calculateUserRecipe(recipe).servingGrams * servings;
  return describedGrams(String(grams)) ? grams : undefined;
}

/** Logs so many grams of a recipe as a meal of now, with the values that it has now. */
export function withRecipeLogged(
  state: AppState,
  recipe: UserRecipe,
  grams: number,
  { now, newId }: Moment,
): AppState {
  const meal = createMealEntry({
    id: newId(),
    ownerId: state.id,
    clientMutationId: newId(),
    occurredAt: now,
    localDay: localDay(now, state.timezone),
    localTimeZone: state.timezone,
    items: [{ food: userRecipeFood(recipe), grams }],
    userConfirmed: true,
  });
  return { ...state, meals: [...state.meals, meal] };
}

/** What so many servings need, or why the list can't hold it. */
export function groceriesFor(
  { groceryItems = [] }: Pick<AppState, 'groceryItems'>,
  recipe: UserRecipe,
  servings: number,
  newId: () => string,
): readonly GroceryItem[] | 'full' | 'too_much' {
  const items = recipeGroceries(recipe, servings, newId);
  if (!items.every((item) => groceryItemSchema.safeParse(item).success)) return 'too_much';
  return groceryItems.length + items.length > MAX_GROCERIES ? 'full' : items;
}

/** Ticks the items of a line, or unticks them when all are ticked. */
export const withGroceriesTicked = (
  state: AppState,
  itemIds: readonly string[],
  checked: boolean,
): AppState => ({
  ...state,
  groceryItems: (state.groceryItems ?? []).map((item) =>
    itemIds.includes(item.id) ? { ...item, checked } : item,
  ),
});

export const withoutBoughtGroceries = (state: AppState): AppState => ({
  ...state,
  groceryItems: (state.groceryItems ?? []).filter(({ checked }) => !checked),
});
