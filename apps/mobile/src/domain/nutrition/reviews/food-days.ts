import { canonicalJson, localDay } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { emptyNutritionReview } from '../targets/trend-consent';
import { textFingerprint } from './text-fingerprint';

/** Tells whether a day's meals have changed since the user called the day complete. */
export const foodDayFingerprint = (meals: readonly MealEntry[], day: string): string =>
  mealsFingerprint(meals.filter((meal) => meal.localDay === day));

/** The days, from one on, that the user called complete and hasn't touched since. */
export function completeNutritionDays(
  { meals, nutritionReview }: Pick<AppState, 'meals' | 'nutritionReview'>,
  from = '',
): string[] {
  const confirmations = Object.entries(nutritionReview?.confirmations ?? {}).filter(([day]) => day >= from);
  const mealsByDay = new Map(confirmations.map(([day]): [string, MealEntry[]] => [day, []]));
  for (const meal of meals) mealsByDay.get(meal.localDay)?.push(meal);
  return confirmations
    .filter(([day, { fingerprint }]) => {
      const own = mealsByDay.get(day) ?? [];
      return own.length > 0 && rememberedFingerprint(day, own) === fingerprint;
    })
    .map(([day]) => day);
}

type Remembered = { readonly meals: readonly MealEntry[]; readonly fingerprint: string };

/** By day. A year of confirmed days would take a phone seconds, and each logged meal asks for them again. */
const fingerprints = new Map<string, Remembered>();

function rememberedFingerprint(day: string, meals: readonly MealEntry[]): string {
  const known = fingerprints.get(day);
  const isSame =
    known?.meals.length === meals.length && meals.every((meal, index) => meal === known.meals[index]);
  if (known && isSame) return known.fingerprint;
  const fingerprint = mealsFingerprint(meals);
  fingerprints.set(day, { meals, fingerprint });
  return fingerprint;
}

/** Notes that a past day's food log is complete, or takes the note back. Throws for any other day. */
export function confirmFoodDay(
  state: AppState,
  day: string,
  confirmed: boolean,
  confirmedAtUtc: string,
): AppState {
  const isOver = /^\d{4}-\d{2}-\d{2}$/.test(day) && day < localDay(confirmedAtUtc, state.timezone);
  if (!isOver || !state.meals.some((meal) => meal.localDay === day)) {
    throw new Error('Only finished food days with entries can be confirmed');
  }
  const review = state.nutritionReview ?? emptyNutritionReview();
  const { [day]: _, ...others } = review.confirmations;
  const confirmation = { fingerprint: foodDayFingerprint(state.meals, day), confirmedAtUtc };
  const confirmations = confirmed ? { ...others, [day]: confirmation } : others;
  return { ...state, nutritionReview: { ...review, confirmations } };
}

/** The owner doesn't count: a copy from the cloud gets that of the new phone. */
function mealsFingerprint(meals: readonly MealEntry[]): string {
  const entries = [...meals]
    .sort((one, other) => (one.id < other.id ? -1 : Number(one.id > other.id)))
    .map(({ ownerId: _, ...entry }) => entry);
  return textFingerprint(canonicalJson(entries));
}
