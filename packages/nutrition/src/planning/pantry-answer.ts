import type { LocalizedText } from '@velmo/contracts';
import type { Nutrients } from '../foods/nutrients';
import type { PantryIngredient } from './pantry-kitchen';

export type PantrySuggestion = {
  readonly recipeId: string;
  readonly names: LocalizedText;
  /** Of a recipe's usual serving, for each person. */
  readonly servingMultiplier: number;
  readonly portions: number;
  /** For all portions, unrounded. */
  readonly ingredients: readonly PantryIngredient[];
  readonly nutrients: Nutrients;
  /** Lower is better. */
  readonly score: number;
  /** Null when a price is missing or old. */
  readonly estimatedCost: number | null;
  readonly missingFoodIds: readonly string[];
  readonly proteinShortfallG: number;
  readonly reasons: readonly PantryReason[];
};

export type PantryReason =
  | 'additional_ingredients_required'
  | 'uses_listed_pantry'
  | 'calculated_recipe_estimate'
  | 'protein_target_shortfall';

/** Why a dish, or one serving size of it, was turned down. */
export type PantryRefusal =
  | 'invalid_quantities_or_targets'
  | 'preparation_time_exceeded'
  | 'required_cooking_equipment_missing'
  | 'excluded_ingredients'
  | 'ingredient_data_missing'
  | 'allergen_or_unknown_allergen_information'
  | 'pantry_ingredients_missing'
  | 'pantry_quantity_insufficient'
  | 'required_nutrient_data_incomplete'
  | 'calorie_cap_exceeded'
  | 'cannot_verify_budget_without_recent_complete_prices'
  | 'budget_cap_exceeded'
  | 'protein_target_unreachable_with_available_food'
  | 'no_candidate_recipes';

export type PantryAnswer = {
  readonly suggestions: readonly PantrySuggestion[];
  readonly warnings: readonly string[];
} & (
  | { readonly status: 'feasible' }
  | { readonly status: 'no_feasible_plan'; readonly reasons: readonly PantryRefusal[] }
);
