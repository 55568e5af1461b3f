import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { isRawAnimalFood } from '../foods/raw-foods';
import { upperLimit } from './reference-intakes';
import { REFERENCE_NEEDS, type ReferenceNutrient } from './reference-table';

export type BoosterOptions = {
  readonly country?: string | undefined;
  /** 0 is no limit, as is none. */
  readonly maxCostTier?: number | undefined;
  readonly limit?: number | undefined;
};

const MIN_KCAL = 10;
const USUAL_COST_TIER = 3;
const USUAL_POPULARITY = 2;
const AVAILABILITY_FACTOR: Readonly<Record<string, number>> = Object.freeze({
  everywhere: 1.2,
  supermarket: 1,
  specialty: 0.6,
  rare: 0.3,
});
const UNKNOWN_AVAILABILITY = 0.9;
const FOREIGN_FACTOR = 0.6;

/** Foods with much of a nutrient for their energy, that people can find and pay, the best first and no two alike. */
export function nutrientBoosters(
  nutrient: string,
  foods: readonly FoodRecord[],
  { country, maxCostTier, limit = 6 }: BoosterOptions = {},
): FoodRecord[] {
  const scored = foods
    .filter((food) => !maxCostTier || (food.meta?.costTier ?? USUAL_COST_TIER) <= maxCostTier)
    .filter((food) => !isRawAnimalFood(food) && !isTooMuchAtOnce(nutrient, food))
    .map((food) => ({ food, score: densityOf(nutrient, food) * practicalFactor(food, country) }))
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score);

  const taken = new Map<string, FoodRecord>();
  for (const { food } of scored) {
    if (taken.size >= limit) break;
    const kind = `${food.meta?.icon ?? ''}:${food.meta?.kind ?? ''}`;
    if (!taken.has(kind)) taken.set(kind, food);
  }
  return [...taken.values()];
}

/** Per 100 kcal. Nobody lacks sodium. */
function densityOf(nutrient: string, { micros, nutrientsPer100g }: FoodRecord): number {
  const energyKcal = nutrientsPer100g.energyKcal ?? 0;
  if (nutrient === 'sodiumMg' || energyKcal < MIN_KCAL) return 0;
  return ((micros?.[nutrient] ?? 0) / energyKcal) * 100;
}

function practicalFactor({ meta, countryCodes }: FoodRecord, country: string | undefined): number {
  const availability = country === undefined ? undefined : meta?.availability?.[country];
  const isForeign = country !== undefined && countryCodes.length > 0 && !countryCodes.includes(country);
  return (
    (AVAILABILITY_FACTOR[availability ?? ''] ?? UNKNOWN_AVAILABILITY) *
    (isForeign ? FOREIGN_FACTOR : 1) *
    (1.25 - 0.1 * (meta?.costTier ?? USUAL_COST_TIER)) *
    (0.8 + 0.1 * (meta?.popular ?? USUAL_POPULARITY))
  );
}

/**
 * One serving of liver has three times the vitamin A that is safe in a day, which harms an unborn child, and a few
 * Brazil nuts too much selenium: no remedy for a low week.
 */
function isTooMuchAtOnce(nutrient: string, food: FoodRecord): boolean {
  if (!isReferenceNutrient(nutrient)) return false;
  const { ul = Number.POSITIVE_INFINITY, ulSource } = upperLimit(nutrient, '19-30');
  const servingAmount = ((food.micros?.[nutrient] ?? 0) * defaultServingGrams(food)) / 100;
  return ulSource !== 'supplements' && servingAmount > ul;
}

const isReferenceNutrient = (nutrient: string): nutrient is ReferenceNutrient =>
  Object.hasOwn(REFERENCE_NEEDS, nutrient);
