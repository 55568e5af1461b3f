import type { LocalizedText, MealSlot } from '@velmo/contracts';
import { compareTexts } from './compare-texts';
import { isHalalMeal } from './halal-meal';
import { copyComponent, energyOf, type MealComponent } from './meal-component';
import type { MealEntry } from './meal-entry';
import { type MealLogContext, newMeal, typedMealName } from './new-meal';

export const SAVED_MEALS_MAX = 100;
const MAX_COMPONENTS = 100;

/** A meal that logs again in one tap. */
export type SavedMeal = {
  readonly id: string;
  /** Both hold the name that the user typed. */
  readonly names: LocalizedText;
  readonly slot?: MealSlot;
  readonly components: readonly MealComponent[];
  readonly createdAtUtc: string;
  readonly uses: number;
  readonly lastUsedAtUtc?: string;
};

export type NewSavedMeal = {
  readonly id: string;
  readonly name: string;
  readonly slot?: MealSlot;
  readonly now: string;
};

/** One saved meal of all that the given meals hold. */
export function savedMealFrom(meals: readonly MealEntry[], { id, name, slot, now }: NewSavedMeal): SavedMeal {
  const typed = typedMealName(name);
  const components = meals.flatMap((meal) => meal.components).slice(0, MAX_COMPONENTS);
  if (!typed || components.length === 0) throw new Error('A saved meal needs a name and food');
  return {
    id,
    names: { ar: typed, en: typed },
    ...(slot && { slot }),
    components: components.map(copyComponent),
    createdAtUtc: now,
    uses: 0,
  };
}

/** The list with the meal at its head, in place of the one of its id or name. */
export function upsertSavedMeal(saved: readonly SavedMeal[] | undefined, meal: SavedMeal): SavedMeal[] {
  const others = (saved ?? []).filter(
    ({ id, names }) => id !== meal.id && keyOf(names) !== keyOf(meal.names),
  );
  return [meal, ...others].slice(0, SAVED_MEALS_MAX);
}

/** Logs a saved meal and counts its use; null when it isn't there or holds nothing. */
export function logSavedMeal(
  saved: readonly SavedMeal[],
  id: string,
  context: MealLogContext,
): { readonly meal: MealEntry; readonly savedMeals: SavedMeal[] } | null {
  const chosen = saved.find((meal) => meal.id === id);
  if (!chosen?.components.length) return null;
  const used = { ...chosen, uses: chosen.uses + 1, lastUsedAtUtc: context.now };
  return {
    meal: newMeal(chosen.components, context.slot ?? chosen.slot, context),
    savedMeals: saved.map((meal) => (meal === chosen ? used : meal)),
  };
}

/** The halal ones, the most used first, and of equal use the latest. */
export function sortSavedMeals(saved: readonly SavedMeal[] | undefined): SavedMeal[] {
  return (saved ?? [])
    .filter(isHalalMeal)
    .sort((first, second) => second.uses - first.uses || compareTexts(lastTouch(second), lastTouch(first)));
}

export const savedMealKcal = ({ components }: SavedMeal): number => energyOf(components);

const keyOf = ({ ar }: LocalizedText) => ar.trim().toLowerCase();
const lastTouch = ({ lastUsedAtUtc, createdAtUtc }: SavedMeal) => lastUsedAtUtc ?? createdAtUtc;
