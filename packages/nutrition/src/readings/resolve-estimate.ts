import type { MealEstimate, MealEstimateItem, PhotoPreparation } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { searchFoodsV2 } from '../search/search-foods-v2';
import { sanitizeEstimate } from './meal-estimate';
import type { ResolvedEstimateItem } from './resolved-estimate';

/** A ranked search, best hits first. */
export type FoodSearch = (
  query: string,
  pool: readonly FoodRecord[],
  options: { readonly limit: number; readonly country?: string },
) => readonly { readonly food: FoodRecord }[];

export type ResolveOptions = {
  /** The user's country. */
  readonly country?: string;
  /** Searched only when none of the foods fits. */
  readonly fallback?: readonly FoodRecord[];
};

const HITS_PER_QUERY = 6;
const ENOUGH_CANDIDATES = 8;
const MAX_ALTERNATIVES = 5;

/** What a food's name says of its preparation. */
const PREPARATION_WORDS: Readonly<Record<PhotoPreparation, string>> = {
  raw: 'raw',
  boiled: 'boiled',
  grilled: 'grilled',
  fried: 'fried',
  deep_fried: 'fried',
  baked: 'baked',
  stewed: 'stew',
  sauteed: 'sauteed',
  mixed: '',
  unknown: '',
};

/** Finds for each item of an estimate the known food that it most likely is. */
export const resolveMealEstimate = (
  estimate: MealEstimate,
  foods: readonly FoodRecord[],
  options?: ResolveOptions,
): ResolvedEstimateItem[] => resolveEstimateWith(searchFoodsV2, estimate, foods, options);

/** The same with any search. */
export function resolveEstimateWith(
  search: FoodSearch,
  estimate: MealEstimate,
  foods: readonly FoodRecord[],
  options: ResolveOptions = {},
): ResolvedEstimateItem[] {
  return sanitizeEstimate(estimate).items.map((item, index) => {
    const candidates = candidatesFor(search, item, foods, options);
    const match = candidates.find((food) => fits(food, item));
    return {
      key: `item-${index}`,
      nameEn: item.nameEn,
      nameAr: item.nameAr,
      grams: Math.round(item.grams),
      range: [Math.round(item.gramsLow), Math.round(item.gramsHigh)],
      preparation: item.preparation,
      confidence: item.confidence,
      foodId: match?.id ?? null,
      source: match ? 'database' : 'estimate',
      estimatePer100: item.per100,
      alternatives: candidates.flatMap(({ id }) => (id === match?.id ? [] : [id])).slice(0, MAX_ALTERNATIVES),
    };
  });
}

/** Each food once, in the order in which the queries find it. */
function candidatesFor(
  search: FoodSearch,
  item: MealEstimateItem,
  foods: readonly FoodRecord[],
  { country, fallback = [] }: ResolveOptions,
): FoodRecord[] {
  const found = new Map<string, FoodRecord>();
  const collect = (query: string, pool: readonly FoodRecord[], options: { readonly country?: string }) => {
    for (const { food } of search(query, pool, { limit: HITS_PER_QUERY, ...options })) {
      if (!found.has(food.id)) found.set(food.id, food);
    }
  };
  const prepared = (name: string) => `${name} ${PREPARATION_WORDS[item.preparation]}`.trim();

  for (const query of [prepared(item.matchName), item.matchName, item.nameAr, item.nameEn]) {
    collect(query, foods, country === undefined ? {} : { country });
    if (found.size >= ENOUGH_CANDIDATES) break;
  }
  const hasMatch = [...found.values()].some((food) => fits(food, item));
  if (!hasMatch && fallback.length > 0) collect(prepared(item.nameEn), fallback, {});
  return [...found.values()];
}

/** Whether a food's energy is near enough to the estimated one. */
function fits({ nutrientsPer100g }: FoodRecord, { per100 }: MealEstimateItem): boolean {
  const { energyKcal } = nutrientsPer100g;
  if (energyKcal === null) return false;
  if (per100.kcal < 15) return energyKcal < 40;
  const ratio = energyKcal / per100.kcal;
  return ratio >= 0.6 && ratio <= 1.6;
}
