import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { MEASURE_WORDS } from '../search/amount-words';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { isBare } from '../search/typed-amount';
import { withFood, withMeatOnce } from './additions';
import { foodCalled, isSurelyRead } from './as-called';
import { isCircumstance, isDoneBefore, isMeanwhile } from './before-eating';
import { withDoubts } from './doubts-in-meal';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { holds, isKnownAs, withoutAsOne } from './food-names';
import { withUnfoundDoubted } from './foods-unfound';
import { doubted } from './how-sure';
import { isJoint, type Joint, textOf, type Word } from './joints';
import { amountIn, itemOf, type MealTextItem } from './match-food';
import { phrasesOf } from './meal-passes';
import type { MealPhrase } from './meal-phrases';
import { asTyped } from './meal-words';
import { asMeasured } from './milk-and-oats';
import { asKnownFoods } from './own-foods';
import { GUESSED, isAmountWord, phraseWords } from './phrase-words';
import { readPhrase } from './read-phrase';
import { ATE, DEEDS } from './spoken-words';
import { asTold } from './told-and-found';
import { isOfOthers } from './told-of-food';
import { hasAmount, type ReadItem, weighedTogether, withPlateWeighed } from './weights-of-all';
import { isSeasoning, withoutSaid } from './without';
import { JOINING_WORDS } from './word-kinds';

export type MealTextReading = {
  readonly items: readonly MealTextItem[];
  /** Phrases that no food fits. */
  readonly unmatched: readonly string[];
};

/**
 * Reads a typed meal, such as "بيضتين وعيش بلدي", without any network: `meal-passes` puts it in the words of the foods'
 * names and cuts it into foods, `readPhrase` finds each of them, and `withFood` adds it to those before it.
 *
 * Where a word goes that it doesn't know yet:
 * - a misspelt one: nowhere, if `misspelt` can tell what was meant; else with the `SPELLINGS` of `plain-words`
 * - a turn of speech: `plain-words`; one of a country, of French or in Latin letters: the table called so
 * - what is said of some foods only: `sayings-of-dishes`, `-drinks`, `-sandwiches`, `-sweets`
 * - what somebody else had by themselves: `who-ate`
 * - how sure a reading is: `how-sure`, and for what no food's own words tell `doubts-in-meal`
 * - who ate how much of what was told before: a word in the roles of `told-of-food`; who shared it: `who-shared`. One that
 *   stands there and that no rule made use of casts doubt on the amount, by `doubts-in-meal`
 * - a share that is told in a set phrase: `own-share`, and of one thing in a dish: `dish-in-part`
 * - what nobody ate, in whatever words: `not-eaten`; what somebody took back: `foods-corrected`
 * - so many things of which some are of one kind and some of another: `kinds-counted`
 * - a number that is no amount, but an hour, a price, a distance or a weight of one's own: `other-numbers`
 * - a number or a measure: `amount-words`; a size, or the food that "chicken" alone means: `meal-text-words`
 * - a dish that is called after two things in it, or told with what went into the pot: `compounds`
 * - a list behind a dish, in brackets or behind a colon: `lists-inside`
 * - how a food is made: `word-kinds`; what a pizza may have on it, and what comes beside: `fillings`
 * - what was there to eat, and what of it somebody had: `not-eaten`; what a weight is of: `weights-of-all`
 * - what a food means beside the one before it: `additions`, and for milk, oats and shakes `milk-and-oats`; whether it
 *   is in it: `what-is-in`
 * - a dish with another meat in it than the one that was found, and whether that was fried: `told-and-found`
 * - one of several in part, as in "only half of the second": `some-apart`
 * - what a food is without a part of it: `without`
 * - talk that names no food: `everyday-words`; what somebody did, or how things were, before they ate: `before-eating`
 * - another name of a food, and what it weighs: with the food
 */
