/*
 * Turns the recipe rows into two frozen lists while the module loads: estimates that keep the
 * ingredients and steps, and food records for logging. Each row first becomes an estimate, and the
 * food is then calculated from that estimate and the staples. The constants build on each other,
 * so their order matters: the staples' states, then the recipes, then the foods.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { FoodRecord, FoodSource, ReviewStatus } from '../foods/food';
import { calculateRecipe, type RecipeDefinition } from '../recipes/calculate-recipe';
import { foodCatalog, IMPORTED_ON } from './base-foods';
import { RECIPE_ROWS, type RecipeRow } from './recipe-rows';

/** A home dish whose values are worked out from the staples, not measured. */
export type RecipeEstimate = RecipeDefinition & {
  readonly version: string;
  readonly names: LocalizedText;
  readonly aliases: readonly string[];
  /** Where it is home cooking. */
  readonly countryCodes: readonly string[];
  readonly prepMinutes: number;
  readonly instructions: readonly LocalizedText[];
  readonly equipment: readonly string[];
  readonly reviewStatus: ReviewStatus;
  readonly source: FoodSource;
  readonly note: LocalizedText;
};

const SOURCE: FoodSource = {
  id: 'velmo-original-recipe-estimates-v1',
  url: 'https://fdc.nal.usda.gov/download-datasets',
  license: 'Original recipe instructions; ingredient data CC0-1.0',
  quality: 'recipe_estimate',
  importedAt: IMPORTED_ON,
};

const NOTE: LocalizedText = {
  ar: 'القيم محسوبة من المكونات، مش متقاسة من طبق حقيقي. عدّل الأوزان وكمية الزيت حسب طبقك.',
  en: 'Calculated from the ingredients, not measured in a real dish. Change the weights and the oil to match what you cook.',
};

/**
 * Has to be filled before recipeCatalog, whose rows look up their ingredients' states in it.
 */
const stateById = new Map(foodCatalog.map(({ id, state }) => [id, state]));

export const recipeCatalog: readonly RecipeEstimate[] = Object.freeze(RECIPE_ROWS.map(recipeEstimate));

/** The same dishes as foods, to log by the serving. */
export const recipeFoods: readonly FoodRecord[] = Object.freeze(recipeCatalog.map(recipeFood));

/**
 * What isn't named here goes into the estimate unchanged through row, so a new field of RecipeRow
 * travels along without a change to this function.
 */
function recipeEstimate({ ar, en, oilG, ingredients, ...row }: RecipeRow): RecipeEstimate {
  return {
    ...row,
    version: 'recipe-estimate-v1',
    names: { ar, en },
    aliases: [ar, en],
    ingredients: ingredients.map(([foodId, grams]) => {
      const expectedState = stateById.get(foodId);
      // An id that isn't among the staples raises no error here; its ingredient just goes without
      // an expected state.
      return { foodId, grams, ...(expectedState && { expectedState }) };
    }),
    ...(oilG !== undefined && {
      retainedOil: {
        foodId: 'olive-oil',
        pouredGrams: oilG,
        retainedGrams: oilG,
        assumption: 'Measured oil mixed into the whole dish; no frying or discarded oil.',
      },
    }),
    reviewStatus: 'needs_local_review',
    source: { ...SOURCE },
    note: NOTE,
  };
}

/**
 * The dish keeps its id and version as a food, so both lists can be matched by id. Names and
 * source are the same objects as the recipe's, while aliases and country codes are copied.
 */
function recipeFood(recipe: RecipeEstimate): FoodRecord {
  const { id, version, names, aliases, countryCodes, source, reviewStatus } = recipe;
  // This runs for each dish during import, so an exception in it would keep the whole module from
  // loading.
  const { nutrientsPer100g, servingGrams, allergens } = calculateRecipe(recipe, foodCatalog);
  return {
    id,
    version,
    names,
    aliases: [...aliases],
    countryCodes: [...countryCodes],
    state: 'cooked',
    nutrientsPer100g,
    portions: [
      {
        id: 'serving',
        names: { ar: 'حصة تقديرية', en: 'Estimated serving' },
        grams: servingGrams,
        approximate: true,
      },
    ],
    allergens,
    dietaryTags: [],
    source,
    estimateBasis: 'recipe_calculated',
    reviewStatus,
  };
}
