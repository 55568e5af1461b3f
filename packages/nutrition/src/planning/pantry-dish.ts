/*
 * Weighs one recipe against a request in two steps. pantryDish makes the checks that hold for
 * every size and adds up the whole recipe; pantryServing takes that result with the same kitchen,
 * scales it and checks amounts, calories and cost. Either gives a refusal as a plain string where
 * a check fails, so a caller has to tell it from the object. The first failed check names the
 * reason, so their order decides what is reported.
 */
import type { RecipeEstimate } from '../built-in/recipe-estimates';
import { type Nutrients, scaleNutrients } from '../foods/nutrients';
import { calculateRecipe } from '../recipes/calculate-recipe';
import type { PantryRefusal, PantrySuggestion } from './pantry-answer';
import {
  costOf,
  ingredientsOf,
  isAtHome,
  isEnoughAtHome,
  type Kitchen,
  type PantryIngredient,
  ROUNDING_ERROR,
} from './pantry-kitchen';
import { isPantryPlate, plateNutrients } from './pantry-plates';
import type { PantryRequest } from './pantry-request';

/** A dish that the kitchen allows, before its size is chosen. */
export type PantryDish = {
  readonly recipe: RecipeEstimate;
  /**
   * Grams for the whole recipe, with any retained oil as the last entry.
   */
  readonly ingredients: readonly PantryIngredient[];
  readonly missingFoodIds: readonly string[];
  /**
   * For all of the recipe's own servings, not for one.
   */
  readonly total: Nutrients;
};

/** The dish, or why this kitchen makes it in no size. */
export function pantryDish(recipe: RecipeEstimate, kitchen: Kitchen): PantryDish | PantryRefusal {
  const { request, foods, excluded } = kitchen;
  const { maxMinutes, availableEquipment, allergies = [], pantryOnly } = request;
  if (maxMinutes !== undefined && recipe.prepMinutes > maxMinutes) return 'preparation_time_exceeded';
  // Without a list nothing is checked, while an empty list turns down every recipe that needs
  // equipment.
  if (availableEquipment && recipe.equipment.some((id) => !availableEquipment.includes(id))) {
    return 'required_cooking_equipment_missing';
  }
  const ingredients = ingredientsOf(recipe);
  if (ingredients.some(({ foodId }) => excluded.has(foodId))) return 'excluded_ingredients';
  const used = ingredients.flatMap(({ foodId }) => foods.get(foodId) ?? []);
  // Foods without a record drop out of `used`, so a shorter list means a gap. This has to come
  // before the allergens and nutrients, which would otherwise be judged on part of the dish.
  if (used.length < ingredients.length) return 'ingredient_data_missing';
  // Only 'absent' passes; an allergen that is merely unknown refuses the dish too.
  if (used.some(({ allergens }) => allergies.some((allergen) => allergens[allergen] !== 'absent'))) {
    return 'allergen_or_unknown_allergen_information';
  }
  const missingFoodIds = ingredients
    .map(({ foodId }) => foodId)
    .filter((foodId) => !isAtHome(kitchen, foodId));
  // Otherwise missing foods are allowed, and each raises the score instead.
  if (pantryOnly && missingFoodIds.length > 0) return 'pantry_ingredients_missing';
  const total = isPantryPlate(recipe)
    ? plateNutrients(recipe, used)
    : calculateRecipe(recipe, used).total.nutrients;
  return { recipe, ingredients, missingFoodIds, total };
}

/** The dish in one size, or why not in this one. */
export function pantryServing(
  { recipe, ingredients, missingFoodIds, total }: PantryDish,
  servingMultiplier: number,
  kitchen: Kitchen,
): PantrySuggestion | PantryRefusal {
  const { servings = 1, pantryOnly, targetProteinG, maxCalories, maxBudget } = kitchen.request;
  const portions = servings * servingMultiplier;
  // For a recipe of 4 servings, 2 people at a multiplier of 1.5 make 3 portions and a factor of
  // 0.75, so 200 g become 150 g.
  const factor = portions / recipe.servings;
  const scaled = ingredients.map(({ foodId, grams }) => ({ foodId, grams: grams * factor }));
  // Food at home without a stated amount counts as enough here.
  if (pantryOnly && !isEnoughAtHome(kitchen, scaled)) return 'pantry_quantity_insufficient';

  const nutrients = scaleNutrients(total, factor);
  const { energyKcal, proteinG } = nutrients;
  // Energy must be known even without a calorie cap, protein only where there is a target for it.
  if (energyKcal === null || (proteinG === null && targetProteinG !== undefined)) {
    return 'required_nutrient_data_incomplete';
  }
  if (isAbove(energyKcal, maxCalories)) return 'calorie_cap_exceeded';

  const estimatedCost = costOf(kitchen, scaled);
  if (maxBudget !== undefined && estimatedCost === null) {
    return 'cannot_verify_budget_without_recent_complete_prices';
  }
  // An unknown cost gets here only when there is no budget, so the 0 is never held against a cap.
  if (isAbove(estimatedCost ?? 0, maxBudget)) return 'budget_cap_exceeded';

  // Falling short of the protein target refuses nothing here; it is reported and worsens the
  // score.
  const proteinShortfallG = Math.max(0, (targetProteinG ?? 0) - (proteinG ?? 0));
  return {
    recipeId: recipe.id,
    names: recipe.names,
    servingMultiplier,
    portions,
    ingredients: scaled,
    nutrients,
    score: scoreOf(recipe, nutrients, missingFoodIds.length, kitchen.request),
    estimatedCost,
    missingFoodIds,
    proteinShortfallG,
    reasons: [
      missingFoodIds.length > 0 ? 'additional_ingredients_required' : 'uses_listed_pantry',
      'calculated_recipe_estimate',
      ...(proteinShortfallG > 0 ? (['protein_target_shortfall'] as const) : []),
    ],
  };
}

const isAbove = (value: number, cap: number | undefined): boolean =>
  cap !== undefined && value > cap + ROUNDING_ERROR;

/**
 * With 30 g of protein for a target of 40, 600 kcal for 500, 30 minutes and one missing food, the
 * score is 0.5 + 0.2 + 0.125 + 0.5 = 1.325. A target that is unset or 0 adds nothing.
 */
function scoreOf(
  { prepMinutes, countryCodes }: RecipeEstimate,
  { energyKcal, proteinG }: Nutrients,
  missing: number,
  { targetProteinG, targetCalories, preferredCountries = [] }: PantryRequest,
): number {
  // One shared country is enough to avoid the penalty.
  const isForeign =
    preferredCountries.length > 0 && !preferredCountries.some((country) => countryCodes.includes(country));
  return (
    2 * distance(proteinG, targetProteinG) +
    distance(energyKcal, targetCalories) +
    prepMinutes / 240 +
    (isForeign ? 0.2 : 0) +
    0.5 * missing
  );
}

/** How far off an aim the value is, as a share of the aim. */
const distance = (value: number | null, aim: number | undefined): number =>
  aim ? Math.abs((value ?? 0) - aim) / aim : 0;
