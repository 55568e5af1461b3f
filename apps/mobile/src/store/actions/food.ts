/*
 * Logs a food through one store update and then tracks it, so an update that fails rejects the
 * call and leaves no event behind.
 */
import type { MealSlot } from '@velmo/contracts';
import type { FoodRecord } from '@velmo/nutrition';
import { foodKind, withLoggedFood } from '../../domain/nutrition/meals/log-food';
import { uuid } from '../../state/uuid';
import { services } from '../services';
import type { Store } from '../store';

export type FoodActions = {
  /** Logs a food as a meal of today, or of another local day. */
  readonly addFood: (food: FoodRecord, grams: number, slot?: MealSlot, day?: string) => Promise<void>;
};

export const foodActions = ({ update }: Pick<Store, 'update'>): FoodActions => ({
  async addFood(food, grams, slot, day) {
    // Taken before the update starts, so time spent waiting for it doesn't shift the meal.
    const now = new Date().toISOString();
    await update((state) => withLoggedFood(state, { food, grams, slot, day }, now, uuid));
    services.track('food_logged', { kind: foodKind(food), source: 'search', slot: slot ?? 'auto' });
  },
});
