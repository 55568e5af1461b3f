import type { MealSlot, NutritionPreferences } from '@velmo/contracts';
import {
  type FoodRecord,
  foodUseCounts,
  isHalal,
  type MealEntry,
  popularFoods,
  referenceFoods,
  searchFoodsV2,
  usualFoods,
} from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';
import { appFoods, findFood } from './app-foods';

/** What a search finds on the phone, in the order in which it is shown. */
export type FoundFoods = {
  readonly dishes: readonly FoodRecord[];
  readonly basics: readonly FoodRecord[];
  /** The user's own foods. */
  readonly own: readonly FoodRecord[];
  /** From the large reference table. */
  readonly others: readonly FoodRecord[];
  /** How many there are beside those of the reference table. */
  readonly count: number;
};

export type FoodSearch = {
  readonly country: string;
  /** How often each food was logged of late. */
  readonly uses: ReadonlyMap<string, number>;
};

const NOTHING: FoundFoods = { dishes: [], basics: [], own: [], others: [], count: 0 };

export function findFoods(
  state: Pick<AppState, 'customFoods'>,
  typed: string,
  { country, uses }: FoodSearch,
): FoundFoods {
  const query = typed.trim();
  if (query === '') return NOTHING;
  const hits = searchFoodsV2(query, appFoods(state), { country, history: uses, limit: 60 });
  const ofKind = (kind: string | undefined, limit: number) =>
    hits
      .filter(({ food }) => food.meta?.kind === kind)
      .slice(0, limit)
      .map(({ food }) => food);
  // One letter fits thousands of them.
  const others = query.length < 2 ? [] : searchFoodsV2(query, referenceFoods(), { history: uses, limit: 30 });
  return {
    dishes: ofKind('dish', 25),
    basics: ofKind('ingredient', 20),
    own: ofKind(undefined, 20),
    others: others.slice(0, hits.length > 0 ? 12 : 30).map(({ food }) => food),
    count: hits.length,
  };
}

export const recentFoodUses = (meals: readonly MealEntry[]): ReadonlyMap<string, number> =>
  foodUseCounts(meals.slice(-300));

/** What the user mostly eats at this meal, the likeliest first. */
export function usualFoodsAt(
  state: Pick<AppState, 'meals' | 'customFoods'>,
  slot: MealSlot,
  now: string,
): readonly FoodRecord[] {
  return usualFoods(state.meals.slice(-400), { slot, now })
    .map((id) => findFood(state, id))
    .filter((food) => food !== undefined && isHalal(food)) as FoodRecord[];
}

/** What people around the user eat at this meal, without what is `shown` already. */
export const popularFoodsAt = (
  state: Pick<AppState, 'customFoods'>,
  { country, cuisines }: Pick<NutritionPreferences, 'country' | 'cuisines'>,
  slot: MealSlot,
  shown: readonly FoodRecord[],
): readonly FoodRecord[] =>
  popularFoods(appFoods(state), { country, cuisines, slot }).filter((food) => !shown.includes(food));
