import type { RecipeEstimate } from '../built-in/recipe-estimates';
import type { FoodRecord } from '../foods/food';
import { firstBy } from './first-by';
import { PANTRY_STAPLE_IDS, type PantryPrice, type PantryRequest } from './pantry-request';

/** A food with the grams that a dish takes of it. */
export type PantryIngredient = { readonly foodId: string; readonly grams: number };

/** A request with its lists ready to look things up in, since it is asked about some two thousand dishes. */
export type Kitchen = {
  readonly request: PantryRequest;
  readonly foods: ReadonlyMap<string, FoodRecord>;
  /** By the foods at home; undefined where nobody said how much there is. */
  readonly gramsAtHome: ReadonlyMap<string, number | undefined>;
  readonly excluded: ReadonlySet<string>;
  /** What 100 g cost, by the foods whose price is known and recent. */
  readonly prices: ReadonlyMap<string, number>;
};

const MAX_PRICE_AGE_MS = 2_592_000_000;
/** Sums of decimals miss their value by less. */
export const ROUNDING_ERROR = 1e-9;

const staples: ReadonlySet<string> = new Set(PANTRY_STAPLE_IDS);

export function kitchenOf(request: PantryRequest, foods: readonly FoodRecord[]): Kitchen {
  return {
    request,
    foods: firstBy(foods, ({ id }) => id),
    gramsAtHome: new Map(request.pantry.map(({ foodId, grams }) => [foodId, grams])),
    excluded: new Set(request.excludedFoodIds),
    prices: usablePrices(request),
  };
}

/** All that goes into a dish, the oil last. */
export function ingredientsOf({ ingredients, retainedOil }: RecipeEstimate): readonly PantryIngredient[] {
  if (!retainedOil || retainedOil.retainedGrams <= 0) return ingredients;
  return [...ingredients, { foodId: retainedOil.foodId, grams: retainedOil.retainedGrams }];
}

export const isAtHome = ({ gramsAtHome }: Kitchen, foodId: string): boolean =>
  gramsAtHome.has(foodId) || staples.has(foodId);

/** Whether the dish rests on food of which nobody said how much there is. */
export const needsUnweighed = ({ gramsAtHome }: Kitchen, ingredients: readonly PantryIngredient[]): boolean =>
  ingredients.some(({ foodId }) => gramsAtHome.get(foodId) === undefined && !staples.has(foodId));

export function isEnoughAtHome({ gramsAtHome }: Kitchen, ingredients: readonly PantryIngredient[]): boolean {
  return ingredients.every(({ foodId }) => {
    const available = gramsAtHome.get(foodId);
    if (available === undefined) return true;
    const needed = ingredients.reduce((sum, other) => sum + (other.foodId === foodId ? other.grams : 0), 0);
    return needed <= available + ROUNDING_ERROR;
  });
}

/** Null when one of the ingredients has no usable price. */
export function costOf({ prices }: Kitchen, ingredients: readonly PantryIngredient[]): number | null {
  let cost = 0;
  for (const { foodId, grams } of ingredients) {
    const price = prices.get(foodId);
    if (price === undefined) return null;
    cost += (grams / 100) * price;
  }
  return cost;
}

/** The first price of a food decides, also when it is of no use. */
function usablePrices({ prices = [], currency, now }: PantryRequest): Map<string, number> {
  const inCurrency = prices.filter((price) => currency === undefined || price.currency === currency);
  const usable = [...firstBy(inCurrency, ({ foodId }) => foodId).values()].filter(
    (price) => Number.isFinite(price.pricePer100g) && price.pricePer100g >= 0 && !isStale(price, now),
  );
  return new Map(usable.map(({ foodId, pricePer100g }) => [foodId, pricePer100g]));
}

function isStale({ observedAt }: PantryPrice, now: string | undefined): boolean {
  if (now === undefined) return false;
  const observedMs = Date.parse(observedAt);
  return Number.isNaN(observedMs) || Date.parse(now) - observedMs > MAX_PRICE_AGE_MS;
}
