import type { FoodRecord } from '../foods/food';
import { type Amounts, coveredAmounts } from './day-intake';
import { DRI_NUTRIENTS } from './reference-intakes';
import type { ReferenceNutrient } from './reference-table';

/** What planned foods supply. */
export type MicroProjection = {
  /** What no food reports is absent. */
  readonly micros: Amounts<ReferenceNutrient>;
  readonly energyKcal: number;
  /** The share of the energy whose food reports the nutrient. */
  readonly coverage: Readonly<Record<ReferenceNutrient, number>>;
};

export function projectMicros(
  items: readonly { readonly food: FoodRecord; readonly grams: number }[],
): MicroProjection {
  const { energyKcal, amounts, coverage } = coveredAmounts(
    DRI_NUTRIENTS,
    items.map(({ food, grams }) => ({
      energyKcal: ((food.nutrientsPer100g.energyKcal ?? 0) * grams) / 100,
      amountOf: (nutrient) => {
        const per100g = microPer100g(food, nutrient);
        return per100g === undefined ? undefined : (per100g * grams) / 100;
      },
    })),
  );
  return { micros: amounts, energyKcal, coverage };
}

/** Sodium stands among a food's main nutrients, all others among its further ones. */
const microPer100g = ({ nutrientsPer100g, micros }: FoodRecord, nutrient: ReferenceNutrient) =>
  nutrient === 'sodiumMg' ? (nutrientsPer100g.sodiumMg ?? undefined) : micros?.[nutrient];
