import { groupBy } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { NutritionPlan } from './meal-plan';

/** A day on which to cook for the days that follow. */
export type MealPrepSession = {
  readonly day: string;
  /** The largest amount first. */
  readonly items: readonly MealPrepItem[];
  /** Null when no item tells its time. */
  readonly totalMinutes: number | null;
};

export type MealPrepItem = {
  readonly foodId: string;
  /** In tens. */
  readonly grams: number;
  /** Of eggs, which nobody weighs. */
  readonly eggs?: number;
  /** How often the plan serves it until the next cooking day. */
  readonly servings: number;
  readonly forDays: readonly string[];
  readonly prepMinutes: number | null;
};

/** Days that cooked food is kept in the fridge. */
export const FRIDGE_DAYS = 4;

const DAYS_BETWEEN_COOKING = 3;

/** Bought ready, or made fresh. */
const NO_PREP_GROUPS: ReadonlySet<string> = new Set([
  'bread',
  'drinks',
  'drink',
  'dairy',
  'cheese',
  'sweets',
  'snacks',
  'dessert',
  'fruits',
  'dried_fruit',
  'nuts_seeds',
  'condiments',
  'spices_herbs',
  'sauce_dip',
  'pickle',
  'breakfast_cereals',
  'fast_food',
  'street_food',
]);

type Portion = { readonly day: string; readonly food: FoodRecord; readonly grams: number };

/** What the plan serves more than once, gathered on the days to cook it. */
export function mealPrepPlan(
  plan: Pick<NutritionPlan, 'days'>,
  find: (foodId: string) => FoodRecord | undefined,
): MealPrepSession[] {
  const cookingDays = plan.days
    .map(({ day }) => day)
    .sort()
    .filter((_, index) => index % DAYS_BETWEEN_COOKING === 0);
  const portions = plan.days.flatMap(({ day, meals }) =>
    meals
      .flatMap(({ items }) => items)
      .flatMap(({ foodId, grams }): Portion[] => {
        const food = find(foodId);
        return food && isCookedAhead(food) ? [{ day, food, grams }] : [];
      }),
  );
  return cookingDays.flatMap((day, index) => {
    const nextDay = cookingDays[index + 1];
    const covered = portions.filter(
      (portion) => portion.day >= day && (nextDay === undefined || portion.day < nextDay),
    );
    const items = prepItems(covered);
    return items.length > 0 ? [{ day, items, totalMinutes: totalMinutes(items) }] : [];
  });
}

/** An omelette or eggs on toast take no longer than warming them up. */
const MADE_FRESH_MINUTES = 15;

function isCookedAhead({ meta, state, dietaryTags }: FoodRecord): boolean {
  const isQuick = meta?.kind === 'dish' && (meta.prepMinutes ?? Infinity) <= MADE_FRESH_MINUTES;
  return (
    !isQuick &&
    !NO_PREP_GROUPS.has(meta?.group ?? '') &&
    !dietaryTags.includes('no_cook') &&
    state !== 'raw' &&
    state !== 'as_sold'
  );
}

function prepItems(portions: readonly Portion[]): MealPrepItem[] {
  const byFood = [...groupBy(portions, ({ food }) => food.id)];
  return byFood
    .filter(([, servings]) => servings.length > 1)
    .map(([foodId, servings]) => ({
      foodId,
      ...amountOf(servings),
      servings: servings.length,
      forDays: [...new Set(servings.map(({ day }) => day))],
      prepMinutes: servings[0]?.food.meta?.prepMinutes ?? null,
    }))
    .sort((one, other) => other.grams - one.grams);
}

function amountOf(servings: readonly Portion[]): Pick<MealPrepItem, 'grams' | 'eggs'> {
  const grams = servings.reduce((sum, each) => sum + each.grams, 0);
  const { meta, portions = [] } = servings[0]?.food ?? {};
  const eggG = meta?.group === 'eggs' ? portions[0]?.grams : undefined;
  return { grams: Math.round(grams / 10) * 10, ...(eggG && { eggs: Math.ceil(grams / eggG) }) };
}

function totalMinutes(items: readonly MealPrepItem[]): number | null {
  const known = items.flatMap(({ prepMinutes }) => prepMinutes ?? []);
  return known.length > 0 ? known.reduce((sum, minutes) => sum + minutes, 0) : null;
}
