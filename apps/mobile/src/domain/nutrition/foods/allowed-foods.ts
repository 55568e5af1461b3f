import type { LocalizedText, NutritionPreferences } from '@velmo/contracts';
import {
  databaseFood,
  type ExclusionReason,
  exclusionReason,
  type FoodRecord,
  foodsFor,
  type NutritionBody,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { lifeContext } from '../../person/body/pregnancy';
import { nutritionPrefs } from '../preferences';
import { foodsToSuggest } from './app-foods';

type Eater = Pick<
  AppState,
  'customFoods' | 'nutritionPrefs' | 'nutritionBody' | 'pregnancy' | 'region' | 'allergies'
>;

/**
 * The foods that may be suggested to the user: none that may hold what they are allergic to, or that nobody knows
 * enough of. The same list while foods and preferences stay, since judging all of them takes a phone a moment.
 */
export const allowedFoods = foodsWithout(() => true);

/** Those that the user may well have eaten: what is dear, or takes long to cook, is among them. */
export const eatableFoods = foodsWithout(keepsFromEating);

function keepsFromEating(reason: ExclusionReason): boolean {
  return !['powder', 'stand_in', 'kitchen', 'time', 'availability', 'budget'].includes(reason);
}

/** What decides over the food that somebody names or has at home. */
export type EaterRules = {
  readonly prefs: NutritionPreferences;
  readonly context: NutritionBody['context'] | undefined;
};

export const eaterRules = (state: Eater, now: string): EaterRules => ({
  prefs: nutritionPrefs(state, now),
  context: lifeContext(state),
});

/** Why nobody should call a food good for somebody, who may well ask for one that they dislike or that is dear. */
export function whyNotEaten(
  food: FoodRecord,
  { prefs, context }: EaterRules,
): 'allergy' | 'pregnancy' | 'diet' | undefined {
  const reason = exclusionReason(food, prefs);
  if (reason === 'allergy') return reason;
  if (foodsFor(context, [food]).length === 0) return 'pregnancy';
  return reason !== null && reason !== 'disliked' && keepsFromEating(reason) ? 'diet' : undefined;
}

/** Whether the user may eat this food, which may be one of their own that little is known of. */
export const isEatable = (state: Eater, food: FoodRecord, now: string): boolean =>
  whyNotEaten(food, eaterRules(state, now)) === undefined;

type Judge = (reason: ExclusionReason) => boolean;

function isOut(food: FoodRecord, prefs: NutritionPreferences, isRuledOut: Judge): boolean {
  const reason = exclusionReason(food, prefs);
  return reason !== null && isRuledOut(reason);
}

function foodsWithout(isRuledOut: Judge) {
  let latest: { readonly from: readonly unknown[]; readonly foods: readonly FoodRecord[] } | undefined;
  return (state: Eater, now: string): readonly FoodRecord[] => {
    const all = foodsToSuggest(state);
    const prefs = nutritionPrefs(state, now);
    if (latest?.from[0] !== all || latest.from[1] !== prefs) {
      const foods = all.filter((food) => food.meta !== undefined && !isOut(food, prefs, isRuledOut));
      latest = { from: [all, prefs], foods };
    }
    return latest.foods;
  };
}

/** A food as a text names it, by the one of the database that stands for it. */
export type NamedFood = LocalizedText & { readonly id: string };

/** Those foods of a text that may be named to the user, a powder also to who has none in the plan. */
export function nameable<Food extends { readonly id: string }>(
  state: Eater,
  now: string,
  foods: readonly Food[],
): readonly Food[] {
  const prefs = nutritionPrefs(state, now);
  const records = foods.flatMap(({ id }) => databaseFood(id) ?? []);
  const allowed = foodsFor(lifeContext(state), records).filter((food) =>
    [null, 'powder'].includes(exclusionReason(food, prefs)),
  );
  return foods.filter(({ id }) => allowed.some((food) => food.id === id));
}

const MOST_NAMED = 5;

/** "eggs, tuna or ful", of what may be named, the first ones. Undefined where nothing may. */
export function nameableList(
  state: Eater,
  now: string,
  foods: readonly NamedFood[],
): LocalizedText | undefined {
  const named = nameable(state, now, foods).slice(0, MOST_NAMED);
  const list = (names: readonly string[], comma: string, or: string) =>
    names.length < 2 ? names.join('') : `${names.slice(0, -1).join(comma)} ${or} ${names.at(-1)}`;
  return named.length === 0
    ? undefined
    : {
        ar: list(
          named.map(({ ar }) => ar),
          '، ',
          'أو',
        ),
        en: list(
          named.map(({ en }) => en),
          ', ',
          'or',
        ),
      };
}
