import { clamp, daysBetween } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { foodCost } from '../foods/food-cost';
import { standsForMeat } from '../foods/food-kinds';
import { animalOf } from '../foods/plate-traits';
import { holds, words } from '../guards/terms';
import type { AssessedDay } from '../intakes/assess-micronutrients';
import { projectMicros } from '../intakes/project-micros';
import { dietaryReferenceIntakes } from '../intakes/reference-intakes';
import { enoughProteinG } from '../targets/enough-protein';
import { cooksAtHome } from './bought-ready';
import { type ChosenMeals, chooseMeals } from './choose-meals';
import { chosenKitchens, type KitchensSoFar } from './chosen-kitchens';
import type { DayFit } from './fit-day';
import { assembledMeals, type CandidateMeal, templateMeals } from './meal-candidates';
import { type MealFacts, mealFacts, PLANNER_MICROS } from './meal-facts';
import type { NutritionPlanDay } from './meal-plan';
import type { NutritionPlanInput, PlannedDay } from './plan-input';
import { isCookedMeal, type PlanSlot, planSlots } from './plan-slots';
import { summarizeDay } from './plan-summaries';
import { plannedMeals } from './planned-meals';
import type { PlannerKitchen } from './planner-kitchen';
import { intakeOf, type MicroGaps, type RankedMeal, type References, rankMeals } from './rank-meals';
import { SeededDraws } from './seeded-draws';
import { type SlotPantry, slotPantry } from './slot-pantry';
import { isNoticed, type Leftover, type MealMemory, type PastMeal, VARIETY_DAYS } from './staleness';

type PreparedSlot = PlanSlot & {
  readonly pantry: SlotPantry;
  readonly templates: readonly CandidateMeal[];
  /** What was put together so far, by key. */
  readonly known: Map<string, CandidateMeal>;
};

/** Who needs more can't eat it at three tables. */
const MOST_WITHOUT_MORE_SNACKS = 3600;
type Seldom = 'liver' | 'soy' | 'soyOrPeanuts' | 'tinnedFish' | 'bought';
/**
 * The vitamin A of liver adds up over a week; nobody wants soy or a tin of fish every day, nor soy milk or peanut butter
 * each morning where there is ful; who has a stove buys a lunch or dinner now and then.
 */
const DAYS_BETWEEN: Readonly<Record<Seldom, number>> = {
  liver: 7,
  soy: 3,
  soyOrPeanuts: 3,
  tinnedFish: 4,
  bought: 3,
};
const SELDOM = Object.keys(DAYS_BETWEEN) as Seldom[];
const DAYS_BETWEEN_SOY_WITHOUT_MEAT = 2;
const isSoyOrPeanuts = holds(words('soy milk|peanut butter'));
const isTinnedFish = holds(words('canned|tuna'));
/** Nobody wants the same more often in a week. */
const MOST_TIMES = 3;
/** On the first day nobody knows what the week will lack. */
const FIRST_GAP = 0.3;
/** The share of the calcium that may be lacking before money is spent on it. */
const HARDLY_SHORT = 0.05;
/** Shares of a day's budget: with more than some of it saved prices count for less, with much of it for nothing. */
const SAVED = { some: 0.15, much: 0.5 } as const;
/** Shares of a day's budget. */
const LEAST_BUDGET = 0.8;
const MOST_BUDGET = 1.3;

/** Plans one day after another, each with a mind to those before it. */
export class DayPlanner {
  /** What the planned days hold, one entry a day. */
  readonly intakes: AssessedDay[] = [];
  readonly #input: NutritionPlanInput;
  readonly #kitchen: PlannerKitchen;
  readonly #slots: readonly PreparedSlot[];
  readonly #foods: ReadonlyMap<string, FoodRecord>;
  readonly #references: References | undefined;
  readonly #recentFoodIds: ReadonlySet<string>;
  readonly #draws: SeededDraws;
  readonly #facts = new Map<CandidateMeal, MealFacts>();
  readonly #past: PastMeal[] = [];
  readonly #days = new Set<string>();
  readonly #chosenKitchens: readonly string[];
  /** Lunches and dinners so far, by the kitchen that they were from. */
  readonly #kitchensHad = new Map<string, number>();
  #leftover: Leftover | undefined;
  readonly #lastDays = new Map<Seldom, string>();
  /** Money of the days so far that wasn't spent. */
  #saved = 0;

