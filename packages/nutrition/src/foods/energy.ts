import { type Nutrients, requireFinite, validateNutrients } from './nutrients';

const KJ_PER_KCAL = 4.184;
const KCAL_PER_G = { protein: 4, carb: 4, fat: 9 } as const;

export type EnergyDiagnostic = {
  /** From protein, carbohydrate and fat; null when one of them is unknown. */
  readonly calculatedKcal: number | null;
  /** The stated energy less the calculated one. */
  readonly differenceKcal: number | null;
  /** The two are too far apart for a correct label. */
  readonly needsReview: boolean;
};

export const macroEnergyKcal = (proteinG: number, carbG: number, fatG: number): number =>
  KCAL_PER_G.protein * proteinG + KCAL_PER_G.carb * carbG + KCAL_PER_G.fat * fatG;

/** Whether a food's energy fits its protein, carbohydrate and fat. */
export function energyDiagnostic(nutrients: Nutrients): EnergyDiagnostic {
  validateNutrients(nutrients);
  const { energyKcal, proteinG, carbG, fatG } = nutrients;
  if (proteinG === null || carbG === null || fatG === null) {
    return { calculatedKcal: null, differenceKcal: null, needsReview: false };
  }
  const calculatedKcal = macroEnergyKcal(proteinG, carbG, fatG);
  const differenceKcal = energyKcal === null ? null : energyKcal - calculatedKcal;
  const needsReview = Math.abs(differenceKcal ?? 0) > Math.max(50, 0.3 * calculatedKcal);
  return { calculatedKcal, differenceKcal, needsReview };
}

export const kcalFromKj = (kilojoules: number): number =>
  requireFinite(kilojoules, 'kilojoules') / KJ_PER_KCAL;
