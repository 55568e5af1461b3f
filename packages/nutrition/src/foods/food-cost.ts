import { countryInfo } from './countries';
import type { FoodRecord } from './food';
import type { FoodMeta } from './food-meta';

/** The user's own prices per 100 g, by food id. */
export type UserFoodPrices = Readonly<Record<string, number>>;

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
  const prices = food.meta?.costPer100g;
  if (!food.meta || !prices) return null;

  const price = country === 'EG' && prices.EG ? prices.EG : localPrice(prices.USD, country);
  return price === null ? null : (price * grams * eatingOutFactor(food, food.meta)) / 100;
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
