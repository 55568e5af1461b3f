import { withSlipsMended } from './as-spelled';
import { withAllInside, withCompounds, withCookedIn } from './compounds';
import { wordsOf } from './country-words';
import {
  withAmountOfAll,
  withDetails,
  withMannersBefore,
  withMixWeighed,
  withWeightOfAll,
  withWeightsApart,
} from './details';
import type { Pantry } from './food-named';
import { foodNames } from './food-names';
import { withFoodsCorrected } from './foods-corrected';
import { outOfFrench } from './french-words';
import type { Word } from './joints';
import { withKindsCounted, withKindsListed, withOnesMore } from './kinds-counted';
import { inArabicLetters, isLatinArabic } from './latin-arabic';
import { withListsInside } from './lists-inside';
import { amountIn } from './match-food';
import { mealPhrases } from './meal-phrases';
import { mealWords } from './meal-words';
import { withoutUneaten } from './not-eaten';
import { withoutOtherNumbers } from './other-numbers';
import { eatenOf, withShares } from './own-share';
import { withPartsAlone } from './parts-of-plate';
import { PLAIN_WORDS, SAID_AS_ONE, TALK } from './plain-words';
import { inPlainWords, placesTold, type Sayings } from './sayings';
import { withSomeApart } from './some-apart';
import { withDeniedFirst, withNumbersCorrected } from './taken-back';
import { isOfAnotherDeed, lostBetween, roleOf } from './told-of-food';
import { withWhatBecameOfIt } from './what-became-of-it';
import { withoutFoodOfOthers } from './who-ate';
import { withCountsApart, withWordsApart } from './words-apart';

/** The words of a meal with one question answered: what it was of is marked, moved to its food, or gone. */
type Pass = (words: readonly Word[], pantry: Pantry) => readonly Word[];

/**
 * What a typed meal is asked, in this order: who asks later needn't know of what was told before. A table says the same in
 * plainer words. These leave the words for what somebody ate as they said them.
 */
const HEARD: readonly (Pass | Sayings)[] = [
  // Which language is it?
  withCountsApart,
  (words, { country }) => outOfFrench(words, country),
  // Which numbers are no amounts?
  withoutOtherNumbers,
  inOneAlphabet,
  // Which words are meant?
  withWordsApart,
  withSlipsMended,
  withTimes,
  SAID_AS_ONE,
  // What was taken back, and what did nobody eat?
  withDeniedFirst,
  withWhatBecameOfIt,
  withoutFoodOfOthers,
  withoutUneaten,
  withNumbersCorrected,
  withFoodsCorrected,
  // How many were of which kind?
  withKindsCounted,
  withKindsListed,
  withOnesMore,
  withSomeApart,
];

/** And these put them in the words of the foods' names. */
const NAMED: readonly (Pass | Sayings)[] = [
  (words, { country }) => (country ? inPlainWords(words, wordsOf(country)) : words),
  // How much of it did somebody eat?
  eatenOf,
  withShares,
  withWeightOfAll,
  TALK,
  // Of which food is an amount, a detail or a list?
  withCookedIn,
  withMixWeighed,
  withMannersBefore,
  withWeightsApart,
  withCompounds,
  withListsInside,
  withDetails,
  withAmountOfAll,
  // Which foods are one dish, and what is it called?
  withCompounds,
  withAllInside,
  PLAIN_WORDS,
];

/** The foods of a typed meal with their amounts, in the words of the foods' names. */
export function phrasesOf(text: string, pantry: Pantry) {
  const { byText } = foodNames(pantry.foods);
  const isDish = (name: string) =>
    byText.get(amountIn(name).query.replace(/ (?:plate|platter)$/, ''))?.food.meta?.kind === 'dish';
  const { words, lost: missed, ...typed } = mealWords(text, isDish);
  const unused = [...missed];
  const after = (said: readonly Word[], pass: Pass | Sayings) => {
    if (typeof pass === 'function') return pass(said, pantry);
    const plainer = inPlainWords(said, pass);
    const lost = lostBetween(said, plainer);
    const told = lost.length > 0 ? placesTold(said, pass) : undefined;
    // The table knows what "out of the freezer" tells; what a "not" is of only those know who wrote it.
    const isNot = (at: number) => roleOf(said[at]?.text ?? '') === 'not' && !isOfAnotherDeed(said, at);
    const placed = (place: number) => said.findIndex((word) => word.place === place);
    unused.push(...lost.filter((place) => !told?.has(place) || isNot(placed(place))));
    return plainer;
  };
  const heard = HEARD.reduce(after, words);
  const plain = NAMED.reduce(after, heard);
  return { ...typed, heard, phrases: withPartsAlone(mealPhrases(plain, pantry), pantry), unused };
}

/** Arabic in Latin letters; only then its hours and prices can be read. */
function inOneAlphabet(words: readonly Word[], pantry: Pantry): readonly Word[] {
  return isLatinArabic(words)
    ? withoutOtherNumbers(inArabicLetters(words, pantry.foods, pantry.country), pantry)
    : words;
}

const TIME =
  /^(?:ال)?(?:صبح|ضهر|ظهر|عصر|مغرب|ليل)$|^(?:(?:ال)?(?:فطار|فطور|غداء?|عشاء?|سحور)|breakfast|lunch|dinner|supper|بالليل|بليل|بعدها|بعدين|بعديها|كمان|morning|noon|afternoon|evening|night|later|again|another)$/;

/** "An egg in the morning, two eggs at night" are three. */
function withTimes(words: readonly Word[]): readonly Word[] {
  const isComma = ({ text }: Word) => text === ',';
  const timed: Word[] = [];
  for (let start = 0; start < words.length; ) {
    const length = words.slice(start, start + LONGEST_CLAUSE).findIndex(isComma);
    const clause = words.slice(start, start + (length < 0 ? LONGEST_CLAUSE : length + 1));
    const isTimed = clause.some(({ text }) => TIME.test(text));
    timed.push(...(isTimed ? clause.map((word) => ({ ...word, isAnew: true })) : clause));
    start += clause.length;
  }
  return timed;
}
/** In words; what goes on longer tells no time of its foods. */
const LONGEST_CLAUSE = 100;
