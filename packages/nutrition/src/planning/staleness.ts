import type { MealSlot } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { standsForMeat } from '../foods/food-kinds';
import { isDish, isOfGroup } from '../foods/food-roles';
import { animalOf, type MainIngredient } from '../foods/plate-traits';
import type { ResolvedNutritionFormula } from '../targets/nutrition-targets';
import type { CandidateMeal } from './meal-candidates';

/** What the days before leave in mind. */
export type MealMemory = {
  /** Of as many days as the user's wish for variety covers. */
  readonly recent: readonly PastMeal[];
  /** The days before those, which matter less. */
  readonly earlier: readonly PastMeal[];
  readonly yesterday: readonly PastMeal[];
  /** What yesterday's pot left for today. */
  readonly leftover: Leftover | undefined;
};

export type PastMeal = {
  readonly key: string;
  readonly foodIds: ReadonlySet<string>;
  readonly templateId: string | undefined;
  readonly main: MainIngredient | null;
};
/** A pot that the family cooks for two days. */
export type Leftover = { readonly slot: MealSlot; readonly foodId: string };

/** The days within which a meal that comes back counts as the same again. */
export const VARIETY_DAYS: Readonly<Record<ResolvedNutritionFormula['variety'], number>> = Object.freeze({
  low: 1,
  medium: 3,
  high: 6,
});
/** For each time within those days. */
const SAME_ANIMAL = 0.2;
const FISH_AGAIN = 1;
const LEFTOVER_BONUS = 0.9;
/** Two days running, most of all at breakfast. */
const SAME_AS_YESTERDAY = 6;

/** Who has molokhia on Saturday would rather have something else on Wednesday too. */
const WEIGHT_OF_EARLIER = 0.4;

/** How tired of a meal people are; below 0 for the rest of yesterday's pot. The same breakfast tires them less. */
export function stalenessOf(
  { key, template, items }: CandidateMeal,
  main: MainIngredient | null,
  slot: MealSlot,
  { recent, earlier, yesterday, leftover }: MealMemory,
): number {
  if (leftover?.slot === slot && items.some(({ food }) => food.id === leftover.foodId))
    return -LEFTOVER_BONUS;
  const ofMeal = slot === 'breakfast' ? 0.5 : 0.8;
  const ofDish = slot === 'breakfast' || slot === 'suhoor' ? 0.15 : 0.7;
  const dishes = items.flatMap(({ food }) => (isNoticed(food) ? [food.id] : []));
  const sumOf = (meals: readonly PastMeal[]) => {
    let sum = 0;
    for (const { templateId, foodIds } of meals) {
      if (template && template.id === templateId) sum += ofMeal;
      for (const id of dishes) if (foodIds.has(id)) sum += ofDish;
    }
    return sum;
  };
  const isAgain = yesterday.some((past) => past.key === key || dishes.some((id) => past.foodIds.has(id)));
  return (
    tirednessOf(main, recent) +
    sumOf(recent) +
    WEIGHT_OF_EARLIER * sumOf(earlier) +
    (isAgain ? SAME_AS_YESTERDAY : 0)
  );
}

/** Fish every other day is enough, be it grilled or fried; chicken may come sooner. */
function tirednessOf(main: MainIngredient | null, recent: readonly PastMeal[]): number {
  const isAnimal = main === 'fish' || main === 'meat' || main === 'poultry';
  const each = main === 'fish' ? FISH_AGAIN : SAME_ANIMAL;
  return isAnimal ? each * recent.filter((past) => past.main === main).length : 0;
}

/** People tire of molokhia, grilled fish and plain lentils, not of the rice and the salad beside them. */
export const isNoticed = (food: FoodRecord): boolean => {
  const roles = food.meta?.roles ?? [];
  return isDish(food)
    ? ['main', 'complete', 'snack', 'dessert'].some((role) => roles.includes(role))
    : animalOf(food) !== null || (isOfGroup(food, 'legumes') && !standsForMeat(food));
};
