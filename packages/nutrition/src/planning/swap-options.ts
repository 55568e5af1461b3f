import { clamp, type MealSlot, type NutritionPreferences, round1, round2 } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { foodCost, type UserFoodPrices } from '../foods/food-cost';
import { isDrink, isForCooking, isSoldIn } from '../foods/food-kinds';
import { isDish, isOfGroup, proteinShare, suitsSlot } from '../foods/food-roles';
import { hasBread, mainIngredientOf } from '../foods/plate-traits';
import { nutritionPolicy } from '../targets/policy';
import { exclusionReason } from './food-exclusions';
import { gradeRankOf } from './food-grade';
import { preferenceAffinity } from './food-preferences';
import { cookedAtHome } from './home-table';
import { amountsIn, type ItemAmounts, roundAmounts } from './item-amounts';
import type { NutritionPlan, NutritionPlanItem } from './meal-plan';
import { canBeThere } from './packed-lunch';
import { sodiumIn, sodiumLeftMg } from './planned-sodium';
import { mostGrams } from './sized-item';
import { standInFamilies, swapFamily } from './swap-family';

/** A food that can take a planned food's place, at the amount that gives about the same energy. */
export type SwapOption = ItemAmounts & {
  readonly food: FoodRecord;
  readonly grams: number;
  /** Null when no price is known. */
  readonly cost: number | null;
  /** What the swap adds to the plan. */
  readonly delta: {
    readonly kcal: number;
    readonly proteinG: number;
    readonly sodiumMg: number;
    readonly calciumMg: number;
    readonly cost: number | null;
  };
  readonly cheaper: boolean;
  /** Lower is better. */
  readonly score: number;
};

export type SwapRequest = {
  readonly item: NutritionPlanItem;
  /** Of the item's meal. */
  readonly slot: MealSlot;
  readonly foods: readonly FoodRecord[];
  /** The plan that the item is of: a week with liver gets no more of it, and no day more salt than is well. */
  readonly plan?: Pick<NutritionPlan, 'days'> | undefined;
  readonly prefs: NutritionPreferences;
  readonly priceOverrides?: UserFoodPrices | undefined;
  /** Foods for which it is false are left out. */
  readonly query?: ((food: FoodRecord) => boolean) | undefined;
  readonly cheaperOnly?: boolean | undefined;
  readonly limit?: number | undefined;
};

/** The share of an item's energy by which a swap may differ. */
export const SWAP_KCAL_TOLERANCE = 0.25;

/** Nobody counts the calories of a few slices of cucumber. */
const MIN_CHECKED_KCAL = 50;
const MIN_SAVING = 0.01;
/** Half of what a day should hold: nobody has salted fish for chicken. */
const MOST_SODIUM_ADDED_MG = nutritionPolicy.sodiumMaxMg / 2;
const MIN_PROTEIN_SHARE = 0.6;
/** From here on a salad or a sandwich is what the meal has its protein from. */
const MEAL_PROTEIN_G = 15;
const STEP_G = 5;
/** What is good stays good: nobody has fried dough for yogurt with honey. */
const RANK_OF_B = 1;

/** What can take the place of a planned food, the best first. */
export function swapOptions(request: SwapRequest): SwapOption[] {
  const { item, foods, limit = 12 } = request;
  const planned = foods.find(({ id }) => id === item.foodId);
  if (!planned) return [];
  const canStandIn = standInTest(planned, request);
  const mostSodiumMg = mostSodiumAddedMg(request);
  return foods
    .flatMap((food) => (canStandIn(food) ? (swapOption(food, planned, request, mostSodiumMg) ?? []) : []))
    .sort((one, other) => one.score - other.score)
    .slice(0, limit);
}

