import { TWO_WITHOUT_LETTER } from '../search/amount-words';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodWordKind } from './food-names';
import { endOf, isJoint, startOf, type Word } from './joints';
import { MEAL_TEXT_LOAF_WORDS } from './meal-text-words';
import { drawnOut, meantBy } from './misspelt';
import { isAmountWord, isCountOrMeasure } from './phrase-words';
import { SPELLINGS } from './plain-words';
import { isHaram } from './read-phrase';
import { isInASaying } from './sayings';
import { HEADS, isVerb, JOINING_WORDS } from './word-kinds';

const NEAR = 2;

/** Misspelt words as those beside them have it, before any is taken for an amount or for talk. */
export function withSlipsMended(words: readonly Word[], { foods }: Pantry): readonly Word[] {
  const isTalk = (text: string) =>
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
  const isFood = ({ text }: Word) => !EVERYDAY_WORDS.has(text) && foodWordKind(text, foods) === 'food';
  const isNaming = ({ text }: Word) => text !== ',' && !JOINING_WORDS.has(text) && !isAmountWord(text);
  return words.map((word, place) => {
    const { text } = word;
    if (isTalk(text) || HEADS.test(text) || isHaram(text)) return word;
    const plain = drawnOut(text, foods);
    if (plain) return { ...word, text: plain };
    const kind = foodWordKind(text, foods);
    if (kind === 'manner') return word;
    const start = words.slice(0, place).findLastIndex((before) => before.text === ',') + 1;
    const length = words.slice(place).findIndex((behind) => behind.text === ',');
    const before = words.slice(start, place).filter(isNaming).slice(-NEAR);
    const behind = words.slice(place + 1, length < 0 ? undefined : place + length).filter(isNaming);
    const [last, next] = [words[place - 1], words[place + 1]];
    const isAmount = (last && isCountOrMeasure(last.text)) || (next && (next.text === 'of' || isFood(next)));
    const others = [...before, ...behind.slice(0, NEAR)].map((one) => one.text);
    const beside = { words: others, isAmount: !kind && isAmount === true && others.length > 0 };
    const meant = meantBy(text, foods, beside);
    if (meant || kind) return meant ? { ...word, text: meant } : word;
    // What stands alone with its amount is a food.
    const isAlone = words
      .slice(startOf(words, place), endOf(words, place))
      .every((one) => one === word || !isNaming(one));
    const food = isAlone && !isVerb(text) && meantBy(text, foods);
    return food && !isAmountWord(food) && foodWordKind(food, foods) === 'food'
      ? { ...word, text: food, isMeant: true }
      : word;
  });
}
