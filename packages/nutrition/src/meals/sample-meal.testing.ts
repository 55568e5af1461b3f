import type { FoodRecord } from '../foods/food';
import { sampleFood } from '../foods/sample-food.testing';
import { createMealEntry, type MealEntry } from './meal-entry';
import type { MealLogContext } from './new-meal';

/** 100 g of each food for lunch, or what a test makes of it. */
export function sampleMeal(
  foods: readonly Partial<FoodRecord>[],
  changes: Partial<MealEntry> = {},
): MealEntry {
  const meal = createMealEntry({
    id: 'c56a4180-65aa-42ec-a945-5fd21dec0538',
    ownerId: 'me',
    clientMutationId: 'change-1',
    occurredAt: '2026-03-01T11:00:00.000Z',
    localDay: '2026-03-01',
    localTimeZone: 'Africa/Cairo',
    items: foods.map((food) => ({ food: sampleFood(food), grams: 100 })),
  });
  return { ...meal, slot: 'lunch', ...changes };
}

/** The evening of 2 March in Riyadh, with ids that count up. */
export function sampleContext(changes: Partial<MealLogContext> = {}): MealLogContext {
  let made = 0;
  return {
    id: () => `id-${++made}`,
    ownerId: 'me',
    day: '2026-03-02',
    today: '2026-03-02',
    now: '2026-03-02T18:00:00.000Z',
    timezone: 'Asia/Riyadh',
    ...changes,
  };
}