/** Who takes a swap isn't told right after it that the day has too much salt now. */
function mostSodiumAddedMg({ item, foods, plan }: SwapRequest): number {
  const day = plan?.days.find(({ meals }) =>
    meals.some(({ items }) => items.some(({ id }) => id === item.id)),
  );
  if (!day) return MOST_SODIUM_ADDED_MG;
  return Math.min(
    MOST_SODIUM_ADDED_MG,
    sodiumLeftMg(day, (id) => foods.find((food) => food.id === id)),
  );
}

/** The tests that throw out most foods come first, and the preferences and the grade last, which take the longest. */
function standInTest(
  planned: FoodRecord,
  { item, slot, foods, prefs, plan, query }: SwapRequest,
): (food: FoodRecord) => boolean {
  const family = swapFamily(planned);
  const families = standInFamilies(family);
  // Cheese on a dinner table is replaced by what else one has for breakfast.
  const slots = suitsSlot(planned, slot) ? [slot] : (planned.meta?.slots ?? []);
  const isForProtein = family === 'protein' || family === 'main' || item.proteinG >= MEAL_PROTEIN_G;
  const minProtein = isForProtein ? MIN_PROTEIN_SHARE * proteinShare(planned) : 0;
  const worstRank = Math.max(RANK_OF_B, gradeRankOf(planned) ?? 0);
  const isKnown = knownFoods(planned, foods, prefs);
  const hasLiver = plan !== undefined && hasOtherLiver(plan, item, foods);
  return (food) =>
    food.id !== planned.id &&
    food.meta !== undefined &&
    families.includes(swapFamily(food)) &&
    slots.some((each) => suitsSlot(food, each)) &&
    canBeThere(food, slot, prefs) &&
    (food.nutrientsPer100g.energyKcal ?? 0) > 0 &&
    proteinShare(food) >= minProtein &&
    isEatenAlike(food, planned) &&
    // An egg is no lunch for who was to have kofta.
    !(slot === 'lunch' && isOfGroup(food, 'eggs') && !isOfGroup(planned, 'eggs')) &&
    !isForCooking(food) &&
    !isUncooked(food) &&
    isOfOwnCuisine(food, prefs) &&
    isKnown(food) &&
    !(hasLiver && mainIngredientOf(food) === 'liver') &&
    (!query || query(food)) &&
    exclusionReason(food, prefs) === null &&
    (gradeRankOf(food) ?? 0) <= worstRank;
}

function hasOtherLiver(
  { days }: Pick<NutritionPlan, 'days'>,
  item: NutritionPlanItem,
  foods: readonly FoodRecord[],
): boolean {
  const liver = new Set(foods.filter((food) => mainIngredientOf(food) === 'liver').map(({ id }) => id));
  return days.some(({ meals }) =>
    meals.some(({ items }) => items.some((other) => other.id !== item.id && liver.has(other.foodId))),
  );
}

/** Nobody has ghee for almonds, a stew for the cheese on their bread, nor a sandwich for the stew on their rice. */
function isEatenAlike(food: FoodRecord, planned: FoodRecord): boolean {
  if (swapFamily(planned) === 'fat') return food.meta?.group === planned.meta?.group;
  if (isPlantMilk(planned)) return isPlantMilk(food);
  if (isOfGroup(food, 'sandwich') && !hasBread(planned)) return false;
  return !isOfGroup(planned, 'cheese', 'dairy') || !isDish(food);
}

/** It is there for its calcium, which no juice has. */
const isPlantMilk = (food: FoodRecord): boolean => food.meta?.icon === 'milk' && isDrink(food);