  constructor(input: NutritionPlanInput, kitchen: PlannerKitchen) {
    const { prefs, formula, templates, foods, person, recentFoodIds = [], seed } = input;
    this.#input = input;
    this.#kitchen = kitchen;
    const mostKcal = Math.max(...input.days.map(({ targets }) => targets.energyKcal));
    const snacks = prefs.snacks + (mostKcal > MOST_WITHOUT_MORE_SNACKS ? 1 : 0);
    this.#slots = planSlots({ ...prefs, snacks }, formula).map((slot) => {
      return {
        ...slot,
        pantry: slotPantry(kitchen, slot),
        templates: templateMeals(kitchen, templates, slot),
        known: new Map(),
      };
    });
    this.#foods = new Map(foods.map((food) => [food.id, food]));
    this.#references = person && dietaryReferenceIntakes(person);
    this.#recentFoodIds = new Set(recentFoodIds);
    this.#draws = new SeededDraws(seed);
    this.#chosenKitchens = chosenKitchens(prefs);
    if (input.lastLiverDay) this.#lastDays.set('liver', input.lastLiverDay);
  }

  plan({ day, dayType, targets: wanted }: PlannedDay): NutritionPlanDay {
    const targets = { ...wanted, proteinG: enoughProteinG(wanted.proteinG, this.#input.body) };
    const chosen = chooseMeals({
      kitchen: this.#kitchen,
      slots: this.#slots,
      meals: this.#rankedMeals(targets, day),
      targets,
      references: this.#references,
      budgetLeft: this.#budgetLeft(),
      costOf: (meals, fit) => this.#costOf(meals, fit),
      isKnownDay: (meals) => this.#days.has(this.#dayKey(meals)),
      draws: this.#draws,
    });
    const { energyKcal, proteinG, carbG, fatG } = wanted;
    const planned = summarizeDay(
      {
        day,
        dayType,
        targets: { energyKcal, proteinG, carbG, fatG },
        meals: plannedMeals(day, this.#slots, chosen, {
          country: this.#input.prefs.country,
          prices: this.#input.priceOverrides,
        }),
        ...NOT_ADDED_UP,
      },
      this.#foods,
    );
    this.#remember(planned, chosen);
    return planned;
  }

  /** A dear day is made up for by cheaper ones, within reason. */
  #budgetLeft(): number | null {
    const { dailyBudget } = this.#kitchen;
    if (dailyBudget === null) return null;
    return clamp(this.#saved + dailyBudget, LEAST_BUDGET * dailyBudget, MOST_BUDGET * dailyBudget);
  }

  /** What a meal has that nobody should have, or would want, on many days. */
  #seldomIn(meal: CandidateMeal, slot: PlanSlot): readonly Seldom[] {
    if (meal.items.length === 0) return [];
    const { main, isOrdered } = this.#factsOf(meal);
    const holdsAny = (isOne: (food: FoodRecord) => boolean) => meal.items.some(({ food }) => isOne(food));
    const isHeld: Readonly<Record<Seldom, boolean>> = {
      liver: main === 'liver',
      soy: holdsAny(standsForMeat),
      soyOrPeanuts: slot.slot === 'breakfast' && holdsAny((food) => isSoyOrPeanuts(food.names.en)),
      tinnedFish: holdsAny((food) => animalOf(food) === 'fish' && isTinnedFish(food.names.en)),
      bought: isOrdered && isCookedMeal(slot) && cooksAtHome(this.#kitchen.prefs),
    };
    return SELDOM.filter((seldom) => isHeld[seldom]);
  }

  /** What the week has had often enough, be it a meal or a dish in several meals. */
  #hadEnough(): (meal: CandidateMeal) => boolean {
    if (this.#input.formula.variety === 'low') return () => false;
    const counts = new Map<string, number>();
    for (const { key, foodIds } of this.#past) {
      for (const each of [key, ...foodIds]) counts.set(each, (counts.get(each) ?? 0) + 1);
    }
    const isEnough = (each: string) => (counts.get(each) ?? 0) >= MOST_TIMES;
    return ({ key, items }) =>
      isEnough(key) || items.some(({ food }) => isEnough(food.id) && isNoticed(food));
  }

  #isTooSoon(meal: CandidateMeal, slot: PlanSlot, day: string): boolean {
    return this.#seldomIn(meal, slot).some((seldom) => {
      const last = this.#lastDays.get(seldom);
      const isOften = seldom === 'soy' && this.#kitchen.isVegetarian;
      const apart = isOften ? DAYS_BETWEEN_SOY_WITHOUT_MEAT : DAYS_BETWEEN[seldom];
      return last !== undefined && daysBetween(last, day) < apart;
    });
  }

  #rankedMeals(targets: PlannedDay['targets'], day: string): RankedMeal[][] {
    const gaps = this.#gaps();
    const kitchen = this.#kitchenFor(gaps);
    const memory = this.#memory();
    const hadEnough = this.#hadEnough();
    const kitchens = this.#kitchensSoFar();
    return this.#slots.map((slot) => {
      const meals = [...slot.templates, ...assembledMeals(slot, slot, this.#draws)];
      const timely = meals.filter((meal) => !this.#isTooSoon(meal, slot, day));
      const wanted = timely.filter((meal) => !hadEnough(meal));
      // Who can have little has the same again rather than nothing, though no more liver.
      const isLiver = (meal: CandidateMeal) => meal.items.length > 0 && this.#factsOf(meal).main === 'liver';
      const open = [wanted, timely].find((each) => each.length > 0) ?? meals.filter((meal) => !isLiver(meal));
      return rankMeals(open, {
        kitchen,
        slot,
        targets,
        gaps,
        references: this.#references,
        recentFoodIds: this.#recentFoodIds,
        memory,
        kitchens,
        factsOf: (meal) => this.#factsOf(meal),
      });
    });
  }

  /** What the days so far have saved is there for the calcium that they lack; what they overspent makes prices count for more. */
  #kitchenFor({ calciumMg = 0 }: MicroGaps): PlannerKitchen {
    const { dailyBudget, budgetWeight } = this.#kitchen;
    if (dailyBudget === null || calciumMg < HARDLY_SHORT) return this.#kitchen;
    const toSpend = (this.#saved / dailyBudget - SAVED.some) / (SAVED.much - SAVED.some);
    return { ...this.#kitchen, budgetWeight: budgetWeight * (1 - clamp(toSpend, -1, 1)) };
  }

  #kitchensSoFar(): KitchensSoFar {
    const cookedADay = this.#slots.filter(isCookedMeal).length;
    return {
      chosen: this.#chosenKitchens,
      had: this.#kitchensHad,
      cookedMeals: (this.#days.size + 1) * cookedADay,
    };
  }

  #memory(): MealMemory {
    const { formula, prefs } = this.#input;
    const recentCount = VARIETY_DAYS[formula.variety] * this.#slots.length;
    return {
      recent: this.#past.slice(-recentCount),
      yesterday: formula.variety === 'low' ? [] : this.#past.slice(-this.#slots.length),
      earlier: formula.variety === 'low' ? [] : this.#past.slice(0, -recentCount),
      leftover: formula.allowLeftovers && prefs.eatingContext !== 'eat_out' ? this.#leftover : undefined,
    };
  }

  #factsOf(meal: CandidateMeal): MealFacts {
    const known = this.#facts.get(meal);
    if (known) return known;
    const facts = mealFacts(meal.items, this.#kitchen, this.#input.priceOverrides);
    this.#facts.set(meal, facts);
    return facts;
  }

  /** What the days so far lack of what they should have brought. */
  #gaps(): MicroGaps {
    const references = this.#references;
    if (!references) return {};
    return Object.fromEntries(
      PLANNER_MICROS.filter((nutrient) => intakeOf(references, nutrient) > 0).map((nutrient) => {
        const planned = this.intakes.reduce((sum, { food }) => sum + (food[nutrient] ?? 0), 0);
        const share = planned / this.intakes.length / intakeOf(references, nutrient);
        return [nutrient, this.intakes.length === 0 ? FIRST_GAP : clamp(1 - share, 0, 1)];
      }),
    );
  }

  /** Another snack makes no other day. */
  #dayKey(meals: readonly RankedMeal[]): string {
    return meals
      .filter((_, index) => this.#slots[index]?.slot !== 'snack')
      .map(({ key }) => key)
      .join();
  }

  #costOf(meals: readonly RankedMeal[], { x }: DayFit): number | null {
    const { prefs, priceOverrides } = this.#input;
    return meals
      .flatMap(({ items }) => items)
      .reduce<number | null>((total, { food, baseG }, index) => {
        const cost = foodCost(food, baseG * (x[index] ?? 1), prefs.country, priceOverrides);
        return total === null || cost === null ? null : total + cost;
      }, 0);
  }

  #remember(planned: NutritionPlanDay, { meals }: ChosenMeals): void {
    const { dailyBudget } = this.#kitchen;
    if (dailyBudget !== null && planned.cost !== null) this.#saved += dailyBudget - planned.cost;
    this.#days.add(this.#dayKey(meals));
    for (const [index, slot] of this.#slots.entries()) {
      const meal = meals[index];
      for (const seldom of meal ? this.#seldomIn(meal, slot) : []) this.#lastDays.set(seldom, planned.day);
      const from = meal && isCookedMeal(slot) && this.#factsOf(meal).kitchen;
      if (from) this.#kitchensHad.set(from, (this.#kitchensHad.get(from) ?? 0) + 1);
    }
    this.#past.push(
      ...meals.map(({ key, template, items, main }) => ({
        key,
        foodIds: new Set(items.map(({ food }) => food.id)),
        templateId: template?.id,
        main,
      })),
    );
    // A pot lasts for the next day, and not for the one after.
    this.#leftover = this.#leftover ? undefined : this.#potOf(planned);
    const items = planned.meals
      .flatMap((meal) => meal.items)
      .flatMap(({ foodId, grams }) => {
        const food = this.#foods.get(foodId);
        return food ? [{ food, grams }] : [];
      });
    const { micros, energyKcal, coverage } = projectMicros(items);
    this.intakes.push({ energyKcal, food: micros, supplements: {}, coverage });
  }

  #potOf({ meals }: NutritionPlanDay): Leftover | undefined {
    const pots = meals.flatMap(({ slot, items }) =>
      items.filter(({ foodId }) => isPot(this.#foods.get(foodId))).map(({ foodId }) => ({ slot, foodId })),
    );
    return pots[0];
  }
}

/** What is left of the rice decides nobody's lunch. */
const isPot = (food: FoodRecord | undefined): boolean =>
  !!food?.dietaryTags.includes('family_pot') && isNoticed(food);

const NOT_ADDED_UP = {
  totals: { energyKcal: 0, proteinG: 0, carbG: 0, fatG: 0, fiberG: 0 },
  cost: null,
  qualityProteinShare: null,
};
