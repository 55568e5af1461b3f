/*
 * Turns a recipe that a user wrote into totals or into a food of its own. Each entry point parses
 * the recipe first, and the sums then run on the parsed copy. The ingredients carry their whole
 * food records, so nothing is looked up, and no retention factor or retained oil comes into it.
 */
import { mergeAllergens } from '../foods/allergens';
import type { FoodRecord } from '../foods/food';
import type { Nutrients } from '../foods/nutrients';
import { nutrientsForGrams } from '../meals/quantity';
import { aggregateNutrients } from '../meals/totals';
import { dishNutrients } from './calculate-recipe';
import { type UserRecipe, userRecipeSchema } from './user-recipe';

export type UserRecipeTotals = {
  /** A value is null as soon as one ingredient lacks it. */
  readonly total: Nutrients;
  /**
   * For the finished dish, not for what went in: 780 kcal in a yield of 500 g is 156.
   */
  readonly per100g: Nutrients;
  readonly perServing: Nutrients;
  readonly servingGrams: number;
};

/** The recipe as it is stored: a copy with only the fields that a recipe keeps. */
export const saveUserRecipe = (recipe: UserRecipe): UserRecipe => userRecipeSchema.parse(recipe);

export const calculateUserRecipe = (recipe: UserRecipe): UserRecipeTotals =>
  totalsOf(userRecipeSchema.parse(recipe));

/** The finished dish as a food, so that a portion of it logs like any other. */
export function userRecipeFood(recipe: UserRecipe): FoodRecord {
  // What is left in `rest` includes the yield and the servings, which the totals need next to the
  // ingredients.
  const { id, revision, names, ingredients, note, updatedAtUtc, ...rest } = userRecipeSchema.parse(recipe);
  // The serving weight becomes the food's one portion: 125 g at 156 kcal per 100 g gives the same
  // 195 kcal as a serving of the recipe.
  const { per100g, servingGrams } = totalsOf({ ingredients, ...rest });
  // The id stays the same across edits, while the revision, as the version, tells them apart.
  const foodId = `recipe-${id}`;
  return {
    id: foodId,
    version: String(revision),
    names,
    aliases: [],
    countryCodes: [],
    state: 'cooked',
    nutrientsPer100g: per100g,
    portions: [
      { id: 'serving', names: { ar: 'حصة', en: 'Serving' }, grams: servingGrams, approximate: true },
    ],
    allergens: mergeAllergens(ingredients.map(({ food }) => food)),
    dietaryTags: [],
    source: {
      id: foodId,
      url: '',
      license: 'user-owned',
      quality: 'recipe_estimate',
      sourceDescription: note || 'Calculated from saved ingredient quantities and measured final yield',
      importedAt: updatedAtUtc,
    },
    estimateBasis: 'recipe_calculated',
    reviewStatus: 'user_owned',
  };
}

function totalsOf(recipe: Pick<UserRecipe, 'ingredients' | 'cookedYieldG' | 'servings'>): UserRecipeTotals {
  const { nutrients: total } = aggregateNutrients(
    recipe.ingredients.map(({ food, grams }) => nutrientsForGrams(food, grams)),
  );
  const { nutrientsPer100g: per100g, nutrientsPerServing: perServing } = dishNutrients(total, recipe);
  return { total, per100g, perServing, servingGrams: recipe.cookedYieldG / recipe.servings };
}
