import { type FoodRecord, foodAllowed } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { nutritionPrefs } from '../preferences';
import { foodsToSuggest } from './app-foods';

type Eater = Pick<
  AppState,
  'customFoods' | 'nutritionPrefs' | 'nutritionBody' | 'pregnancy' | 'region' | 'allergies'
>;

let latest: { readonly from: readonly unknown[]; readonly foods: readonly FoodRecord[] } | undefined;

/**
 * The foods that may be suggested to the user: none that may hold what they are allergic to, or that nobody knows
 * enough of. The same list while foods and preferences stay, since judging all of them takes a phone a moment.
 */
export function allowedFoods(state: Eater, now: string): readonly FoodRecord[] {
  const all = foodsToSuggest(state);
  const prefs = nutritionPrefs(state, now);
  if (latest?.from[0] !== all || latest.from[1] !== prefs) {
    const foods = all.filter((food) => food.meta !== undefined && foodAllowed(food, prefs));
    latest = { from: [all, prefs], foods };
  }
  return latest.foods;
}
