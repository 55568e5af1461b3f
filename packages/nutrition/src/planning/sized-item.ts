import { clamp } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { isSoldReady, standsForMeat } from '../foods/food-kinds';
import { mainIngredientOf } from '../foods/plate-traits';

/** A food of a planned meal, and how far its amount may move. */
export type SizedItem = {
  readonly food: FoodRecord;
  /** Grams to begin with; the bounds are shares of them. */
  readonly baseG: number;
  readonly min: number;
  readonly max: number;
  /** The multiple that this person usually eats, where it isn't 1. */
  readonly usual?: number;
  /** What the user counts, and the grams of one. */
  readonly unit: 'serving' | 'piece' | 'g';
  readonly unitG: number;
  readonly portionId?: string;
  readonly stepG: number;
  readonly fixed: boolean;
};

/** An amount in grams or in usual servings; neither is the food's own. */
export type ItemAmount = { readonly grams?: number; readonly servings?: number };

/** The most that people eat of one food at once. */
const GROUP_GRAM_CAPS: Readonly<Record<string, number>> = Object.freeze({
  legumes: 400,
  grains: 450,
  pasta_noodles: 450,
  meat: 200,
  poultry: 200,
  fish_seafood: 200,
  cheese: 120,
  oils_fats: 40,
  nuts_seeds: 60,
  dairy: 200,
  vegetables: 500,
  protein_products: 250,
});

const DRINK_GROUPS = ['drink', 'drinks'];
const CONDIMENT_GROUPS = ['condiments', 'spices_herbs', 'pickle', 'sauce_dip'];
const HAND_HELD_GROUPS = ['bread', 'sandwich', 'street_food', 'dessert', 'pastry', 'fast_food'];
const PIECE_GROUPS = ['eggs', 'bread', 'fruits'];
const SMALLEST_PIECE_G = 15;
/** Nobody serves one date, nor weighs out six grams of peanuts. */
const LEAST_DATES = 2;
const LEAST_NUTS_G = 15;
const THIN_SLICE_G = 40;
const LARGEST_DISH_G = 500;
/** More of it at once has too much vitamin A. */
const MOST_LIVER_G = 150;
/** With its sauce. */
const MOST_SOY_G = 300;
/** A large tin of fish. */
const MOST_TINNED_G = 150;
/** Even without the yolks, two omelettes are ten eggs. */
const MOST_OMELETTES = 1.5;
/** A box of koshary is eaten from a plate. */
const LARGEST_IN_HAND_G = 300;
/** Three small sandwiches, and two large ones. */
const MOST_IN_HAND_G = 600;

/** A food with an amount that people would put on a plate. */
export function makeItem(food: FoodRecord, amount: ItemAmount = {}): SizedItem {
  if (food.meta?.kind === 'dish') return dishItem(food, amount);
  const [piece] = food.portions;
  const isPieces = PIECE_GROUPS.includes(groupOf(food)) && piece && piece.grams >= SMALLEST_PIECE_G;
  return piece && (isPieces || isDate(food)) ? pieceItem(food, piece, amount) : gramItem(food, amount);
}

/** The most of a food that anybody has at once, in grams. */
export function mostGrams(food: FoodRecord): number {
  const { baseG, max } = makeItem(food);
  return baseG * max;
}

const USUAL_KCAL = 2600;
const LARGEST_APPETITE = 1.5;

/** A tub of yogurt and a plate of soft cheese are what they are, however much somebody needs. */
const isOfMilk = (food: FoodRecord): boolean =>
  ['dairy', 'cheese'].includes(groupOf(food)) ||
  food.meta?.icon === 'yogurt' ||
  (mainIngredientOf(food) === 'cheese' && food.meta?.icon === 'cheese');

const isTinnedFish = (food: FoodRecord): boolean =>
  groupOf(food) === 'fish_seafood' && food.state === 'drained';

/** Who needs much in a day has larger plates, though no more liver. */
export function forAppetite(item: SizedItem, energyKcal: number): SizedItem {
  const appetite = clamp(energyKcal / USUAL_KCAL, 1, LARGEST_APPETITE);
  const isAsSold = isOfMilk(item.food) || isTinnedFish(item.food);
  if (appetite === 1 || item.fixed || mainIngredientOf(item.food) === 'liver' || isAsSold) return item;
  const steps = Math.floor((item.max * appetite * item.baseG) / item.stepG);
  return { ...item, max: Math.max(item.max, (steps * item.stepG) / item.baseG), usual: appetite };
}

const isDate = ({ portions }: FoodRecord): boolean => /\bdate$/.test(portions[0]?.names.en ?? '');

const groupOf = ({ meta }: FoodRecord): string => meta?.group ?? '';
const hasRole = ({ meta }: FoodRecord, role: string): boolean => meta?.roles.includes(role) ?? false;

