import type { FoodRecord } from '../foods/food';
import { MEASURE_WORDS, VOLUME_WORDS } from '../search/amount-words';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { type FoodSearchHit, searchFoodsV2 } from '../search/search-foods-v2';
import { searchTexts } from '../search/search-text';
import { type TypedAmount, typedAmount } from '../search/typed-amount';
import { asTyped, mealPhrases } from './meal-phrases';
import {
  MEAL_TEXT_DEFAULT_FOODS,
  MEAL_TEXT_LOAF_WORDS,
  MEAL_TEXT_RAW_WORDS,
  NAMED_AS,
  PARTS_OF_A_WHOLE,
  RAW_AVOID_GROUPS,
  SIZE_WORDS,
} from './meal-text-words';
import { ANYTHING_COMES_IN, comesIn, type SizedAmount, typedSize, weightOf } from './portion-grams';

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

const LEAST_SCORE = 1.2;
/** Several words that all fit one food say more than one does. */
const LEAST_SCORE_OF_SEVERAL = 1;
/** How near to the best hit a cooked food must come to be taken for a raw one. */
const COOKED_SHARE = 0.85;
/** The same for one that comes as it was said: some cheese comes in triangles, most doesn't. */
const CUT_SHARE = 0.6;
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
  const isFood = (words: string) => (matchFood(words, foods, options)?.score ?? 0) >= SURE_SCORE;
  for (const said of phrases) {
    // Many write "and" after a comma as well. Some names begin with its letter.
    const phrase = /^و../.test(said) && !isFood(said) && isFood(nameOf(said.slice(1))) ? said.slice(1) : said;
    const { rest, size } = typedSize(phrase);
    const amount = typedAmount(rest);
    const query = searchTextFor(amount);
    if (!query && amount.amount === 'grams') unmatched.push(phrase);
    if (!query || isInName(amount, items.at(-1)?.food)) continue;
    const hit =
      bestOf([
        matchFood(query, foods, options, amount.measure),
        plainly(query) !== query && matchFood(plainly(query), foods, options, amount.measure),
        size !== undefined && matchFood(phrase, foods, options),
      ]) ??
      (phrase.startsWith('و') && matchFood(phrase, foods, options));
    if (hit) items.push(itemOf(phrase, { ...amount, size }, hit));
    else {
      const parts = otherwise(phrase, foods);
      const read = parts && readPhrases(parts, foods, options);
      const isRead = read && (read.items.length > 0 || parts.length > 1);
      items.push(...(isRead ? read.items : []));
      unmatched.push(...(isRead ? read.unmatched : [phrase]));
    }
  }
  return { items, unmatched };
}

const nameOf = (phrase: string): string => searchTextFor(typedAmount(phrase));

/** How else to read what is no food as a whole. */
function otherwise(phrase: string, foods: readonly FoodRecord[]): readonly string[] | undefined {
  // Many type "and" as a word of its own, or after a comma as well; some names hold it, or begin with its letter.
  if (LONE_AND.test(phrase)) return phrase.split(LONE_AND);
  if (/^و./.test(phrase)) return [phrase.slice(1)];
  // What was cooked for all is logged as what one of them eats.
  const dish = phrase
    .replace(POT, '')
    .replace(FOR_ALL, '')
    .replace(' من ', ' ')
    .replace(MEASURE_BEHIND, '$2 $1');
  if (dish !== phrase) return [dish];
  const [, loaf, inside] = LOAF_OF.exec(phrase) ?? [];
  if (loaf && inside) return [loaf, inside];
  const [, food = '', joined = '', other = ''] = WITH_OTHER.exec(phrase) ?? [];
  const isOneName = searchTexts(foods).some((text) =>
    text.includes(`|${(joined + other).slice(0, NAME_START)}`),
  );
  return other && !isOneName ? [food, other] : undefined;
}

