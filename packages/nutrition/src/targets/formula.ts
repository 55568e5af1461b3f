import type { NutritionFormula, NutritionGoal } from '@velmo/contracts';
import type { ResolvedNutritionFormula } from './nutrition-targets';

/** What a formula without a word from the user says; the goal has its own protein and pace. */
export const NUTRITION_FORMULA_DEFAULTS: ResolvedNutritionFormula = Object.freeze({
  proteinGPerKg: 1.8,
  fatEnergyFraction: 0.27,
  carbStyle: 'balanced',
  trainingDayKcalShift: 150,
  rateKgPerWeek: 0.5,
  variety: 'medium',
  allowLeftovers: true,
  /** 0 leaves the share to the meal planner. */
  mainMealShare: 0,
});

const PROTEIN_G_PER_KG = Object.freeze({ lose: 2, gain: 1.8, maintain: 1.6 });

export function resolveNutritionFormula(
  formula: NutritionFormula | undefined,
  goal: NutritionGoal,
): ResolvedNutritionFormula {
  const set = Object.entries(formula ?? {}).filter(([, value]) => value !== undefined);
  return {
    ...NUTRITION_FORMULA_DEFAULTS,
    proteinGPerKg: PROTEIN_G_PER_KG[goal],
    rateKgPerWeek: goal === 'gain' ? 0.25 : 0.5,
    ...Object.fromEntries(set),
  };
}
