import { defaultServingGrams } from '../foods/food';
import { saysHowMany } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { type Doubt, doubted } from './how-sure';
import { bareOf, textOf, type Word } from './joints';
import type { MealPhrase } from './meal-phrases';
import { isAmountWord, isCountOrMeasure, phraseWords } from './phrase-words';
import { deedIn, isOfAmounts, isOfAnotherDeed, isOfOthers, isVague } from './told-of-food';
import type { ReadItem } from './weights-of-all';

export type MealRead = {
  readonly typed: readonly string[];
  readonly phrases: readonly MealPhrase[];
  /** The places of words that were lost when others said the same in plainer words. */
  readonly lost: readonly number[];
  /** Phrases that no food fits. */
  readonly unmatched: readonly (readonly Word[])[];
};

/** The foods of a meal with the doubts that no food's own words tell: who else ate, and what was left unread. */
export function withDoubts(
  items: readonly ReadItem[],
  { typed, phrases, lost, unmatched }: MealRead,
  pantry: Pantry,
): readonly ReadItem[] {
  const isRead = (words: readonly Word[]) =>
    items.some(({ from }) => from?.some((word) => words.includes(word)));
  const left = phrases.flatMap(({ words }) =>
    unmatched.includes(words) && isByOthers(words) ? [] : unusedIn(words, isRead(words), pantry),
  );
  const unread = unmatched.flatMap((words) => {
    const place = words[0]?.place ?? 0;
    // "My son wants pizza" tells nothing of what comes next.
    const isOfBefore = isByOthers(words) && items.some((item) => startOfItem(item) <= place);
    const isMine = isByOthers(words) && deedIn(words[0]?.text ?? '') !== undefined;
    const isOfAll = isMine || words.some(({ text }) => THE_SAME.test(text));
    return isOfBefore || isOfAll ? place : [];
  });
  const isWithOthers = typed.some(isOfOthersOrUs) || ME_AND.test(typed.join(' '));
  return doubtedAt([...lost, ...left, ...unread], 'unread', items).map((item) => {
    const servings = item.grams / defaultServingGrams(item.food);
    if (isWithOthers && servings >= MOST_ALONE) return doubted(item, 'shared');
    return isTooMuch(item, servings) || isTooLittle(item, servings) ? doubted(item, 'portion') : item;
  });
}

/**
 * Most amounts that were read wrongly are many times what one eats of a food: a meal's worth of energy out of several
 * portions, or a heap of what has little. What was weighed is as told,
 * up to the energy of a day, and pizzas are known by their sizes.
 */
const isTooMuch = ({ food, grams, amount }: ReadItem, servings: number): boolean => {
  const energyKcal = ((food.nutrientsPer100g.energyKcal ?? 0) * grams) / 100;
  const isPizza = /pizza/.test(food.id);
  if (energyKcal > (isPizza ? A_LARGE_PIZZA : A_DAYS_KCAL)) return true;
  if (amount === 'grams' || food.id === 'water' || isPizza) return false;
  return servings > MOST_SERVINGS && (energyKcal > MOST_KCAL || servings > HEAP);
};
/** "ربع دجاج بالرز" is rather a plate with a quarter of the bird than a quarter of the plate. */
const isTooLittle = ({ food, amount, quantity, joint }: ReadItem, servings: number): boolean =>
  food.meta?.kind === 'dish' &&
  amount !== 'grams' &&
  quantity < 1 &&
  joint !== 'with' &&
  servings < LEAST_SERVINGS;
const LEAST_SERVINGS = 0.34;
/** Nobody eats so much of one thing, even if it was weighed. */
const A_DAYS_KCAL = 2000;
const A_LARGE_PIZZA = 3000;
const MOST_SERVINGS = 3.4;
const MOST_KCAL = 600;
/** Servings */
const HEAP = 6.5;

