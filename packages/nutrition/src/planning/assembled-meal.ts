import { onceEach } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { standsForMeat } from '../foods/food-kinds';
import { isDish, isOfGroup } from '../foods/food-roles';
import { animalOf, hasBread, mainIngredientOf } from '../foods/plate-traits';
import { holds, words } from '../guards/terms';
import { eatenWith, isSweet } from './eaten-with';
import type { PlanSlot } from './plan-slots';
import type { SeededDraws } from './seeded-draws';
import type { SlotPantry } from './slot-pantry';

/** A food at its own usual amount, or at so many grams. */
type Portion = readonly [food: FoodRecord, grams?: number];
/** "stop" where a slot has nothing at all to begin with. */
type Failure = 'skip' | 'stop';

export type AssemblyRequest = {
  readonly slot: PlanSlot;
  readonly pantry: SlotPantry;
  readonly isVegetarian: boolean;
  /** The share of the day's energy that is to be protein. */
  readonly dayProteinShare: number;
  readonly draws: SeededDraws;
};

const MOST_BOOST_G = 150;
/** Nothing is laid beside a pizza or a burger. */
const WHOLE_MEALS = ['sandwich', 'street_food', 'fast_food', 'pastry'];

/** Puts a meal together from foods that go with each other, or tells that none came of it. */
export function assembleMeal(request: AssemblyRequest): readonly Portion[] | Failure {
  const { slot, pantry, draws } = request;
  const portions = RECIPES[slot.slot](pantry, draws);
  if (typeof portions === 'string') return portions;
  const { opening } = pantry;
  const boost = proteinBoost(request, portions);
  return [
    ...(opening ? [[opening.food, opening.grams] as const] : []),
    ...portions,
    ...(boost ? [boost] : []),
  ].filter(([food], index, all) => all.findIndex(([first]) => first === food) === index);
}

type Recipe = (pantry: SlotPantry, draws: SeededDraws) => readonly Portion[] | Failure;

const snack: Recipe = ({ snacks, fruits }, draws) => {
  const first = draws.pick(snacks);
  if (!first) return 'stop';
  const fruit = draws.next() < 0.4 ? draws.pick(fruits.filter((food) => food !== first)) : undefined;
  return fruit ? [[first], [fruit]] : [[first]];
};

const breakfast: Recipe = ({ breakfasts, breakfastStarches, vegetables }, draws) => {
  const main = draws.pick(breakfasts);
  const starch = draws.pick(main ? eatenWith(main, breakfastStarches) : breakfastStarches);
  if (!main) return 'stop';
  const portions: Portion[] = [[main]];
  // Every dish costs a number, though ful always comes with bread and a sandwich never does.
  if (starch && isDish(main)) draws.next();
  if (starch && !hasBread(main)) portions.push([starch]);
  const vegetable = draws.pick(vegetables);
  if (vegetable && draws.next() < 0.6 && !isSweet(main))
    portions.push([vegetable, Math.min(80, defaultServingGrams(vegetable))]);
  return portions;
};

/** A whole dish with a salad, a dish with rice or bread, or meat with a side and vegetables. */
const cookedMeal: Recipe = (pantry, draws) => {
  const kind = draws.next();
  if (kind < 0.4 && pantry.hasCompleteDishes) return wholeDish(pantry, draws);
  if (kind < 0.75 && pantry.hasMainDishes) return dishWithStarch(pantry, draws);
  const protein = draws.pick(pantry.proteins);
  const carb = draws.pick(protein ? eatenWith(protein, pantry.carbs) : pantry.carbs);
  const salad = draws.pick(pantry.salads);
  if (!protein || !carb) return 'skip';
  const portions: readonly Portion[] = [
    isOfGroup(protein, 'eggs', 'cheese') ? [protein] : [protein, 150],
    [carb, 150],
  ];
  return salad ? [...portions, [salad]] : portions;
};