export function parseMealTextLocal(
  text: string,
  all: readonly FoodRecord[],
  { country }: { /** The user's country. */ readonly country?: string } = {},
): MealTextReading {
  const { foods, ownOf } = asKnownFoods(all);
  const pantry = { foods, country };
  const { phrases, heard, unused, ...typed } = phrasesOf(text, pantry);
  const { items: read, unmatched } = readPhrases(phrases, pantry, (words) => asTyped(words, typed));
  const called = read.length === 0 && unmatched.length === 0 ? foodCalled(text, pantry) : undefined;
  const asOwn = (food: FoodRecord) => ownOf.get(food) ?? food;
  if (called)
    return { items: [{ ...itemOf('', called, 0), food: asOwn(called), phrase: text.trim() }], unmatched: [] };
  const meal = { typed: normalizeFoodSearch(text).split(' '), phrases, lost: unused, unmatched };
  const told = withUnfoundDoubted(
    weighedTogether(withPlateWeighed(withMeatOnce(read, pantry))),
    heard,
    unmatched,
    pantry,
  );
  const items = withDoubts(told, meal, pantry);
  return {
    items: items.map(({ from, ...item }) => ({
      ...item,
      food: asOwn(item.food),
      phrase: from ? asTyped(from, typed) : item.phrase,
    })),
    unmatched: [...new Set(unmatched.map((phrase) => asTyped(phrase, typed)))],
  };
}

/** What begins a line that names no food. */
const MEALS = new Set(
  `فطار فطور غدا غداء عشا عشاء سحور الفطار الفطور الغدا الغداء العشا العشاء السحور breakfast brunch lunch dinner snack كان كانت كنت ${ATE.replaceAll('|', ' ')}`.split(
    ' ',
  ),
);

const NOTHING_READ = { items: [], unheard: [] };
const WHEN_OR_WHERE = new Set('انا after before during at in قبل بعد في عند وقت اثناء'.split(' '));
const NO_FOOD: ReadonlySet<string> = new Set(['idle', 'aside', 'joining']);

function readPhrases(
  phrases: readonly MealPhrase[],
  pantry: Pantry,
  typedAs: (words: readonly Word[]) => string,
): { readonly items: readonly ReadItem[]; readonly unmatched: readonly (readonly Word[])[] } {
  let items: readonly ReadItem[] = [];
  const unmatched: (readonly Word[])[] = [];
  for (const [place, phrase] of phrases.entries()) {
    const { words, isAlone } = phrase;
    const plain = textOf(words);
    if (isCircumstance(plain, phrases[place + 1], pantry)) continue;
    if (phrase.joint === 'and' && isMeanwhile(plain, pantry)) continue;
    const { amount, query } = amountIn(plain);
    const more = moreOfLast(phrase, items.at(-1));
    if (more) {
      items = [...items, more];
      continue;
    }
    const reading = query ? readPhrase(plain, pantry) : NOTHING_READ;
    const isSure = isSurelyRead(reading.items, reading.unheard) || words.some(({ text }) => text === GUESSED);
    // "Breaded chicken strips" are no breaded chicken with strips.
    const isTwoOfOne =
      reading.items.length > 1 && !words.some(({ text }) => isJoint(text) || isAmountWord(text));
    const called = isSure && !isTwoOfOne ? undefined : foodCalled(typedAs(words), pantry);
    if (!query && !called) {
      // "A bowl" of nobody knows what
      if (amount.amount === 'grams' || amount.measure) unmatched.push(words);
      continue;
    }
    const { items: heard, unheard } = called
      ? { items: [asTold(itemOf(plain, called, 0), query.split(' '), pantry)], unheard: [] }
      : reading;
    for (const word of unheard) unmatched.push(words.filter(({ text }) => text === word));
    const eaten = FASTING.test(plain) ? heard.flatMap((item) => withoutMeat(item, pantry) ?? []) : heard;
    const read = eaten.flatMap((item) => asMeasured(item, pantry));
    items = withPhrase(items, phrase, read, pantry);
    // "No crisps"
    const isLeftOut = withoutAsOne(plain)
      .split(' ')
      .every((word) => word.startsWith('-'));
    // "Lunch" on a line of its own, "it was a long day" and "after the gym"
    const first = words[0]?.text ?? '';
    const isTalk = !isAlone || MEALS.has(first) || WHEN_OR_WHERE.has(first);
    const isTold =
      isTalk &&
      (words.every(({ text }) => EVERYDAY_WORDS.has(text) || JOINING_WORDS.has(text)) ||
        (WHEN_OR_WHERE.has(first) && phraseWords(plain, pantry).every(({ kind }) => NO_FOOD.has(kind))));
    // "اتخانقت مع جوزي وكلت …"
    const beside = phrases[place + 1];
    const isWithOthers =
      words.length === 1 &&
      isDoneBefore(plain) &&
      beside?.joint === 'with' &&
      beside.words.some(({ text }) => isOfOthers(text));
    if (read.length === 0 && !isTold && !isLeftOut && !isWithOthers) unmatched.push(words);
  }
  return { items, unmatched };
}

