import {
  MEAL_TEXT_LEAD_INS,
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  NOT_TWO,
  PART_WORDS,
  TWO_WITHOUT_LETTER,
  VOLUME_WORDS,
  WEIGHT_WORDS,
} from './amount-words';
import { isArabicWord } from './normalize-food-search';

/** How much of a food somebody wrote, and the words that name the food. */
export type TypedAmount = {
  readonly amount: 'grams' | 'count' | 'serving' | 'cup';
  /** Of counts, servings or cups; 1 where a weight or a volume is given. */
  readonly quantity: number;
  readonly grams?: number;
  /** In place of grams. */
  readonly ml?: number;
  /** What it comes in, one of the meanings of `MEASURE_WORDS`. */
  readonly measure?: string;
  readonly rest: string;
};

const LEAD_IN = new RegExp(`^(?:${MEAL_TEXT_LEAD_INS.join('|')}) `);
const NUMBER = /^\d+(?:\.\d+)?$/;
/** "250ml" */
const UNIT_AT_NUMBER = new RegExp(
  `(^| )(\\d+(?:\\.\\d+)?)(${[...WEIGHT_WORDS.keys(), ...VOLUME_WORDS.keys()].join('|')})(?= |$)`,
  'g',
);
const TWO = /^(..+?)(?:اي)?(?:تين|تان)$/;
const EIGHTH_KILO = /^[تث]من (?=كيلو)/;
const CUP = 'كوبايه';

const PARTS = [...PART_WORDS.keys()].filter(isArabicWord).join('|');
/** "رغيف ونص" is one loaf and a half. */
export const AND_A_PART = new RegExp(`^و(${PARTS})$`);
/** Half a kilo more is read with the kilo. */
const PART_BEHIND = new RegExp(
  `^(.*(?<!(?:^| )(?:${[...WEIGHT_WORDS.keys(), ...VOLUME_WORDS.keys()].join('|')}))) و(${PARTS})$`,
);

/** Reads the amount of a food, as in "أكلت ٢ كوباية لبن" or "رز ٥ معالق". The text is folded. */
export function typedAmount(text: string): TypedAmount {
  const [, said = text, part = ''] = PART_BEHIND.exec(text) ?? [];
  const whole = wholeAmount(said);
  const more = PART_WORDS.get(part);
  if (more === undefined) return whole;
  const amount = whole.amount === 'serving' ? 'count' : whole.amount;
  return { ...whole, amount, quantity: whole.quantity + more };
}

function wholeAmount(text: string): TypedAmount {
  const words = withoutLeadIns(text.replace(UNIT_AT_NUMBER, '$1$2 $3'))
    .replace(EIGHTH_KILO, '0.125 ')
    .split(' ')
    .filter(Boolean);
  const [start, end] = amountWithin(words);
  const ordered = [...words.slice(start, end), ...words.slice(0, start), ...words.slice(end)];
  const { quantity, rest } = quantityBefore(ordered);
  return measured(quantity, rest);
}

function withoutLeadIns(text: string): string {
  const rest = text.replace(LEAD_IN, '');
  return rest === text ? text : withoutLeadIns(rest);
}

/** Where the amount stands, as in "رز ٢٠٠ جم", "عيش رغيفين" and "sweet potato 150 g baked". */
function amountWithin(words: readonly string[]): readonly [start: number, end: number] {
  const unit = words.findIndex((word, place) => isUnit(word) && isQuantity(words[place - 1] ?? ''));
  // "تلات تربع كوباية"
  const start = words.slice(0, Math.max(0, unit)).findLastIndex((word) => !isQuantity(word)) + 1;
  if (start > 0 && unit > 1) return [start, unit + 1];
  if (unit > 1) return [0, 0];
  const last = words.at(-1) ?? '';
  const before = words.at(-2) ?? '';
  const isAmount =
    (NUMBER.test(last) && before !== 'في') ||
    PART_WORDS.has(last) ||
    isTwoOfSome(last) ||
    // "سمك مشوي كيلو"
    /^(?:كيلو|رشه)$/.test(last);
  const isBehind = isAmount && words.length > 1 && !isUnit(before) && !isQuantity(before);
  return isBehind ? [words.length - 1, words.length] : [0, 0];
}

export const isQuantity = (word: string): boolean =>
  NUMBER.test(word) || PART_WORDS.has(word) || MEAL_TEXT_NUMBER_WORDS.has(word);