function swapOption(
  food: FoodRecord,
  planned: FoodRecord,
  request: SwapRequest,
  mostSodiumMg: number,
): SwapOption | null {
  const { item, prefs, priceOverrides, cheaperOnly = false } = request;
  const grams = matchingGrams(food, item.kcal);
  const amounts = amountsIn(food, grams);
  const kcalChange = amounts.kcal - item.kcal;
  if (item.kcal >= MIN_CHECKED_KCAL && Math.abs(kcalChange) > SWAP_KCAL_TOLERANCE * item.kcal) return null;
  const sodiumChange = sodiumIn(food, grams) - sodiumIn(planned, item.grams);
  if (sodiumChange > mostSodiumMg) return null;

  const cost = foodCost(food, grams, prefs.country, priceOverrides);
  const costChange = cost === null || item.cost === null ? null : cost - item.cost;
  const cheaper = costChange !== null && costChange < -MIN_SAVING;
  if (cheaperOnly && !cheaper) return null;

  const costTerm =
    costChange === null || item.cost === 0
      ? 0
      : (costChange / Math.max(1, item.cost ?? 0)) * (cheaperOnly ? 8 : 2);
  return {
    food,
    grams,
    ...roundAmounts(amounts),
    cost: cost === null ? null : round2(cost),
    delta: {
      kcal: Math.round(kcalChange),
      proteinG: round1(amounts.proteinG - item.proteinG),
      sodiumMg: Math.round(sodiumChange),
      calciumMg: Math.round(calciumMg(food, grams) - calciumMg(planned, item.grams)),
      cost: costChange === null ? null : round2(costChange),
    },
    cheaper,
    score: macroDistance(amounts, item) / 10 + costTerm - preferenceAffinity(food, prefs),
  };
}

const calciumMg = ({ micros }: FoodRecord, grams: number): number => ((micros?.calciumMg ?? 0) * grams) / 100;

/** As much as has the energy, but neither a bite nor more than anybody eats. */
function matchingGrams(food: FoodRecord, kcal: number): number {
  const servingG = defaultServingGrams(food);
  const wantedG = kcal > 0 ? (kcal * 100) / (food.nutrientsPer100g.energyKcal ?? 0) : servingG;
  const grams = clamp(wantedG, 0.4 * servingG, Math.min(2.5 * servingG, mostGrams(food)));
  return Math.max(1, Math.round(grams / STEP_G)) * STEP_G;
}

const macroDistance = (one: ItemAmounts, other: ItemAmounts): number =>
  2 * Math.abs(one.proteinG - other.proteinG) +
  Math.abs(one.carbG - other.carbG) +
  1.5 * Math.abs(one.fatG - other.fatG) +
  Math.abs(one.kcal - other.kcal) / 20;

/** Dry beans, grains and pasta are bought to be cooked; dates and oats are eaten as they are. */
const isUncooked = (food: FoodRecord): boolean =>
  food.state === 'dry' && isOfGroup(food, 'legumes', 'grains', 'pasta_noodles');

/** As in a plan, nobody gets what hardly anyone around them has, unless they have it already. */
function knownFoods(
  planned: FoodRecord,
  foods: readonly FoodRecord[],
  prefs: NutritionPreferences,
): (food: FoodRecord) => boolean {
  const own = foods.filter(
    (food) =>
      isDish(food) && food.countryCodes.includes(prefs.country) && exclusionReason(food, prefs) === null,
  );
  const isAtHome = cookedAtHome(own, prefs);
  const leastPopular = isDish(planned) ? 2 : Math.min(2, planned.meta?.popular ?? 2);
  return (food) =>
    prefs.likedFoodIds.includes(food.id) ||
    ((food.meta?.popular ?? 0) >= leastPopular &&
      (!isDish(food) || isAtHome(food.meta?.cuisine, food.countryCodes)));
}

/** Ingredients have no cuisine to keep to; some are sold in a few countries only. */
function isOfOwnCuisine(
  food: FoodRecord,
  { cuisines, eatingContext, country }: NutritionPreferences,
): boolean {
  const { meta } = food;
  const cuisine = meta?.cuisine;
  if (meta?.kind !== 'dish') return isSoldIn(food, country);
  if (!cuisine || cuisines.includes(cuisine)) return true;
  return (
    cuisine === 'global' ||
    cuisine === 'fitness' ||
    (cuisine === 'fast_food' && eatingContext !== 'cook_myself')
  );
}
