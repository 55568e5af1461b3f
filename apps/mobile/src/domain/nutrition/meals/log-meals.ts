import { localDay, type MealSlot } from '@velmo/contracts';
import {
  copyMeals,
  logSavedMeal,
  type MealEntry,
  type MealLogContext,
  mealSlot,
  repeatMeal,
  savedMealFrom,
  upsertSavedMeal,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { eaterRules } from '../foods/allowed-foods';
import { offeredAgain } from './day-log';

/** The moment in which something is logged. */
export type Moment = {
  readonly now: string;
  /** Gives a new UUID at each call. */
  readonly newId: () => string;
};

/** The slot's meals of the day before, once more. Nothing changes where there are none, or the slot has food. */
export function withMealsOfDayBefore(state: AppState, day: string, slot: MealSlot, moment: Moment): AppState {
  const eater = { ...eaterRules(state, moment.now), customFoods: state.customFoods };
  const [found] = offeredAgain(state.meals, day, [slot], eater);
  return found ? withCopiedMeals(state, found.meals, day, slot, moment) : state;
}

/** Copies of the meals on a day; without a slot each keeps its own. */
export function withCopiedMeals(
  state: AppState,
  meals: readonly MealEntry[],
  day: string,
  slot: MealSlot | undefined,
  moment: Moment,
): AppState {
  const copies = copyMeals(meals, contextOf(state, day, slot, moment));
  return copies.length === 0 ? state : { ...state, meals: [...state.meals, ...copies] };
}

/** The meal once more, as eaten now; without a slot it keeps its own. */
export const withRepeatedMeal = (
  state: AppState,
  meal: MealEntry,
  slot: MealSlot | undefined,
  { now, newId }: Moment,
): AppState => {
  const repeated = repeatMeal(meal, state.id, now, state.timezone, newId);
  return { ...state, meals: [...state.meals, slot ? { ...repeated, slot } : repeated] };
};

/** A saved meal on a day; without a slot it goes to its own. */
export function withSavedMealLogged(
  state: AppState,
  id: string,
  day: string,
  slot: MealSlot | undefined,
  moment: Moment,
): AppState {
  const logged = logSavedMeal(state.savedMeals ?? [], id, contextOf(state, day, slot, moment));
  return logged ? { ...state, meals: [...state.meals, logged.meal], savedMeals: logged.savedMeals } : state;
}

/** What the meals hold, under a name that logs it again. */
export function withSavedMeal(
  state: AppState,
  meals: readonly MealEntry[],
  { name, slot }: { readonly name: string; readonly slot: MealSlot | undefined },
  { now, newId }: Moment,
): AppState {
  const saved = savedMealFrom(meals, { id: newId(), name, now, ...(slot && { slot }) });
  return { ...state, savedMeals: upsertSavedMeal(state.savedMeals, saved) };
}

export const withoutSavedMeal = (state: AppState, id: string): AppState => ({
  ...state,
  savedMeals: (state.savedMeals ?? []).filter((saved) => saved.id !== id),
});

export const withoutMeals = (state: AppState, ids: readonly string[]): AppState => ({
  ...state,
  meals: state.meals.filter(({ id }) => !ids.includes(id)),
});

/** Puts a removed meal back as it was, unless it is there. */
export const withMealBack = (state: AppState, meal: MealEntry): AppState =>
  state.meals.some(({ id }) => id === meal.id) ? state : { ...state, meals: [...state.meals, meal] };

/**
 * Takes back what a change has logged, and the use that it counted of a saved meal. What has been edited since goes
 * with it.
 */
export function withoutLogged(state: AppState, before: AppState, after: AppState): AppState {
  const known = new Set(before.meals);
  const logged = after.meals.filter((meal) => !known.has(meal)).map(({ id }) => id);
  const used = after.savedMeals?.find((saved, index) => saved !== before.savedMeals?.[index]);
  const unused = before.savedMeals?.find(({ id }) => id === used?.id);
  return {
    ...withoutMeals(state, logged),
    ...(used &&
      unused &&
      state.savedMeals && {
        savedMeals: state.savedMeals.map((saved) => (saved === used ? unused : saved)),
      }),
  };
}

function contextOf(
  { id: ownerId, timezone }: AppState,
  day: string,
  slot: MealSlot | undefined,
  { now, newId }: Moment,
): MealLogContext {
  const today = localDay(now, timezone);
  return { id: newId, ownerId, day, today, now, timezone, slotOf: mealSlot, ...(slot && { slot }) };
}
