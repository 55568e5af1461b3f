import { localDay, type MealSlot } from '@velmo/contracts';
import {
  createMealComponent,
  type MealComponent,
  type MealEntry,
  mealSlot,
  mealsOfDay,
  type NutritionPlan,
  type NutritionPlanDay,
  type NutritionPlanMeal,
  newMeal,
  resolveQuantity,
  sourceSnapshotIds,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { findFood } from '../foods/app-foods';
import { isTickedWhole, mealsAhead } from './next-planned-meal';

export type TickedItems = {
  readonly plan: Pick<NutritionPlan, 'id'>;
  readonly day: string;
  readonly meal: NutritionPlanMeal;
  readonly itemIds: readonly string[];
  readonly eaten: boolean;
  readonly now: string;
  /** Gives a new UUID at each call. */
  readonly id: () => string;
};

/** Logs the ticked foods of a planned meal as one meal, or takes back what is unticked. */
export function setPlanItemsEaten(state: AppState, ticked: TickedItems): AppState {
  const { plan, day, meal, itemIds, eaten, now, id } = ticked;
  const known = state.meals.find(
    ({ planRef }) => planRef?.planId === plan.id && planRef.day === day && planRef.mealId === meal.id,
  );
  const others = state.meals.filter((entry) => entry !== known);
  const before = componentsByItem(known);
  const isTicked = (itemId: string) => (itemIds.includes(itemId) ? eaten : before.has(itemId));
  const eatenItems = meal.items.flatMap(({ id: itemId, foodId, grams }) => {
    if (!isTicked(itemId)) return [];
    // What was eaten stays what it was, also when the plan's food has been swapped since.
    const component = before.get(itemId) ?? componentOf(state, foodId, grams);
    return component ? [{ itemId, component }] : [];
  });
  if (eatenItems.length === 0) return known ? { ...state, meals: others } : state;

  const components = eatenItems.map(({ component }) => component);
  const planRef = { planId: plan.id, day, mealId: meal.id, itemIds: eatenItems.map(({ itemId }) => itemId) };
  const today = localDay(now, state.timezone);
  const entry = known
    ? {
        ...known,
        components,
        sourceSnapshotIds: sourceSnapshotIds(components),
        revision: known.revision + 1,
      }
    : newMeal(components, meal.slot, { id, ownerId: state.id, day, today, now, timezone: state.timezone });
  return { ...state, meals: [...others, { ...entry, planRef }] };
}

/** The planned foods of a day that are ticked. */
export const checkedPlanItems = (
  { meals }: Pick<AppState, 'meals'>,
  planId: string,
  day: string,
): ReadonlySet<string> =>
  new Set(
    meals.flatMap(({ planRef }) =>
      planRef?.planId === planId && planRef.day === day ? planRef.itemIds : [],
    ),
  );

export type DayEaten = {
  readonly energyKcal: number;
  readonly proteinG: number;
  /** The planned meals of which something was eaten. */
  readonly doneMealIds: ReadonlySet<string>;
};

export function dayEaten({ meals }: Pick<AppState, 'meals'>, day: string): DayEaten {
  const ofDay = meals.filter((meal) => meal.localDay === day);
  const eaten = ofDay.flatMap(({ components }) => components.map(({ nutrientSnapshot }) => nutrientSnapshot));
  return {
    energyKcal: eaten.reduce((sum, { energyKcal }) => sum + (energyKcal ?? 0), 0),
    proteinG: eaten.reduce((sum, { proteinG }) => sum + (proteinG ?? 0), 0),
    doneMealIds: new Set(ofDay.flatMap(({ planRef }) => (planRef?.day === day ? [planRef.mealId] : []))),
  };
}

/** A coffee at breakfast isn't breakfast: what takes a meal's place has this share of its energy. */
const REPLACING_SHARE = 0.5;

/** The planned meals in whose place something else was eaten, by their ids. One small snack takes the place of one. */
export function replacedMealIds(
  { meals }: Pick<AppState, 'meals'>,
  planDay: Pick<NutritionPlanDay, 'day' | 'meals'>,
): ReadonlySet<string> {
  const eaten = mealsOfDay(meals, planDay.day);
  const ticked = new Set(eaten.flatMap(({ planRef }) => planRef?.itemIds ?? []));
  const own = eaten.filter(({ planRef }) => !planRef);
  const ownKcal = (slot: MealSlot) =>
    own
      .filter((meal) => mealSlot(meal) === slot)
      .flatMap(({ components }) => components)
      .reduce((sum, { nutrientSnapshot }) => sum + (nutrientSnapshot.energyKcal ?? 0), 0);
  const leftKcal = new Map<MealSlot, number>();
  const replaced = planDay.meals.filter((meal) => {
    if (isTickedWhole(meal, ticked)) return false;
    const { slot, kcal } = meal;
    const left = leftKcal.get(slot) ?? ownKcal(slot);
    const isReplaced = left > REPLACING_SHARE * kcal;
    leftKcal.set(slot, isReplaced ? left - kcal : left);
    return isReplaced;
  });
  return new Set(replaced.map(({ id }) => id));
}

/**
 * The planned meals that are still to be eaten: nothing of them was, nor anything in their place, and their time isn't over.
 * Who logs nothing that day may have eaten all that is planned.
 */
export function openMeals(
  { meals }: Pick<AppState, 'meals'>,
  planDay: Pick<NutritionPlanDay, 'day' | 'meals'>,
  /** Of the phone's clock, on the day itself. */
  hour = 0,
): readonly NutritionPlanMeal[] {
  const { doneMealIds } = dayEaten({ meals }, planDay.day);
  const eaten = mealsOfDay(meals, planDay.day);
  const replaced = replacedMealIds({ meals }, planDay);
  return (eaten.length > 0 ? mealsAhead(planDay.meals, hour) : planDay.meals).filter(
    ({ id }) => !doneMealIds.has(id) && !replaced.has(id),
  );
}

/** What a day comes to that doesn't go by the plan alone: all that was eaten, and the meals that are still to be. */
export function dayAsEaten(
  state: Pick<AppState, 'meals'>,
  planDay: Pick<NutritionPlanDay, 'day' | 'meals'>,
  hour = 0,
): Pick<DayEaten, 'energyKcal' | 'proteinG'> | undefined {
  const eaten = dayEaten(state, planDay.day);
  const open = openMeals(state, planDay, hour);
  const isOwn = mealsOfDay(state.meals, planDay.day).some(({ planRef }) => !planRef);
  const isMissed = planDay.meals.some((meal) => !eaten.doneMealIds.has(meal.id) && !open.includes(meal));
  if (!isOwn && !isMissed) return undefined;
  return {
    energyKcal: open.reduce((sum, { kcal }) => sum + kcal, eaten.energyKcal),
    proteinG: open.reduce((sum, { proteinG }) => sum + proteinG, eaten.proteinG),
  };
}

/** What was logged for each ticked item; older entries may name items whose food was gone already. */
function componentsByItem(entry: MealEntry | undefined): ReadonlyMap<string, MealComponent | undefined> {
  const { components = [], planRef } = entry ?? {};
  const itemIds = planRef?.itemIds ?? [];
  const isPaired = itemIds.length === components.length;
  return new Map(itemIds.map((itemId, index) => [itemId, isPaired ? components[index] : undefined]));
}

function componentOf(state: AppState, foodId: string, grams: number): MealComponent | undefined {
  const food = findFood(state, foodId);
  return food && createMealComponent(food, resolveQuantity(food, { value: Math.max(1, grams) }));
}
