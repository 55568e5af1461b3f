import { round1 } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { NutritionPlanItem } from './meal-plan';

export type ItemAmounts = Pick<NutritionPlanItem, 'kcal' | 'proteinG' | 'carbG' | 'fatG'>;

/** What so many grams hold; an unknown value counts as none. */
export function amountsIn({ nutrientsPer100g }: FoodRecord, grams: number): ItemAmounts {
  const { energyKcal, proteinG, carbG, fatG } = nutrientsPer100g;
  const amount = (per100g: number | null) => ((per100g ?? 0) * grams) / 100;
  return { kcal: amount(energyKcal), proteinG: amount(proteinG), carbG: amount(carbG), fatG: amount(fatG) };
}

/** The amounts as a plan writes them. */
export const roundAmounts = ({ kcal, proteinG, carbG, fatG }: ItemAmounts): ItemAmounts => ({
  kcal: Math.round(kcal),
  proteinG: round1(proteinG),
  carbG: round1(carbG),
  fatG: round1(fatG),
});
