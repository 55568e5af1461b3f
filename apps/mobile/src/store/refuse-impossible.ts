import {
  checks,
  foodLogPayloadSchema,
  hasOnlyFiniteNumbers,
  type LocalizedText,
  type SetEvent,
} from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import { mealEntity } from '../domain/cloud/entities';
import type { AppState } from '../state/app-state';
import { newItems } from '../state/list-change';

// As much as their records may hold.
const MAX_LOAD = 2000;
const MAX_REPS = 1000;
const MAX_SECONDS = 86_400;
const { grams, kcal, proteinG, carbsG, fatG } = foodLogPayloadSchema.shape;
const mealAmountsSchema = checks.lenientRecord({ grams, kcal, proteinG, carbsG, fatG });

/** Trying again wouldn't help. */
export class ImpossibleAmountError extends RangeError {
  readonly text: LocalizedText = {
    ar: 'الرقم ده كبير أوي. راجعه.',
    en: 'That number is too big. Check it.',
  };
}

/**
 * Throws when a change brings in a set, a meal or a weight with an amount like NaN or 1e308, or more than the account
 * takes, such as two and a half kilos of oil: it would spoil every sum that it is part of, and could never be sent.
 */
export function refuseImpossibleAmounts(before: AppState, after: AppState): void {
  refuse(before.sets, after.sets, isPossibleSet, 'No set has such a load, length or number of repetitions');
  refuse(before.meals, after.meals, isPossibleMeal, 'No meal has so much of anything');
  refuse(before.bodyweights, after.bodyweights, hasOnlyFiniteNumbers, 'No body has such a weight');
}

function refuse<Item extends { readonly id: string }>(
  before: readonly Item[],
  after: readonly Item[],
  isPossible: (item: Item) => boolean,
  message: string,
): void {
  for (const item of newItems(before, after)) {
    if (isPossible(item)) continue;
    // One that was stored by an earlier version must not hold up the changes that touch all items.
    const old = before.find(({ id }) => id === item.id);
    if (!old || isPossible(old)) throw new ImpossibleAmountError(message);
  }
}

// A damaged record may lack anything; here it matters only what amounts it has.
const isPossibleSet = (set: SetEvent): boolean =>
  isUpTo(set.load?.value, MAX_LOAD) &&
  isUpTo(set.reps, MAX_REPS) &&
  isUpTo(set.durationSeconds, MAX_SECONDS) &&
  hasOnlyFiniteNumbers(set);

const isPossibleMeal = (meal: MealEntry): boolean =>
  hasOnlyFiniteNumbers(meal) &&
  (!meal.components || mealAmountsSchema.safeParse(mealEntity(meal).payload).success);

/** NaN is in no order to any number. */
const isUpTo = (amount: number | null | undefined, max: number): boolean =>
  amount == null || (amount >= 0 && amount <= max);
