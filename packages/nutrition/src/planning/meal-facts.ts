import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { foodCost, type UserFoodPrices } from '../foods/food-cost';
import { isSoyMilk } from '../foods/food-kinds';
import { kcalOf } from '../foods/food-roles';
import { type MainIngredient, mainIngredientOf } from '../foods/plate-traits';
import { foodProteinQuality } from '../intakes/protein-quality';
import type { ReferenceNutrient } from '../intakes/reference-table';
import { isOrdered } from './bought-ready';
import { kitchenOf } from './chosen-kitchens';
import { gradeRankOf } from './food-grade';
import type { PlannerKitchen } from './planner-kitchen';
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
  'vitEMg',
  'potassiumMg',
] as const satisfies readonly ReferenceNutrient[];
export type PlannerMicro = (typeof PLANNER_MICROS)[number];

/** What a meal is worth on any day, at the amounts that it begins with. */
export type MealFacts = {
  readonly energyKcal: number;
  readonly proteinG: number;
  readonly main: MainIngredient | null;
  /** The part of the world that its dish is from. */
  readonly kitchen: string | undefined;
  /** The user has it from a restaurant or the street. */
  readonly isOrdered: boolean;
  readonly affinity: number;
  /** The share of the protein that the body can use. */
  readonly proteinQuality: number;
  /** 0 for A to 4 for E, by energy; null where nothing has a grade. */
  readonly gradeRank: number | null;
  readonly cost: number | null;
  /** Milligrams for each kcal. */
  readonly sodium: number;
  /** The parts of it that are fruit, or milk and what is made of it. */
  readonly fresh: number;
  /** Amounts for each kcal, in the order of the planner's micronutrients. */
  readonly micros: readonly number[];
};

const FRESH: ReadonlySet<string> = new Set(['fruits', 'dairy']);
/** From here on a food has energy enough for its nutrients to count. */
const MIN_KCAL = 20;

export function mealFacts(
  items: readonly SizedItem[],
  { affinityOf, prefs }: Pick<PlannerKitchen, 'affinityOf' | 'prefs'>,
  prices: UserFoodPrices | undefined,
): MealFacts {
  let energyKcal = 0;
  let proteinG = 0;
  let usableG = 0;
  let affinity = 0;
  let gradedKcal = 0;
  let ranks = 0;
  let sodiumMg = 0;
  let cost: number | null = 0;
  const amounts = PLANNER_MICROS.map(() => 0);
  // One pass, since a plan asks for a thousand meals.
  for (const { food, baseG } of items) {
    const kcal = (kcalOf(food) * baseG) / 100;
    const protein = (proteinOf(food) * baseG) / 100;
    const rank = gradeRankOf(food);
    const price: number | null = cost === null ? null : foodCost(food, baseG, prefs.country, prices);
    energyKcal += kcal;
    proteinG += protein;
    usableG += Math.min(1, qualityOf(food)) * protein;
    affinity += affinityOf.get(food) ?? 0.5;
    gradedKcal += rank === null ? 0 : kcal;
    ranks += (rank ?? 0) * kcal;
    sodiumMg += ((food.nutrientsPer100g.sodiumMg ?? 0) * baseG) / 100;
    cost = cost === null || price === null ? null : cost + price;
    const { micros } = food;
    if (!micros || kcalOf(food) <= MIN_KCAL) continue;
    PLANNER_MICROS.forEach((nutrient, index) => {
      amounts[index] = (amounts[index] ?? 0) + ((micros[nutrient] ?? 0) * baseG) / 100;
    });
  }
  return {
    energyKcal,
    proteinG,
    main: mainOf(items),
    kitchen: kitchenOf(items.map(({ food }) => food)),
    isOrdered: isOrdered(
      items.map(({ food }) => food),
      prefs,
    ),
    affinity: affinity / items.length,
    proteinQuality: proteinG > 0 ? usableG / proteinG : 0,
    gradeRank: gradedKcal > 0 ? ranks / gradedKcal : null,
    cost,
    sodium: sodiumMg / Math.max(1, energyKcal),
    fresh:
      items.filter(({ food }) => FRESH.has(food.meta?.group ?? '') || isSoyMilk(food)).length / items.length,
    micros: amounts.map((amount) => amount / Math.max(1, energyKcal)),
  };
}

/** What a meal has most of its protein from. Liver counts however little there is, for its vitamin A. */
export function mainOf(items: readonly SizedItem[]): MainIngredient | null {
  let main: MainIngredient | null = null;
  let most = 0;
  for (const { food, baseG } of items) {
    const proteinG = proteinOf(food) * baseG;
    const ingredient = mainIngredientOf(food);
    if (ingredient === 'liver') return ingredient;
    if (!ingredient || proteinG <= most) continue;
    main = ingredient;
    most = proteinG;
  }
  return main;
}
const proteinOf = ({ nutrientsPer100g }: FoodRecord): number => nutrientsPer100g.proteinG ?? 0;

/** The share of a food's protein that the body can use. */
const qualityOf = onceEach((food: FoodRecord): number => foodProteinQuality(food)?.score ?? 0);
