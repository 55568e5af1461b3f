import type { MealEstimate, MealEstimateItem } from '@velmo/contracts';
import { macroEnergyKcal } from '../foods/energy';
import type { FoodRecord } from '../foods/food';
import type { ResolvedEstimateItem } from './resolved-estimate';

/** How far an estimated energy may lie from that of its protein, carbohydrate and fat. */
const ENERGY_TOLERANCE = 0.35;
/** What a sauce or a spoon of oil that nobody sees may add. */
const KCAL_PER_HIDDEN_EXTRA = 40;

/** The estimate with numbers that can be true together. */
export const sanitizeEstimate = (estimate: MealEstimate): MealEstimate => ({
  ...estimate,
  items: estimate.items.map(sanitizeItem),
});

function sanitizeItem(item: MealEstimateItem): MealEstimateItem {
  const bounds = [item.gramsLow, item.grams, item.gramsHigh];
  return {
    ...item,
    gramsLow: Math.min(...bounds),
    gramsHigh: Math.max(...bounds),
    per100: sanitizePer100(item.per100),
  };
}

function sanitizePer100(per100: MealEstimateItem['per100']): MealEstimateItem['per100'] {
  const macrosG = per100.proteinG + per100.carbG + per100.fatG;
  const fitting = (grams: number) => (macrosG > 100 ? (grams * 100) / macrosG : grams);
  const [proteinG, carbG, fatG] = [fitting(per100.proteinG), fitting(per100.carbG), fitting(per100.fatG)];
  const macroKcal = macroEnergyKcal(proteinG, carbG, fatG);
  const isOff = macroKcal > 0 && Math.abs(per100.kcal - macroKcal) / macroKcal > ENERGY_TOLERANCE;
  return {
    ...per100,
    kcal: isOff ? macroKcal : per100.kcal,
    proteinG,
    carbG,
    fatG,
    // Labels of some countries don't count fibre as carbohydrate.
    fiberG: Math.min(per100.fiberG, carbG + 5),
    sugarG: Math.min(per100.sugarG, carbG),
  };
}

/** The estimate's own numbers as a food, for what no known food fits. */
export function estimateFoodRecord(
  { nameAr, nameEn, estimatePer100 }: Pick<ResolvedEstimateItem, 'nameAr' | 'nameEn' | 'estimatePer100'>,
  id: string,
  version: string,
): FoodRecord {
  const { kcal, proteinG, carbG, fatG, fiberG, sodiumMg, sugarG } = estimatePer100;
  return {
    id,
    version,
    names: { ar: nameAr, en: nameEn },
    aliases: [],
    countryCodes: [],
    state: 'as_sold',
    nutrientsPer100g: { energyKcal: kcal, proteinG, carbG, fatG, fiberG, sodiumMg },
    portions: [],
    allergens: {},
    dietaryTags: [],
    source: {
      id: 'photo-estimate',
      url: '',
      license: 'user-owned',
      quality: 'user_entered',
      sourceDescription: 'AI photo/text estimate confirmed by the user',
      importedAt: version,
    },
    estimateBasis: 'photo_assisted',
    reviewStatus: 'user_owned',
    micros: { sugarG },
  };
}

export type EstimatedPortion = {
  readonly kcalPer100: number;
  readonly grams: number;
  /** Low and high grams. */
  readonly range: readonly [number, number];
  /** The user set the grams. */
  readonly confirmed: boolean;
};

/** The least and the most energy that a meal may have, in tens of kcal. */
export function estimateEnergyRange(
  portions: readonly EstimatedPortion[],
  extras = 0,
): { readonly low: number; readonly high: number } {
  const low = totalKcal(portions, ({ grams, range }) => Math.min(range[0], grams));
  const high = totalKcal(portions, ({ grams, range }) => Math.max(range[1], grams));
  return {
    low: Math.floor(low / 10) * 10,
    high: Math.ceil((high + KCAL_PER_HIDDEN_EXTRA * Math.max(0, extras)) / 10) * 10,
  };
}

/** Divided once at the end: 110 kcal per 100 g are 110 kcal in 100 g, not a hair more that rounds up to 120. */
function totalKcal(
  portions: readonly EstimatedPortion[],
  unconfirmedGrams: (portion: EstimatedPortion) => number,
): number {
  const hundredfold = portions.reduce((sum, portion) => {
    const grams = portion.confirmed ? portion.grams : unconfirmedGrams(portion);
    return sum + Math.max(0, portion.kcalPer100) * Math.max(0, grams);
  }, 0);
  return hundredfold / 100;
}
