import { localeOrder } from '@velmo/contracts';
import { canonicalBarcode } from '../barcodes/barcode';
import { searchableFoods } from '../built-in/searchable-foods';
import type { FoodRecord, FoodState } from '../foods/food';
import { normalizeFoodSearch } from './normalize-food-search';
import { searchTexts } from './search-text';

export type FoodSearchOptions = {
  /** The foods that the app always knows, when absent. */
  readonly foods?: readonly FoodRecord[];
  readonly state?: FoodState;
  /** Foods of this country go first. */
  readonly country?: string;
  readonly limit?: number;
};

const WHOLE_NAME_SCORE = 100;
const PART_SCORE = 10;
const COUNTRY_SCORE = 5;

/** The foods whose names hold every typed word, for a short list. `searchFoodsV2` serves long ones. */
export function searchFoods(
  query: string,
  { foods = searchableFoods, state, country, limit = 30 }: FoodSearchOptions = {},
): FoodRecord[] {
  const folded = normalizeFoodSearch(query);
  const words = folded.split(' ');
  const texts = searchTexts(foods);

  const hits = foods.flatMap((food, place) => {
    if (state && food.state !== state) return [];
    const text = texts[place] ?? '';
    if (!words.every((word) => text.includes(word))) return [];
    const isLocal = country !== undefined && food.countryCodes.includes(country);
    const score =
      (text.includes(`|${folded}|`) ? WHOLE_NAME_SCORE : PART_SCORE) + (isLocal ? COUNTRY_SCORE : 0);
    return { food, score };
  });
  hits.sort((one, other) => other.score - one.score || localeOrder(one.food.id, other.food.id));
  return hits.slice(0, limit).map(({ food }) => food);
}

/** The food with this barcode. `barcodeType` is what the scanner calls the code. */
export function lookupBarcode(
  code: string,
  foods: readonly FoodRecord[] = searchableFoods,
  barcodeType?: string,
): FoodRecord | null {
  const wanted = canonicalBarcode(code, barcodeType);
  if (wanted === null) return null;
  return foods.find(({ barcode }) => barcode && canonicalBarcode(barcode) === wanted) ?? null;
}

/** One of the foods that the app always knows. */
export const getFood = (id: string): FoodRecord | undefined => searchableFoods.find((food) => food.id === id);
