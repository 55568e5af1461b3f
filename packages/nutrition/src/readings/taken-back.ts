import {
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  PART_WORDS,
  TWO_WITHOUT_LETTER,
  VOLUME_WORDS,
  WEIGHT_WORDS,
} from '../search/amount-words';
import { EVERYDAY_WORDS } from './everyday-words';
import { bareOf, endOf, isJoint, startOf, type Word } from './joints';

const NO = new Set('لا قصدي اقصد اسف اسفه no wait sorry actually oops mean meant'.split(' '));
/** What else may stand between a number and the one in its place. */
const BETWEEN = new Set(
  'هما كانوا كانو كانت كان اكلت كلت شربت خدت i it that was were had ate a an'.split(' '),
);
const ONLY = new Set('بس فقط منهم only just of them'.split(' '));

/** "Two samosas, no wait, three" are three, and "200 g of rice, sorry, 250 g" weighs 250. */
export function withNumbersCorrected(words: readonly Word[]): readonly Word[] {
  for (const [place, { text }] of words.entries()) {
    const no = isAmount(text) ? endOfWrong(words, place) : 0;
    if (no === 0) continue;
    const start = startOf(words, no);
    const end = endOf(words, place);
    const wrong = words.slice(start, no);
    const right = words.slice(place, end).filter((word) => !ONLY.has(word.text));
    const named = new Set(wrong.map((word) => oneOf(word.text)));
    // "Two eggs, no three toasts" are other foods.
    if (!right.every((word) => isAmount(word.text) || named.has(oneOf(word.text)))) continue;
    const amount = right.filter((word) => isAmount(word.text));
    const isMeasured = amount.some((word) => isMeasure(word.text));
    const food = wrong
      .filter((word) => !isNumber(word.text) && !(isMeasured && isMeasure(word.text)))
      .map((word) => ({ ...word, text: withoutTwo(word.text) }));
    const talk = food.findIndex((word) => !EVERYDAY_WORDS.has(word.text));
    return withNumbersCorrected([
      ...words.slice(0, start),
      ...food.slice(0, Math.max(0, talk)),
      ...amount,
      ...food.slice(Math.max(0, talk)),
      ...words.slice(end),
    ]);
  }
  return words;
}

/** Where that ends which the number at a place takes back; 0 where it takes back nothing. */
function endOfWrong(words: readonly Word[], place: number): number {
  const before = words.slice(0, place);
  const last = before.findLastIndex(({ text }) => text !== ',' && !NO.has(text) && !BETWEEN.has(text));
  return before.slice(last + 1).some(({ text }) => NO.has(text)) && !isJoint(words[last]?.text)
    ? last + 1
    : 0;
}

const isNumber = (word: string): boolean =>
  /^\d/.test(word) || PART_WORDS.has(word) || (MEAL_TEXT_NUMBER_WORDS.has(word) && !/^an?$/.test(word));
const isMeasure = (word: string): boolean =>
  MEASURE_WORDS.has(word) || WEIGHT_WORDS.has(word) || VOLUME_WORDS.has(word);

const isAmount = (word: string): boolean => isNumber(word) || isMeasure(word);

/** "كوبايه" for "كوبايتين" */
const withoutTwo = (word: string): string =>
  TWO_WITHOUT_LETTER.get(word) ??
  (/.(?:ين|تان)$/.test(word) ? MEASURE_WORDS.get(word) : undefined) ??
  word.replace(/(?<=...)(?:اي)?تين$/, 'ه');
const oneOf = (word: string): string =>
  MEASURE_WORDS.get(word) ?? bareOf(withoutTwo(word)).replace(/(?<=...)s$/, '');
