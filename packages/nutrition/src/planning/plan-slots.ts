/*
 * Splits a day's energy over its meals and snacks. Ramadan has a fixed split; otherwise
 * `mainMeals` gives rough shares, which `planSlots` scales to fill what the snacks leave.
 */
import { clamp, type MealSlot, type NutritionPreferences } from '@velmo/contracts';
import type { ResolvedNutritionFormula } from '../targets/nutrition-targets';

/** A meal of the day, and its share of the energy. */
export type PlanSlot = { readonly slot: MealSlot; readonly share: number; readonly main: boolean };

/** Lunch, dinner and iftar: what people cook, or order. */
export const isCookedMeal = ({ slot }: PlanSlot): boolean => ['lunch', 'dinner', 'iftar'].includes(slot);

/**
 * These shares add up to 1 as they stand, since they skip the scaling below.
 */
const RAMADAN: readonly PlanSlot[] = [
  { slot: 'iftar', share: 0.45, main: true },
  { slot: 'snack', share: 0.18, main: false },
  { slot: 'suhoor', share: 0.37, main: true },
];
const MOST_SNACKS = 3;
const SNACK_SHARE = 0.09;

/** The meals that the user's day has, in the order in which they are planned. */
export function planSlots(
  { fasting, mealsPerDay, snacks }: Pick<NutritionPreferences, 'fasting' | 'mealsPerDay' | 'snacks'>,
  { mainMealShare }: Pick<ResolvedNutritionFormula, 'mainMealShare'>,
): PlanSlot[] {
  // A copy, so that a caller who changes the list doesn't change the shared one.
  if (fasting === 'ramadan') return [...RAMADAN];
  // Meals beyond the fourth become snacks: six meals and one snack make 1 + 2 = 3.
  const snackCount = clamp(snacks + Math.max(0, mealsPerDay - 4), 0, MOST_SNACKS);
  const meals = mainMeals(fasting === 'window_16_8' ? 'window' : clamp(mealsPerDay, 2, 4), mainMealShare);
  // A formula's own lunch share can push the sum away from 1, so each share is divided by it. With
  // three meals, a lunch of 0.4 and one snack, lunch gets 0.4 × 0.91 = 0.364.
  const sum = meals.reduce((total, [, share]) => total + share, 0);
  return [
    ...meals.map(([slot, share]) => ({
      slot,
      share: (share / sum) * (1 - SNACK_SHARE * snackCount),
      main: true,
    })),
    ...Array.from({ length: snackCount }, () => ({
      slot: 'snack' as const,
      share: SNACK_SHARE,
      main: false,
    })),
  ];
}

function mainMeals(count: number | 'window', lunch: number): (readonly [slot: MealSlot, share: number])[] {
  switch (count) {
    case 'window':
      return [
        ['lunch', 0.52],
        ['dinner', 0.48],
      ];
    case 2:
      return [
        ['breakfast', 0.42],
        ['lunch', 0.58],
      ];
    case 3:
      return [
        ['breakfast', 0.28],
        ['lunch', lunch || 0.4],
        ['dinner', 0.32],
      ];
    // This snack is one of the four meals, so it is marked as main and scaled like them, unlike
    // the added ones.
    default:
      return [
        ['breakfast', 0.24],
        ['lunch', lunch || 0.33],
        ['dinner', 0.25],
        ['snack', 0.18],
      ];
  }
}
