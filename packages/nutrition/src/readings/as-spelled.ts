import { MEASURE_WORDS, TWO_WITHOUT_LETTER } from '../search/amount-words';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind } from './food-names';
import { endOf, isJoint, startOf, type Word } from './joints';
import { MEAL_TEXT_LOAF_WORDS } from './meal-text-words';
import { type Beside, drawnOut, isPlainSlip, meantBeside, meantBy } from './misspelt';
import { isAmountWord, isCountOrMeasure } from './phrase-words';
import { SPELLINGS } from './plain-words';
import { isHaram } from './read-phrase';
import { isInASaying } from './sayings';
import { HEADS, isVerb, JOINING_WORDS } from './word-kinds';

/** So many words on each side tell what a misspelt one was to be. */
const NEAR = 2;
const STIRRED_INTO = /^(?:شوفان|زبادي|oats|porridge)$/;

/**
 * Misspelt words as those beside them have it, before any is taken for an amount or for talk. What no other word tells
 * of is left to `phrase-words`, which knows what else is in its phrase.
 */
export function withSlipsMended(words: readonly Word[], { foods }: Pantry): readonly Word[] {
  const mended = (word: Word, place: number): Word => {
    const { text } = word;
    if (isSaidSo(text) || HEADS.test(text) || isHaram(text) || isCounted(text, foods)) return word;
    const plain = drawnOut(text, foods);
    if (plain) return { ...word, text: plain };
    const kind = foodWordKind(text, foods);
    if (kind === 'manner') return word;
    const beside = besideIt(words, place);
    // "شيا" is a misspelt tea beside milk, and the seeds by the spoon or in oats.
    const isOfASpoon = MEASURE_WORDS.get((words[place - 1]?.text ?? '').replace(/^ب/, '')) === 'معلقه';
    const isStirredIn = words.slice(0, place).some((other) => STIRRED_INTO.test(other.text));
    if ((isOfASpoon || isStirredIn) && foodNames(foods).byText.has(text)) return word;
    const isFood = (next: Word | undefined) =>
      next && !EVERYDAY_WORDS.has(next.text) && foodWordKind(next.text, foods) === 'food';
    const isLed = words[place + 1]?.text === 'of' || isFood(words[place + 1]);
    const isAmount = !kind && beside.words.length > 0 && (beside.isAmount || isLed === true);
    const meant = meantBeside(text, foods, { ...beside, isAmount });
    // "تعيين ناشف" is no dried fig.
    const isFar = Math.abs(meant ? meant.length - text.length : 0) > 1;
    // "بصدور" is spelled rightly.
    if (meant && text === `ب${meant}`) return word;
    if (meant) return { ...word, text: meant, ...(isFar && { isMeant: true }) };
    if (kind || isVerb(text) || !isAlone(words, place)) return word;
    // What stands alone with its amount is a food.
    const food = meantBy(text, foods);
    return food && !isAmountWord(food) && foodWordKind(food, foods) === 'food'
      ? { ...word, text: food, ...(!isPlainSlip(text, food, foods) && { isMeant: true }) }
      : word;
  };
  return words.map(mended);
}

/** Whether a word is known for something else than a food's name. */
const isSaidSo = (text: string): boolean =>
  text.length < 3 ||
  /\d/.test(text) ||
  isJoint(text) ||
  isAmountWord(text) ||
  JOINING_WORDS.has(text) ||
  EVERYDAY_WORDS.has(text) ||
  SPELLINGS.has(text) ||
  MEAL_TEXT_LOAF_WORDS.has(text) ||
  TWO_WITHOUT_LETTER.has(text) ||
  isInASaying(text);

/** "مانجات", "بسكوتتين" and "طعمياية" are spelled rightly, though no food is called so. */
const isCounted = (text: string, foods: Pantry['foods']): boolean => {
  const [, one = ''] = /^(.{3,})(?:تين|ات|ايه|ه)$/.exec(text) ?? [];
  return one !== '' && ['', 'ه', 'ا'].some((ending) => foodWordKind(one + ending, foods) === 'food');
};

const isNaming = ({ text }: Word): boolean => text !== ',' && !JOINING_WORDS.has(text) && !isAmountWord(text);

/** The words around one between its commas, and whether a number stands before it. */
function besideIt(words: readonly Word[], place: number): Beside {
  const last = words[place - 1];
  return {
    words: [...nearest(words, place, -1).reverse(), ...nearest(words, place, 1)],
    isAmount: last !== undefined && isCountOrMeasure(last.text),
  };
}

/** Those on one side. What lies farther isn't looked at: one sign such as "ﷺ" is many words, and a text full of them thousands. */
function nearest(words: readonly Word[], place: number, step: -1 | 1): string[] {
  const near: string[] = [];
  for (let at = place + step; near.length < NEAR; at += step) {
    const word = words[at];
    if (!word || word.text === ',') break;
    if (isNaming(word)) near.push(word.text);
  }
  return near;
}

const isAlone = (words: readonly Word[], place: number): boolean =>
  words
    .slice(startOf(words, place), endOf(words, place))
    .every((one) => one === words[place] || !isNaming(one));
