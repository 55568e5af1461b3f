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
import type { AppState } from '../../../state/app-state';
import { appFoods, findFood } from './app-foods';

export type FoundGroup = {
  /** Where its foods come from: the food database, the user, or the large reference table. */
  readonly id: 'dishes' | 'basics' | 'own' | 'others';
  readonly foods: readonly FoodRecord[];
};

/** What a search finds on the phone. */
export type FoundFoods = {
  /**
   * The one with the best hit first: who types "bread" wants bread, not 25 sandwiches. The reference table comes last.
   */
  readonly groups: readonly FoundGroup[];
  /** How many foods there are beside those of the reference table. */
  readonly count: number;
};

export type FoodSearch = {
  readonly country: string;
  /** How often each food was logged of late. */
  readonly uses: ReadonlyMap<string, number>;
};

const NOTHING: FoundFoods = { groups: [], count: 0 };
const MOST_SHOWN = { dishes: 25, basics: 20, own: 20 } as const;

export function findFoods(
  state: Pick<AppState, 'customFoods'>,
  typed: string,
  { country, uses }: FoodSearch,
): FoundFoods {
  const query = typed.trim();
  if (query === '') return NOTHING;
  const hits = searchFoodsV2(query, appFoods(state), { country, history: uses, limit: 60 });
  const foods = new Map<keyof typeof MOST_SHOWN, FoodRecord[]>();
  for (const { food } of hits) {
    const group = groupOf(food);
    const ofGroup = foods.get(group) ?? [];
    foods.set(group, ofGroup);
    if (ofGroup.length < MOST_SHOWN[group]) ofGroup.push(food);
  }
  // One letter fits thousands of them.
  const others = query.length < 2 ? [] : searchFoodsV2(query, referenceFoods(), { history: uses, limit: 30 });
  const shown = others.slice(0, hits.length > 0 ? 12 : 30).map(({ food }) => food);
  return {
    groups: [...[...foods].map(([id, found]) => ({ id, foods: found })), { id: 'others', foods: shown }],
    count: hits.length,
  };
}

function groupOf({ meta }: FoodRecord): keyof typeof MOST_SHOWN {
  if (!meta) return 'own';
  return meta.kind === 'dish' ? 'dishes' : 'basics';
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
  allowed: readonly FoodRecord[],
  { country, cuisines }: Pick<NutritionPreferences, 'country' | 'cuisines'>,
  slot: MealSlot,
  shown: readonly FoodRecord[],
): readonly FoodRecord[] =>
  popularFoods(allowed, { country, cuisines, slot }).filter((food) => !shown.includes(food));