/** Servings; of more others may have had some too, when there were any. */
const MOST_ALONE = 2.5;
/** "انا والصبي بتاعي" */
const ME_AND = /(?:^| )(?:انا و(?!ا?كلت|ان[اي])\S{3}|(?:me|i) and (?!ate|had)|and (?:me|i)$)/;
const isOfOthersOrUs = (word: string): boolean =>
  isOfOthers(word.replace(/^و(?=...)/, '')) || /^(?:we|ا?كلنا|طلبنا|جبنا)$/.test(word);

/** "Half of the sandwich" is of one that was told elsewhere. */
const THE_SAME = /^(?:ال(?:سا?ندو[يت]*ش|طبق|صحن|وجبه|علبه|كيس|اكل))$/;
/** What "my friends" did with it. */
const isByOthers = (words: readonly Word[]): boolean =>
  words.length > 1 && words.some(({ text }) => isOfOthers(text) || isOfAmounts({ text }));

const startOfItem = ({ from = [] }: ReadItem): number => Math.min(...from.map(({ place }) => place));

/** What wasn't made use of may tell of the food before it, and before the first one of them all. */
function doubtedAt(places: readonly number[], why: Doubt, items: readonly ReadItem[]): readonly ReadItem[] {
  const inDoubt = places.map((place) => items.findLast((item) => startOfItem(item) <= place));
  return items.map((item) =>
    inDoubt.includes(item) || inDoubt.includes(undefined) ? doubted(item, why) : item,
  );
}

const UNUSED: ReadonlySet<string> = new Set(['idle', 'aside', 'unknown']);

/** The places of those that are left over in a phrase, and of amounts in one that no food was read from. */
function unusedIn(words: readonly Word[], isRead: boolean, pantry: Pantry): readonly number[] {
  const kinds = new Map(phraseWords(textOf(words), pantry).map(({ text, kind }) => [text, kind]));
  const isOfFood = isRead || [...kinds.values()].some((kind) => kind === 'food');
  // Who shared it is told by the share.
  const isShared = words.some(({ share }) => share !== undefined);
  // "Some 3 eggs"
  const isCounted = words.some(({ text }) => saysHowMany(text));
  const kindOf = (word: Word | undefined) => kinds.get(word?.text ?? '') ?? '';
  const countedFrom = (start: number) =>
    words.slice(start).find(({ text }) => !isCountOrMeasure(text) && text !== 'of');
  const unused = words.filter((word) => UNUSED.has(kindOf(word)));
  // "My brother" may have cooked it; who knows what he did to it in a word that nobody knows.
  const isStrange = unused.some(({ text }) => !EVERYDAY_WORDS.has(text) && !isOfOthers(text));
  const isDoubtful = (word: Word, place: number): boolean => {
    if (isVague(word.text) || isOfThe(words, place, kindOf)) return !isCounted;
    if (unused.includes(word))
      return (
        (isOfAmounts(word) && !isShared && !isOfAnotherDeed(words, place)) ||
        (isStrange && isOfOthers(word.text))
      );
    const isAmount = !JOINS_AN_AMOUNT.test(word.text) && isAmountWord(bareOf(word.text));
    return !isOfFood && isAmount && kindOf(countedFrom(place + 1)) !== 'unknown';
  };
  return words.filter(isDoubtful).map(({ place }) => place);
}

const JOINS_AN_AMOUNT = /^(?:من|of|an?)$/;

/** "كلت من الفتة", where "شاورما من الكشك" tells where it is from */
const isOfThe = (
  words: readonly Word[],
  place: number,
  kindOf: (word: Word | undefined) => string,
): boolean =>
  words[place]?.text === 'من' &&
  /^ال../.test(words[place + 1]?.text ?? '') &&
  kindOf(words[place + 1]) === 'food' &&
  words.slice(0, place).every((word) => kindOf(word) === 'idle') &&
  !words.some(({ text }) => text !== 'من' && isCountOrMeasure(text));
