import { type MealSlot, shiftDate } from '@velmo/contracts';
import { type MealEntry, type MealSuggestion, mealSlot, mealsOfDay, sameAsYesterday } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { type EaterRules, whyNotEaten } from '../foods/allowed-foods';
import { findFood } from '../foods/app-foods';

export type DayLog = {
  /** Oldest first. */
  readonly meals: readonly MealEntry[];
  /** What the day before offers for the slots that are still empty. */
  readonly suggestions: readonly MealSuggestion[];
};

type Eater = EaterRules & Pick<AppState, 'customFoods'>;

/** What a log of years holds for one day. Nothing is suggested without slots. */
export function dayLog(
  allMeals: readonly MealEntry[],
  day: string,
  slots: readonly MealSlot[],
  eater: Eater,
): DayLog {
  const dayBefore = shiftDate(day, -1);
  const near = allMeals.filter(({ localDay }) => localDay === day || localDay === dayBefore);
  return { meals: mealsOfDay(near, day), suggestions: offeredAgain(near, day, slots, eater) };
}

/** The meals of the day before for slots that are still empty, but for what the user can't have by now. */
export function offeredAgain(
  meals: readonly MealEntry[],
  day: string,
  slots: readonly MealSlot[],
  eater: Eater,
): readonly MealSuggestion[] {
  const dayBefore = shiftDate(day, -1);
  const isEaten = ({ components }: MealEntry) =>
    components.every(({ foodId }) => {
      const food = findFood(eater, foodId);
      return !food || whyNotEaten(food, eater) === undefined;
    });
  const offered = meals.filter((meal) => meal.localDay !== dayBefore || isEaten(meal));
  return sameAsYesterday(offered, day, dayBefore, slots, mealSlot);
}