/** "Two slices of pizza at noon and one slice at night" */
function moreOfLast({ words, joint }: MealPhrase, last: ReadItem | undefined): ReadItem | undefined {
  const measure = words.map(({ text }) => MEASURE_WORDS.get(text)).find(Boolean);
  const isAmount = words.every(
    ({ text }) => isAmountWord(text) || EVERYDAY_WORDS.has(text) || JOINING_WORDS.has(text),
  );
  const isSame = last?.phrase.split(' ').some((word) => MEASURE_WORDS.get(word) === measure);
  if (!last || !measure || !isAmount || !isSame || joint !== 'and') return undefined;
  const { quantity } = amountIn(textOf(words)).amount;
  return { ...last, quantity, grams: Math.round((last.grams / last.quantity) * quantity), from: words };
}

/** The foods of a meal with those that were read in its next phrase. */
function withPhrase(
  before: readonly ReadItem[],
  { words, joint, share, isEach, isLine }: MealPhrase,
  read: readonly MealTextItem[],
  pantry: Pantry,
): readonly ReadItem[] {
  const holder = before.findLast((item) => item.joint !== 'with') ?? before.at(-1);
  // The milk of "2 coffees with milk and a sugar each" is known by the cup.
  const isOfCups = holder !== undefined && isDrink(holder) && isBare(amountIn(textOf(words)).amount);
  const times = (isEach && !isOfCups && holder?.quantity) || 1;
  const leftOut = withoutAsOne(textOf(words))
    .split(' ')
    .filter((word) => word.startsWith('-') && !isSeasoning(word));
  // No food is known without what is still in it.
  const isDoubted = (food: FoodRecord) => leftOut.some((word) => holds(food, word.slice(1), pantry.foods));
  // Who had how much of what several shared is known to them alone.
  const isOfTable = words.some(({ ofTable }) => ofTable !== undefined);
  const isShareGuessed = words.some((word) => word.isShareGuessed);
  let items = before;
  let quoted = 0;
  for (const [place, whole] of read.entries()) {
    const food = leftOut.reduce((all, word) => withoutSaid(all, word, pantry) ?? all, whole.food);
    const heard = new Set(whole.phrase.split(' '));
    const quote = words.filter(({ text, place: at }) => heard.has(text) && at >= quoted);
    quoted = Math.max(quoted, ...quote.map(({ until, place: at }) => (until ?? at) + 1));
    const said = isShareGuessed ? doubted(whole, 'vague') : whole;
    const shared = isOfTable ? doubted(said, 'shared') : said;
    const isAnother = isDoubted(food) || words.some(({ isMeant }) => isMeant);
    const item: ReadItem = {
      ...(isAnother ? doubted(shared, 'changed') : shared),
      food,
      grams: Math.max(
        1,
        Math.round(
          (isShareGuessed ? undefined : partOfBird(whole, share)) ?? gramsOf(whole, food) * share * times,
        ),
      ),
      from: read.length === 1 || quote.length === 0 ? words : quote,
    };
    const own = place === 0 ? joint : whole.joint;
    // Who says what they drank with it needs no guess.
    if (isDrink(item) && !isGuess(item)) items = items.filter((other) => !(isGuess(other) && isDrink(other)));
    const told = isLine ? undefined : toldBefore(items, item, own, pantry);
    items = told
      ? items.map((other) => (other === told ? { ...item, joint: told.joint } : other))
      : withFood(items, item, own, pantry);
    // "Okra with meat without onion": the onion is left out of the dish.
    const dish = items.at(-1);
    if (dish && isDoubted(dish.food)) {
      const plain = leftOut.reduce((all, word) => withoutSaid(all, word, pantry) ?? all, dish.food);
      const known = { ...dish, food: plain };
      items = [...items.slice(0, -1), isDoubted(plain) ? doubted(known, 'changed') : known];
    }
  }
  return items;
}

/** "فرخة ورز، كلت ربع الفرخة" is a quarter of the bird, and none of what one usually eats of it. */
function partOfBird({ phrase, food }: MealTextItem, share: number): number | undefined {
  const isOne = ONE_BIRD.test(phrase) || (share === QUARTER && /(?:^| )chicken$/.test(phrase));
  return share < 1 && isOne && isBare(amountIn(phrase).amount)
    ? itemOf(`${share} ${phrase}`, food, 0).grams
    : undefined;
}
const ONE_BIRD = /(?:^| )(?:فرخه|دجاجه|بطه|وزه|ديك|ارنب)(?= |$)/;
const QUARTER = 0.25;

