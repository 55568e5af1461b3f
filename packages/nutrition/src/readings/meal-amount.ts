/*
 * Reads a folded phrase from its front: lead-ins go first, then a weight is tried, then a number
 * or dual word, then a cup word, and what remains names the food. A weight ends the reading, so
 * later steps don't touch its rest.
 */
import {
  MEAL_TEXT_CUP_WORDS,
  MEAL_TEXT_DUAL_WORDS,
  MEAL_TEXT_GRAM_UNITS,
  MEAL_TEXT_LEAD_INS,
  MEAL_TEXT_NUMBER_WORDS,
} from './meal-text-words';

/** How much of a food a phrase asks for, and the words that name the food. */
export type MealAmount = {
  readonly amount: 'grams' | 'count' | 'serving' | 'cup';
  /** Of counts, servings or cups; 1 where grams are given. */
  readonly quantity: number;
  readonly grams?: number;
  readonly rest: string;
};

const LEAD_IN = new RegExp(`^(?:${MEAL_TEXT_LEAD_INS.join('|')}) `);
/**
 * The space at the end is required, so a weight with no food behind it isn't read as one.
 */
const GRAMS = new RegExp(`^(\\d+(?:\\.\\d+)?) ?(?:${MEAL_TEXT_GRAM_UNITS.join('|')}) `);
const NUMBER = /^(\d+(?:\.\d+)?) /;
const CUP = new RegExp(`^(?:${MEAL_TEXT_CUP_WORDS.join('|')}) `);

/** Reads the amount before a food, as in "أكلت ٢ كوباية لبن". The phrase is folded. */
export function mealAmount(phrase: string): MealAmount {
  const text = withoutLeadIns(phrase, 3);
  const weight = GRAMS.exec(text);
  if (weight) {
    return { amount: 'grams', quantity: 1, grams: Number(weight[1]), rest: text.slice(weight[0].length) };
  }
  const counted = countedFood(text);
  // The number before a cup word is kept: "2", a cup word and "milk" become amount cup, quantity 2
  // and rest "milk".
  const isCup = CUP.test(counted.rest);
  return {
    ...counted,
    ...(isCup && { amount: 'cup' }),
    rest: withoutLeadIns(isCup ? counted.rest.replace(CUP, '') : counted.rest, 2),
  };
}

function withoutLeadIns(text: string, most: number): string {
  let rest = text;
  for (let removed = 0; removed < most; removed += 1) rest = rest.replace(LEAD_IN, '');
  return rest;
}

function countedFood(text: string): MealAmount {
  const number = numberBefore(text);
  const [first = '', ...others] = number.rest.split(' ');
  // A dual word means two by itself; its single form takes its place in the rest so that the food
  // can be found.
  const single = MEAL_TEXT_DUAL_WORDS.get(first);
  if (single === undefined) return number;
  return { amount: 'count', quantity: 2, rest: [single, ...others].join(' ').trim() };
}

function numberBefore(text: string): MealAmount {
  const digits = NUMBER.exec(text);
  if (digits) return { amount: 'count', quantity: Number(digits[1]), rest: text.slice(digits[0].length) };
  const [first = '', ...others] = text.split(' ');
  // A number word standing alone is left as the food's name.
  const quantity = others.length > 0 ? MEAL_TEXT_NUMBER_WORDS.get(first) : undefined;
  if (quantity === undefined) return { amount: 'serving', quantity: 1, rest: text };
  return { amount: quantity < 1 ? 'serving' : 'count', quantity, rest: others.join(' ') };
}