const wholeDish: Recipe = ({ completeDishes, breakfastStarches, sides }, draws) => {
  const dish = draws.pick(completeDishes);
  if (!dish) return 'skip';
  const side = draws.pick(sides);
  const hasSide = side !== undefined && draws.next() < 0.6;
  const [bread] = breakfastStarches;
  if (bread && isOfGroup(dish, 'breakfast') && !hasBread(dish)) return [[dish], [bread]];
  return hasSide ? [[dish], [side]] : [[dish]];
};

const dishWithStarch: Recipe = ({ mainDishes, starches, sides }, draws) => {
  const dish = draws.pick(mainDishes);
  if (!dish) return 'skip';
  const starch = draws.pick(eatenWith(dish, starches));
  const side = draws.pick(sides);
  const portions: Portion[] = starch ? [[dish], [starch]] : [[dish]];
  if (side && draws.next() < 0.5) portions.push([side]);
  return portions;
};

const RECIPES: Readonly<Record<PlanSlot['slot'], Recipe>> = {
  snack,
  breakfast,
  suhoor: breakfast,
  lunch: cookedMeal,
  dinner: cookedMeal,
  iftar: cookedMeal,
};

/** Whether a day asks for more than the usual meals bring. */
export const isMuchProtein = (dayProteinShare: number, isVegetarian: boolean): boolean =>
  dayProteinShare > (isVegetarian ? 0.18 : 0.2);

/** More protein, on days that ask for much of it. */
function proteinBoost(
  { slot: { main }, pantry: { richInProtein }, isVegetarian, dayProteinShare, draws }: AssemblyRequest,
  portions: readonly Portion[],
): Portion | undefined {
  if (!main && !isVegetarian) return undefined;
  if (!isMuchProtein(dayProteinShare, isVegetarian)) return undefined;
  if (draws.next() >= chanceOfBoost(main, isVegetarian)) return undefined;
  const food = draws.pick(
    proteinBeside(
      richInProtein,
      portions.map(([taken]) => taken),
    ),
  );
  return food && boostOf(food, main);
}

/** Those that people would lay beside everything that is on the plate. */
export const proteinBeside = (
  richInProtein: readonly FoodRecord[],
  taken: readonly FoodRecord[],
): readonly FoodRecord[] => richInProtein.filter((each) => taken.every((food) => goTogether(food, each)));

export const boostOf = (food: FoodRecord, main: boolean): Portion =>
  main ? [food, Math.min(MOST_BOOST_G, defaultServingGrams(food))] : [food];

/** What people would lay beside it for its protein: yogurt beside chicken, nothing beside fish or liver, and no second meat. */
function goTogether(taken: FoodRecord, more: FoodRecord): boolean {
  if (taken === more || isOfGroup(taken, ...WHOLE_MEALS)) return false;
  if (isYogurt(taken) && isYogurt(more)) return false;
  if (isSweet(taken)) return isOfGroup(more, 'dairy');
  if (standsForMeat(more) && isOfGroup(taken, 'soup', 'breakfast')) return false;
  const animal = animalOf(taken);
  if (animal === null) {
    return !isOfSamePlant(taken, more) && !(isOfGroup(taken, 'eggs', 'cheese') && animalOf(more) !== null);
  }
  const isAlone = animal === 'fish' || mainIngredientOf(taken) === 'liver';
  return !isAlone && (isYogurt(more) || (isOfGroup(more, 'legumes') && !standsForMeat(more)));
}

const namesYogurt = holds(words('yogurt|laban|rayeb|ayran|buttermilk'));
/** Also what is drunk of it, and what is made with it. */
const isYogurt = onceEach(({ names, meta }: FoodRecord) => meta?.icon === 'yogurt' || namesYogurt(names.en));

/** Nobody has beans from the tin with their ful, nor soy with soy. */
const isOfSamePlant = (taken: FoodRecord, more: FoodRecord): boolean =>
  standsForMeat(taken)
    ? standsForMeat(more)
    : mainIngredientOf(taken) !== null && mainIngredientOf(taken) === mainIngredientOf(more);

const chanceOfBoost = (main: boolean, isVegetarian: boolean): number =>
  main ? (isVegetarian ? 0.8 : 0.55) : 0.5;