/** So many letters tell "بسكوت" from "بلبن". */
const NAME_START = 4;
const LONE_AND = / [وw] /;
/** "تونة علبة" */
const MEASURE_BEHIND = new RegExp(
  `^(.+) ((?:${[...MEASURE_WORDS.keys(), ...VOLUME_WORDS.keys(), 'كيلو'].join('|')})(?: (?:${[...SIZE_WORDS.keys()].join('|')}))?)$`,
);
/** "رغيف جبنة" is a loaf, and cheese. */
const LOAF_OF = /^(.*(?:رغيف|رغيفين|ارغفه)) (.+)$/;
/** "فينو بالجبنة" is a roll, and cheese. */
const WITH_OTHER = /^(.+) (ب(?:ال)?)(?!لدي)(\S{3,}.*)$/;
const POT = /^(?:حله|صينيه|طاسه) /;
const FOR_ALL = / (?:للعيله|للاسره|للبيت|للعيال)$/;

/** "رغيف عيش" is one bread. */
function searchTextFor({ rest, quantity, measure }: TypedAmount): string {
  const words = rest
    .replace(/ of /, ' ')
    .split(' ')
    .map((word) => MEAL_TEXT_LOAF_WORDS.get(word) ?? word);
  const text = words.filter((word, place) => word !== words[place - 1]).join(' ');
  const isPart = quantity < 1 && !measure;
  return (isPart && PARTS_OF_A_WHOLE.get(text)) || (MEAL_TEXT_DEFAULT_FOODS.get(text) ?? text);
}

/** "شاي بلبن وسكر" is one drink, whose name has the sugar. */
function isInName({ rest, amount, measure }: TypedAmount, before: FoodRecord | undefined): boolean {
  if (!before || amount !== 'serving' || measure) return false;
  const names = [before.names.ar, before.names.arEG ?? '', before.names.en].map(normalizeFoodSearch);
  return names.some(
    (name) =>
      !WITHOUT.test(name) && rest.split(' ').every((word) => addedIn(name).has(word.replace(/^ال/, ''))),
  );
}

const WITHOUT = /من غير|بدون|without/;
/** Oil and lemon of "فول بالزيت والليمون", and milk of "tea with milk". */
const addedIn = (name: string) =>
  new Set([...name.matchAll(/(?: (?:بال|وال|ب|و)| with | and )([^ ]+)/g)].map(([, word = '']) => word));

const plainly = (query: string): string =>
  query
    .split(' ')
    .map((word) => NAMED_AS.get(word) ?? word)
    .join(' ');

function matchFood(
  query: string,
  foods: readonly FoodRecord[],
  options: MealTextOptions,
  measure?: string,
): FoodSearchHit | undefined {
  const hits = searchFoodsV2(query, foods, { ...options, limit: 12 });
  const best = hits[0];
  if (!best || best.score < (query.includes(' ') ? LEAST_SCORE_OF_SEVERAL : LEAST_SCORE)) return undefined;
  if (MEAL_TEXT_RAW_WORDS.some((word) => query.includes(word))) return best;
  const eaten = hits.filter(({ food }) => !isRaw(food));
  const near = eaten.find(({ score }) => score >= COOKED_SHARE * best.score) ?? best;
  if (!measure || ANYTHING_COMES_IN.has(measure)) return near;
  return eaten.find(({ food, score }) => score >= CUT_SHARE * best.score && comesIn(measure, food)) ?? near;
}

const bestOf = (hits: readonly (FoodSearchHit | undefined | false)[]): FoodSearchHit | undefined =>
  hits.reduce<FoodSearchHit | undefined>(
    (best, hit) => (hit && hit.score > (best?.score ?? 0) ? hit : best),
    undefined,
  );

/** What nobody eats as it is. */
const isRaw = ({ state, meta }: FoodRecord): boolean =>
  (state === 'raw' || state === 'dry') && meta !== undefined && RAW_AVOID_GROUPS.has(meta.group);

function itemOf(phrase: string, amount: SizedAmount, { food, score }: FoodSearchHit): MealTextItem {
  const { grams, isKnown } = weightOf(phrase, amount, food);
  return {
    phrase,
    food,
    grams: Math.max(1, Math.round(grams)),
    amount: amount.amount,
    quantity: amount.quantity,
    confidence: isKnown ? confidenceOf(amount, score) : 'low',
  };
}

function confidenceOf({ amount }: TypedAmount, score: number): MealTextItem['confidence'] {
  if (amount === 'grams' || (score >= SURE_SCORE && amount !== 'serving')) return 'high';
  return score >= LIKELY_SCORE ? 'medium' : 'low';
}
