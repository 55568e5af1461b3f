import type { ReferenceIntake } from '../intakes/reference-intakes';
import type { ReferenceNutrient } from '../intakes/reference-table';
import type { NutritionTargets } from '../targets/nutrition-targets';
import type { CandidateMeal } from './meal-candidates';
import { type MealFacts, PLANNER_MICROS, type PlannerMicro } from './meal-facts';
import type { PlanSlot } from './plan-slots';
import type { PlannerKitchen } from './planner-kitchen';
import { type MealMemory, stalenessOf } from './staleness';

export type RankedMeal = CandidateMeal & {
  /** How good it is, whatever was eaten before. */
  readonly prior: number;
  readonly staleness: number;
};

/** How much each micronutrient is still wanted, from 0 to 1. */
export type MicroGaps = Readonly<Partial<Record<PlannerMicro, number>>>;
export type References = ReadonlyMap<ReferenceNutrient, ReferenceIntake>;

export type RankRequest = {
  readonly kitchen: PlannerKitchen;
  readonly slot: PlanSlot;
  readonly targets: NutritionTargets;
  readonly gaps: MicroGaps;
  readonly references: References | undefined;
  readonly recentFoodIds: ReadonlySet<string>;
  readonly memory: MealMemory;
  readonly factsOf: (meal: CandidateMeal) => MealFacts;
};

/** How much a food's grade weighs in the choice of meals. */
export const HEALTH_GRADE_WEIGHT = 0.12;

const KEPT = 8;
const KEPT_FOR_MAIN_MEALS = 10;
const NEUTRAL_GRADE_RANK = 2;
const RECENT_MALUS = 0.05;

/**
 * The best meals for a slot of a day, the best first. What was just eaten makes room for others here already: among
 * the same few meals each day, the one that fits the targets best would win again and again.
 */
export function rankMeals(meals: readonly CandidateMeal[], request: RankRequest): RankedMeal[] {
  return meals
    .map((meal) => ({
      ...meal,
      prior: priorOf(meal, request),
      staleness: stalenessOf(meal, request.slot.slot, request.memory),
    }))
    .sort((a, b) => b.prior - b.staleness - (a.prior - a.staleness))
    .slice(0, request.slot.main ? KEPT_FOR_MAIN_MEALS : KEPT);
}

function priorOf(meal: CandidateMeal, request: RankRequest): number {
  const { targets, recentFoodIds, factsOf } = request;
  const facts = factsOf(meal);
  const proteinShare = (facts.proteinG * 4) / Math.max(1, facts.energyKcal);
  const isRecent = meal.items.some(({ food }) => recentFoodIds.has(food.id));
  return (
    meal.bonus +
    facts.affinity +
    Math.min(0.5, proteinShare) * proteinWeight(request.kitchen.isVegetarian, targets) +
    0.25 * facts.proteinQuality +
    microBonus(facts, request) +
    (facts.gradeRank === null ? 0 : (NEUTRAL_GRADE_RANK - facts.gradeRank) * HEALTH_GRADE_WEIGHT) -
    costMalus(facts, request) -
    (isRecent ? RECENT_MALUS : 0)
  );
}

function proteinWeight(isVegetarian: boolean, { proteinG, energyKcal }: NutritionTargets): number {
  const wanted = (proteinG * 4) / Math.max(1, energyKcal);
  if (isVegetarian && wanted > 0.18) return 3;
  return wanted > 0.22 ? 2 : 1;
}

function microBonus({ micros }: MealFacts, { gaps, references, targets }: RankRequest): number {
  if (!references) return 0;
  return PLANNER_MICROS.reduce((bonus, nutrient) => {
    const neededPerKcal = intakeOf(references, nutrient) / Math.max(1, targets.energyKcal);
    const gap = gaps[nutrient] ?? 0;
    return gap === 0 || neededPerKcal === 0
      ? bonus
      : bonus + 0.08 * gap * Math.min(2, micros[nutrient] / neededPerKcal);
  }, 0);
}

/** What a person should get of a nutrient a day; 0 where nobody knows. */
export function intakeOf(references: References, nutrient: PlannerMicro): number {
  const { rda, ai } = references.get(nutrient) ?? {};
  return rda ?? ai ?? 0;
}

/** What the meal costs at the size that the slot asks for, against the slot's part of the budget. */
function costMalus({ cost, energyKcal }: MealFacts, { kitchen, slot, targets }: RankRequest): number {
  const { dailyBudget, budgetWeight } = kitchen;
  if (dailyBudget === null || cost === null) return 0;
  const costOfSlot = (cost * slot.share * targets.energyKcal) / Math.max(1, energyKcal);
  return (budgetWeight * costOfSlot * 0.15) / (dailyBudget * slot.share);
}
