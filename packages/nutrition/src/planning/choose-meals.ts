import type { MealSlot } from '@velmo/contracts';
import { lacksProtein, leastProteinG } from '../targets/enough-protein';
import type { NutritionTargets } from '../targets/nutrition-targets';
import { nutritionPolicy } from '../targets/policy';
import { type DayFit, fitDay } from './fit-day';
import { laidBeside } from './laid-beside';
import type { PlannerMicro } from './meal-facts';
import type { PlanSlot } from './plan-slots';
import type { PlannerKitchen } from './planner-kitchen';
import { intakeOf, type RankedMeal, type References } from './rank-meals';
import type { SeededDraws } from './seeded-draws';
import { forAppetite, makeItem } from './sized-item';
import { isNoticed } from './staleness';

export type ChoiceRequest = {
  readonly kitchen: PlannerKitchen;
  readonly slots: readonly PlanSlot[];
  /** The ranked meals of each slot. */
  readonly meals: readonly (readonly RankedMeal[])[];
  /** With the protein that is enough. */
  readonly targets: NutritionTargets;
  /** What the person needs, where that is known. */
  readonly references: References | undefined;
  /** What the days before have left for this one. */
  readonly budgetLeft: number | null;
  readonly costOf: (meals: readonly RankedMeal[], fit: DayFit) => number | null;
  /** Whether a day of these meals has been before. */
  readonly isKnownDay: (meals: readonly RankedMeal[]) => boolean;
  readonly draws: SeededDraws;
};

export type ChosenMeals = { readonly meals: readonly RankedMeal[]; readonly fit: DayFit };

const ATTEMPTS = 20;
/** How far down their lists the meals are drawn from; what comes first has left a day short. */
const SPREAD = { first: 2.2, second: 6 } as const;
const PRIOR_WEIGHT = 0.6;
/** So near to its energy a day is as planned. */
const CLOSE_SHARE = 0.02;
const LOSS_WEIGHT = 100;
/** Chicken for lunch and for dinner, or yesterday once more: only where nothing else comes near the targets. */
const SAMENESS_WEIGHT = 8;

/** Portions come in whole steps. */
const NEARLY_ENOUGH = 0.97;
const LEAST_ENERGY = 0.93;
const SHORT_WEIGHT = 20;
const MORE_PROTEIN = 1.1;
/** Who can pay for no more protein still gets the energy: a day that lacks some may lose a little more. */
const NEARLY = 0.9;
/** Steep enough that a poor student's week stays within what there is. */
const SURPLUS_WEIGHT = 1200;
/** The rest is for amounts that are rounded up. */
const PLANNED_SHARE = 0.98;

const FRUIT_G = 200;
const FRUIT_WEIGHT = 8;
/** Few meals have much of these, and the amounts follow the energy: who eats little needs them chosen. */
const RARE_MICROS = { calciumMg: 70, vitEMg: 30 } as const;
const SALT_WEIGHT = 40;

const NO_MEAL: RankedMeal = {
  key: 'empty',
  items: [],
  bonus: 0,
  prior: -5,
  staleness: 0,
  main: null,
  isTreat: false,
};

/**
 * Tries meals that go together over a day, and takes those that fit best; a day short of protein or energy gets a second
 * try. Something is laid beside them only until there is enough protein.
 */
export function chooseMeals(request: ChoiceRequest): ChosenMeals {
  const first = richDay(request, SPREAD.first);
  const second = first && isShort(first, request) ? richDay(request, SPREAD.second) : undefined;
  const isBetter = first && second && (second.score < first.score || !isShort(second, request));
  const best = isBetter ? second : first;
  return best ? filled(best, request) : { meals: [], fit: fitDay([], request.targets, []) };
}

type ScoredDay = ChosenMeals & { readonly score: number };

const isShort = ({ fit: { totals } }: ChosenMeals, { targets }: ChoiceRequest): boolean =>
  lacksProtein(totals.p, targets.proteinG) || totals.e < LEAST_ENERGY * targets.energyKcal;

function richDay(request: ChoiceRequest, spread: number): ScoredDay | undefined {
  const best = bestDay(request, spread);
  return best && { ...best, ...withProteinBeside(best, request) };
}

