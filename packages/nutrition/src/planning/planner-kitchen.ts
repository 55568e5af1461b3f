import { clamp, type NutritionPreferences } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { foodCost } from '../foods/food-cost';
import { standsForMeat } from '../foods/food-kinds';
import { hasRole, isDish, isOfGroup, kcalOf, proteinShare } from '../foods/food-roles';
import type { MealTemplate } from '../foods/meal-templates';
import { mainIngredientOf } from '../foods/plate-traits';
import { regionOfCuisine } from '../foods/regions';
import { eatsOut } from './bought-ready';
import { chosenKitchens } from './chosen-kitchens';
import { foodAllowed } from './food-exclusions';
import { dailyBudget, preferenceAffinity } from './food-preferences';
import { cookedAtHome, type IsAtHome, isBesides, type Opening, openingOf, servedBesides } from './home-table';

/** What new meals are made of, by what a food does in a meal. What few people know is left to those who like it. */
export type FoodPools = Readonly<Record<PoolName, readonly FoodRecord[]>>;

type PoolName =
  | 'protein'
  | 'carb'
  | 'vegetable'
  | 'fruit'
  | 'dairy'
  | 'completeDish'
  | 'mainDish'
  | 'side'
  | 'bread'
  | 'starchSide'
  | 'snack';

/** All that stays the same over the days of a plan. */
export type PlannerKitchen = {
  readonly prefs: NutritionPreferences;
  readonly allowed: ReadonlyMap<string, FoodRecord>;
  readonly affinityOf: ReadonlyMap<FoodRecord, number>;
  readonly pools: FoodPools;
  readonly isVegetarian: boolean;
  readonly isAcceptedCuisine: (cuisine: string | undefined) => boolean;
  readonly isAtHome: IsAtHome;
  /** The dates with which an iftar begins, unless the user has none. */
  readonly opening: Opening | undefined;
  readonly dailyBudget: number | null;
  readonly budgetWeight: number;
};

/** How much money matters, from the smallest budget to the largest; a comfortable one is there to be used. */
const BUDGET_WEIGHTS = [6, 4, 2.5, 0, 0];

export function plannerKitchen(
  foods: readonly FoodRecord[],
  templates: readonly MealTemplate[],
  prefs: NutritionPreferences,
): PlannerKitchen {
  const { diet, cuisines, budget } = prefs;
  const isLiked = ({ id }: FoodRecord) => prefs.likedFoodIds.includes(id);
  const allowed = foods.filter(
    (food) => food.meta && foodAllowed(food, prefs) && (isLiked(food) || !isWithoutYolks(food)),
  );
  const affinityOf = new Map(allowed.map((food) => [food, preferenceAffinity(food, prefs)]));
  const accepted = new Set([...cuisines, 'global', 'fitness', ...(eatsOut(prefs) ? ['fast_food'] : [])]);
  const isAcceptedCuisine = (cuisine: string | undefined) => !cuisine || accepted.has(cuisine);
  const isNeeded = neededDishes(allowed, prefs);
  const accessible = allowed.filter(
    (food) => !isDish(food) || isAcceptedCuisine(food.meta?.cuisine) || isNeeded(food),
  );
  const isAtHome = cookedAtHome(accessible.filter(isDish), prefs);
  const isServedHere = servedBesides(accessible, templates, prefs);
  const ranked = accessible
    .filter((food) => !isDish(food) || isAtHome(food.meta?.cuisine, food.countryCodes))
    .filter((food) => isEveryday(food, prefs, isNeeded(food)) || isLiked(food))
    .filter((food) => !isBesides(food) || isServedHere(food))
    .sort(
      (a, b) =>
        (affinityOf.get(b) ?? 0) - (affinityOf.get(a) ?? 0) || (a.id < b.id ? -1 : a.id > b.id ? 1 : 0),
    );
  const allowedById = new Map(allowed.map((food) => [food.id, food]));
  return {
    prefs,
    allowed: allowedById,
    affinityOf,
    pools: Object.fromEntries(
      Object.entries(POOLS).map(([name, [belongs, size]]) => [name, ranked.filter(belongs).slice(0, size)]),
    ) as Record<PoolName, FoodRecord[]>,
    isVegetarian: diet === 'vegetarian' || diet === 'vegan',
    isAcceptedCuisine,
    isAtHome,
    opening: openingOf(templates, allowedById, prefs),
    dailyBudget: dailyBudget(prefs),
    budgetWeight: BUDGET_WEIGHTS[clamp(budget.tier, 1, 5) - 1] ?? 0,
  };
}

