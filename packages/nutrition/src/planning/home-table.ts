import type { NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { hasRole, isOfGroup } from '../foods/food-roles';
import type { MealTemplate } from '../foods/meal-templates';
import { OPEN_CUISINES } from '../foods/regions';
import { hasOwnCuisines } from './food-preferences';

/** What the first bites of a fasting day are. */
export type Opening = { readonly food: FoodRecord; readonly grams: number };

/** Whether a dish or meal of these countries is one that the user knows. */
export type IsAtHome = (cuisine: string | undefined, countries: readonly string[]) => boolean;

/** An iftar begins as the country's ready-made ones do: with dates. */
export function openingOf(
  templates: readonly MealTemplate[],
  allowed: ReadonlyMap<string, FoodRecord>,
  { country }: NutritionPreferences,
): Opening | undefined {
  const iftars = templates.filter(({ slot }) => slot === 'iftar');
  const [first] = (iftars.find(({ countries }) => countries.includes(country)) ?? iftars[0])?.items ?? [];
  const food = first && allowed.get(first.foodId);
  return food && 'grams' in first ? { food, grams: first.grams } : undefined;
}

/** With fewer dishes a week would repeat itself. */
const ENOUGH_DISHES = 20;

/**
 * The cuisines that a country starts with are those of its whole region. Who hasn't chosen among them means the dishes
 * of the country itself, as long as there are enough: a Moroccan doesn't have Sudanese ful for breakfast.
 */
export function cookedAtHome(dishes: readonly FoodRecord[], prefs: NutritionPreferences): IsAtHome {
  const { country } = prefs;
  const isOfCountry = (cuisine: string | undefined, countries: readonly string[]) =>
    !cuisine || OPEN_CUISINES.includes(cuisine) || countries.length === 0 || countries.includes(country);
  const own = dishes.filter(
    ({ meta, countryCodes }) =>
      meta?.cuisine && !OPEN_CUISINES.includes(meta.cuisine) && countryCodes.includes(country),
  );
  return hasOwnCuisines(prefs) || own.length < ENOUGH_DISHES ? () => true : isOfCountry;
}

/** Somebody who can have no gluten may find none of the usual ones. */
const ENOUGH_STARCHES = 2;

/**
 * Bread, rice, salads and vegetables go by what the country's ready-made meals have beside them: nobody in Cairo eats
 * molokhia with a tortilla. Where there are no such meals, anything goes.
 */
export function servedBesides(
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

/** What stands beside a dish: bread, rice, salads and vegetables. */
export const isBesides = (food: FoodRecord): boolean =>
  (isStarch(food) || isOfGroup(food, 'vegetables', 'salad')) &&
  hasRole(food, 'bread', 'carb', 'veg', 'salad', 'side') &&
  !hasRole(food, 'main', 'complete', 'protein');
