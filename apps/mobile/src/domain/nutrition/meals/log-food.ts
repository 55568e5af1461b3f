import type { MealSlot } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { createMealEntry, type FoodRecord, logTime } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';

export type EatenFood = {
  readonly food: FoodRecord;
  readonly grams: number;
  readonly slot: MealSlot | undefined;
  /** The local day on which it was eaten; today without one. */
  readonly day: string | undefined;
};

/** The food becomes a meal: of now, or of noon on another day. */
export function withLoggedFood(
  state: AppState,
  { food, grams, slot, day }: EatenFood,
  now: string,
  newId: () => string,
): AppState {
  const { timezone } = state;
  const today = localDay(now, timezone);
  const eatenOn = day ?? today;
  const meal = createMealEntry({
    id: newId(),
    ownerId: state.id,
    clientMutationId: newId(),
    occurredAt: logTime(eatenOn, today, now, timezone),
    localDay: eatenOn,
    localTimeZone: timezone,
    items: [{ food, grams }],
    userConfirmed: true,
  });
  return { ...state, meals: [...state.meals, slot ? { ...meal, slot } : meal] };
}

/** What sort of food it is, as usage stats count it. */
export const foodKind = ({ meta, reviewStatus }: FoodRecord): string =>
  meta?.kind ?? (reviewStatus === 'user_owned' ? 'custom' : 'legacy');
