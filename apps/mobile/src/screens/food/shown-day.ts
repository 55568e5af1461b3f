import { dayOrUtcDay, daysBetween, type MealSlot, shiftDate } from '@velmo/contracts';
import { createContext, useContext, useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { type DayLog, dayLog } from '../../domain/nutrition/meals/day-log';
import { rareSlots, slotNow } from '../../domain/nutrition/meals/slot-now';
import { nutritionPrefs } from '../../domain/nutrition/preferences';
import { lifeContext } from '../../domain/person/body/pregnancy';
import { useAppState } from '../../store/app-context';
import { dayName } from '../../ui/food/meal-dates';
import { MEAL_SLOTS } from '../../ui/food/meal-slots';
import { useNow } from '../../ui/use-now';

/** How far the days of the tab reach from today. */
export const FIRST_OFFSET = -60;
export const LAST_OFFSET = 7;

/** The day that the tab shows, and what was eaten on it. */
export type ShownDay = DayLog & {
  readonly now: string;
  readonly today: string;
  readonly day: string;
  /** In days from today. */
  readonly offset: number;
  readonly isToday: boolean;
  readonly isFuture: boolean;
  /** "Today", "Tomorrow" or "Tue, Feb 3". */
  readonly nameOf: (day: string) => string;
  /** The slot of what is eaten now. */
  readonly clockSlot: MealSlot;
};

export const ShownDayContext = createContext<ShownDay | null>(null);

export function useShownDay(): ShownDay {
  const shown = useContext(ShownDayContext);
  if (!shown) throw new Error('Only the food tab shows a day');
  return shown;
}

/** The day to show, and what changes it. */
export function useDayChoice(): readonly [ShownDay, (offset: number) => void] {
  const { locale } = useDisplay();
  const now = useNow();
  const timezone = useAppState((state) => state.timezone);
  const clockSlot = useAppState((state) => slotNow(state, now));
  const allMeals = useAppState((state) => state.meals);
  const [offset, setOffset] = useState(0);
  const today = dayOrUtcDay(now, timezone);
  const day = shiftDate(today, offset);
  const isFuture = offset > 0;
  const rare = useAppState((state) => rareSlots(state, now));
  const prefs = useAppState((state) => nutritionPrefs(state, now));
  const context = useAppState(lifeContext);
  const customFoods = useAppState((state) => state.customFoods);
  const log = useMemo(() => {
    const slots = isFuture ? [] : SLOT_IDS.filter((slot) => !rare.includes(slot));
    return dayLog(allMeals, day, slots, { prefs, context, customFoods });
  }, [allMeals, day, isFuture, rare, prefs, context, customFoods]);
  const shown = useMemo(
    () => ({
      ...log,
      now,
      today,
      day,
      offset,
      isToday: offset === 0,
      isFuture,
      nameOf: (any: string) => dayName(any, today, locale),
      clockSlot,
    }),
    [log, now, today, day, offset, isFuture, locale, clockSlot],
  );
  return [shown, setOffset];
}

/** How far a day that the tab can show is from today. */
export const offsetOf = (day: string, today: string): number =>
  Math.max(FIRST_OFFSET, Math.min(LAST_OFFSET, daysBetween(today, day)));

/** Whether the tab can show a day, such as one that a link names. */
export function isWithinReach(day: string, today: string): boolean {
  const offset = daysBetween(today, day);
  return offset >= FIRST_OFFSET && offset <= LAST_OFFSET && shiftDate(today, offset) === day;
}

const SLOT_IDS = MEAL_SLOTS.map(({ id }) => id);
