import type { MealSlot } from '@velmo/contracts';
import { compareTexts } from './compare-texts';
import { isHalalMeal } from './halal-meal';
import { energyOf } from './meal-component';
import type { MealEntry } from './meal-entry';
import { type MealLogContext, newMeal, type SlotOf } from './new-meal';

/** The meals of an earlier day that would fill an empty slot. */
export type MealSuggestion = {
  readonly slot: MealSlot;
  /** Oldest first. */
  readonly meals: readonly MealEntry[];
  readonly kcal: number;
};

/** The meals once more, for another day or slot. */
export function copyMeals(meals: readonly MealEntry[], context: MealLogContext): MealEntry[] {
  const slotFor = (meal: MealEntry) => context.slot ?? context.slotOf?.(meal) ?? meal.slot;
  return meals.filter(hasFood).map((meal) => newMeal(meal.components, slotFor(meal), context));
}

/** The meals of a day, or of one slot of it, oldest first. */
export function mealsOfDay(
  meals: readonly MealEntry[],
  day: string,
  slot?: MealSlot,
  slotOf: SlotOf = ownSlot,
): MealEntry[] {
  return meals
    .filter((meal) => meal.localDay === day && hasFood(meal) && (!slot || slotOf(meal) === slot))
    .sort((first, second) => compareTexts(first.occurredAt, second.occurredAt));
}

/** What another day, usually yesterday, offers for the slots in which nothing is logged yet. */
export function sameAsYesterday(
  meals: readonly MealEntry[],
  day: string,
  sourceDay: string,
  slots: readonly MealSlot[],
  slotOf: SlotOf = ownSlot,
): MealSuggestion[] {
  const taken = new Set(mealsOfDay(meals, day).map(slotOf));
  return slots
    .filter((slot) => !taken.has(slot))
    .map((slot) => suggestion(slot, mealsOfDay(meals, sourceDay, slot, slotOf)))
    .filter((suggested) => suggested.meals.length > 0);
}

function suggestion(slot: MealSlot, candidates: readonly MealEntry[]): MealSuggestion {
  const meals = candidates.filter(isHalalMeal);
  return { slot, meals, kcal: energyOf(meals.flatMap(({ components }) => components)) };
}

const ownSlot: SlotOf = ({ slot }) => slot;
const hasFood = ({ components }: MealEntry) => components.length > 0;
