import type { MealSlot } from '@velmo/contracts';
import type { NutritionPlanMeal } from '@velmo/nutrition';

/** The hour at which a slot is over. Many have lunch late; what is eaten last belongs to the whole evening. */
const ENDS: Readonly<Record<MealSlot, number>> = {
  suhoor: 6,
  breakfast: 11,
  lunch: 18,
  snack: 19,
  iftar: 24,
  dinner: 24,
};

export const isOver = (slot: MealSlot, hour: number): boolean => hour >= ENDS[slot];

/** The planned meals whose time isn't over. A snack that follows dinner or iftar comes after it. */
export function mealsAhead(meals: readonly NutritionPlanMeal[], hour: number): readonly NutritionPlanMeal[] {
  const next = meals.findIndex(({ slot }) => !isOver(slot, hour));
  return meals.filter(
    ({ slot }, index) => !isOver(slot, hour) || (slot === 'snack' && next >= 0 && index > next),
  );
}

/**
 * The first planned meal of which something isn't ticked, and in whose place nothing else was eaten: one whose time isn't
 * over, where there is one.
 */
export function nextPlannedMeal(
  meals: readonly NutritionPlanMeal[],
  ticked: ReadonlySet<string>,
  hour: number,
  replaced: ReadonlySet<string>,
): NutritionPlanMeal | undefined {
  const left = meals.filter(
    ({ id, items }) => !replaced.has(id) && items.some((item) => !ticked.has(item.id)),
  );
  return left.find(({ slot }) => !isOver(slot, hour)) ?? left[0];
}

/** How many planned meals are done with: ticked whole, or replaced by something else. */
export const doneMealCount = (
  meals: readonly NutritionPlanMeal[],
  ticked: ReadonlySet<string>,
  replaced: ReadonlySet<string>,
): number => meals.filter((meal) => replaced.has(meal.id) || isTickedWhole(meal, ticked)).length;

export const isTickedWhole = ({ items }: NutritionPlanMeal, ticked: ReadonlySet<string>): boolean =>
  items.length > 0 && items.every(({ id }) => ticked.has(id));
