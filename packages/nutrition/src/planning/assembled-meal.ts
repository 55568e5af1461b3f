import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { isDish, isOfGroup } from '../foods/food-roles';
import { hasBread } from '../foods/plate-traits';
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
  readonly draws: SeededDraws;
};

/** Puts a meal together from foods that go with each other, or tells that none came of it. */
export function assembleMeal({ slot, pantry, draws }: AssemblyRequest): readonly Portion[] | Failure {
  const portions = RECIPES[slot.slot](pantry, draws);
  if (typeof portions === 'string') return portions;
  const { opening } = pantry;
  return [...(opening ? [[opening.food, opening.grams] as const] : []), ...portions].filter(
    ([food], index, all) => all.findIndex(([first]) => first === food) === index,
  );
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
  if (vegetable && draws.next() < 0.6 && !isSweet(main) && !isOfGroup(main, 'dairy'))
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
