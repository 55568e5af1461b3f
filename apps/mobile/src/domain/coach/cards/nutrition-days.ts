import { dayOrUtcDay, remembered, shiftDate } from '@velmo/contracts';
import { type MealEntry, summarizeMeals } from '@velmo/nutrition';
import type { RecommendationQuestion } from './recommendation-question';

/** What the user logged on a day. */
export type NutritionDay = {
  readonly day: string;
  /** The foods in its meals. */
  readonly entries: number;
  /** The user has confirmed that nothing is missing. */
  readonly completeDayConfirmed: boolean;
  /** Null without a meal, or with one whose value isn't known. */
  readonly energyKcal: number | null;
  readonly proteinG: number | null;
};

/** The days before today, newest first. */
export function previousNutritionDays(now: string, timezone: string, length = 7): string[] {
  if (Number.isNaN(Date.parse(now)) || !Number.isInteger(length) || length < 1 || length > 31) {
    throw new RangeError('Invalid recommendation date window');
  }
  const today = dayOrUtcDay(now, timezone);
  return Array.from({ length }, (_, index) => shiftDate(today, -index - 1));
}

/** The food log of the last seven days. */
export function nutritionDays({
  meals,
  now,
  timezone,
  completeNutritionDays = [],
}: Pick<RecommendationQuestion, 'meals' | 'now' | 'timezone' | 'completeNutritionDays'>): NutritionDay[] {
  const days = previousNutritionDays(now, timezone);
  const confirmed = confirmedMeals(mealsFrom(meals, days.at(-1) ?? '', days[0] ?? ''), Date.parse(now));
  return days.map((day) => {
    const eaten = confirmed.filter((meal) => meal.localDay === day);
    const { energyKcal, proteinG } = summarizeMeals(eaten).nutrients;
    const isLogged = eaten.length > 0;
    return {
      day,
      entries: eaten.flatMap(({ components }) => components).length,
      completeDayConfirmed: isLogged && completeNutritionDays.includes(day),
      energyKcal: isLogged ? energyKcal : null,
      proteinG: isLogged ? proteinG : null,
    };
  });
}

/** A later revision that isn't confirmed takes the whole meal back. */
function confirmedMeals(meals: readonly MealEntry[], nowMs: number): MealEntry[] {
  const newest = new Map<string, MealEntry>();
  for (const meal of meals) {
    if (!(Date.parse(meal.occurredAt) <= nowMs)) continue;
    const key = `${meal.ownerId}:${meal.id}`;
    const known = newest.get(key);
    if (!known || meal.revision > known.revision) newest.set(key, meal);
  }
  return [...newest.values()].filter(({ userConfirmed }) => userConfirmed);
}

/** Those of some days, with their revisions on other days: years of meals are looked through once. */
const mealsFrom = remembered(
  (meals: readonly MealEntry[], firstDay: string, lastDay: string): readonly MealEntry[] => {
    const asked = meals.filter(({ localDay }) => firstDay <= localDay && localDay <= lastDay);
    const ids = new Set(asked.map(({ id }) => id));
    return meals.filter(({ id }) => ids.has(id));
  },
);