const isDrink = ({ food }: ReadItem): boolean => /^drinks?$/.test(food.meta?.group ?? '');
const isGuess = ({ from }: ReadItem): boolean => !!from?.some(({ text }) => text === GUESSED);

/** "Beans on toast, half a tin of beans" and "cheese on crackers, 100 g cheese" tell how much there was of a food before. */
function toldBefore(items: readonly ReadItem[], item: ReadItem, joint: Joint | undefined, { foods }: Pantry) {
  // "A banana and half a banana" are one and a half, and who bought bread and ate half a loaf had the half.
  const isOfBought = items.at(-1)?.from?.some(({ text }) => BOUGHT.test(text)) && item.from?.some(isEaten);
  const isMore = joint === 'and' && item.quantity < 1 && !isOfBought;
  const isTold = joint !== 'with' && !isMore && hasAmount(item) && !IN_MANY.test(item.food.id);
  // "Rice and chicken, a quarter of the chicken and 4 spoons of the rice"
  const isKnown = item.from?.some(({ text }) => /^ال../.test(text));
  // "Six falafels, I ate three of the falafels"
  const isOfThem = /(?:^| )(?:of the|من ال\S+)(?= |$)/.test(textOf(item.from ?? []));
  const before = joint === undefined || isKnown ? items : items.slice(-1);
  const isMeal = item.from?.some(({ text, isAnew }) => isAnew || (MEALS.has(text) && !DEEDS.has(text)));
  // Two chocolates that are sold under names of their own may be one food.
  const isSame = ({ food, phrase }: ReadItem) =>
    food === item.food && (!food.meta?.products || item.phrase.includes(phrase));
  // "Sushi, 8 pieces of salmon nigiri"
  const isKind = ({ food, phrase }: ReadItem) =>
    joint === undefined &&
    food !== item.food &&
    !named(phrase).includes(' ') &&
    (food.id === 'fruit-salad'
      ? item.food.meta?.group === 'fruits'
      : food.meta?.group === item.food.meta?.group && isKnownAs(item.food, named(phrase), foods));
  return isTold && !isMeal
    ? before.find(
        (other) =>
          (isSame(other) || (other === items.at(-1) && isKind(other))) &&
          (!hasAmount(other) || (isOfThem && item.quantity <= other.quantity)),
      )
    : undefined;
}
const BOUGHT = /^(?:جبت|جبنا|اشتريت|شريت|عملت|عملنا|bought|made|got)$/;
const isEaten = ({ text }: Word): boolean => /^(?:ا?كلت|ate|had)$/.test(text);
const named = (phrase: string): string =>
  phrase
    .split(' ')
    .filter((word) => !EVERYDAY_WORDS.has(word))
    .join(' ');
/** Each cup has its own. */
const IN_MANY = /^(?:milk|sugar)-/;

/** What is called so has no meat, and nobody can tell what is in its place. */
const FASTING = /(?:^| )صيامي?ه?(?= |$)/;
const withoutMeat = (item: MealTextItem, pantry: Pantry): MealTextItem | undefined => {
  const food = isOfAnimals(item.food) ? withoutSaid(item.food, 'لحم', pantry) : item.food;
  const plain = food && { ...item, food };
  // Its milk, cheese or eggs are made of plants too.
  return plain && isOfMilkOrEggs(food) ? doubted(plain, 'changed') : plain;
};
const isOfMilkOrEggs = ({ dietaryTags }: FoodRecord): boolean =>
  dietaryTags.includes('vegetarian') && !dietaryTags.includes('vegan');
const isOfAnimals = ({ dietaryTags }: FoodRecord): boolean =>
  !['vegan', 'vegetarian', 'pescatarian'].some((tag) => dietaryTags.includes(tag));

/** A burger without its bun weighs less, and so does a plate without its fries. */
const gramsOf = (said: MealTextItem, food: FoodRecord): number =>
  food === said.food ||
  said.amount === 'grams' ||
  ((food.meta?.group === 'poultry' || food.meta?.kind === 'dish') &&
    !/ (?:fries|chips|burger|sandwich)/.test(said.food.names.en))
    ? said.grams
    : Math.min(said.grams, defaultServingGrams(food) * Math.max(1, said.quantity));
