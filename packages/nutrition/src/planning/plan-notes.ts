/*
 * Checks a finished plan against its budget and targets and returns a note for each check that
 * fails, in a fixed order.
 */
import { lacksProtein, type SizedBody } from '../targets/enough-protein';
import type { NutritionPlan, NutritionPlanNote } from './meal-plan';

/** What a plan doesn't reach. */
export function planNotes(
  { days, weekCost }: Pick<NutritionPlan, 'days' | 'weekCost'>,
  dailyBudget: number | null,
  body: SizedBody | undefined,
): NutritionPlanNote[] {
  // On a budget of 100 a day, a week of seven days may cost 735 before it is noted. Without a
  // budget or a full cost, nothing is.
  const isDear =
    dailyBudget !== null && weekCost !== null && weekCost / Math.max(1, days.length) > 1.05 * dailyBudget;
  const found: readonly (readonly [NutritionPlanNote, boolean])[] = [
    ['over_budget', isDear],
    [
      'protein_short',
      days.some(({ totals, targets }) => lacksProtein(totals.proteinG, targets.proteinG, body)),
    ],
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
