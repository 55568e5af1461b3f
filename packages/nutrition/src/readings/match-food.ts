import type { FoodRecord } from '../foods/food';
import { type FoodSearchHit, searchFoodsV2 } from '../search/search-foods-v2';
import { type TypedAmount, typedAmount } from '../search/typed-amount';
import { foodsCalled } from './known-names';
import {
  MEAL_TEXT_DEFAULT_FOODS,
  MEAL_TEXT_LOAF_WORDS,
  MEAL_TEXT_LOAVES,
  MEAL_TEXT_RAW_WORDS,
  NAMED_AS,
  PARTS_OF_A_WHOLE,
  RAW_AVOID_GROUPS,
} from './meal-text-words';
import { isNamedSo, isNoFood } from './named-so';
import { ANYTHING_COMES_IN, comesIn, type SizedAmount, SLICE, typedSize, weightOf } from './portion-grams';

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

/** The foods that may be meant. */
export type Pantry = {
  readonly foods: readonly FoodRecord[];
  /** The user's country. */
  readonly country: string | undefined;
};

const LEAST_SCORE = 1.2;
/** Several words that all fit one food say more than one does. */
const LEAST_SCORES: readonly number[] = [LEAST_SCORE, LEAST_SCORE, 1, 0.9];
/** How near to the best hit a cooked food must come to be taken for a raw one. */
const COOKED_SHARE = 0.85;
/** The same for one that comes as it was said: some cheese comes in triangles, most doesn't. */
const CUT_SHARE = 0.6;
const SURE_SCORE = 1.6;
const LIKELY_SCORE = 1.45;

/** The food that a phrase names as a whole, with its amount, and how well its name fits. */
export function matchedItem(
  phrase: string,
  pantry: Pantry,
): { readonly item: MealTextItem; readonly score: number } | undefined {
  const { amount, query } = amountIn(phrase);
  if (isNoFood(query)) return undefined;
  const [served] = amount.measure ? foodsCalled(phrase, pantry.foods) : [];
  const hit =
    (served && { food: served, score: SURE_SCORE }) ??
    bestOf([
      matchFood(query, pantry, amount.measure),
      plainly(query) !== query && matchFood(plainly(query), pantry, amount.measure),
      amount.size !== undefined && matchFood(phrase, pantry),
    ]);
  // A name that only begins so is none of those that are just that; some cheese comes in triangles, most doesn't.
  const exact = amount.measure && hit ? [] : foodsCalled(query, pantry.foods).filter((food) => !isRaw(food));
  const [called] = exact;
  const best = called && !(hit && exact.includes(hit.food)) ? { food: called, score: LIKELY_SCORE } : hit;
  return best && { item: itemOf(phrase, amount, best), score: best.score };
}

/** The amount in a phrase, and what to search for. */
export function amountIn(phrase: string): { readonly amount: SizedAmount; readonly query: string } {
  const { rest, size } = typedSize(phrase);
  const amount = typedAmount(rest);
  return { amount: { ...amount, size }, query: searchTextFor(amount) };
}

/** "رغيف عيش" is one bread. */
function searchTextFor({ rest, quantity, measure }: TypedAmount): string {
  const words = rest
    .replace(/ of /, ' ')
    .split(' ')
    .map((word) => MEAL_TEXT_LOAF_WORDS.get(word) ?? word);
  const text = words
    .filter((word, place) => word !== words[place - 1])
    .join(' ')
    .replace(/^(?:عيش خبز|خبز عيش)$/, 'عيش');
  if (measure === SLICE && MEAL_TEXT_LOAVES.has(text)) return 'عيش توست';
  const isPart = quantity < 1 && !measure;
  return (isPart && PARTS_OF_A_WHOLE.get(text)) || (MEAL_TEXT_DEFAULT_FOODS.get(text) ?? text);
}

const plainly = (query: string): string =>
  query
    .split(' ')
    .map((word) => NAMED_AS.get(word) ?? word.replace(/^ال(?=...)/, ''))
    .join(' ');

function matchFood(query: string, { foods, country }: Pantry, measure?: string): FoodSearchHit | undefined {
  const hits = searchFoodsV2(query, foods, { ...(country !== undefined && { country }), limit: 12 }).filter(
    ({ food }) => isNamedSo(query, food),
  );
  const best = hits[0];
  const least = LEAST_SCORES[Math.min(3, query.split(' ').length)] ?? LEAST_SCORE;
  if (!best || best.score < least) return undefined;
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
export const isRaw = ({ state, meta }: FoodRecord): boolean =>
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
