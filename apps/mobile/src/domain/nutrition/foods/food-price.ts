import { parseLocalizedNumber } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';

/** What the profile can keep of a price per 100 g. */
export const MOST_PRICE = 100_000;

export const isPriceTooHigh = (typed: string): boolean => (parseLocalizedNumber(typed) ?? 0) > MOST_PRICE;

/** The user's own price of 100 g; without a number above 0 the estimate holds again. */
export function withFoodPrice(state: AppState, foodId: string, typed: string): AppState {
  const price = parseLocalizedNumber(typed) ?? 0;
  const { [foodId]: _, ...others } = state.priceOverrides ?? {};
  return { ...state, priceOverrides: price > 0 ? { ...others, [foodId]: price } : others };
}
