import type { Supplement, SupplementLog } from '@velmo/contracts';
import type { MealComponent } from '../meals/meal-component';
import type { MealEntry } from '../meals/meal-entry';
import { DRI_NUTRIENTS } from './reference-intakes';
import type { ReferenceNutrient } from './reference-table';
import { type SupplementAmounts, supplementIntake } from './supplement-intake';

/** What a day's micronutrients are told for: the reference nutrients and three more. */
export type DayNutrient = ReferenceNutrient | 'sugarG' | 'satFatG' | 'caffeineMg';

/** What one local day supplied. */
export type DayMicroIntake = {
  readonly day: string;
  /** Of food and supplements. */
  readonly energyKcal: number;
  /** What no food reported is absent. */
  readonly food: Amounts<DayNutrient>;
  readonly supplements: SupplementAmounts;
  /** The share of the food's energy whose food reports the nutrient. */
  readonly coverage: Readonly<Record<DayNutrient, number>>;
};

export type Amounts<Nutrient extends string> = Readonly<Partial<Record<Nutrient, number>>>;

const DAY_NUTRIENTS: readonly DayNutrient[] = [...DRI_NUTRIENTS, 'sugarG', 'satFatG', 'caffeineMg'];
/** Tea, water and spices without a value have next to nothing of it. */
const NEGLIGIBLE_KCAL = 3;

export function dayMicroIntake({
  meals,
  day,
  supplementLogs = [],
  customSupplements = [],
}: {
  readonly meals: readonly MealEntry[];
  readonly day: string;
  readonly supplementLogs?: readonly SupplementLog[] | undefined;
  readonly customSupplements?: readonly Supplement[] | undefined;
}): DayMicroIntake {
  const parts = meals.filter(({ localDay }) => localDay === day).flatMap(({ components }) => components);
  const { energyKcal, amounts, coverage } = coveredAmounts(
    DAY_NUTRIENTS,
    parts.map((component) => ({
      energyKcal: component.nutrientSnapshot.energyKcal ?? 0,
      amountOf: (nutrient) => reportedAmount(component, nutrient),
    })),
  );
  const taken = supplementIntake(supplementLogs, day, customSupplements);
  return {
    day,
    energyKcal: energyKcal + taken.energyKcal,
    food: amounts,
    supplements: taken.micros,
    coverage,
  };
}

/** Undefined where the component doesn't know the nutrient; null where it knows that there is next to none. */
function reportedAmount(component: MealComponent, nutrient: DayNutrient): number | null | undefined {
  const { energyKcal, sodiumMg } = component.nutrientSnapshot;
  if (nutrient === 'sodiumMg') return sodiumMg ?? undefined;
  return component.microSnapshot?.[nutrient] ?? ((energyKcal ?? 0) < NEGLIGIBLE_KCAL ? null : undefined);
}

type Part<Nutrient> = {
  readonly energyKcal: number;
  /** Null counts as reported, yet adds nothing. */
  readonly amountOf: (nutrient: Nutrient) => number | null | undefined;
};

/** Sums each nutrient over the parts, with the share of the energy whose part reports it. */
export function coveredAmounts<Nutrient extends string>(
  nutrients: readonly Nutrient[],
  parts: readonly Part<Nutrient>[],
): {
  readonly energyKcal: number;
  readonly amounts: Amounts<Nutrient>;
  readonly coverage: Readonly<Record<Nutrient, number>>;
} {
  const energyKcal = parts.reduce((sum, part) => sum + part.energyKcal, 0);
  const amounts: Partial<Record<Nutrient, number>> = {};
  const coverage = {} as Record<Nutrient, number>;
  for (const nutrient of nutrients) {
    let reportedKcal = 0;
    for (const part of parts) {
      const amount = part.amountOf(nutrient);
      if (amount === undefined) continue;
      reportedKcal += part.energyKcal;
      if (amount !== null) amounts[nutrient] = (amounts[nutrient] ?? 0) + amount;
    }
    coverage[nutrient] = energyKcal > 0 ? Math.min(1, reportedKcal / energyKcal) : 0;
  }
  return { energyKcal, amounts, coverage };
}
