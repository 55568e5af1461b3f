import { type MealSlot, wallClockMs } from '@velmo/contracts';
import type { MealEntry } from './meal-entry';

/** The slot of what is eaten at an hour from 0 to 23. Suhoor and iftar have no hours: who keeps them says so. */
export function slotAtHour(hour: number): MealSlot {
  if (hour >= 4 && hour < 11) return 'breakfast';
  if (hour >= 11 && hour < 16) return 'lunch';
  if (hour >= 16 && hour < 19) return 'snack';
  return 'dinner';
}

/** The hour at which a meal was eaten, by the clocks of its own place. */
export function mealHour({ occurredAt, localTimeZone }: MealEntry): number {
  const wallMs = wallClockMs(localTimeZone, Date.parse(occurredAt));
  return wallMs === undefined ? new Date(occurredAt).getHours() : new Date(wallMs).getUTCHours();
}

export const mealSlot = (meal: MealEntry): MealSlot => meal.slot ?? slotAtHour(mealHour(meal));
