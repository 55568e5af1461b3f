import { parseLocalizedNumber } from '@velmo/nutrition';

/** What a part of a logged meal may weigh. */
export const LEAST_GRAMS = 1;
export const MOST_GRAMS = 10_000;

export type FoodAmount = {
  /** 0 while there is no amount to log. */
  readonly grams: number;
  /** What is typed can't be an amount; nothing typed, or 0, isn't wrong yet. */
  readonly isWrong: boolean;
};

export function foodAmount(typed: string): FoodAmount {
  const value = typed.trim() === '' ? 0 : parseLocalizedNumber(typed);
  if (value === 0) return { grams: 0, isWrong: false };
  if (value === null || value < LEAST_GRAMS || value > MOST_GRAMS) return { grams: 0, isWrong: true };
  return { grams: value, isWrong: false };
}
