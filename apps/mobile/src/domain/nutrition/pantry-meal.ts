import { localDay } from '@velmo/contracts';
import { createMealEntry, type PantrySuggestion } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';
import type { Moment } from './log-meals';
import { pantryFood } from './pantry-foods';

/** Logs a meal that the pantry suggested, as eaten now. */
export function withPantryMeal(
  state: AppState,
  { ingredients }: Pick<PantrySuggestion, 'ingredients'>,
  { now, newId }: Moment,
): AppState {
  const { id: ownerId, timezone } = state;
  const meal = createMealEntry({
    id: newId(),
    ownerId,
    occurredAt: now,
    localDay: localDay(now, timezone),
    localTimeZone: timezone,
    clientMutationId: newId(),
    items: ingredients.flatMap(({ foodId, grams }) => {
      const food = pantryFood(foodId);
      return food ? [{ food, grams }] : [];
    }),
  });
  return { ...state, meals: [...state.meals, meal] };
}