/** Nobody throws yolks away, with all that is in them, for a plan of ours. */
const isWithoutYolks = (food: FoodRecord): boolean =>
  mainIngredientOf(food) === 'egg' && proteinShare(food) > MOST_WITH_YOLKS;
const MOST_WITH_YOLKS = 0.36;

/** With fewer of them, somebody would have pizza every day. */
const ENOUGH_DISHES = 20;

/**
 * Where the user's cuisines have few well-known dishes that they may eat, the others of these cuisines are planned too, and
 * after them those that are eaten in the country: a vegetarian in Dubai has dal and falafel. Each kitchen that they picked
 * needs its own: all the koshary of Cairo makes no Indian lunch.
 */
function neededDishes(allowed: readonly FoodRecord[], prefs: NutritionPreferences): IsWanted {
  const { cuisines, country } = prefs;
  const own = allowed.filter(
    (food) =>
      isDish(food) && cuisines.includes(food.meta?.cuisine ?? '') && hasRole(food, 'main', 'complete'),
  );
  const isKnown = ({ meta }: FoodRecord) => (meta?.popular ?? 0) > 1;
  const chosen = chosenKitchens(prefs);
  const isScarce = (kitchen: string) =>
    own.filter((food) => isKnown(food) && regionOfCuisine(food.meta?.cuisine) === kitchen).length <
    ENOUGH_DISHES / chosen.length;
  const scarce = new Set(chosen.filter(isScarce));
  const isFew = own.filter(isKnown).length < ENOUGH_DISHES;
  const isEnough = !isFew || own.length >= ENOUGH_DISHES;
  return (food) => {
    const cuisine = food.meta?.cuisine ?? '';
    const isOwn = cuisines.includes(cuisine) && (isFew || scarce.has(regionOfCuisine(cuisine) ?? ''));
    return isDish(food) && (isOwn || (!isEnough && food.countryCodes.includes(country)));
  };
}
type IsWanted = (food: FoodRecord) => boolean;

/** Few people know the rest, or have it on a day like any other: a plate of squid takes a third of its money. */
function isEveryday(food: FoodRecord, prefs: NutritionPreferences, isNeeded: boolean): boolean {
  const { popular = 0, costTier = 0 } = food.meta ?? {};
  if (popular <= 1 && !isNeeded) return false;
  if (costTier < DEAR_TIER) return true;
  const [cost, budget] = [foodCost(food, defaultServingGrams(food), prefs.country), dailyBudget(prefs)];
  return cost === null || budget === null || cost <= MOST_OF_BUDGET * budget;
}
const DEAR_TIER = 4;
const MOST_OF_BUDGET = 0.3;

const isIngredient = (food: FoodRecord): boolean => food.meta?.kind === 'ingredient';

const POOLS: Readonly<Record<PoolName, readonly [belongs: (food: FoodRecord) => boolean, size: number]>> = {
  protein: [
    (food) =>
      isIngredient(food) &&
      // Plain soy mince is for cooking with.
      !standsForMeat(food) &&
      hasRole(food, 'protein') &&
      proteinShare(food) > 0.2 &&
      (['cooked', 'as_sold', 'drained'].includes(food.state) || isOfGroup(food, 'cheese', 'dairy')),
    60,
  ],
  carb: [
    (food) =>
      isIngredient(food) &&
      hasRole(food, 'carb') &&
      (!['raw', 'dry'].includes(food.state) || isOfGroup(food, 'bread', 'breakfast_cereals', 'fruits')),
    40,
  ],
  vegetable: [(food) => isIngredient(food) && hasRole(food, 'veg') && kcalOf(food) < 120, 30],
  fruit: [(food) => isIngredient(food) && hasRole(food, 'fruit'), 20],
  dairy: [(food) => isIngredient(food) && hasRole(food, 'dairy'), 20],
  completeDish: [(food) => isDish(food) && hasRole(food, 'complete'), 120],
  mainDish: [(food) => isDish(food) && hasRole(food, 'main'), 120],
  side: [(food) => isDish(food) && hasRole(food, 'salad', 'side') && kcalOf(food) < 150, 30],
  bread: [
    (food) => (isDish(food) && hasRole(food, 'bread')) || (isIngredient(food) && isOfGroup(food, 'bread')),
    15,
  ],
  starchSide: [
    (food) => isDish(food) && isOfGroup(food, 'rice_grain', 'pasta_noodle') && hasRole(food, 'side', 'main'),
    20,
  ],
  snack: [
    (food) =>
      (isDish(food) && hasRole(food, 'snack', 'dessert')) ||
      (isIngredient(food) && isOfGroup(food, 'nuts_seeds', 'dried_fruit', 'protein_products')),
    40,
  ],
};
