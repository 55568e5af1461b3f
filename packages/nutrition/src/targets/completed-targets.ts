import { macroEnergyKcal } from '../foods/energy';
import { macrosFor } from './body-rules';
import type { NutritionTargets } from './nutrition-targets';
import { nutritionPolicy } from './policy';

/** What somebody was told to eat: the energy, and not always how it is shared out. */
type NamedTargets = { readonly energyKcal: number } & { readonly [Key in Macro]?: number | undefined };

const MACROS = ['proteinG', 'carbG', 'fatG'] as const;
type Macro = (typeof MACROS)[number];
/** About what a body of unknown weight eats for each of its kilos. */
const KCAL_PER_KG = 30;

/** Targets with the macros that nobody named: they share what is left of the energy as they usually do. */
export function completedTargets(
  { energyKcal, ...named }: NamedTargets,
  weightKg = energyKcal / KCAL_PER_KG,
): NutritionTargets {
  const { fatEnergyFraction, proteinGPerKgByGoal } = nutritionPolicy;
  const wantedProteinG = weightKg * proteinGPerKgByGoal.maintain;
  const usual = macrosFor(energyKcal, { wantedProteinG, fatEnergyFraction, weightKg });
  const energyOf = (macros: Omit<NamedTargets, 'energyKcal'>) =>
    macroEnergyKcal(macros.proteinG ?? 0, macros.carbG ?? 0, macros.fatG ?? 0);
  const open: { readonly [Key in Macro]?: number } = Object.fromEntries(
    MACROS.flatMap((key) => (named[key] === undefined ? [[key, Math.max(0, usual[key])]] : [])),
  );
  const share = Math.max(0, energyKcal - energyOf(named)) / (energyOf(open) || 1);
  const grams = (key: Macro) => named[key] ?? (open[key] ?? 0) * share;
  return { energyKcal, proteinG: grams('proteinG'), carbG: grams('carbG'), fatG: grams('fatG') };
}
