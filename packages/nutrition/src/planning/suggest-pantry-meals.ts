/*
 * Gathers recipes and plates of ready foods, tries each in its sizes and returns the best few. A
 * candidate is judged first as a dish, then as a serving of each size, and either step answers
 * with a refusal code, a string, when it fails. The refusals are reported only when no serving is
 * feasible.
 */
import { localeOrder } from '@velmo/contracts';
import { foodCatalog } from '../built-in/base-foods';
import { type RecipeEstimate, recipeCatalog } from '../built-in/recipe-estimates';
import type { FoodRecord } from '../foods/food';
import { firstBy } from './first-by';
import type { PantryAnswer, PantryRefusal, PantrySuggestion } from './pantry-answer';
import { pantryDish, pantryServing } from './pantry-dish';
import { kitchenOf, needsUnweighed, ROUNDING_ERROR } from './pantry-kitchen';
import { createPantryPlates, isPantryPlate } from './pantry-plates';
import { isSoundRequest, type PantryRequest } from './pantry-request';

const RECIPE_SIZES: readonly number[] = [0.5, 0.75, 1, 1.25, 1.5, 2];
const PLATE_SIZES: readonly number[] = [1];
const MAX_SUGGESTIONS = 5;

const REVIEW_WARNING =
  'Recipe estimates and household portions require local review. Ingredient allergen data does not certify cross-contact.';
const UNWEIGHED_WARNING =
  'Some pantry quantities are unspecified; assumed available quantities must be confirmed.';

/** Up to five meals from what is at home, the best first, or why there are none. */
export function suggestPantryMeals(
  request: PantryRequest,
  foods: readonly FoodRecord[] = foodCatalog,
  recipes: readonly RecipeEstimate[] = recipeCatalog,
): PantryAnswer {
  if (!isSoundRequest(request)) {
    return noPlan([], ['invalid_quantities_or_targets'], [REVIEW_WARNING]);
  }
  const kitchen = kitchenOf(request, foods);
  const refusals = new Set<PantryRefusal>();
  const warnings = new Set([REVIEW_WARNING]);
  const feasible: PantrySuggestion[] = [];
  // Servings that fail only by their protein, kept to be shown when nothing is feasible.
  const short: PantrySuggestion[] = [];

  for (const recipe of [...recipes, ...createPantryPlates(request, kitchen.foods)]) {
    const dish = pantryDish(recipe, kitchen);
    if (typeof dish === 'string') {
      refusals.add(dish);
      continue;
    }
    const isUnweighed = request.pantryOnly && needsUnweighed(kitchen, dish.ingredients);
    // Plates of the same foods already come as separate candidates in several amounts, so scaling
    // them would repeat these.
    for (const size of isPantryPlate(recipe) ? PLATE_SIZES : RECIPE_SIZES) {
      const serving = pantryServing(dish, size, kitchen);
      // A size that the known grams already rule out assumes nothing about the unknown ones.
      if (isUnweighed && serving !== 'pantry_quantity_insufficient') warnings.add(UNWEIGHED_WARNING);
      if (typeof serving === 'string') {
        refusals.add(serving);
      } else if (request.strictProtein && serving.proteinShortfallG > ROUNDING_ERROR) {
        refusals.add('protein_target_unreachable_with_available_food');
        short.push(serving);
      } else {
        feasible.push(serving);
      }
    }
  }
  if (feasible.length > 0) {
    return { status: 'feasible', suggestions: uniqueBest(feasible), warnings: [...warnings] };
  }
  // Each candidate leaves a refusal or a feasible serving, so an empty set means that there was no
  // candidate.
  if (refusals.size === 0) refusals.add('no_candidate_recipes');
  return noPlan(uniqueBest(short), [...refusals], [...warnings]);
}

const noPlan = (
  suggestions: readonly PantrySuggestion[],
  reasons: readonly PantryRefusal[],
  warnings: readonly string[],
): PantryAnswer => ({ status: 'no_feasible_plan', suggestions, reasons, warnings });

/** The best size of each dish, the best dishes first. Other amounts of the same foods only fill up the list. */
function uniqueBest(suggestions: readonly PantrySuggestion[]): PantrySuggestion[] {
  // Sorted before grouping, so that the size kept for a recipe is its best; on a copy, as sort
  // works in place.
  const dishes = [...firstBy([...suggestions].sort(byScore), ({ recipeId }) => recipeId).values()];
  const different = firstBy(dishes, ({ ingredients }) => ingredients.map(({ foodId }) => foodId).join('+'));
  // The set keeps insertion order: from eggs 100 g, eggs 50 g and beans, by score, come eggs 100
  // g, beans, eggs 50 g. Sorting again after the cut puts the fillers back where their score
  // belongs.
  return [...new Set([...different.values(), ...dishes])].slice(0, MAX_SUGGESTIONS).sort(byScore);
}

/**
 * The id settles ties, so the order does not depend on that of the recipes.
 */
const byScore = (one: PantrySuggestion, other: PantrySuggestion): number =>
  one.score - other.score || localeOrder(one.recipeId, other.recipeId);
