import { dayOrUtcDay, type MealSlot, MS_PER_DAY, MS_PER_HOUR } from '@velmo/contracts';
import { mealSlot, slotAtHour } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { ramadanOn } from '../../person/health/ramadan';
import { nutritionPrefs } from '../preferences';

type FastingState = Parameters<typeof nutritionPrefs>[0] & Pick<AppState, 'ramadan' | 'timezone'>;

/** Whether the user keeps the fast on a day, by the training schedule or by the way they eat. */
export const fastsOn = (state: FastingState, day: string, now: string): boolean =>
  ramadanOn(state, day) !== null || nutritionPrefs(state, now).fasting === 'ramadan';

export const keepsRamadan = (state: FastingState, now: string): boolean =>
  fastsOn(state, dayOrUtcDay(now, state.timezone), now);

/** Nobody is asked for these unless they have had them. */
export const rareSlots = (state: FastingState, now: string): readonly MealSlot[] =>
  keepsRamadan(state, now) ? RARE_SLOTS.fasting : RARE_SLOTS.usual;

const RARE_SLOTS: Readonly<Record<'fasting' | 'usual', readonly MealSlot[]>> = {
  fasting: ['breakfast', 'lunch'],
  usual: ['suhoor', 'iftar'],
};

/** The meal that is most likely eaten now, by the phone's clock. Who fasts has two, and logs suhoor until noon. */
export function slotNow(state: FastingState & Pick<AppState, 'meals'>, now: string): MealSlot {
  const hour = new Date(now).getHours();
  if (keepsRamadan(state, now)) return hour < 12 ? 'suhoor' : 'iftar';
  const slot = slotAtHour(hour);
  if (slot !== 'snack') return slot;
  return slotOfLastTime(state, now) ?? (hasHadMainMeal(state, now) ? slot : 'lunch');
}

/** Many eat their lunch when others have a snack. */
function hasHadMainMeal({ meals, timezone }: Pick<AppState, 'meals' | 'timezone'>, now: string): boolean {
  const today = dayOrUtcDay(now, timezone);
  return meals.some(
    (meal) =>
      ['lunch', 'dinner'].includes(mealSlot(meal)) && dayOrUtcDay(meal.occurredAt, timezone) === today,
  );
}

/** Between lunch and dinner one eats late, the other early: what the last meal about this hour was called tells it. */
function slotOfLastTime({ meals }: Pick<AppState, 'meals'>, now: string): MealSlot | undefined {
  const nowMs = Date.parse(now);
  const meal = meals.findLast(({ occurredAt }) => {
    const agoMs = nowMs - Date.parse(occurredAt);
    const days = Math.round(agoMs / MS_PER_DAY);
    return days >= 1 && days <= DAYS_OF_HABIT && Math.abs(agoMs - days * MS_PER_DAY) <= MS_PER_HOUR;
  });
  return meal && mealSlot(meal);
}

const DAYS_OF_HABIT = 14;
