import type { NutritionPlan, NutritionPlanDay } from '@velmo/nutrition';

const MAX_KCAL_GAP = 0.1;
const MIN_PROTEIN_SHARE = 0.9;
const MAX_BUDGET_SHARE = 1.05;

/** The days whose planned energy lies far from their target, as the plan is now. */
export const daysOffKcal = ({ days }: Pick<NutritionPlan, 'days'>): number =>
  days.filter(
    ({ totals, targets }) =>
      Math.abs(totals.energyKcal - targets.energyKcal) > MAX_KCAL_GAP * targets.energyKcal,
  ).length;

export const daysShortOfProtein = ({ days }: Pick<NutritionPlan, 'days'>): number =>
  days.filter(({ totals, targets }) => totals.proteinG < MIN_PROTEIN_SHARE * targets.proteinG).length;

export const isOverBudget = ({ cost }: Pick<NutritionPlanDay, 'cost'>, budget: number | null): boolean =>
  cost !== null && budget !== null && cost > MAX_BUDGET_SHARE * budget;

/** Whether all days of the plan lie behind. */
export const hasEnded = ({ days }: Pick<NutritionPlan, 'days'>, today: string): boolean =>
  !days.some(({ day }) => day >= today);
