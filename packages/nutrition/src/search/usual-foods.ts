import { localeOrder, type MealSlot, MS_PER_DAY, MS_PER_HOUR } from '@velmo/contracts';
import type { MealEntry } from '../meals/meal-entry';

const HALF_LIFE_DAYS = 21;
/** Clocks are set wrong, and meals logged for later today. */
const MAX_AHEAD_MS = MS_PER_HOUR;
const SLOT_FACTOR = 3;
const NEAR_HOURS = 2;

export type UsualFoodsOptions = {
  readonly now?: string;
  /** Foods of this meal count more. */
  readonly slot?: MealSlot;
  readonly limit?: number;
};

/** The ids of the foods that the user most often logs of late, at this time of day if a slot is given. */
export function usualFoods(
  meals: readonly MealEntry[],
  { now = new Date().toISOString(), slot, limit = 12 }: UsualFoodsOptions = {},
): string[] {
  const nowMs = Date.parse(now);
  const hour = new Date(nowMs).getHours();
  const totals = new Map<string, number>();
  for (const meal of meals) {
    const atMs = Date.parse(meal.occurredAt);
    if (Number.isNaN(atMs) || atMs - nowMs > MAX_AHEAD_MS) continue;
    const ageDays = Math.max(0, nowMs - atMs) / MS_PER_DAY;
    const weight = 0.5 ** (ageDays / HALF_LIFE_DAYS) * (fitsSlot(meal, atMs) ? SLOT_FACTOR : 1);
    for (const { foodId } of meal.components) totals.set(foodId, (totals.get(foodId) ?? 0) + weight);
  }
  return [...totals]
    .sort(([id, total], [otherId, otherTotal]) => otherTotal - total || localeOrder(id, otherId))
    .slice(0, limit)
    .map(([id]) => id);

  function fitsSlot(meal: MealEntry, atMs: number): boolean {
    if (slot === undefined || meal.slot !== undefined) return slot === undefined || meal.slot === slot;
    return Math.abs(new Date(atMs).getHours() - hour) <= NEAR_HOURS;
  }
}

/** How often each food was logged, by id, in the order in which they first appear. */
export function foodUseCounts(meals: readonly MealEntry[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { foodId } of meals.flatMap(({ components }) => components)) {
    counts.set(foodId, (counts.get(foodId) ?? 0) + 1);
  }
  return counts;
}
