import { clamp } from '@velmo/contracts';
import type { MainIngredient } from '../foods/plate-traits';
import type { ReferenceIntake } from '../intakes/reference-intakes';
import type { ReferenceNutrient } from '../intakes/reference-table';
import type { NutritionTargets } from '../targets/nutrition-targets';
import { nutritionPolicy } from '../targets/policy';
import { cooksAtHome } from './bought-ready';
import { type KitchensSoFar, lagOf } from './chosen-kitchens';
import type { CandidateMeal } from './meal-candidates';
import { type MealFacts, PLANNER_MICROS, type PlannerMicro } from './meal-facts';
import { isCookedMeal, type PlanSlot } from './plan-slots';
import type { PlannerKitchen } from './planner-kitchen';
import { forAppetite } from './sized-item';
import { type MealMemory, stalenessOf } from './staleness';

export type RankedMeal = CandidateMeal & {
  /** How good it is, whatever was eaten before. */
  readonly prior: number;
  readonly staleness: number;
  readonly main: MainIngredient | null;
  /** Who cooks at home buys such a lunch or dinner now and then. */
  readonly isTreat: boolean;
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
  readonly kitchens: KitchensSoFar;
  readonly factsOf: (meal: CandidateMeal) => MealFacts;
};

/** How much a food's grade weighs in the choice of meals. */
export const HEALTH_GRADE_WEIGHT = 0.12;

const KEPT = 8;
const KEPT_FOR_MAIN_MEALS = 10;
/** The rest of the list is left to meals of something else, so that a day can have both. */
const KEPT_OF_ONE_INGREDIENT = 4;
const NEUTRAL_GRADE_RANK = 2;
const RECENT_MALUS = 0.05;
/** Shares of the day's energy from protein. */
const MUCH_PROTEIN = 0.22;
const MUCH_PROTEIN_FROM_PLANTS = 0.18;
const LACK_WEIGHT = 10;
const MICRO_WEIGHT = 0.08;
/** Few meals have much of calcium or vitamin E, and those that have it are seldom the usual ones. */
const RARE_WEIGHTS: Partial<Record<PlannerMicro, number>> = { calciumMg: 9, vitEMg: 3 };
/** A snack is where most people have their fruit, or their yogurt. */
const FRESH_BONUS = 1.2;
/** Of three plates that are too small, none can be made to feed a hungry eater. */
const SMALL_WEIGHT = 4;
/** Restaurants cook richer than one does at home: without it hardly a dish of theirs would be chosen. */
const ORDERED_BONUS = 2.8;
/** As much as a ready-made meal and its protein can be ahead: who picks Indian food gets some, not only the chance of it. */
const KITCHEN_WEIGHT = 4;
const SALT_WEIGHT = 0.9;
const MOST_SALT = 3;

/**
 * The best meals for a slot of a day, the best first. What was just eaten makes room for others here already: among
 * the same few meals each day, the one that fits the targets best would win again and again.
 */
export function rankMeals(meals: readonly CandidateMeal[], request: RankRequest): RankedMeal[] {
  const ranked = meals
    .map((meal) => {
      const { main, isOrdered } = request.factsOf(meal);
      const staleness = stalenessOf(meal, main, request.slot.slot, request.memory);
      const isTreat = isOrdered && isCookedMeal(request.slot) && cooksAtHome(request.kitchen.prefs);
      return { ...meal, prior: priorOf(meal, request), staleness, main, isTreat };
    })
    .sort((a, b) => b.prior - b.staleness - (a.prior - a.staleness));
  const counts = new Map<MainIngredient | null, number>();
  const isOneOfFew = ({ main }: RankedMeal) => {
    const count = (counts.get(main) ?? 0) + 1;
    counts.set(main, count);
    return main === null || count <= KEPT_OF_ONE_INGREDIENT;
  };
  return ranked.filter(isOneOfFew).slice(0, request.slot.main ? KEPT_FOR_MAIN_MEALS : KEPT);
}

function priorOf(meal: CandidateMeal, request: RankRequest): number {
  const { recentFoodIds, factsOf } = request;
  const facts = factsOf(meal);
  const isRecent = meal.items.some(({ food }) => recentFoodIds.has(food.id));
  return (
    meal.bonus +
    facts.affinity +
    proteinBonus(facts, request) +
    0.25 * facts.proteinQuality +
    microBonus(facts, request) +
    (facts.gradeRank === null ? 0 : (NEUTRAL_GRADE_RANK - facts.gradeRank) * HEALTH_GRADE_WEIGHT) -
    costMalus(facts, request) -
    saltMalus(facts, request) -
    SMALL_WEIGHT * lackOf(meal, request) +
    (request.slot.main ? 0 : FRESH_BONUS * facts.fresh) +
    (facts.isOrdered && isOrderedFor(request) ? ORDERED_BONUS : 0) +
    (isCookedMeal(request.slot) ? KITCHEN_WEIGHT * lagOf(facts.kitchen, request.kitchens) : 0) -
    (isRecent ? RECENT_MALUS : 0)
  );
}

/** Who eats out has breakfast at home all the same. */
const isOrderedFor = ({ slot, kitchen: { prefs } }: RankRequest): boolean =>
  prefs.eatingContext === 'eat_out' && isCookedMeal(slot);

/** Who wants much protein gets it from the meals themselves: no amount of stuffed cabbage makes up for it. */
function proteinBonus(
  { proteinG, energyKcal }: MealFacts,
  { kitchen: { isVegetarian }, targets }: RankRequest,
): number {
  const share = (proteinG * 4) / Math.max(1, energyKcal);
  const wanted = (targets.proteinG * 4) / Math.max(1, targets.energyKcal);
  const isMuch = wanted > MUCH_PROTEIN;
  const weight = isVegetarian && wanted > MUCH_PROTEIN_FROM_PLANTS ? 3 : isMuch ? 2 : 1;
  const lack = isMuch ? Math.max(0, wanted - share) : 0;
  return Math.min(0.5, share) * weight - LACK_WEIGHT * lack;
}

/** The share of its energy that a meal lacks even at its largest; a small snack is made up for by the meals. */
function lackOf({ items }: CandidateMeal, { slot, targets }: RankRequest): number {
  if (!slot.main) return 0;
  const mostKcal = items.reduce((sum, item) => {
    const { food, baseG, max } = forAppetite(item, targets.energyKcal);
    return sum + ((food.nutrientsPer100g.energyKcal ?? 0) * baseG * max) / 100;
  }, 0);
  return Math.max(0, 1 - mostKcal / Math.max(1, slot.share * targets.energyKcal));
}

function microBonus({ micros }: MealFacts, { gaps, references, targets }: RankRequest): number {
  if (!references) return 0;
  return PLANNER_MICROS.reduce((bonus, nutrient, index) => {
    const neededPerKcal = intakeOf(references, nutrient) / Math.max(1, targets.energyKcal);
    const gap = gaps[nutrient] ?? 0;
    return gap === 0 || neededPerKcal === 0
      ? bonus
      : bonus +
          (RARE_WEIGHTS[nutrient] ?? MICRO_WEIGHT) * gap * Math.min(2, (micros[index] ?? 0) / neededPerKcal);
  }, 0);
}

/** Salt above what the meal's energy may bring of a day's. */
const saltMalus = ({ sodium }: MealFacts, { targets }: RankRequest): number =>
  SALT_WEIGHT * clamp((sodium * targets.energyKcal) / nutritionPolicy.sodiumMaxMg - 1, 0, MOST_SALT);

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
