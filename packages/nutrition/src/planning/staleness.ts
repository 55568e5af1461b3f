import type { MealSlot } from '@velmo/contracts';
import type { ResolvedNutritionFormula } from '../targets/nutrition-targets';
import type { CandidateMeal } from './meal-candidates';
import { isDish } from './planner-kitchen';

/** What the days before leave in mind. */
export type MealMemory = {
  /** Of as many days as the user's wish for variety covers. */
  readonly recent: readonly PastMeal[];
  /** What yesterday's pot left for today. */
  readonly leftover: Leftover | undefined;
};

export type PastMeal = { readonly foodIds: ReadonlySet<string>; readonly templateId: string | undefined };
/** A pot that the family cooks for two days. */
export type Leftover = { readonly slot: MealSlot; readonly foodId: string };

/** The days within which a meal that comes back counts as the same again. */
export const VARIETY_DAYS: Readonly<Record<ResolvedNutritionFormula['variety'], number>> = Object.freeze({
  low: 1,
  medium: 3,
  high: 6,
});
const LEFTOVER_BONUS = 0.9;

/** How tired of a meal people are; below 0 for the rest of yesterday's pot. Nobody minds the same breakfast. */
export function stalenessOf(
  { template, items }: CandidateMeal,
  slot: MealSlot,
  { recent, leftover }: MealMemory,
): number {
  const ofMeal = slot === 'breakfast' ? 0.25 : 0.8;
  const ofDish = slot === 'breakfast' || slot === 'suhoor' ? 0.15 : 0.7;
  const dishes = items.filter(({ food }) => isDish(food));
  const isLeftover = leftover?.slot === slot && items.some(({ food }) => food.id === leftover.foodId);
  return recent.reduce(
    (sum, { templateId, foodIds }) =>
      sum +
      (template && template.id === templateId ? ofMeal : 0) +
      ofDish * dishes.filter(({ food }) => foodIds.has(food.id)).length,
    isLeftover ? -LEFTOVER_BONUS : 0,
  );
}
