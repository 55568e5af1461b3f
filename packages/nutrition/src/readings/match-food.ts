import type { FoodRecord } from '../foods/food';
import { isBare, type TypedAmount, typedAmount } from '../search/typed-amount';
import { type Sureness, surenessOf } from './how-sure';
import type { Joint } from './joints';
import {
  MEAL_TEXT_DEFAULT_FOODS,
  MEAL_TEXT_LOAF_WORDS,
  MEAL_TEXT_LOAVES,
  PARTS_OF_A_WHOLE,
} from './meal-text-words';
import { SLICE } from './measures';
import { type SizedAmount, typedSize } from './named-portions';
import { weightOf } from './portion-grams';

export type MealTextItem = Sureness & {
  /** What was read, folded. */
  readonly phrase: string;
  readonly food: FoodRecord;
  /** Edible, and whole. */
  readonly grams: number;
  readonly amount: TypedAmount['amount'];
  readonly quantity: number;
  /** It was said to be small, large or the like. */
  readonly isSized?: boolean;
  /** Nothing was said of how much: "rice", and neither "2 rice" nor "a plate of rice". */
  readonly isUnsaid?: boolean;
  /** How it was joined to the food before it. */
  readonly joint?: Joint | undefined;
  /** It is in that food, as in "مكرونة بالسجق". */
  readonly isIn?: boolean;
};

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
  const sliced = measure === SLICE && MEAL_TEXT_LOAVES.get(text.replace(/(^| )ال(?=..)/g, '$1'));
  if (sliced) return sliced;
  const isPart = quantity < 1 && !measure;
  return (
    (isPart && PARTS_OF_A_WHOLE.get(text)) || (MEAL_TEXT_DEFAULT_FOODS.get(text.replace(/^ال/, '')) ?? text)
  );
}

const LOAF = new RegExp(`(?:^| )(?:${[...MEAL_TEXT_LOAF_WORDS.keys()].join('|')})(?= |$)`);

/** A food in the amount that a phrase says. The further its name is from the words, the less sure it is. */
export function itemOf(phrase: string, food: FoodRecord, nameOff: number): MealTextItem {
  const { amount } = amountIn(phrase);
  const { grams, isKnown } = weightOf(phrase, amount, food);
  return {
    phrase,
    food,
    grams: Math.max(1, Math.round(grams)),
    amount: amount.amount,
    quantity: amount.quantity,
    ...(amount.size && { isSized: true }),
    ...(isBare(amount) && !LOAF.test(phrase) && { isUnsaid: true }),
    ...surenessOf(amount, nameOff, isKnown),
  };
}
