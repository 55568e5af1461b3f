import { aminoKeys, documentNutrientKeys } from '../foods/food-documents';
import { digestibleShare } from './digestibility';
import type { Recipe, UsdaFood } from './tables';
import type { UsdaFoodOf } from './usda-foods';

export type FoodValues = {
  /** Per 100 g, by `documentNutrientKeys`. */
  readonly v: readonly (number | null)[];
  /** Digestible grams per 100 g, by `aminoKeys`. */
  readonly aa?: readonly number[];
};

/**
 * How much of a recipe may have no value for a nutrient: a spice whose vitamin D nobody measured doesn't make that of
 * the dish unknown, flour would.
 */
const UNKNOWN_SHARE = 0.05;
const PROTEIN = documentNutrientKeys.indexOf('proteinG');
const WATER = /^(?:Water|Beverages, water)\b/;

export function valuesOfFood(food: UsdaFood): FoodValues {
  const share = digestibleShare(food);
  return { v: food.v, ...(food.aa && { aa: food.aa.map((grams) => grams * share) }) };
}

/** The values of 100 g of a finished dish, from its ingredients and its weight. */
export function valuesOfRecipe({ items, yieldG }: Recipe, foodOf: UsdaFoodOf): FoodValues {
  const parts = items.map(([id, grams]) => ({ food: foodOf(id), grams }));
  const solid = parts.filter(({ food }) => !WATER.test(food.name));
  const v = documentNutrientKeys.map((_, at) =>
    share(
      solid.map(({ food, grams }) => ({ weight: grams, amount: amountIn(grams, food.v[at]) })),
      yieldG,
    ),
  );
  const proteins = solid.map(({ food, grams }) => ({
    food,
    grams,
    proteinG: (grams * (food.v[PROTEIN] ?? 0)) / 100,
  }));
  const aa = aminoKeys.map((_, at) =>
    share(
      proteins.map(({ food, grams, proteinG }) => ({
        weight: proteinG,
        amount: amountIn(grams * digestibleShare(food), food.aa?.[at]),
      })),
      yieldG,
    ),
  );
  const known = aa.filter((grams) => grams !== null);
  return { v, ...(known.length === aminoKeys.length && { aa: known }) };
}

function amountIn(grams: number, per100g: number | null | undefined): number | null {
  return typeof per100g === 'number' ? (grams * per100g) / 100 : null;
}

type Part = { readonly weight: number; readonly amount: number | null };

/** The sum of the amounts in 100 g of the dish, or null when too much of it is unknown. */
function share(parts: readonly Part[], yieldG: number): number | null {
  const total = parts.reduce((sum, { weight }) => sum + weight, 0);
  const unknown = parts.reduce((sum, { weight, amount }) => sum + (amount === null ? weight : 0), 0);
  if (unknown > total * UNKNOWN_SHARE) return null;
  return (parts.reduce((sum, { amount }) => sum + (amount ?? 0), 0) * 100) / yieldG;
}