function bestDay(request: ChoiceRequest, spread: number): ScoredDay | undefined {
  const attempts = Array.from({ length: ATTEMPTS }, (_, attempt) => draw(request, attempt === 0, spread));
  const varied = attempts.filter(hasNoMealTwice);
  const days = new Map(
    (varied.length > 0 ? varied : attempts).map((meals) => [meals.map(({ key }) => key).join(), meals]),
  );
  // Fitting takes nearly all the time, and makes no score better than the least one.
  const promising = [...days.values()]
    .map((meals) => ({ meals, leastScore: leastScoreOf(meals, request) }))
    .sort((a, b) => a.leastScore - b.leastScore);
  let best: ScoredDay | undefined;
  for (const { meals, leastScore } of promising) {
    if (best && leastScore >= best.score) break;
    const fit = fitDay(
      itemsOf(meals, request),
      request.targets,
      request.slots.map(({ share }) => share),
    );
    const fitting =
      leastScore + LOSS_WEIGHT * fit.loss + (isShort({ meals, fit }, request) ? SHORT_WEIGHT : 0);
    // The rest only adds to it.
    if (best && fitting >= best.score) continue;
    const score =
      fitting + budgetMalus(request.costOf(meals, fit), request) + healthMalus(meals, fit, request);
    if (!best || score < best.score) best = { meals, fit, score };
  }
  return best;
}

/** The meals that take one more thing, those first where people would think of it first. */
const OPEN_TO_MORE: readonly MealSlot[] = ['snack', 'breakfast', 'suhoor', 'dinner', 'lunch', 'iftar'];

function withProteinBeside({ meals, fit }: ChosenMeals, request: ChoiceRequest): ChosenMeals {
  const { kitchen, slots, targets, budgetLeft, costOf } = request;
  const places = slots
    .map((_, place) => place)
    .sort((a, b) => OPEN_TO_MORE.indexOf(slotAt(slots, a)) - OPEN_TO_MORE.indexOf(slotAt(slots, b)));
  let day: ChosenMeals = { meals, fit };
  for (const place of places) {
    if (day.fit.totals.p >= NEARLY_ENOUGH * targets.proteinG) break;
    const meal = day.meals[place];
    if (!meal || meal.items.length === 0) continue;
    const foodsOf = ({ items }: RankedMeal) => items.map(({ food }) => food);
    const more = laidBeside(foodsOf(meal), slotAt(slots, place), day.meals.flatMap(foodsOf), kitchen);
    if (!more) continue;
    const richer = { ...meal, items: [...meal.items, makeItem(more.food, more)] };
    const meals = day.meals.map((each) => (each === meal ? richer : each));
    const fit = fitDay(
      itemsOf(meals, request),
      targets,
      slots.map(({ share }) => share),
    );
    const cost = budgetLeft === null ? null : costOf(meals, fit);
    if (cost !== null && cost > Math.max(budgetLeft ?? 0, costOf(day.meals, day.fit) ?? 0)) continue;
    if (fit.totals.p > day.fit.totals.p) day = { meals, fit };
  }
  return day;
}

const slotAt = (slots: readonly PlanSlot[], place: number): MealSlot => slots[place]?.slot ?? 'snack';

const itemsOf = (meals: readonly RankedMeal[], { targets }: ChoiceRequest) =>
  meals.map(({ items }) => items.map((item) => forAppetite(item, targets.energyKcal)));

/** Usual amounts draw a day towards them. What it came out short or over is asked for once more. */
function filled(chosen: ChosenMeals, request: ChoiceRequest): ChosenMeals {
  const { meals, fit } = chosen;
  const { targets, slots } = request;
  const lackKcal = targets.energyKcal - fit.totals.e;
  const isClose = (offKcal: number) => Math.abs(offKcal) < CLOSE_SHARE * targets.energyKcal;
  if (isClose(lackKcal)) return chosen;
  // Where that costs the day its protein, more of it is asked for as well; where it costs too much, only what there is.
  const asked = [
    [1, targets.proteinG],
    [1, MORE_PROTEIN * targets.proteinG],
    [1, fit.totals.p],
    [0.5, targets.proteinG],
  ] as const;
  const offKcal = (day: DayFit) => Math.abs(targets.energyKcal - day.totals.e);
  let nearest = chosen;
  for (const [share, proteinG] of asked) {
    const again = fitDay(
      itemsOf(meals, request),
      {
        ...targets,
        energyKcal: targets.energyKcal + share * lackKcal,
        carbG: targets.carbG + (share * lackKcal) / 4,
        proteinG,
      },
      slots.map(({ share }) => share),
    );
    if (offKcal(again) >= offKcal(nearest.fit) || !keepsWithin({ meals, fit: again }, chosen, request))
      continue;
    nearest = { meals, fit: again };
    if (isClose(offKcal(again))) break;
  }
  return nearest;
}