/** As "two" and "half" do; "a" may say nothing. */
export const saysHowMany = (word: string): boolean => isQuantity(word) && !/^an?$/.test(word);
export const isUnit = (word: string): boolean =>
  MEASURE_WORDS.has(word) || WEIGHT_WORDS.has(word) || VOLUME_WORDS.has(word);
/** "رغيفين", "ملعقتي سكر" */
const isTwoOfSome = (word: string) =>
  TWO_WITHOUT_LETTER.has(word) ||
  (MEASURE_WORDS.has(word) && /(?:ين|تان|تا|تي)$/.test(word) && !NOT_TWO.has(word));

/** What a word says two of: "تفاح" for "تفاحتين". */
export function oneOfTwo(word: string): string | undefined {
  const one = TWO_WITHOUT_LETTER.get(word) ?? (isTwoOfSome(word) ? MEASURE_WORDS.get(word) : undefined);
  return one ?? (NOT_TWO.has(word) ? undefined : TWO.exec(word)?.[1]);
}

type Counted = { readonly quantity: number | undefined; readonly rest: readonly string[] };

function quantityBefore(words: readonly string[]): Counted {
  const [first = '', ...others] = words;
  const isArticle = /^an?$/.test(first) && isQuantity(others[0] ?? '');
  if (isArticle) return quantityBefore(others);
  const number = NUMBER.test(first) ? Number(first) : MEAL_TEXT_NUMBER_WORDS.get(first);
  return withParts(number, number === undefined ? words : others);
}

/** Goes on with "نص", "نص ربع" and "ونص". */
function withParts(quantity: number | undefined, words: readonly string[]): Counted {
  const [first = '', ...others] = words;
  const part = PART_WORDS.get(first);
  if (part !== undefined) {
    const [next = '', ...behind] = /^an?$/.test(others[0] ?? '') ? others.slice(1) : others;
    // Half a dozen, and half of two kilos
    const several = NUMBER.test(next) ? Number(next) : MEAL_TEXT_NUMBER_WORDS.get(next);
    return several !== undefined && several > 1
      ? { quantity: (quantity ?? 1) * part * several, rest: behind }
      : withParts((quantity ?? 1) * part, others);
  }
  const more = PART_WORDS.get(AND_A_PART.exec(first)?.[1] ?? '');
  if (more !== undefined) return { quantity: (quantity ?? 1) + more, rest: others };
  // "0.33 of a 900 g pie"
  if (quantity !== undefined && quantity < 1 && Number(first) > 1)
    return { quantity: quantity * Number(first), rest: others };
  const isArticle = quantity !== undefined && /^(?:an?|of)$/.test(first);
  return isArticle ? withParts(quantity, others) : { quantity, rest: words };
}

function measured(quantity: number | undefined, words: readonly string[]): TypedAmount {
  const [first = '', ...others] = words;
  const grams = WEIGHT_WORDS.get(first);
  const ml = VOLUME_WORDS.get(first);
  const measure = MEASURE_WORDS.get(first);
  const single = oneOfTwo(first);
  const isTwo = single !== undefined;
  // The half of "تفاحتين ونص" may have been put first.
  const more = quantity !== undefined && quantity > 1 ? quantity % 1 : 0;
  const counted = withParts(isTwo ? 2 + more : quantity, others);
  const told = counted.quantity ?? 1;
  if (grams !== undefined)
    return { amount: 'grams', quantity: 1, grams: told * grams, rest: nameIn(counted.rest) };
  if (ml !== undefined) {
    const { rest } = measured(undefined, counted.rest);
    return { amount: 'grams', quantity: 1, ml: told * ml, rest };
  }
  if (measure) {
    const amount = measure === CUP ? 'cup' : amountOf(counted.quantity);
    return { amount, quantity: told, measure, rest: nameIn(counted.rest) };
  }
  const one = isTwo ? [single, ...counted.rest] : words;
  return {
    amount: amountOf(isTwo ? 2 : quantity),
    quantity: isTwo ? told : (quantity ?? 1),
    rest: nameIn(one),
  };
}

/** Whether nothing was said of how much: "رز", and neither "2 رز" nor "طبق رز". */
export const isBare = ({ amount, quantity, measure }: TypedAmount): boolean =>
  amount === 'serving' && quantity === 1 && !measure;

/** Half of something is half of what one eats of it. */
const amountOf = (quantity: number | undefined) =>
  quantity === undefined || quantity < 1 ? 'serving' : 'count';

const nameIn = (words: readonly string[]): string =>
  withoutLeadIns(words.join(' ')).replace(/^من(?: ال(?=...)| |$)/, '');
