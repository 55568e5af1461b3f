import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import type { TypedAmount } from '../search/typed-amount';
import type { Pantry } from './food-named';
import { foodWords, isManner, mainRoots, namedBeside } from './food-names';
import { amountIn, type MealTextItem } from './match-food';
import type { Joint } from './meal-phrases';
import { PROTEINS } from './word-kinds';

/**
 * What people put on, in or beside another food, and how much of it where they don't say: its English name, the groups
 * of what it is added to, and grams.
 */
const ADDED: readonly (readonly [addition: RegExp, to: RegExp, grams: number])[] = [
  [/ milk\b/i, /^drinks?$/, 50],
  [/ milk\b/i, /^breakfast_cereals$/, 180],
  [/^(?:table|whip|heavy|cooking).*cream/i, /^drinks?$/, 15],
  [/^honey/i, /^drinks?$/, 10],
  [/limes|^lemons?$/i, /./, 8],
  [/^(?:peanut|almond) butter/i, /^(?:bread|fruits|grains|breakfast)$/, 20],
  [/^tahini/i, /./, 20],
  [/cheese/i, /^(?!bread|pastry|vegetables|drinks?|cheese|fruits|sweets)/, 30],
  [/nuts$|almonds$|pistachios$/i, /^(?:dairy|grains|breakfast|dessert|salad)$/, 15],
  [/berries$/i, /^(?:dairy|grains|breakfast|breakfast_cereals|dessert)$/, 50],
  [/^granola/i, /^dairy$/, 35],
  [/^canned tuna/i, /^(?:salad|vegetables|side)$/, 80],
  [/corn$|chickpeas$|beans$/i, /^(?:salad|vegetables|side|fish_seafood)$/, 40],
  [
    /^(?:tomatoes|cucumber|.*lettuce|.*pepper|.*spinach|.*mushrooms)/i,
    /^(?:bread|eggs|sandwich|fast_food|cheese)$/,
    50,
  ],
  [/^(?:onions|garlic)/i, /./, 25],
];

/** Main dishes, and what they are made of. */
const DISHES = new Set([
  'rice_grain',
  'stew',
  'main',
  'pasta_noodle',
  'soup',
  'street_food',
  'sandwich',
  'fast_food',
  'salad',
]);
const MADE_OF = new Set([
  'rice_grain',
  'poultry',
  'meat',
  'fish_seafood',
  'legumes',
  'vegetables',
  'side',
  'main',
  'eggs',
  'grains',
  'pasta_noodles',
]);
const MILKY = /كابتشينو|كابوتشينو|لاتيه|فلات وايت|موكا|كرك|مخفوق|سموذي/;
const JUICE = /^(?:عصير|سموذي|كوكتيل)/;
const SERVED_WITH = /fries|bread|garlic sauce/;
/** A quarter of a chicken comes with a plate of rice and chicken. */
const QUARTER = 0.25;

/** The grams of a food that was said behind another one: none more where the other one has it in it. */
export function gramsBeside(
  before: FoodRecord,
  item: MealTextItem,
  joint: Joint | undefined,
  pantry: Pantry,
): number {
  const { amount } = amountIn(item.phrase);
  if (isIn(before, item.food, amount, joint, pantry)) return 0;
  if (!isBare(amount)) return item.grams;
  const group = before.meta?.group ?? '';
  const isSaidSo =
    item.grams !== defaultServingGrams(item.food) ||
    (item.food.meta?.kind === 'dish' && item.food.meta.group !== 'stew');
  if (isSaidSo || (joint !== 'with' && !/^drinks?$/.test(group))) return item.grams;
  const added = ADDED.find(([addition, to]) => addition.test(item.food.names.en) && to.test(group));
  return added ? Math.min(added[2], item.grams) : item.grams;
}

const isBare = ({ amount, quantity, measure }: TypedAmount) =>
  amount === 'serving' && quantity === 1 && !measure;

function isIn(
  before: FoodRecord,
  food: FoodRecord,
  typed: TypedAmount,
  joint: Joint | undefined,
  { foods }: Pantry,
): boolean {
  const { names, meta } = before;
  const group = meta?.group ?? '';
  const isPart = group === 'rice_grain' && typed.quantity === QUARTER;
  // "مقلوبة باذنجان ودجاج صحن كبير" is one plate of it all.
  const isPlate = typed.amount === 'serving' && typed.quantity === 1 && typed.measure === 'طبق';
  if (!isBare(typed) && !isPart && !isPlate) return false;
  if (before === food) return joint !== undefined;
  const words = foodWords(typed.rest);
  if (words.length === 0) return false;
  const beside = namedBeside(before, foods);
  const roots = words.map(beside.rootOf);
  const told = roots.filter((root) => !isManner(root));
  if (told.length > 0 && told.every((root) => beside.roots.has(root))) return true;
  const [served] = SERVED_WITH.exec(food.names.en.toLowerCase()) ?? [];
  if (served && / with .*$/.exec(names.en)?.[0].includes(served)) return true;
  if (/^(?:حليب|لبن)/.test(food.names.ar)) return MILKY.test(names.ar) || /smoothie|shake/i.test(names.en);
  if (JUICE.test(names.arEG ?? names.ar))
    return (
      ['fruits', 'vegetables', 'spices_herbs'].includes(food.meta?.group ?? '') && !/ه$/.test(typed.rest)
    );
  if (meta?.kind !== 'dish' || !DISHES.has(group) || !MADE_OF.has(food.meta?.group ?? '')) return false;
  // Fried shrimps beside a soup of them are others.
  if (roots.every((root) => mainRoots(before, foods).has(root))) return true;
  // "Pad thai with prawns" is the one with chicken, or nearly so.
  return joint === 'with' && isMeat(typed.rest) && isMeat(/ with (.*)$/.exec(names.en)?.[1] ?? '');
}

const isMeat = (text: string): boolean =>
  normalizeFoodSearch(text)
    .split(' ')
    .some((word) => PROTEINS.has(word));
