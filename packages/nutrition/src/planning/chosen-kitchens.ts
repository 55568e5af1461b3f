import type { NutritionPreferences } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { hasRole, isDish } from '../foods/food-roles';
import { OPEN_CUISINES, regionOfCuisine } from '../foods/regions';
import { hasOwnCuisines } from './food-preferences';

/** The parts of the world whose food the user has picked, by their ids; none for who leaves it at their country's. */
export function chosenKitchens(prefs: NutritionPreferences): readonly string[] {
  if (!hasOwnCuisines(prefs)) return [];
  const picked = prefs.cuisines.filter((cuisine) => !OPEN_CUISINES.includes(cuisine));
  return [...new Set(picked.flatMap((cuisine) => regionOfCuisine(cuisine) ?? []))];
}

/** Where a meal comes from: its dish tells, not the rice and the salad beside it. */
export function kitchenOf(foods: readonly FoodRecord[]): string | undefined {
  const dish = foods.find((food) => isDish(food) && hasRole(food, 'main', 'complete'));
  return regionOfCuisine(dish?.meta?.cuisine);
}

/** The rest of the lunches and dinners go by what suits the day. */
const PROMISED_SHARE = 0.6;

/** How far a picked kitchen lags behind its part of the meals cooked so far and today, in meals from 0 to 2. */
export function lagOf(kitchen: string | undefined, { chosen, had, cookedMeals }: KitchensSoFar): number {
  if (!kitchen || !chosen.includes(kitchen)) return 0;
  const promised = (PROMISED_SHARE * cookedMeals) / chosen.length;
  return Math.min(2, Math.max(0, promised - (had.get(kitchen) ?? 0)));
}

export type KitchensSoFar = {
  readonly chosen: readonly string[];
  /** Lunches and dinners of each kitchen on the days so far. */
  readonly had: ReadonlyMap<string, number>;
  /** All lunches and dinners of these days and of the one that is planned. */
  readonly cookedMeals: number;
};
