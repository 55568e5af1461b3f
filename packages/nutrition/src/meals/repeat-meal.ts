import { localDay } from '@velmo/contracts';
import { nutrientKeys } from '../foods/nutrients';
import { compareTexts } from './compare-texts';
import { isHalalMeal } from './halal-meal';
import { copyComponent, type MealComponent } from './meal-component';
import type { MealEntry } from './meal-entry';

export type FrequentMeal = {
  readonly meal: MealEntry;
  /** How often it was eaten. */
  readonly count: number;
};

const MAX_SHORTCUTS = 6;

/** The meal once more, eaten at another moment. What it ticked off and the photo it came from stay with the first. */
export function repeatMeal(
  meal: MealEntry,
  ownerId: string,
  occurredAt: string,
  timezone: string,
  newId: () => string,
): MealEntry {
  if (meal.ownerId !== ownerId || !isLogged(meal)) throw new Error("We can't find this meal");
  const { scanId: _scan, planRef: _plan, ...kept } = meal;
  return {
    ...kept,
    id: newId(),
    clientMutationId: newId(),
    occurredAt,
    localDay: localDay(occurredAt, timezone),
    localTimeZone: timezone,
    revision: 1,
    components: meal.components.map(copyComponent),
  };
}

/** The user's latest meals, each once, the newest first. */
export function recentMealShortcuts(meals: readonly MealEntry[], ownerId: string): MealEntry[] {
  const shortcuts: MealEntry[] = [];
  for (const meal of newestFirst(meals.filter((each) => each.ownerId === ownerId && isLogged(each)))) {
    if (shortcuts.some((shortcut) => isSameMeal(shortcut, meal)) || !isHalalMeal(meal)) continue;
    shortcuts.push(meal);
    if (shortcuts.length === MAX_SHORTCUTS) break;
  }
  return shortcuts;
}

/** The same, the most eaten first. An entry that was never confirmed counts, but isn't offered. */
export function frequentShortcuts(meals: readonly MealEntry[], ownerId: string): FrequentMeal[] {
  const own = meals.filter((meal) => meal.ownerId === ownerId);
  return recentMealShortcuts(own, ownerId)
    .map((meal) => ({ meal, count: own.filter((other) => isSameMeal(meal, other)).length }))
    .sort((one, other) => other.count - one.count);
}

const isLogged = ({ userConfirmed, components }: MealEntry) => userConfirmed && components.length > 0;

/** A log grows at its end, and sorting what is in order takes a phone long. */
function newestFirst(meals: readonly MealEntry[]): readonly MealEntry[] {
  const isInOrder = meals.every(({ occurredAt }, index) => {
    const next = meals[index + 1];
    return !next || occurredAt < next.occurredAt;
  });
  return isInOrder
    ? [...meals].reverse()
    : [...meals].sort((one, other) => compareTexts(other.occurredAt, one.occurredAt));
}

/** The same amounts of the same foods, in the same order. */
const isSameMeal = (one: MealEntry, other: MealEntry): boolean =>
  one.components.length === other.components.length &&
  one.components.every((component, index) => isSameComponent(component, other.components[index]));

const isSameComponent = (one: MealComponent, other: MealComponent | undefined): boolean =>
  one.foodId === other?.foodId &&
  one.foodVersion === other.foodVersion &&
  one.state === other.state &&
  one.quantity.resolvedEdibleGrams === other.quantity.resolvedEdibleGrams &&
  nutrientKeys.every((key) => one.nutrientSnapshot[key] === other.nutrientSnapshot[key]);
