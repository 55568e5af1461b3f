import { localDay, type MealSlot, round2 } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import {
  createMealComponent,
  type MealComponent,
  type MealTextItem,
  newMeal,
  resolveQuantity,
  withPortionRange,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { Moment } from './log-meals';

/** A food that was read from a description, with the grams as the user left them. */
export type DescribedFood = MealTextItem & {
  readonly gramsText: string;
  /** The user chose the amount, or said that it is right. */
  readonly isAmountSet?: boolean;
};

/** What the user should look at before they log it. */
export function toCheck({ confidence, isFoodInDoubt, isAmountSet }: DescribedFood): 'food' | 'amount' | null {
  if (confidence !== 'low') return null;
  if (isFoodInDoubt) return 'food';
  return isAmountSet ? null : 'amount';
}

const MAX_GRAMS = 10_000;
const MAX_FOODS = 100;
/** How far a portion may lie from what it was taken for, as a share of it. */
const UNCERTAINTY = { grams: 0, serving: 0.25, count: 0.15, cup: 0.15 } as const;

/** The typed grams: 0 leaves the food out, null can't be logged. */
export function describedGrams(text: string): number | null {
  if (text.trim() === '') return 0;
  const grams = parseNumeric(text, 0, MAX_GRAMS);
  return grams !== null && grams > 0 && grams < 1 ? null : grams;
}

export function componentOfDescribed({
  food,
  gramsText,
  grams: read,
  amount,
}: DescribedFood): MealComponent | null {
  const grams = describedGrams(gramsText);
  if (!grams) return null;
  const component = createMealComponent(food, resolveQuantity(food, { value: grams }));
  const share = gramsText === String(read) ? UNCERTAINTY[amount] : 0;
  return share === 0
    ? component
    : withPortionRange(component, [round2(grams * (1 - share)), round2(grams * (1 + share))]);
}

/** Logs the foods as one meal; today without a day. */
export function withDescribedMeal(
  state: AppState,
  components: readonly MealComponent[],
  { slot, day }: { readonly slot: MealSlot; readonly day?: string | undefined },
  { now, newId }: Moment,
): AppState {
  if (components.length > MAX_FOODS) throw new Error('A meal holds at most 100 foods');
  const { id: ownerId, timezone } = state;
  const today = localDay(now, timezone);
  const context = { id: newId, ownerId, day: day ?? today, today, now, timezone };
  return { ...state, meals: [...state.meals, newMeal(components, slot, context)] };
}
