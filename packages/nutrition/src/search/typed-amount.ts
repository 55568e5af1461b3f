import {
  KILO_WORDS,
  MEAL_TEXT_CUP_WORDS,
  MEAL_TEXT_DUAL_WORDS,
  MEAL_TEXT_GRAM_UNITS,
  MEAL_TEXT_LEAD_INS,
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  SINGLE_WORDS,
  VOLUME_WORDS,
} from './amount-words';

/** How much of a food somebody wrote, and the words that name the food. */
export type TypedAmount = {
  readonly amount: 'grams' | 'count' | 'serving' | 'cup';
  /** Of counts, servings or cups; 1 where a weight or a volume is given. */
  readonly quantity: number;
  readonly grams?: number;
  /** In place of grams. */
  readonly ml?: number;
  /** What it comes in, such as "معلقه". Names of portions have the word. */
  readonly measure?: string;
  readonly rest: string;
};

const LEAD_IN = new RegExp(`^(?:${MEAL_TEXT_LEAD_INS.join('|')}) `);
const GRAMS = new RegExp(`^(\\d+(?:\\.\\d+)?) ?(?:${MEAL_TEXT_GRAM_UNITS.join('|')}) `);
const NUMBER = /^(\d+(?:\.\d+)?) /;
const CUP = new RegExp(`^(?:${MEAL_TEXT_CUP_WORDS.join('|')}) `);

const UNITS = [
  ...MEAL_TEXT_GRAM_UNITS,
  ...KILO_WORDS,
  ...VOLUME_WORDS.keys(),
  ...MEAL_TEXT_CUP_WORDS,
  ...MEASURE_WORDS.keys(),
];
/** "رز ٢٠٠ جم", "بيض ٢" and "عيش رغيفين". */
const AMOUNT_BEHIND = new RegExp(
  `^(.*[^\\d ]) (\\d+(?:\\.\\d+)?(?: ?(?:${UNITS.join('|')}))?|${[...MEAL_TEXT_DUAL_WORDS.keys()].join('|')})$`,
);

/** "رغيف ونص" is one loaf and a half. */
export const AND_A_PART = / و(نص|نصف|ربع)$/;

/** Reads the amount of a food, as in "أكلت ٢ كوباية لبن". The text is folded. */
export function typedAmount(text: string): TypedAmount {
  const [more = '', part = ''] = AND_A_PART.exec(text) ?? [];
  const whole = wholeAmount(text.slice(0, text.length - more.length));
  if (!part || whole.grams !== undefined || whole.ml !== undefined) return whole;
  const amount = whole.amount === 'serving' ? 'count' : whole.amount;
  return { ...whole, amount, quantity: whole.quantity + (MEAL_TEXT_NUMBER_WORDS.get(part) ?? 0) };
}

function wholeAmount(text: string): TypedAmount {
  const said = withoutLeadIns(text, 3).replace(AMOUNT_BEHIND, '$2 $1');
  const weight = GRAMS.exec(said);
  if (weight) {
    return { amount: 'grams', quantity: 1, grams: Number(weight[1]), rest: said.slice(weight[0].length) };
  }
  const counted = countedFood(said);
  const isCup = CUP.test(counted.rest);
  const measured: TypedAmount = isCup
    ? { ...counted, amount: 'cup', rest: counted.rest.replace(CUP, '') }
    : measuredFood(counted);
  return { ...measured, rest: withoutLeadIns(measured.rest, 2) };
}

function withoutLeadIns(text: string, most: number): string {
  let rest = text;
  for (let removed = 0; removed < most; removed += 1) rest = rest.replace(LEAD_IN, '');
  return rest;
}

function countedFood(text: string): TypedAmount {
  const number = numberBefore(text);
  const [first, others] = firstWord(number.rest);
  if (SINGLE_WORDS.has(first)) return { ...number, amount: 'count' };
  const oneOfTwo = MEAL_TEXT_DUAL_WORDS.get(first);
  if (oneOfTwo === undefined) return number;
  const measure = MEASURE_WORDS.get(first);
  const rest = `${oneOfTwo} ${others}`.trim();
  return { amount: 'count', quantity: 2, ...(measure && { measure }), rest };
}

function numberBefore(text: string): TypedAmount {
  const digits = NUMBER.exec(text);
  if (digits) return { amount: 'count', quantity: Number(digits[1]), rest: text.slice(digits[0].length) };
  const [first, others] = firstWord(text);
  const quantity = others ? MEAL_TEXT_NUMBER_WORDS.get(first) : undefined;
  if (quantity === undefined) return { amount: 'serving', quantity: 1, rest: text };
  return { amount: quantity < 1 ? 'serving' : 'count', quantity, rest: others };
}

function measuredFood(counted: TypedAmount): TypedAmount {
  const [first, others] = firstWord(counted.rest);
  if (!others) return counted;
  if (KILO_WORDS.has(first)) {
    return { amount: 'grams', quantity: 1, grams: counted.quantity * 1000, rest: others };
  }
  const volume = VOLUME_WORDS.get(first);
  if (volume !== undefined) {
    const { rest } = measuredFood({ ...counted, rest: others });
    return { amount: 'grams', quantity: 1, ml: counted.quantity * volume, rest };
  }
  const measure = MEASURE_WORDS.get(first);
  return measure ? { ...counted, measure, rest: others } : counted;
}

function firstWord(text: string): readonly [first: string, others: string] {
  const end = text.indexOf(' ');
  return end === -1 ? [text, ''] : [text.slice(0, end), text.slice(end + 1)];
}
