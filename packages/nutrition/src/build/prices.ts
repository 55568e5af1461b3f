/*
 * Gives the price of 100 g of a food or dish. Maps are filled once from the price tables; the
 * returned function then tries a food's own price, then a dish's, and last works one out from the
 * recipe's USDA ingredients.
 */
import { roundedTo } from './rounding';
import type { FoodTables, PriceRow, Recipe } from './tables';

type Price = { readonly EG: number; readonly USD: number };

/** What 100 g of a food cost, by its id and, for a dish, its recipe. */
export type PriceOf = (id: string, recipe?: Recipe) => Price | undefined;

export function foodPricesOf({ foods, prices }: Pick<FoodTables, 'foods' | 'prices'>): PriceOf {
  const byFood = pricesByKey(prices.foods);
  const byDish = pricesByKey(prices.dishes);
  const byUsdaFood = pricesByKey(prices.usda);
  for (const { i, f } of foods) {
    const price = byFood.get(i);
    // A price listed under USDA foods wins over that of a curated food with the same f, and among
    // such foods the first priced one wins.
    if (f !== undefined && price && !byUsdaFood.has(f)) byUsdaFood.set(f, price);
  }
  // A listed price ends the search, so an ingredient without a price only throws when the dish
  // itself has none.
  return (id, recipe) => byFood.get(id) ?? byDish.get(id) ?? (recipe && recipePrice(id, recipe, byUsdaFood));
}

function recipePrice(
  dish: string,
  { items, yieldG }: Recipe,
  prices: ReadonlyMap<string | number, Price>,
): Price {
  const total = { EG: 0, USD: 0 };
  for (const [id, grams] of items) {
    const price = prices.get(id);
    if (!price)
      throw new Error(`No price for USDA food ${id} in ${dish}: add it to "usda" in data/prices.json`);
    total.EG += price.EG * grams;
    total.USD += price.USD * grams;
  }
  // Prices are per 100 g going in and coming out, so the hundreds cancel: 200 g at 10 pounds in a
  // dish of 400 g gives 2000 / 400 = 5.
  return { EG: roundedTo(2, total.EG / yieldG), USD: roundedTo(3, total.USD / yieldG) };
}

function pricesByKey(rows: readonly PriceRow[]): Map<string | number, Price> {
  return new Map(rows.map(([key, EG, USD]) => [key, { EG, USD }]));
}
