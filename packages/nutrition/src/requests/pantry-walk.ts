import type { FoodPlanTextIntent, PantryUnit } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isAllergenOfTwo } from './allergen-words';
import { type FoodPhrase, foodPhraseAt, wordForms } from './food-phrases';
import { dualAmount, FILLER_WORDS, parseNumber, unitOf } from './pantry-words';

type Ingredient = FoodPlanTextIntent['ingredients'][number];

export type PantryWords = {
  readonly words: readonly string[];
  readonly foods: readonly FoodRecord[];
  /** Whether a food may be listed: nobody refused it, and it holds no allergen of the user's. */
  readonly isWanted: (food: FoodPhrase) => boolean;
};

type Walk = {
  readonly at: number;
  readonly ingredients: readonly Ingredient[];
  /** Words that no rule placed. */
  readonly unrecognized: readonly string[];
  /** The foods of `ingredients`. */
  readonly listed: ReadonlySet<string>;
  /** Where the last listed phrase ended. */
  readonly listedUpTo?: number;
  /** An amount whose food is still to come. */
  readonly pending: { readonly quantity?: number; readonly unit?: PantryUnit | undefined };
};

/** What a rule makes of the word at `walk.at`; nothing when it is none of its business. */
type Rule = (walk: Walk, said: PantryWords) => Partial<Walk> | undefined;

/** Reads foods and their amounts off the words, from the first to the last. */
export function walkPantry(said: PantryWords): Pick<Walk, 'ingredients' | 'unrecognized'> {
  let walk: Walk = { at: 0, ingredients: [], unrecognized: [], listed: new Set(), pending: {} };
  while (walk.at < said.words.length) {
    const step = firstStep(walk, said);
    walk = { ...walk, ...step, at: step.at ?? walk.at + 1 };
  }
  // "رز 2 كيلو"
  return { ...walk, ingredients: withLastAmount(walk.ingredients, walk.pending) };
}

function firstStep(walk: Walk, said: PantryWords): Partial<Walk> {
  for (const rule of RULES) {
    const step = rule(walk, said);
    if (step) return step;
  }
  return otherWord(walk, said);
}

const twoOfAUnit: Rule = ({ at }, { words }) => {
  const pending = dualAmount(words[at] ?? '');
  return pending && { pending };
};

/** "كيلو ونص", "two kilos and a half", "كيلو إلا ربع". */
const fractionOfAmount: Rule = ({ at, pending }, { words }) => {
  const word = words[at] ?? '';
  const fraction = parseNumber(word);
  if (!fraction || fraction >= 1 || !pending.unit || !pending.quantity) return undefined;
  const before = words[at - 1] ?? '';
  if (before === 'الا' && pending.quantity > fraction) {
    return { pending: { ...pending, quantity: pending.quantity - fraction } };
  }
  if (!word.startsWith('و') && before !== 'and' && before !== 'a') return undefined;
  return { pending: { ...pending, quantity: pending.quantity + fraction } };
};

/** "Eggs 3 and bread", "لحمة نص كيلو ومكرونة", "فراخ كيلو ورز". */
const amountAfterFood: Rule = ({ at, ingredients, listedUpTo }, { words }) => {
  const [word = '', second] = words.slice(at);
  if (listedUpTo !== at || ingredients.at(-1)?.quantity !== null) return undefined;
  const quantity = parseNumber(word);
  const unit = unitOf(quantity ? second : word);
  if (!quantity && !(unit && COUNTABLE.has(unit))) return undefined;
  const end = at + (quantity && unit ? 2 : 1);
  const next = words[end];
  const isNextApart = next === undefined || isFiller(next) || (next.startsWith('و') && !word.startsWith('و'));
  return isNextApart
    ? { ingredients: withLastAmount(ingredients, { quantity: quantity ?? 1, unit }), at: end }
    : undefined;
};

const amount: Rule = ({ at }, { words }) => {
  const quantity = parseNumber(words[at] ?? '', words[at + 1]);
  if (!quantity) return undefined;
  const unit = unitOf(words[at + 1]);
  return unit ? { pending: { quantity, unit }, at: at + 2 } : { pending: { quantity } };
};

/** "كيلو رز" is one. */
const unitAlone: Rule = ({ at, pending }, { words }) => {
  const unit = unitOf(words[at]);
  return unit && COUNTABLE.has(unit) ? { pending: { quantity: pending.quantity ?? 1, unit } } : undefined;
};

/** Without a number there is one of these. */
const COUNTABLE: ReadonlySet<PantryUnit> = new Set(['kg', 'cup', 'piece', 'l']);

/** "فول سوداني" is no "فول", even where nobody lists peanuts. */
const allergenOfTwo: Rule = ({ at, unrecognized }, { words, foods }) => {
  if (!isAllergenOfTwo(words, at) || foodPhraseAt(words, at, foods)?.words.length === 2) return undefined;
  return { unrecognized: [...unrecognized, words.slice(at, at + 2).join(' ')], pending: {}, at: at + 2 };
};

const food: Rule = (walk, { words, foods, isWanted }) => {
  const { at, ingredients, listed, pending } = walk;
  const word = words[at] ?? '';
  const found = foodPhraseAt(words, at, foods) ?? foodPhraseAt([singleOf(word, pending.quantity)], 0, foods);
  if (!found) return undefined;
  const end = at + found.words.length;
  if (listed.has(found.foodId) || !isWanted(found)) return { pending: {}, at: end };
  const isDual = found.words.length === 1 && DUAL.test(word);
  const ingredient = { name: found.phrase, quantity: null, unit: null };
  return {
    ingredients: withLastAmount([...ingredients, ingredient], isDual ? { quantity: 2 } : pending),
    listed: new Set([...listed, found.foodId]),
    listedUpTo: end,
    pending: {},
    at: end,
  };
};

const RULES: readonly Rule[] = [
  twoOfAUnit,
  fractionOfAmount,
  amountAfterFood,
  amount,
  unitAlone,
  allergenOfTwo,
  food,
];

const otherWord = ({ at, unrecognized }: Walk, { words }: PantryWords): Partial<Walk> => {
  const word = words[at] ?? '';
  return word.length === 1 || isFiller(word) ? {} : { unrecognized: [...unrecognized, word], pending: {} };
};

const isFiller = (word: string): boolean => wordForms(word).some((form) => FILLER_WORDS.has(form));

const DUAL = /(?<=..)تين$/;
const PLURAL = /(?<=..)ات$/;

/** "بيضتين" are two of "بيضة"; "٣ بصلات" several of "بصلة", but "خيارات" without a number are choices. */
function singleOf(word: string, quantity: number | undefined): string {
  if (DUAL.test(word)) return word.replace(DUAL, 'ه');
  return quantity !== undefined && PLURAL.test(word) ? word.replace(PLURAL, 'ه') : '';
}

function withLastAmount(
  ingredients: readonly Ingredient[],
  { quantity, unit }: Walk['pending'],
): readonly Ingredient[] {
  const last = ingredients.at(-1);
  if (!last || last.quantity !== null || quantity === undefined) return ingredients;
  return [...ingredients.slice(0, -1), { ...last, quantity, unit: unit ?? 'piece' }];
}
