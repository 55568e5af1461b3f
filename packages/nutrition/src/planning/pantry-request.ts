import type { Allergen } from '@velmo/contracts';

/** What is at home, and what the meal should meet. */
export type PantryRequest = {
  /** The grams are what is there; unknown when absent. */
  readonly pantry: readonly { readonly foodId: string; readonly grams?: number }[];
  /** Suggest only what the pantry and the staples can make. */
  readonly pantryOnly?: boolean;
  /** People to cook for; 1 when absent. */
  readonly servings?: number;
  readonly maxMinutes?: number;
  readonly maxCalories?: number;
  readonly targetCalories?: number;
  readonly targetProteinG?: number;
  /** In the currency of the prices. */
  readonly maxBudget?: number;
  /** Any equipment will do when absent. */
  readonly availableEquipment?: readonly string[];
  readonly excludedFoodIds?: readonly string[];
  readonly allergies?: readonly Allergen[];
  readonly preferredCountries?: readonly string[];
  readonly prices?: readonly PantryPrice[];
  /** Only prices in this currency count. */
  readonly currency?: string;
  /** A meal short of the protein aim is no answer. */
  readonly strictProtein?: boolean;
  /** Tells which prices are too old. */
  readonly now?: string;
};

export type PantryPrice = {
  readonly foodId: string;
  readonly currency: string;
  readonly pricePer100g: number;
  readonly observedAt: string;
};

/** Foods that every kitchen has; they never count as missing. */
export const PANTRY_STAPLE_IDS: readonly string[] = Object.freeze(['olive-oil', 'salt', 'water']);

export function isSoundRequest({ pantry, ...request }: PantryRequest): boolean {
  const { servings, maxMinutes, maxCalories, targetCalories, targetProteinG, maxBudget } = request;
  const amounts = [servings, maxMinutes, maxCalories, targetCalories, targetProteinG, maxBudget];
  return servings !== 0 && [...amounts, ...pantry.map(({ grams }) => grams)].every(isAmount);
}

const isAmount = (value: number | undefined): boolean =>
  value === undefined || (Number.isFinite(value) && value >= 0);
