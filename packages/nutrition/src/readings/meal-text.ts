import { defaultServingGrams, type FoodPortion, type FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { type FoodSearchHit, searchFoodsV2 } from '../search/search-foods-v2';
import { type TypedAmount, typedAmount } from '../search/typed-amount';
import { asTyped, mealPhrases } from './meal-phrases';
import {
  MEAL_TEXT_DEFAULT_FOODS,
  MEAL_TEXT_LOAF_WORDS,
  MEAL_TEXT_RAW_WORDS,
  NAMED_AS,
  RAW_AVOID_GROUPS,
  SIZE_WORDS,
} from './meal-text-words';

export type MealTextItem = {
  /** What was read, folded. */
  readonly phrase: string;
  readonly food: FoodRecord;
  /** Edible, and whole. */
  readonly grams: number;
  readonly amount: TypedAmount['amount'];
  readonly quantity: number;
  readonly confidence: 'high' | 'medium' | 'low';
};

export type MealTextReading = {
  readonly items: readonly MealTextItem[];
  /** Phrases that no food fits. */
  readonly unmatched: readonly string[];
};

type MealTextOptions = {
  /** The user's country. */
  readonly country?: string;
};

const CUP_ML = 240;
const LEAST_SCORE = 1.2;
/** How near to the best hit a cooked food must come to be taken for a raw one. */
const COOKED_SHARE = 0.85;
const SURE_SCORE = 1.6;
const LIKELY_SCORE = 1.45;

/** Reads a typed meal, such as "بيضتين وعيش بلدي", without any network. */
export function parseMealTextLocal(
  text: string,
  foods: readonly FoodRecord[],
  options: MealTextOptions = {},
): MealTextReading {
  const { items, unmatched } = readPhrases(mealPhrases(text), foods, options);
  return {
    items: items.map((item) => ({ ...item, phrase: asTyped(item.phrase, text) })),
    unmatched: unmatched.map((phrase) => asTyped(phrase, text)),
  };
}

function readPhrases(
  phrases: readonly string[],
  foods: readonly FoodRecord[],
  options: MealTextOptions,
): MealTextReading {
  const items: MealTextItem[] = [];
  const unmatched: string[] = [];
  for (const phrase of phrases) {
    const { rest, size } = typedSize(phrase);
    const amount = typedAmount(rest);
    const query = searchTextFor(amount.rest);
    if (!query) continue;
    const hit =
      matchFood(query, foods, options) ??
      matchFood(plainly(query), foods, options) ??
      (phrase.startsWith('و') && matchFood(phrase, foods, options));
    if (hit) items.push(itemOf(phrase, { ...amount, size }, hit));
    else {
      const parts = otherwise(phrase);
      const read = parts && readPhrases(parts, foods, options);
      const isRead = read && (read.items.length > 0 || parts.length > 1);
      items.push(...(isRead ? read.items : []));
      unmatched.push(...(isRead ? read.unmatched : [phrase]));
    }
  }
  return { items, unmatched };
}

/** How else to read what is no food as a whole. */
function otherwise(phrase: string): readonly string[] | undefined {
  // Many type "and" as a word of its own, or after a comma as well; some names hold it, or begin with its letter.
  if (phrase.includes(LONE_AND)) return phrase.split(LONE_AND);
  if (/^و./.test(phrase)) return [phrase.slice(1)];
  // What was cooked for all is logged as what one of them eats.
  const dish = phrase.replace(POT, '').replace(FOR_ALL, '');
  return dish === phrase ? undefined : [dish];
}

const LONE_AND = ' و ';
const POT = /^(?:حله|صينيه|طاسه) /;
const FOR_ALL = / (?:للعيله|للاسره|للبيت|للعيال)$/;

type SizedAmount = TypedAmount & { readonly size: string | undefined };

/** "كشري كبير" is a koshary, in its large box. */
function typedSize(phrase: string): Pick<SizedAmount, 'rest' | 'size'> {
  const words = phrase.split(' ');
  const said = words.find((word) => SIZE_WORDS.has(word));
  if (said === undefined || words.length === 1) return { rest: phrase, size: undefined };
  return { rest: words.filter((word) => word !== said).join(' '), size: SIZE_WORDS.get(said) };
}

/** "رغيف عيش" is one bread. */
function searchTextFor(named: string): string {
  const words = named.split(' ').map((word) => MEAL_TEXT_LOAF_WORDS.get(word) ?? word);
  const text = words.filter((word, place) => word !== words[place - 1]).join(' ');
  return MEAL_TEXT_DEFAULT_FOODS.get(text) ?? text;
}

const plainly = (query: string): string =>
  query
    .split(' ')
    .map((word) => NAMED_AS.get(word) ?? word)
    .join(' ');

function matchFood(
  query: string,
  foods: readonly FoodRecord[],
  options: MealTextOptions,
): FoodSearchHit | undefined {
  const hits = searchFoodsV2(query, foods, { ...options, limit: 4 });
  const best = hits[0];
  if (!best || best.score < LEAST_SCORE) return undefined;
  if (MEAL_TEXT_RAW_WORDS.some((word) => query.includes(word))) return best;
  return hits.find(({ food, score }) => !isRaw(food) && score >= COOKED_SHARE * best.score) ?? best;
}

/** What nobody eats as it is. */
const isRaw = ({ state, meta }: FoodRecord): boolean =>
  (state === 'raw' || state === 'dry') && meta !== undefined && RAW_AVOID_GROUPS.has(meta.group);

function itemOf(phrase: string, amount: SizedAmount, { food, score }: FoodSearchHit): MealTextItem {
  return {
    phrase,
    food,
    grams: Math.max(1, Math.round(gramsOf(phrase, amount, food))),
    amount: amount.amount,
    quantity: amount.quantity,
    confidence: confidenceOf(amount, score),
  };
}

function gramsOf(phrase: string, typed: SizedAmount, food: FoodRecord): number {
  const { amount, quantity, grams, ml, measure, size } = typed;
  if (grams !== undefined) return grams;
  if (ml !== undefined) return ml * (food.densityGPerMl ?? 1);
  const sized = size && sizedGrams(food, size);
  if (sized) return quantity * sized;
  if (amount === 'cup') {
    // A cup of oats weighs a third of a cup of milk, and the food knows it.
    const own = portionGrams(food, (name) => /^(?:كوبايه|(?:1 )?cup)$/.test(name));
    return quantity * (own ?? CUP_ML * (food.densityGPerMl ?? 1));
  }
  // "ربع فرخه" is a portion of its own, not a quarter of what one eats of a chicken.
  const fraction = quantity < 1 ? portionGrams(food, (name) => startAlike(name, phrase)) : undefined;
  if (fraction !== undefined) return fraction;
  const measured = measure && portionGrams(food, (name) => name.split(' ').includes(measure));
  return quantity * (measured || (amount === 'count' ? unitGrams(food) : defaultServingGrams(food)));
}

/** The grams of the first portion with such a name, or of one piece where it holds several, as "12 fingers". */
function portionGrams({ portions }: FoodRecord, isNamed: (name: string) => boolean): number | undefined {
  const isIt = (name: string) => name !== '' && isNamed(normalizeFoodSearch(name));
  const portion = portions.find(({ names }) => isIt(names.ar) || isIt(names.en));
  return portion && portion.grams / piecesIn(portion);
}

/** Of a medium pizza and its slices, the pizza. */
function sizedGrams({ portions }: FoodRecord, size: string): number {
  const isSized = (name: string) =>
    normalizeFoodSearch(name)
      .split(' ')
      .some((word) => word.startsWith(size));
  const sized = portions.filter(({ names }) => isSized(names.ar) || isSized(names.en));
  return Math.max(0, ...sized.map(({ grams }) => grams));
}

const piecesIn = ({ names }: FoodPortion): number => Number(/^\d+(?=\s)/.exec(names.en)?.[0] ?? 1) || 1;

const startAlike = (one: string, other: string) =>
  one.startsWith(other) || other.startsWith(one) || firstWords(one) === firstWords(other);

/** A quarter "فراخ مشوية" is a quarter "فرخة بدون عظم". */
const firstWords = (text: string) => text.replace('فراخ', 'فرخه').split(' ', 2).join(' ');

/** One piece; the first portion may be several, as "2 slices", or a heap of them, as a handful of nuts. */
function unitGrams({ portions, meta }: FoodRecord): number {
  const [first] = portions;
  if (!first) return meta?.servingG ?? 100;
  const counted = HEAP.test(first.names.en) && portions.find(({ names }) => SEVERAL.test(names.en));
  const portion = counted || first;
  return portion.grams / piecesIn(portion);
}

const HEAP = /handful|bunch|cup/;
const SEVERAL = /^(?!1 )\d+ (?!g\b|tablespoons)/;

function confidenceOf({ amount }: TypedAmount, score: number): MealTextItem['confidence'] {
  if (amount === 'grams' || (score >= SURE_SCORE && amount !== 'serving')) return 'high';
  return score >= LIKELY_SCORE ? 'medium' : 'low';
}
