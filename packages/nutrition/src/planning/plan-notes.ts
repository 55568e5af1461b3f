import type { NutritionPlan, NutritionPlanDay, NutritionPlanNote } from './meal-plan';

/** Enough to keep muscle: what a target asks beyond it is no lack where budget or diet can't give it. */
const ENOUGH_PROTEIN_G_PER_KG = 1.6;

export const isShortOfProtein = (
  { totals, targets }: Pick<NutritionPlanDay, 'totals' | 'targets'>,
  { proteinGPerKg }: Pick<NutritionPlan['formula'], 'proteinGPerKg'>,
): boolean => totals.proteinG < Math.min(0.9, ENOUGH_PROTEIN_G_PER_KG / proteinGPerKg) * targets.proteinG;

/** What a plan doesn't reach. */
export function planNotes(
  { days, weekCost, formula }: Pick<NutritionPlan, 'days' | 'weekCost' | 'formula'>,
  dailyBudget: number | null,
): NutritionPlanNote[] {
  const isDear =
    dailyBudget !== null && weekCost !== null && weekCost / Math.max(1, days.length) > 1.05 * dailyBudget;
  const found: readonly (readonly [NutritionPlanNote, boolean])[] = [
    ['over_budget', isDear],
    ['protein_short', days.some((day) => isShortOfProtein(day, formula))],
    [
      'empty_meal_constraints_too_strict',
      days.some(({ meals }) => meals.some(({ items }) => items.length === 0)),
    ],
    [
      'kcal_off_target',
      days.some(
        ({ totals, targets }) => Math.abs(totals.energyKcal - targets.energyKcal) > 0.1 * targets.energyKcal,
      ),
    ],
  ];
  return found.flatMap(([note, holds]) => (holds ? [note] : []));
}
