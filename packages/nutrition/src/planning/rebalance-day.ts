import { clamp, round2 } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { enoughProteinG, type SizedBody } from '../targets/enough-protein';
import { amountsIn, roundAmounts } from './item-amounts';
import type { NutritionPlanDay, NutritionPlanItem } from './meal-plan';
import { summarizeDay } from './plan-summaries';
import { isSeveral, mostGrams } from './sized-item';

export type RebalanceRequest = {
  readonly day: NutritionPlanDay;
  readonly foods: readonly FoodRecord[];
  /** All that was eaten that day, planned or not. */
  readonly eaten: { readonly energyKcal: number; readonly proteinG: number };
  readonly doneMealIds: ReadonlySet<string>;
  /** Tells how much protein is enough. */
  readonly body?: SizedBody | undefined;
  /** Sizes what is rich in protein like the others. */
  readonly byEnergyAlone?: boolean;
};

type Factors = { readonly energy: number; readonly protein: number };

/** A food of which more of the energy than this comes from protein is sized for the protein too. */
const PROTEIN_SHARE = 0.35;

/** The day with the meals that aren't eaten yet sized for what is left of its targets. */
export function rebalanceDay(request: RebalanceRequest): NutritionPlanDay {
  const { day, foods, eaten, doneMealIds, body, byEnergyAlone = false } = request;
  const open = day.meals.filter(({ id }) => !doneMealIds.has(id));
  const openKcal = open.reduce((sum, { kcal }) => sum + kcal, 0);
  const openProteinG = open.reduce((sum, { proteinG }) => sum + proteinG, 0);
  if (openKcal <= 0) return day;

  const energy = Math.max(0, day.targets.energyKcal - eaten.energyKcal) / openKcal;
  const { targets, totals } = day;
  const plannedG = Math.min(targets.proteinG, totals.proteinG);
  const proteinG = Math.max(0, Math.max(enoughProteinG(targets.proteinG, body), plannedG) - eaten.proteinG);
  const factors = {
    energy,
    protein: openProteinG > 0 && !byEnergyAlone ? proteinG / openProteinG : energy,
  };
  const foodsById = new Map(foods.map((food) => [food.id, food]));
  const resize = (item: NutritionPlanItem) => {
    const food = foodsById.get(item.foodId);
    return food && item.grams > 0 ? resized(item, food, factors) : item;
  };
  const meals = day.meals.map((meal) =>
    doneMealIds.has(meal.id) ? meal : { ...meal, items: meal.items.map(resize) },
  );
  return summarizeDay({ ...day, meals }, foodsById);
}

function resized(item: NutritionPlanItem, food: FoodRecord, { energy, protein }: Factors): NutritionPlanItem {
  const proteinShare = item.kcal > 0 ? (item.proteinG * 4) / item.kcal : 0;
  const factor = clamp(proteinShare > PROTEIN_SHARE ? (protein + energy) / 2 : energy, 0.5, 1.8);
  const stepG = stepGrams(item, food);
  const mostG = Math.max(item.grams, mostGrams(food));
  const steps = Math.min(Math.round((item.grams * factor) / stepG), Math.floor(mostG / stepG));
  const grams = Math.max(1, steps) * stepG;
  const change = grams / item.grams;
  return {
    ...item,
    ...roundAmounts(amountsIn(food, grams)),
    grams: Math.round(grams),
    portion: {
      ...item.portion,
      value: item.portion.unit === 'g' ? Math.round(grams) : round2(item.portion.value * change),
    },
    cost: item.cost === null ? null : round2(item.cost * change),
  };
}

/** Ten grams, half a piece or a quarter of a serving. A spoon of oil under ten grams must still be able to shrink. */
function stepGrams({ grams, portion: { unit, value } }: NutritionPlanItem, food: FoodRecord): number {
  if (unit === 'g') return Math.min(10, grams);
  if (isSeveral(food)) return partOf(grams, value, food) ?? grams / Math.max(1, value);
  const step = unit === 'piece' ? 0.5 : 0.25;
  return (grams / Math.max(step, value)) * step;
}

/** Of several things one is left out only where it has a name: one of three slices, but no half of "2 eggs with toast". */
const partOf = (grams: number, servings: number, { portions }: FoodRecord): number | undefined =>
  servings > 1
    ? undefined
    : portions.find((portion) => portion.grams < grams && Number.isInteger(grams / portion.grams))?.grams;
