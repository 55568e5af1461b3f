import { type MealSlot, shiftDate } from '@velmo/contracts';
import { type MealEntry, type MealSuggestion, mealSlot, mealsOfDay, sameAsYesterday } from '@velmo/nutrition';

export type DayLog = {
  /** Oldest first. */
  readonly meals: readonly MealEntry[];
  /** What the day before offers for the slots that are still empty. */
  readonly suggestions: readonly MealSuggestion[];
};

/** What a log of years holds for one day. Nothing is suggested without slots. */
export function dayLog(allMeals: readonly MealEntry[], day: string, slots: readonly MealSlot[]): DayLog {
  const dayBefore = shiftDate(day, -1);
  const near = allMeals.filter(({ localDay }) => localDay === day || localDay === dayBefore);
  return {
    meals: mealsOfDay(near, day),
    suggestions: sameAsYesterday(near, day, dayBefore, slots, mealSlot),
  };
}
