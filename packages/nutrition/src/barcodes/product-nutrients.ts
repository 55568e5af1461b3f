/*
 * Reads nutrient values from a record and judges whether they fit together. Printed energy is
 * preferred, then kilojoules, then an estimate from the macros; the same estimate also serves to
 * check the energy. Missing values stay null, and a gap in the macros switches the energy check
 * off instead of failing it. Sodium and the micros are converted from grams to the units that
 * foods use.
 */
import { kcalFromKj, macroEnergyKcal } from '../foods/energy';
import { type AmountMap, MAX_PRINTED_MACROS_G, SODIUM_MG_PER_G_SALT } from '../foods/nutrients';
import type { PackagedProduct, ProductNutrients } from './packaged-product';
import { amountIn, type ReplyRecord } from './reply-values';

const KCAL_PER_G_FIBER = 2;

/** Our name, the factor from grams, and the most that a food can have. */
const MICROS: Readonly<Record<string, readonly [key: string, factor: number, cap: number]>> = {
  sugars_100g: ['sugarG', 1, 100],
  'saturated-fat_100g': ['satFatG', 1, 100],
  'trans-fat_100g': ['transFatG', 1, 100],
  'monounsaturated-fat_100g': ['monoFatG', 1, 100],
  'polyunsaturated-fat_100g': ['polyFatG', 1, 100],
  cholesterol_100g: ['cholesterolMg', 1000, 3000],
  potassium_100g: ['potassiumMg', 1000, 10_000],
  calcium_100g: ['calciumMg', 1000, 5000],
  iron_100g: ['ironMg', 1000, 200],
  magnesium_100g: ['magnesiumMg', 1000, 3000],
  zinc_100g: ['zincMg', 1000, 200],
  phosphorus_100g: ['phosphorusMg', 1000, 5000],
  'vitamin-c_100g': ['vitCMg', 1000, 5000],
  'vitamin-d_100g': ['vitDUg', 1_000_000, 500],
  'vitamin-a_100g': ['vitAUg', 1_000_000, 30_000],
  'vitamin-b12_100g': ['vitB12Ug', 1_000_000, 500],
  'vitamin-b9_100g': ['folateUg', 1_000_000, 5000],
  caffeine_100g: ['caffeineMg', 1000, 2000],
};

/** The values of a label per 100 g or ml, and whether they can be true together. */
export function productNutrients(
  nutriments: ReplyRecord,
): Pick<PackagedProduct, 'per100' | 'plausible' | 'energyDerived'> {
  // Each of these is an amount in 100 g or ml, so 100 is the upper bound.
  const grams = (key: string) => amountIn(nutriments[key], 100);
  const protein = grams('proteins_100g');
  const carbs = grams('carbohydrates_100g');
  const fat = grams('fat_100g');
  const fiber = grams('fiber_100g');
  const isWhole = protein !== null && carbs !== null && fat !== null;
  // Needs all three macros, as a gap would make the estimate too low. Missing fibre counts as 0
  // here but stays null in the result.
  const macroKcal = isWhole ? macroEnergyKcal(protein, carbs, fat) + KCAL_PER_G_FIBER * (fiber ?? 0) : null;
  const printedKcal = amountIn(nutriments['energy-kcal_100g'], 1000);
  const kcal =
    printedKcal ?? kcalOfKilojoules(nutriments) ?? (macroKcal === null ? null : Math.round(macroKcal));
  const macrosG = (protein ?? 0) + (carbs ?? 0) + (fat ?? 0);
  // Energy converted from kilojoules counts as derived too, not just the estimate from macros.
  return {
    per100: { kcal, protein, carbs, fat, fiber, sodiumMg: sodiumMg(nutriments) },
    plausible: macrosG <= MAX_PRINTED_MACROS_G && isEnergyPlausible(kcal, macroKcal),
    energyDerived: printedKcal === null && kcal !== null,
  };
}

function kcalOfKilojoules(nutriments: ReplyRecord): number | null {
  // 4200 kJ is about 1000 kcal, in line with the bound for printed calories. The general energy
  // field is read as kilojoules.
  const kilojoules = amountIn(nutriments['energy-kj_100g'], 4200) ?? amountIn(nutriments.energy_100g, 4200);
  return kilojoules === null ? null : rounded(kcalFromKj(kilojoules), 1);
}

/**
 * The 15 kcal of slack is for light foods, where rounding weighs heavily: 5 against 12 kcal
 * passes, though it is under 65%. For 300 kcal from macros, 195 to 405 is accepted.
 */
function isEnergyPlausible(kcal: ProductNutrients['kcal'], macroKcal: number | null): boolean {
  if (kcal === null || macroKcal === null || Math.abs(kcal - macroKcal) <= 15) return true;
  return kcal >= 0.65 * macroKcal && kcal <= 1.35 * macroKcal;
}

/**
 * Stated sodium wins, even when it is 0, and salt is the fallback: 0.025 g of salt gives 10 mg.
 */
function sodiumMg(nutriments: ReplyRecord): number | null {
  const sodiumG = amountIn(nutriments.sodium_100g, 100);
  if (sodiumG !== null) return rounded(sodiumG * 1000, 1);
  const saltG = amountIn(nutriments.salt_100g, 100);
  return saltG === null ? null : rounded(saltG * SODIUM_MG_PER_G_SALT, 1);
}

export function productMicros(nutriments: ReplyRecord): AmountMap {
  const known = Object.entries(MICROS).flatMap(([field, [key, factor, cap]]) => {
    const grams = amountIn(nutriments[field], 100);
    const value = grams === null ? null : rounded(grams * factor, 3);
    // A value over its cap is dropped, not lowered to the cap, since it points to a wrong unit or
    // entry. Vitamin C of 0.02 g becomes 20 mg and stays; iron of 0.3 g becomes 300 mg, over 200,
    // and goes.
    return value === null || value > cap ? [] : [[key, value] as const];
  });
  return Object.fromEntries(known);
}

/**
 * Shifts the decimals up, rounds and shifts back: 40.3846 to 3 decimals is 40385 / 1000 = 40.385.
 */
export function rounded(value: number, decimals: number): number {
  return Math.round(value * 10 ** decimals) / 10 ** decimals;
}
