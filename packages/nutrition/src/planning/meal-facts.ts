import type { FoodRecord } from '../foods/food';
import { foodCost, type UserFoodPrices } from '../foods/food-cost';
import { foodProteinQuality } from '../intakes/protein-quality';
import type { ReferenceNutrient } from '../intakes/reference-table';
import { gradeFood, gradeRank } from './food-grade';
import type { PlannerKitchen } from './planner-kitchen';
import { type MainIngredient, mainIngredientOf } from './plate-traits';
import type { SizedItem } from './sized-item';

/** The micronutrients that people here often lack, and that a plan can do something about. */
export const PLANNER_MICROS = [
  'ironMg',
  'calciumMg',
  'magnesiumMg',
  'zincMg',
  'vitDUg',
  'vitAUg',
  'vitCMg',
  'folateUg',
  'vitB12Ug',
  'potassiumMg',
] as const satisfies readonly ReferenceNutrient[];
export type PlannerMicro = (typeof PLANNER_MICROS)[number];

/** What a meal is worth on any day, at the amounts that it begins with. */
export type MealFacts = {
  readonly energyKcal: number;
  readonly proteinG: number;
  /** What the meal has most of its protein from. */
  readonly main: MainIngredient | null;
  readonly affinity: number;
  /** The share of the protein that the body can use. */
  readonly proteinQuality: number;
  /** 0 for A to 4 for E, by energy; null where nothing has a grade. */
  readonly gradeRank: number | null;
  readonly cost: number | null;
  /** Amounts for each kcal. */
  readonly micros: Readonly<Record<PlannerMicro, number>>;
};

/** From here on a food has energy enough for its nutrients to count. */
const MIN_KCAL = 20;

export function mealFacts(
  items: readonly SizedItem[],
  { affinityOf, prefs }: Pick<PlannerKitchen, 'affinityOf' | 'prefs'>,
  prices: UserFoodPrices | undefined,
): MealFacts {
  const sum = (amountOf: (food: FoodRecord) => number) =>
    items.reduce((total, { food, baseG }) => total + (amountOf(food) * baseG) / 100, 0);
  const energyKcal = sum(kcalOf);
  const proteinG = sum(proteinOf);
  const usableG = sum((food) => Math.min(1, foodProteinQuality(food)?.score ?? 0) * proteinOf(food));
  const gradedKcal = sum((food) => (gradeRankOf(food) === null ? 0 : kcalOf(food)));
  const costs = items.map(({ food, baseG }) => foodCost(food, baseG, prefs.country, prices));
  const microsPerKcal = (nutrient: PlannerMicro) =>
    sum((food) => (kcalOf(food) > MIN_KCAL ? (food.micros?.[nutrient] ?? 0) : 0)) / Math.max(1, energyKcal);
  return {
    energyKcal,
    proteinG,
    main: mainOf(items),
    affinity: items.reduce((total, { food }) => total + (affinityOf.get(food) ?? 0.5), 0) / items.length,
    proteinQuality: proteinG > 0 ? usableG / proteinG : 0,
    gradeRank: gradedKcal > 0 ? sum((food) => (gradeRankOf(food) ?? 0) * kcalOf(food)) / gradedKcal : null,
    cost: costs.reduce<number | null>(
      (total, cost) => (total === null || cost === null ? null : total + cost),
      0,
    ),
    micros: Object.fromEntries(
      PLANNER_MICROS.map((nutrient) => [nutrient, microsPerKcal(nutrient)]),
    ) as Record<PlannerMicro, number>,
  };
}

function mainOf(items: readonly SizedItem[]): MainIngredient | null {
  let main: MainIngredient | null = null;
  let most = 0;
  for (const { food, baseG } of items) {
    const proteinG = proteinOf(food) * baseG;
    const ingredient = proteinG > most ? mainIngredientOf(food) : null;
    if (!ingredient) continue;
    main = ingredient;
    most = proteinG;
  }
  return main;
}

const kcalOf = ({ nutrientsPer100g }: FoodRecord): number => nutrientsPer100g.energyKcal ?? 0;
const proteinOf = ({ nutrientsPer100g }: FoodRecord): number => nutrientsPer100g.proteinG ?? 0;

const knownRanks = new WeakMap<FoodRecord, number | null>();

/** Grading takes long enough to do it once. */
function gradeRankOf(food: FoodRecord): number | null {
  const known = knownRanks.get(food);
  if (known !== undefined) return known;
  const { grade } = gradeFood(food);
  const rank = grade === null ? null : gradeRank(grade);
  knownRanks.set(food, rank);
  return rank;
}
