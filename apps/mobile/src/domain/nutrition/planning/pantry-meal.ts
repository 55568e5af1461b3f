import { type LocalizedText, localDay } from '@velmo/contracts';
import { createMealEntry, type PantrySuggestion } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { Moment } from '../meals/log-meals';
import { pantryFood, shortStapleName } from './pantry-foods';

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

/** A plate is named for all that lies on it: its foods by their short names. A recipe keeps its own name. */
export function pantryMealName({
  names,
  ingredients,
}: Pick<PantrySuggestion, 'names' | 'ingredients'>): LocalizedText {
  return ingredients.reduce((name, { foodId }) => {
    const food = pantryFood(foodId);
    if (!food) return name;
    const short = shortStapleName(food);
    return {
      ar: name.ar.replace(food.names.ar, short.ar),
      en: name.en.replace(food.names.en, short.en),
    };
  }, names);
}
