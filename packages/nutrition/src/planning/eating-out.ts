import type { LocalizedText } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { isSoldReady } from '../foods/food-kinds';
import { searchFoodsV2 } from '../search/search-foods-v2';
import { BIG_DISH, fitsTheDay, graded, highProtein } from './eating-out-texts';
import { type GradeLetter, gradeFood, gradeRank } from './food-grade';

/** A dish of a restaurant or the street, and how it fits what is left of the day. */
export type RestaurantPick = {
  readonly food: FoodRecord;
  /** One serving; the two values below are its own, as whole numbers. */
  readonly grams: number;
  readonly kcal: number;
  readonly proteinG: number;
  readonly grade: GradeLetter | null;
  /** Higher is better. */
  readonly score: number;
  readonly reasons: readonly LocalizedText[];
  /** Too big for the day, though half of it fits. */
  readonly shareHalf: boolean;
};

export type RestaurantRequest = {
  /** The same list for each query: it is indexed on the first. */
  readonly foods: readonly FoodRecord[];
  readonly remainingKcal: number;
  readonly remainingProteinG: number;
  readonly query?: string | undefined;
  readonly cuisine?: string | undefined;
  readonly country?: string | undefined;
  readonly exclude?: ((food: FoodRecord) => boolean) | undefined;
  readonly limit?: number | undefined;
};

const EATING_OUT_GROUPS: ReadonlySet<string> = new Set([
  'street_food',
  'fast_food',
  'sandwich',
  'main',
  'salad',
  'soup',
  'rice_grain',
  'pasta_noodle',
  'stew',
  'breakfast',
  'side',
]);

/** Whoever goes out eats something, however little is left. */
const MIN_BUDGET_KCAL = 150;
const HIGH_PROTEIN_G = 25;
/** A dish of the user's own country weighs as much as so many of others. */
const HOME_WEIGHT = 100;
const MOST_HOMES = 3;

/** The dishes that suit the rest of the day best, and what was typed. */
export function restaurantPicks(request: RestaurantRequest): RestaurantPick[] {
  const { foods, query = '', country, cuisine, exclude, limit = 12 } = request;
  const filter = (food: FoodRecord) =>
    isEatingOut(food) && (cuisine === undefined || food.meta?.cuisine === cuisine) && !exclude?.(food);
  const found =
    query.trim() === ''
      ? foods.filter(filter).map((food) => ({ food, score: 0 }))
      : searchFoodsV2(query, foods, { filter, ...(country && { country }) });
  return found
    .map(({ food, score }) => ({ pick: pickOf(food, request), named: score }))
    .sort(
      (one, other) =>
        other.pick.score + other.named - one.pick.score - one.named || one.pick.kcal - other.pick.kcal,
    )
    .slice(0, limit)
    .map(({ pick }) => pick);
}

/** What is told of each dish that fits the rest of the day. */
export const fittingReason = (remainingKcal: number): LocalizedText =>
  fitsTheDay(Math.round(budgetOf(remainingKcal)));

const budgetOf = (remainingKcal: number) => Math.max(MIN_BUDGET_KCAL, remainingKcal);

/** The cuisines that one can go out for, those with the most dishes first. */
export function restaurantCuisines(foods: readonly FoodRecord[], country?: string): string[] {
  const weights = new Map<string, number>();
  for (const food of foods) {
    const cuisine = food.meta?.cuisine;
    if (!cuisine || !isEatingOut(food)) continue;
    // A dish names where it is from first, and then who knows it too.
    const isHome = country !== undefined && food.countryCodes.slice(0, MOST_HOMES).includes(country);
    weights.set(cuisine, (weights.get(cuisine) ?? 0) + (isHome ? HOME_WEIGHT : 1));
  }
  return [...weights].sort(([, one], [, other]) => other - one).map(([cuisine]) => cuisine);
}

const isEatingOut = (food: FoodRecord): boolean =>
  isSoldReady(food) && EATING_OUT_GROUPS.has(food.meta?.group ?? '');

/** Whoever eats out is told to choose what is grilled instead. */
const FRIED_PENALTY = 0.4;
const isFried = ({ dietaryTags }: FoodRecord): boolean => dietaryTags.includes('fried');

function pickOf(food: FoodRecord, { remainingKcal, remainingProteinG }: RestaurantRequest): RestaurantPick {
  const grams = defaultServingGrams(food);
  const kcal = ((food.nutrientsPer100g.energyKcal ?? 0) * grams) / 100;
  const proteinG = ((food.nutrientsPer100g.proteinG ?? 0) * grams) / 100;
  const { grade } = gradeFood(food);

  const budgetKcal = budgetOf(remainingKcal);
  const over = Math.max(0, kcal - budgetKcal) / budgetKcal;
  const shareHalf = kcal > 1.15 * budgetKcal && kcal / 2 <= budgetKcal;
  const proteinFit = Math.min(1, proteinG / Math.max(20, 0.4 * remainingProteinG));
  const gradeBonus = grade === null ? 0 : (2 - gradeRank(grade)) * 0.25;
  const popularity = (food.meta?.popular ?? 1) - 1;
  const penalty = Math.min(2, over) * (shareHalf ? 0.6 : 1.5);

  const reasons: LocalizedText[] = [];
  if (proteinG >= HIGH_PROTEIN_G) reasons.push(highProtein(Math.round(proteinG)));
  if (kcal <= budgetKcal) reasons.push(fittingReason(remainingKcal));
  else if (shareHalf) reasons.push(BIG_DISH);
  if (grade === 'A' || grade === 'B') reasons.push(graded(grade));
  return {
    food,
    grams,
    kcal: Math.round(kcal),
    proteinG: Math.round(proteinG),
    grade,
    score: proteinFit + gradeBonus + 0.1 * popularity - penalty - (isFried(food) ? FRIED_PENALTY : 0),
    reasons,
    shareHalf,
  };
}