/** Whether other amounts leave the day its protein, and cost no more than there is. */
function keepsWithin(
  { meals, fit }: ChosenMeals,
  before: ChosenMeals,
  { targets, budgetLeft, costOf }: ChoiceRequest,
): boolean {
  const leastG = leastProteinG(targets.proteinG);
  const isNearly = before.fit.totals.p < leastG;
  if (fit.totals.p < (isNearly ? NEARLY * before.fit.totals.p : leastG)) return false;
  const cost = budgetLeft === null ? null : costOf(meals, fit);
  return cost === null || budgetLeft === null || cost <= Math.max(budgetLeft, costOf(meals, before.fit) ?? 0);
}

/** One meal for each slot, mostly from the first of its list; one that the day has already makes room for the next. */
function draw({ meals, draws }: ChoiceRequest, takesFirst: boolean, spread: number): readonly RankedMeal[] {
  const day: RankedMeal[] = [];
  for (const ranked of meals) {
    if (ranked.length === 0) {
      day.push(NO_MEAL);
      continue;
    }
    const drawn = Math.floor(-Math.log(1 - 0.999 * draws.next()) * spread);
    const place = takesFirst ? 0 : Math.min(ranked.length - 1, drawn);
    const isNew = (meal: RankedMeal) => day.every((other) => !isAlike(meal, other));
    day.push(ranked.slice(place).find(isNew) ?? ranked.find(isNew) ?? ranked[place] ?? NO_MEAL);
  }
  return day;
}

const isAlike = (one: RankedMeal, other: RankedMeal): boolean =>
  one.key === other.key ||
  (one.main !== null && one.main === other.main) ||
  (one.isTreat && other.isTreat) ||
  shareFood(one, other);

const shareFood = (one: RankedMeal, other: RankedMeal): boolean =>
  one.items.some(({ food }) => isNoticed(food) && other.items.some((item) => item.food === food));

function leastScoreOf(meals: readonly RankedMeal[], { isKnownDay }: ChoiceRequest): number {
  const mains = meals.flatMap(({ main }) => main ?? []);
  const treats = meals.filter(({ isTreat }) => isTreat).length;
  const sameness = mains.length - new Set(mains).size + Math.max(0, treats - 1) + (isKnownDay(meals) ? 1 : 0);
  return meals.reduce(
    (sum, { staleness, prior }) => sum + staleness - PRIOR_WEIGHT * prior,
    SAMENESS_WEIGHT * sameness,
  );
}

/** What no single meal shows: two portions of fruit, milk or what stands for it, and no more salt than there has to be. */
function healthMalus(meals: readonly RankedMeal[], { x }: DayFit, { references }: ChoiceRequest): number {
  let fruitG = 0;
  let calciumMg = 0;
  let vitEMg = 0;
  let sodiumMg = 0;
  let index = 0;
  for (const { items } of meals) {
    for (const { food, baseG } of items) {
      const grams = baseG * (x[index] ?? 1);
      index += 1;
      if (food.meta?.group === 'fruits') fruitG += grams;
      calciumMg += ((food.micros?.calciumMg ?? 0) * grams) / 100;
      vitEMg += ((food.micros?.vitEMg ?? 0) * grams) / 100;
      sodiumMg += ((food.nutrientsPer100g.sodiumMg ?? 0) * grams) / 100;
    }
  }
  return (
    FRUIT_WEIGHT * Math.max(0, 1 - fruitG / FRUIT_G) +
    RARE_MICROS.calciumMg * lackOf(calciumMg, references, 'calciumMg') +
    RARE_MICROS.vitEMg * lackOf(vitEMg, references, 'vitEMg') +
    SALT_WEIGHT * Math.max(0, sodiumMg / nutritionPolicy.sodiumMaxMg - 1)
  );
}

/** The share of what a person should get that a day lacks; 0 where nobody knows. */
function lackOf(amount: number, references: References | undefined, nutrient: PlannerMicro): number {
  const needed = references ? intakeOf(references, nutrient) : 0;
  return needed === 0 ? 0 : Math.max(0, 1 - amount / needed);
}

function hasNoMealTwice(meals: readonly RankedMeal[]): boolean {
  const keys = meals.filter((meal) => meal !== NO_MEAL).map(({ key }) => key);
  return new Set(keys).size === keys.length;
}

function budgetMalus(cost: number | null, { budgetLeft, kitchen }: ChoiceRequest): number {
  const { dailyBudget, budgetWeight } = kitchen;
  if (dailyBudget === null || budgetLeft === null || cost === null) return 0;
  const surplus = Math.max(0, cost - PLANNED_SHARE * budgetLeft) / dailyBudget;
  return SURPLUS_WEIGHT * surplus + (budgetWeight * 0.4 * cost) / dailyBudget;
}
