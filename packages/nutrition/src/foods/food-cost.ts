import { countryInfo } from './countries';
import type { FoodRecord } from './food';
import type { FoodMeta } from './food-meta';

/** The user's own prices per 100 g, by food id. */
export type UserFoodPrices = Readonly<Record<string, number>>;

type Prices = { readonly EG?: number; readonly USD?: number };

/** Prices per 100 g of what has none of its own, from the cheapest tier to the dearest. */
const TIER_PRICES: readonly Prices[] = [
  { EG: 1.5, USD: 0.15 },
  { EG: 3.5, USD: 0.3 },
  { EG: 7, USD: 0.6 },
  { EG: 14, USD: 1.2 },
  { EG: 28, USD: 2.5 },
];
/** Energy of a food that costs what its tier says; denser food costs more. */
const USUAL_KCAL = 200;
const UNKNOWN_KCAL = 100;

const EATING_OUT_FACTOR = 2.5;

/** What so many edible grams cost in the country's currency, or null where nobody can tell. */
export function foodCost(
  food: FoodRecord,
  grams: number,
  country: string,
  userPrices?: UserFoodPrices,
): number | null {
  const ownPrice = userPrices?.[food.id];
  if (ownPrice !== undefined) return (ownPrice * grams) / 100;
  if (!food.meta) return null;

  const prices = food.meta.costPer100g ?? estimatedPrices(food, food.meta);
  const price = country === 'EG' && prices.EG ? prices.EG : localPrice(prices.USD, country);
  return price === null ? null : (price * grams * eatingOutFactor(food, food.meta)) / 100;
}

function estimatedPrices(food: FoodRecord, { costTier }: FoodMeta): Prices {
  const factor = Math.min(
    1.6,
    Math.max(0.35, (food.nutrientsPer100g.energyKcal ?? UNKNOWN_KCAL) / USUAL_KCAL),
  );
  const { EG = 0, USD = 0 } = TIER_PRICES[costTier - 1] ?? {};
  return { EG: EG * factor, USD: USD * factor };
}

function localPrice(dollars: number | undefined, country: string): number | null {
  const info = countryInfo[country];
  return dollars && info ? dollars * info.usdRate * info.foodPriceIndexVsUs : null;
}

/** Prices are those of the ingredients; who eats out pays for the cook too. */
function eatingOutFactor({ dietaryTags }: FoodRecord, { kind, group }: FoodMeta): number {
  if (kind !== 'dish' || dietaryTags.includes('home_cooked')) return 1;
  const isEatenOut =
    dietaryTags.includes('street_food') || dietaryTags.includes('restaurant') || group === 'fast_food';
  return isEatenOut ? EATING_OUT_FACTOR : 1;
}
