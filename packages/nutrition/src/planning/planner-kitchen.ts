import { clamp, type MealSlot, type NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { MealTemplate } from '../foods/meal-templates';
import { homeCuisines } from '../foods/regions';
import { foodAllowed } from './food-exclusions';
import { dailyBudget, preferenceAffinity } from './food-preferences';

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

/** What the first bites of a fasting day are. */
export type Opening = { readonly food: FoodRecord; readonly grams: number };

/** All that stays the same over the days of a plan. */
export type PlannerKitchen = {
  readonly prefs: NutritionPreferences;
  readonly allowed: ReadonlyMap<string, FoodRecord>;
  readonly affinityOf: ReadonlyMap<FoodRecord, number>;
  readonly pools: FoodPools;
  readonly isVegetarian: boolean;
  readonly isAcceptedCuisine: (cuisine: string | undefined) => boolean;
  /** Whether a dish or meal of these countries is one that the user knows. */
  readonly isAtHome: (cuisine: string | undefined, countries: readonly string[]) => boolean;
  /** The dates with which an iftar begins, unless the user has none. */
  readonly opening: Opening | undefined;
  readonly dailyBudget: number | null;
  readonly budgetWeight: number;
};

/** How much money matters, from the smallest budget to the largest. */
const BUDGET_WEIGHTS = [6, 4, 2.5, 1, 0.3];

export function plannerKitchen(
  foods: readonly FoodRecord[],
  templates: readonly MealTemplate[],
  prefs: NutritionPreferences,
): PlannerKitchen {
  const { diet, cuisines, eatingContext, budget } = prefs;
  const allowed = foods.filter((food) => food.meta && foodAllowed(food, prefs));
  const affinityOf = new Map(allowed.map((food) => [food, preferenceAffinity(food, prefs)]));
  const eatsOut = eatingContext === 'eat_out' || eatingContext === 'mixed';
  const accepted = new Set([...cuisines, 'global', 'fitness', ...(eatsOut ? ['fast_food'] : [])]);
  const isAcceptedCuisine = (cuisine: string | undefined) => !cuisine || accepted.has(cuisine);
  const accessible = allowed.filter((food) => !isDish(food) || isAcceptedCuisine(food.meta?.cuisine));
  const isAtHome = cookedAtHome(accessible.filter(isDish), prefs);
  const isServedHere = servedBesides(accessible, templates, prefs);
  const ranked = accessible
    .filter((food) => !isDish(food) || isAtHome(food.meta?.cuisine, food.countryCodes))
    .filter(({ id, meta }) => (meta?.popular ?? 0) > 1 || prefs.likedFoodIds.includes(id))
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

/** An iftar begins as the country's ready-made ones do: with dates. */
function openingOf(
  templates: readonly MealTemplate[],
  allowed: ReadonlyMap<string, FoodRecord>,
  { country }: NutritionPreferences,
): Opening | undefined {
  const iftars = templates.filter(({ slot }) => slot === 'iftar');
  const [first] = (iftars.find(({ countries }) => countries.includes(country)) ?? iftars[0])?.items ?? [];
  const food = first && allowed.get(first.foodId);
  return food && 'grams' in first ? { food, grams: first.grams } : undefined;
}

const OPEN_CUISINES = ['global', 'fitness', 'fast_food'];
/** With fewer dishes a week would repeat itself. */
const ENOUGH_DISHES = 20;

/**
 * The cuisines that a country starts with are those of its whole region. Who hasn't chosen among them means the dishes
 * of the country itself, as long as there are enough: a Moroccan doesn't have Sudanese ful for breakfast.
 */
function cookedAtHome(
  dishes: readonly FoodRecord[],
  { country, cuisines }: NutritionPreferences,
): PlannerKitchen['isAtHome'] {
  const isOfCountry = (cuisine: string | undefined, countries: readonly string[]) =>
    !cuisine || OPEN_CUISINES.includes(cuisine) || countries.length === 0 || countries.includes(country);
  const hasChosen = [...cuisines].sort().join() !== [...homeCuisines(country)].sort().join();
  const own = dishes.filter(
    ({ meta, countryCodes }) =>
      meta?.cuisine && !OPEN_CUISINES.includes(meta.cuisine) && countryCodes.includes(country),
  );
  return hasChosen || own.length < ENOUGH_DISHES ? () => true : isOfCountry;
}

/** Somebody who can have no gluten may find none of the usual ones. */
const ENOUGH_STARCHES = 2;

/**
 * Bread, rice, salads and vegetables go by what the country's ready-made meals have beside them: nobody in Cairo eats
 * molokhia with a tortilla. Where there are no such meals, anything goes.
 */
function servedBesides(
  foods: readonly FoodRecord[],
  templates: readonly MealTemplate[],
  { country, cuisines, likedFoodIds }: NutritionPreferences,
): (food: FoodRecord) => boolean {
  const served = new Set([
    ...likedFoodIds,
    ...templates
      .filter((meal) => meal.countries.includes(country) || cuisines.includes(meal.cuisine))
      .flatMap(({ items }) => items.map(({ foodId }) => foodId)),
  ]);
  const starches = foods.filter((food) => served.has(food.id) && isStarch(food));
  return starches.length < ENOUGH_STARCHES ? () => true : ({ id }) => served.has(id);
}

const STARCHES = ['bread', 'rice_grain', 'pasta_noodle', 'grains', 'pasta_noodles'];
const isStarch = (food: FoodRecord): boolean => isOfGroup(food, ...STARCHES);

const isBesides = (food: FoodRecord): boolean =>
  (isStarch(food) || isOfGroup(food, 'vegetables', 'salad')) &&
  hasRole(food, 'bread', 'carb', 'veg', 'salad', 'side') &&
  !hasRole(food, 'main', 'complete', 'protein');

/** The share of a food's energy that is protein. */
export const proteinShare = ({ nutrientsPer100g: { proteinG, energyKcal } }: FoodRecord): number =>
  ((proteinG ?? 0) * 4) / Math.max(1, energyKcal ?? 0);

export const isDish = ({ meta }: FoodRecord): boolean => meta?.kind === 'dish';
export const isOfGroup = ({ meta }: FoodRecord, ...groups: readonly string[]): boolean =>
  groups.includes(meta?.group ?? '');

/** The meals whose food also suits a slot. */
export const acceptedSlots = (slot: MealSlot): readonly MealSlot[] => ACCEPTED_SLOTS[slot] ?? [slot];
const ACCEPTED_SLOTS: Partial<Record<MealSlot, readonly MealSlot[]>> = {
  suhoor: ['suhoor', 'breakfast'],
  iftar: ['iftar', 'lunch', 'dinner'],
  dinner: ['dinner', 'lunch'],
};

export const suitsSlot = ({ meta }: FoodRecord, slot: MealSlot): boolean =>
  !meta || meta.slots.length === 0 || meta.slots.some((each) => acceptedSlots(slot).includes(each));

const hasRole = ({ meta }: FoodRecord, ...roles: readonly string[]): boolean =>
  roles.some((role) => meta?.roles.includes(role));
const isIngredient = (food: FoodRecord): boolean => food.meta?.kind === 'ingredient';
const kcalOf = ({ nutrientsPer100g }: FoodRecord): number => nutrientsPer100g.energyKcal ?? 0;

const POOLS: Readonly<Record<PoolName, readonly [belongs: (food: FoodRecord) => boolean, size: number]>> = {
  protein: [
    (food) =>
      isIngredient(food) &&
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