/** What is drunk or sprinkled beside a meal keeps its amount. */
const isBesides = (food: FoodRecord): boolean =>
  hasRole(food, 'drink') ||
  DRINK_GROUPS.includes(groupOf(food)) ||
  hasRole(food, 'condiment') ||
  CONDIMENT_GROUPS.includes(groupOf(food));

function dishItem(food: FoodRecord, { grams, servings: given }: ItemAmount): SizedItem {
  const unitG = defaultServingGrams(food);
  const servings = given ?? (grams ? grams / unitG : 1);
  const baseG = unitG * servings;
  const isHandHeld =
    (HAND_HELD_GROUPS.includes(groupOf(food)) && unitG <= LARGEST_IN_HAND_G) || hasRole(food, 'bread');
  const measured = { food, baseG, unit: 'serving', unitG, portionId: 'serving' } as const;
  const isWhole = isSeveral(food) || isSoldWhole(food);
  const stepG = isWhole ? unitG : unitG / (isHandHeld ? 2 : 4);
  if (isBesides(food)) return { ...measured, stepG, min: servings, max: servings, fixed: servings > 0 };
  if (isHandHeld) {
    const most = Math.min(3, Math.floor((2 * MOST_IN_HAND_G) / unitG) / 2);
    const least = isSoldWhole(food) || groupOf(food) === 'sandwich' ? 1 : 0.5;
    return { ...measured, stepG, min: least / servings, max: most / servings, fixed: false };
  }
  const main = mainIngredientOf(food);
  const largestG = isOfMilk(food)
    ? unitG
    : main === 'liver'
      ? MOST_LIVER_G
      : main === 'egg'
        ? MOST_OMELETTES * unitG
        : standsForMeat(food)
          ? MOST_SOY_G
          : LARGEST_DISH_G;
  const largest = stepG * Math.floor(largestG / stepG);
  const max = Math.max(main === 'liver' ? 0.5 : 1, Math.min(2.5, largest / Math.max(1, baseG)));
  return { ...measured, stepG, min: 0.5, max, fixed: false };
}

/** Nobody buys half a wrap, or half a cup of anything. */
const isSoldWhole = (food: FoodRecord): boolean =>
  isSoldReady(food) &&
  (['sandwich', 'fast_food'].includes(groupOf(food)) || food.portions[0]?.names.en === '1 cup');

/** Nobody makes three quarters of "2 eggs with 2 slices", and half of "half a pizza" has no name either. */
export const isSeveral = ({ portions }: FoodRecord): boolean => SEVERAL.test(portions[0]?.names.en ?? '');
const SEVERAL = /(?<!\d)(?:[2-9]|\d{2,})(?!\d| (?:g|ml)\b)|\b(?:half|quarter|with \d)\b/i;

function pieceItem(
  food: FoodRecord,
  piece: FoodRecord['portions'][number],
  { grams, servings = 1 }: ItemAmount,
): SizedItem {
  const smallest = groupOf(food) === 'bread' ? 0.5 : 1;
  const least = isDate(food) ? LEAST_DATES : smallest;
  const baseG = grams ?? piece.grams * Math.max(servings, least);
  const pieces = baseG / piece.grams;
  // Toast is thinner than a loaf.
  const bread = piece.grams < THIN_SLICE_G ? 5 : 3;
  const most = { bread, eggs: 3 }[groupOf(food)] ?? 4;
  return {
    food,
    baseG,
    unit: 'piece',
    unitG: piece.grams,
    portionId: piece.id,
    stepG: piece.grams * smallest,
    min: least / Math.max(pieces, least),
    max: most / Math.max(pieces, 0.5),
    fixed: false,
  };
}

function gramItem(food: FoodRecord, { grams, servings = 1 }: ItemAmount): SizedItem {
  const group = groupOf(food);
  const baseG = grams ?? defaultServingGrams(food) * servings;
  const stepG = group === 'oils_fats' || group === 'nuts_seeds' ? 5 : 10;
  const measured = { food, baseG, unit: 'g', unitG: 1, stepG } as const;
  if (isBesides(food)) return { ...measured, min: 1, max: 1, fixed: true };
  const servedAs = standsForMeat(food) ? 'meat' : group;
  const cap =
    mainIngredientOf(food) === 'liver'
      ? MOST_LIVER_G
      : isTinnedFish(food)
        ? MOST_TINNED_G
        : GROUP_GRAM_CAPS[servedAs];
  const max = cap === undefined ? 3 : clamp(cap / Math.max(1, baseG), 0.4, 3);
  const least = group === 'nuts_seeds' ? clamp(LEAST_NUTS_G / baseG, 0.4, 1) : 0.4;
  return { ...measured, min: Math.min(least, max), max, fixed: false };
}
