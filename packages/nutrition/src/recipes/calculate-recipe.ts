/*
 * Works out what a cooked dish holds from the weights that went in and the weight that came out.
 * The retained oil becomes one more ingredient; then each ingredient is matched to a food and
 * turned into a snapshot for its grams. The snapshots are summed, and the sums divided by yield
 * and servings in a helper that the recipes of users share. A recipe that breaks a rule throws, so
 * there is no partial result.
 */
import { mergeAllergens } from '../foods/allergens';
import type { Allergens, FoodRecord, FoodState } from '../foods/food';
import { mapNutrients, type Nutrients, requireFinite, scaleNutrients } from '../foods/nutrients';
import { createMealComponent, type MealComponent } from '../meals/meal-component';
import { resolveQuantity } from '../meals/quantity';
import { aggregateNutrients, type NutrientTotals } from '../meals/totals';

export type RecipeDefinition = {
  readonly id: string;
  /** The weight of the finished dish: water comes and goes in cooking. */
  readonly cookedYieldG: number;
  /**
   * Need not be whole, but must be finite and above zero, as nutrients and weight are divided by
   * it.
   */
  readonly servings: number;
  readonly ingredients: readonly RecipeIngredient[];
  readonly retainedOil?: RetainedOil;
};

export type RecipeIngredient = {
  readonly foodId: string;
  /** Any version will do when absent. */
  readonly foodVersion?: string;
  readonly grams: number;
  /**
   * Absent, no state is compared. It guards against a mix-up such as cooked grams counted with the
   * values of dry rice, which has far more energy per gram.
   */
  readonly expectedState?: FoodState;
  /** The share of the nutrients that survives cooking, 0 to 1. */
  readonly retentionFactor?: number;
};

/** Cooking oil, of which only what stays in the food is eaten. */
export type RetainedOil = {
  readonly foodId: string;
  /**
   * Sets the upper limit for the retained grams and goes no further into the calculation.
   */
  readonly pouredGrams: number;
  readonly retainedGrams: number;
  /** How the retained grams were judged. */
  readonly assumption: string;
};

export type RecipeCalculation = {
  readonly recipeId: string;
  readonly total: NutrientTotals;
  readonly nutrientsPer100g: Nutrients;
  readonly nutrientsPerServing: Nutrients;
  readonly cookedYieldG: number;
  readonly servingGrams: number;
  readonly allergens: Allergens;
  /** In the order of the recipe, the retained oil last. */
  readonly ingredientSnapshots: readonly MealComponent[];
};

export function calculateRecipe(recipe: RecipeDefinition, foods: readonly FoodRecord[]): RecipeCalculation {
  const { id, cookedYieldG, servings } = recipe;
  // Both are divisors further down, where a zero would give Infinity or NaN instead of an error.
  requireFinite(cookedYieldG, 'cooked yield', true);
  requireFinite(servings, 'servings', true);
  // The oil is checked while this list is being built, so a bad oil is reported before an unknown
  // ingredient. Each food stays beside its snapshot because allergens are merged from the foods
  // and nutrients summed from the snapshots.
  const used = [...recipe.ingredients, ...oilIngredients(recipe)].map((ingredient) => {
    const food = findFood(ingredient, foods);
    return { food, snapshot: ingredientSnapshot(ingredient, food) };
  });
  const total = aggregateNutrients(used.map(({ snapshot }) => snapshot.nutrientSnapshot));
  return {
    recipeId: id,
    total,
    ...dishNutrients(total.nutrients, recipe),
    cookedYieldG,
    servingGrams: cookedYieldG / servings,
    allergens: mergeAllergens(used.map(({ food }) => food)),
    ingredientSnapshots: used.map(({ snapshot }) => snapshot),
  };
}

/** What all ingredients hold together, for 100 g of the finished dish and for a serving. */
export const dishNutrients = (
  total: Nutrients,
  { cookedYieldG, servings }: Pick<RecipeDefinition, 'cookedYieldG' | 'servings'>,
) => ({
  nutrientsPer100g: mapNutrients(total, (value) => (value * 100) / cookedYieldG),
  nutrientsPerServing: mapNutrients(total, (value) => value / servings),
});

/**
 * Returns one ingredient or none. It carries no version, state or retention factor, so the first
 * food with this id is taken and its nutrients count in full.
 */
function oilIngredients({ ingredients, retainedOil }: RecipeDefinition): RecipeIngredient[] {
  if (!retainedOil) return [];
  const { foodId, pouredGrams, retainedGrams, assumption } = retainedOil;
  requireFinite(pouredGrams, 'poured oil');
  requireFinite(retainedGrams, 'retained oil');
  // Equal weights pass: 10 g retained of 10 g poured is fine, 12 g of 10 g is not.
  if (retainedGrams > pouredGrams || !assumption) throw new Error('Oil retention needs a valid assumption');
  // Only the id is compared, so another version of the same food is refused too, even when no oil
  // is retained.
  if (ingredients.some((ingredient) => ingredient.foodId === foodId)) {
    throw new Error('Oil cannot be counted in both ingredients and retained oil');
  }
  // Zero is a valid answer but not a valid quantity, so the oil is left out and brings neither
  // nutrients nor allergens.
  return retainedGrams > 0 ? [{ foodId, grams: retainedGrams }] : [];
}

function findFood(
  { foodId, foodVersion, expectedState }: RecipeIngredient,
  foods: readonly FoodRecord[],
): FoodRecord {
  // Without a version the first record with the id wins, so the order of the foods matters.
  const food = foods.find(
    ({ id, version }) => id === foodId && (foodVersion === undefined || version === foodVersion),
  );
  if (!food) throw new Error(`Unknown food/version: ${foodId}`);
  // The state takes no part in the search: a mismatch in the first match throws, and later records
  // are not tried.
  if (expectedState && expectedState !== food.state) {
    throw new Error(`Raw/cooked state mismatch: ${food.id}`);
  }
  return food;
}

/** Only the six main nutrients are reduced by what cooking destroys. */
function ingredientSnapshot({ grams, retentionFactor }: RecipeIngredient, food: FoodRecord): MealComponent {
  const component = createMealComponent(food, resolveQuantity(food, { value: grams }));
  // Compared with undefined because 0 is a factor too, one that leaves nothing of these nutrients.
  if (retentionFactor === undefined) return component;
  if (retentionFactor > 1) throw new Error('Retention factor must be at most 1');
  // The lower limit is left to the scaling, which refuses a negative factor.
  return { ...component, nutrientSnapshot: scaleNutrients(component.nutrientSnapshot, retentionFactor) };
}
