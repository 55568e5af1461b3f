import { countryInfo } from './countries';
import type { FoodRecord } from './food';
import { isSoldReady } from './food-kinds';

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
  return price === null ? null : (price * grams * eatingOutFactor(food)) / 100;
}

function localPrice(dollars: number | undefined, country: string): number | null {
  const info = countryInfo[country];
  return dollars && info ? dollars * info.usdRate * info.foodPriceIndexVsUs : null;
}

/** Prices are those of the ingredients; who eats out pays for the cook too. */
const eatingOutFactor = (food: FoodRecord): number =>
  isSoldReady(food) && !food.dietaryTags.includes('home_cooked') ? EATING_OUT_FACTOR : 1;
