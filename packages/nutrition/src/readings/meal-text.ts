import { onceEach } from '@velmo/contracts';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { MEAL_TEXT_NUMBER_WORDS, MEASURE_WORDS } from '../search/amount-words';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { AND_A_PART, oneOfTwo, saysHowMany } from '../search/typed-amount';
import { withFood } from './additions';
import { withSlipsMended } from './as-spelled';
import { withAllInside, withCompounds, withCookedIn } from './compounds';
import { wordsOf } from './country-words';
import {
  withAmountOfAll,
  withDetails,
  withListsInside,
  withMannersBefore,
  withMixWeighed,
  withWeightOfAll,
  withWeightsApart,
} from './details';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind, holds, isJoinedOn, isKnownAs, withoutAsOne } from './food-names';
import { withFoodsCorrected } from './foods-corrected';
import { outOfFrench } from './french-words';
import { bareOf, isJoint, type Joint, startOf, textOf, type Word } from './joints';
import { withKindsCounted, withOnesMore } from './kinds-counted';
import { inArabicLetters, isLatinArabic } from './latin-arabic';
import { amountIn, type MealTextItem } from './match-food';
import { type MealPhrase, mealPhrases } from './meal-phrases';
import { MEAL_TEXT_LOAF_WORDS } from './meal-text-words';
import { asTyped, mealWords } from './meal-words';
import { asMeasured } from './milk-and-oats';
import { withoutUneaten } from './not-eaten';
import { withoutOtherNumbers } from './other-numbers';
import { eatenOf, withShares } from './own-share';
import { GUESSED, isAmountWord, isCountOrMeasure, phraseWords } from './phrase-words';
import { PLAIN_WORDS, SAID_AS_ONE, SPELLINGS, TALK } from './plain-words';
import { readPhrase } from './read-phrase';
import { inPlainWords } from './sayings';
import { withSomeApart } from './some-apart';
import { ATE } from './spoken-words';
import { withDeniedFirst, withNumbersCorrected } from './taken-back';
import { hasAmount, type ReadItem, weighedTogether, withPlateWeighed } from './weights-of-all';
import { withoutSaid } from './without';
import { JOINING_WORDS } from './word-kinds';

export type MealTextReading = {
  readonly items: readonly MealTextItem[];
  /** Phrases that no food fits. */
  readonly unmatched: readonly string[];
};

/**
 * Reads a typed meal, such as "بيضتين وعيش بلدي", without any network: `phrasesOf` puts it in the words of the foods'
 * names and cuts it into foods, `readPhrase` finds each of them, and `withFood` adds it to those before it.
 *
 * Where a word goes that it doesn't know yet:
 * - a misspelt one: nowhere, if `misspelt` can tell what was meant; else with the `SPELLINGS` of `plain-words`
 * - a turn of speech: `plain-words`; one of a country, of French or in Latin letters: the table called so
 * - what is said of some foods only: `sayings-of-dishes`, `-drinks`, `-sandwiches`, `-sweets`
 * - who ate how much of it: `own-share`, and of one thing in a dish: `dish-in-part`
 * - what nobody ate, in whatever words: `not-eaten`; what somebody took back: `foods-corrected`
 * - so many things of which some are of one kind and some of another: `kinds-counted`
 * - a number that is no amount, but an hour, a price, a distance or a weight of one's own: `other-numbers`
 * - a number or a measure: `amount-words`; a size, or the food that "chicken" alone means: `meal-text-words`
 * - a dish that is called after two things in it, or told with what went into the pot: `compounds`
 * - how a food is made: `word-kinds`; what a pizza may have on it, and what comes beside: `fillings`
 * - what was there to eat, and what of it somebody had: `not-eaten`; what a weight is of: `weights-of-all`
 * - what a food means beside the one before it: `additions`, and for milk, oats and shakes `milk-and-oats`; whether it
 *   is in it: `what-is-in`
 * - one of several in part, as in "only half of the second": `some-apart`
 * - what a food is without a part of it: `without`
 * - talk that names no food: `everyday-words`
 * - another name of a food, and what it weighs: with the food
 */
export function parseMealTextLocal(
  text: string,
  foods: readonly FoodRecord[],
  { country }: { /** The user's country. */ readonly country?: string } = {},
): MealTextReading {
  const pantry = { foods, country };
  const { phrases, ...typed } = phrasesOf(text, pantry);
  const { items: read, unmatched } = readPhrases(phrases, pantry);
  const items = weighedTogether(withPlateWeighed(read));
  return {
    items: items.map(({ from, ...item }) => ({ ...item, phrase: from ? asTyped(from, typed) : item.phrase })),
    unmatched: [...new Set(unmatched.map((phrase) => asTyped(phrase, typed)))],
  };
}

/** The foods of a typed meal with their amounts, in the words of the foods' names. */
export function phrasesOf(text: string, pantry: Pantry) {
  const { foods, country } = pantry;
  const isDish = (name: string) =>
    foodNames(foods).byText.get(amountIn(name).query)?.food.meta?.kind === 'dish';
  const { words: all, ...typed } = mealWords(text, isDish);
  const words = all.flatMap((word) => countApart(word, foods));
  const told = withoutOtherNumbers(outOfFrench(words, country), pantry);
  const arabic = isLatinArabic(told)
    ? withoutOtherNumbers(inArabicLetters(told, foods, country), pantry)
    : told;
  const separate = withAndApart(arabic, foods).map((word) => ({
    ...word,
    text: SPELLINGS.get(word.text) ?? withItsEnding(word.text, foods).replace(SO_SOMEBODY, ''),
  }));
  const spelled = withSlipsMended(separate, pantry);
  const eatenOnly = withoutUneaten(withDeniedFirst(inPlainWords(withTimes(spelled), SAID_AS_ONE)), pantry);
  const corrected = withFoodsCorrected(withNumbersCorrected(eatenOnly, pantry), pantry);
  const meant = withSomeApart(withOnesMore(withKindsCounted(corrected, pantry), pantry));
  const there = country ? inPlainWords(meant, wordsOf(country)) : meant;
  const eaten = inPlainWords(withWeightOfAll(withShares(eatenOf(there), pantry)), TALK);
  const ordered = [
    withCookedIn,
    withMixWeighed,
    withMannersBefore,
    withWeightsApart,
    withListsInside,
    withDetails,
  ].reduce((before, step) => step(before, pantry), eaten);
  const plain = inPlainWords(
    withAllInside(withCompounds(withAmountOfAll(ordered), pantry), pantry),
    PLAIN_WORDS,
  );
  return { ...typed, phrases: mealPhrases(plain, pantry) };
}

/** "حتا" and "كوبايا" are spelled as they are spoken. */
function withItsEnding(text: string, foods: readonly FoodRecord[]): string {
  const written = text.replace(/(?<=^[\u0600-\u06ff]{2,})ا$/, 'ه');
  return written !== text && !isKnown(text, foods) && isKnown(written, foods) ? written : text;
}

/** "فأكلت" */
const SO_SOMEBODY = new RegExp(`^ف(?=(?:${ATE})$)`);

const TIME =
  /^(?:ال)?(?:صبح|ضهر|ظهر|عصر|مغرب|ليل)$|^(?:بالليل|بليل|بعدها|بعدين|بعديها|كمان|morning|noon|afternoon|evening|night|later|again|another)$/;

/** "An egg in the morning, two eggs at night" are three. */
const withTimes = (words: readonly Word[]): readonly Word[] =>
  words.map((word, place) => {
    const start = words.slice(0, place).findLastIndex(({ text }) => text === ',') + 1;
    const length = words.slice(place).findIndex(({ text }) => text === ',');
    const clause = words.slice(start, length < 0 ? words.length : place + length);
    return clause.some(({ text }) => TIME.test(text)) ? { ...word, isAnew: true } : word;
  });

/** Words of English names; what is Arabic in them is known with its digit too, as "2areesh" is. */
const englishWords = onceEach((foods: readonly FoodRecord[]) => {
  const known = new Set([...foodNames(foods).byText.keys()].flatMap((name) => name.split(' ')));
  const plain = foods.flatMap(({ names }) => normalizeFoodSearch(names.en.replace(/\(.*/, '')).split(' '));
  return new Set(plain.filter((word) => ![2, 3, 5, 7].some((digit) => known.has(`${digit}${word}`))));
});

/** "2eggs", where "3asal" is honey in Latin letters. */
function countApart(word: Word, foods: readonly FoodRecord[]): readonly Word[] {
  const [, count, name = ''] = /^(\d{1,2})([a-z]{3,})$/.exec(word.text) ?? [];
  return count && englishWords(foods).has(name)
    ? [
        { ...word, text: count },
        { ...word, text: name },
      ]
    : [word];
}

/** Arabic writes "and" as a letter on the next word, as in "فول وبيض". */
function withAndApart(words: readonly Word[], foods: readonly FoodRecord[]): readonly Word[] {
  return words.flatMap((word, place) => {
    const { text } = word;
    // "لأربعة"
    if (/^ل../.test(text) && MEAL_TEXT_NUMBER_WORDS.has(text.slice(1).replace(/ه$/, '')))
      return [
        { ...word, text: 'ل' },
        { ...word, text: text.slice(1) },
      ];
    // "شاي بتلات معالق سكر"
    if (/^ب../.test(text) && saysHowMany(text.slice(1)) && isSpoon(words[place + 1]?.text))
      return [
        { ...word, text: 'ب' },
        { ...word, text: text.slice(1) },
      ];
    if (!/^و../.test(text) || OWN_AND.has(text)) return word;
    const next = words[place + 1]?.text;
    // "رغيف ونص وبيضه" is a loaf and a half, "رغيف ونص فرخه" isn't.
    const last = words[place - 1]?.text ?? '';
    // "لاتيه وكوباية ونص لبن"
    const isJoinedOn = /^و../.test(last) && !AND_A_PART.test(last) && isCountOrMeasure(last.slice(1));
    const before = isJoinedOn ? last.slice(1) : last;
    const clause = words.slice(startOf(words, place), place);
    const own = clause.slice(
      Math.max(
        0,
        clause.findLastIndex((one) => /^و.|^(?:لا|قصدي|اقصد)$/.test(one.text)),
      ),
    );
    const hasFood = own.some(({ text: told }) => {
      const bare = told.replace(/^و(?=..)/, '');
      return !EVERYDAY_WORDS.has(bare) && foodWordKind(bare, foods) === 'food';
    });
    const isCounted =
      !(hasFood && next && isKnown(next, foods) && !isToldOfIt(next, foods)) &&
      !AND_A_PART.test(before) &&
      isCountOrMeasure(before) &&
      !isCountOrMeasure(next ?? '') &&
      !MEAL_TEXT_LOAF_WORDS.has(next ?? '');
    // "عيشين ونص بلدي" and "بمعلقه ونص سكر", and not "تفاحتين ونص موزه"
    const isMore =
      (oneOfTwo(before) !== undefined && foodWordKind(next ?? '', foods) === 'manner') ||
      (/^ب../.test(before) && isCountOrMeasure(before.slice(1)));
    const isPart =
      AND_A_PART.test(text) &&
      (isCounted ||
        isMore ||
        next === undefined ||
        next === ',' ||
        isLeftOutAt(words, place + 1) ||
        (/^و./.test(next) && !OWN_AND.has(next)));
    if (isPart) return word;
    const isFirst = place === 0 || words[place - 1]?.text === ',';
    if (isFirst && !isKnown(bareOf(text.slice(1)), foods)) return word;
    return [
      { ...word, text: 'و' },
      { ...word, text: text.slice(1), isBehindAnd: true },
    ];
  });
}

/** "رز كوباية ونص مطبوخ", "فول طبق ونص بالزيت" */
const isToldOfIt = (word: string, foods: readonly FoodRecord[]): boolean =>
  foodWordKind(word, foods) === 'manner' || isJoinedOn(word, foods);

const isSpoon = (word = ''): boolean => MEASURE_WORDS.get(word) === 'معلقه';

/** "حواوشي ونص من غير سلطة" */
const isLeftOutAt = (words: readonly Word[], place: number): boolean =>
  /^(?:بدون|بلا|بس|لا|قصدي|من (?:غير|دون))(?= |$)/.test(textOf(words.slice(place, place + 2)));

const isKnown = (word: string, foods: readonly FoodRecord[]): boolean =>
  isJoint(word) ||
  isAmountWord(word) ||
  EVERYDAY_WORDS.has(word) ||
  SPELLINGS.has(word) ||
  foodWordKind(word, foods) !== undefined;

/** Words that begin with the letter of "and": a middle size, leaves, thighs, whey, waffles, wings. */
const OWN_AND = new Set(
  'وسط وسطايه وسطانيه وحدي وحدها وحدنا وحدهم ورق ورقه ورج ورك وركين وراك واي وافل وينجز وايت واحد واحده وجبه ودجز ويدجز ويفر ويكه وعاء وزن وزنه وزنها وحده وقت وش والد والدتي وصط وردي ورد وقار وجبتين وقيه واوا ورا واقف واقفه'.split(
    ' ',
  ),
);

/** What begins a line that names no food. */
const MEALS = new Set(
  `فطار فطور غدا غداء عشا عشاء سحور الفطار الفطور الغدا الغداء العشا العشاء السحور breakfast brunch lunch dinner snack كان كانت كنت ${ATE.replaceAll('|', ' ')}`.split(
    ' ',
  ),
);

const WHEN_OR_WHERE = new Set('after before during at in قبل بعد في عند وقت اثناء'.split(' '));
const NO_FOOD: ReadonlySet<string> = new Set(['idle', 'aside', 'joining']);

function readPhrases(
  phrases: readonly MealPhrase[],
  pantry: Pantry,
): { readonly items: readonly ReadItem[]; readonly unmatched: readonly (readonly Word[])[] } {
  let items: readonly ReadItem[] = [];
  const unmatched: (readonly Word[])[] = [];
  for (const phrase of phrases) {
    const { words, isAlone } = phrase;
    const plain = textOf(words);
    const { amount, query } = amountIn(plain);
    if (!query) {
      // "A bowl" of nobody knows what
      if (amount.amount === 'grams' || amount.measure) unmatched.push(words);
      continue;
    }
    const { items: heard, unheard } = readPhrase(plain, pantry);
    for (const word of unheard) unmatched.push(words.filter(({ text }) => text === word));
    const eaten = FASTING.test(plain) ? heard.filter(({ food }) => !isOfAnimals(food)) : heard;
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
    if (read.length === 0 && !isTold && !isLeftOut) unmatched.push(words);
  }
  return { items, unmatched };
}

/** The foods of a meal with those that were read in its next phrase. */
function withPhrase(
  before: readonly ReadItem[],
  { words, joint, share, isEach, isLine }: MealPhrase,
  read: readonly MealTextItem[],
  pantry: Pantry,
): readonly ReadItem[] {
  const holder = before.findLast((item) => item.joint !== 'with') ?? before.at(-1);
  const times = (isEach && holder?.quantity) || 1;
  const leftOut = withoutAsOne(textOf(words))
    .split(' ')
    .filter((word) => word.startsWith('-'));
  // No food is known without what is still in it.
  const isDoubted = (food: FoodRecord) => leftOut.some((word) => holds(food, word.slice(1), pantry.foods));
  let items = before;
  let quoted = 0;
  for (const [place, whole] of read.entries()) {
    const food = leftOut.reduce((all, word) => withoutSaid(all, word, pantry) ?? all, whole.food);
    const heard = new Set(whole.phrase.split(' '));
    const quote = words.filter(({ text, place: at }) => heard.has(text) && at >= quoted);
    quoted = Math.max(quoted, ...quote.map(({ until, place: at }) => (until ?? at) + 1));
    const item: ReadItem = {
      ...whole,
      food,
      confidence: isDoubted(food) || words.some(({ isMeant }) => isMeant) ? 'low' : whole.confidence,
      grams: Math.max(1, Math.round(gramsOf(whole, food) * share * times)),
      from: read.length === 1 || quote.length === 0 ? words : quote,
    };
    const own = place === 0 ? joint : whole.joint;
    // Who says what they drank with it needs no guess.
    if (isDrink(item) && !isGuess(item)) items = items.filter((other) => !isGuess(other));
    const told = isLine ? undefined : toldBefore(items, item, own, pantry);
    items = told
      ? items.map((other) => (other === told ? { ...item, joint: told.joint } : other))
      : withFood(items, item, own, pantry);
    // "Okra with meat without onion": the onion is left out of the dish.
    const dish = items.at(-1);
    if (dish && isDoubted(dish.food)) items = [...items.slice(0, -1), { ...dish, confidence: 'low' }];
  }
  return items;
}

const isDrink = ({ food }: ReadItem): boolean => /^drinks?$/.test(food.meta?.group ?? '');
const isGuess = ({ from }: ReadItem): boolean => !!from?.some(({ text }) => text === GUESSED);

/** "Beans on toast, half a tin of beans" and "cheese on crackers, 100 g cheese" tell how much there was of a food before. */
function toldBefore(items: readonly ReadItem[], item: ReadItem, joint: Joint | undefined, { foods }: Pantry) {
  // "A banana and half a banana" are one and a half.
  const isMore = joint === 'and' && item.quantity < 1;
  const isTold = joint !== 'with' && !isMore && hasAmount(item) && !IN_MANY.test(item.food.id);
  // "Rice and chicken, a quarter of the chicken and 4 spoons of the rice"
  const isKnown = item.from?.some(({ text }) => /^ال../.test(text));
  const before = joint === undefined || isKnown ? items : items.slice(-1);
  const isMeal = item.from?.some(({ text, isAnew }) => isAnew || MEALS.has(text));
  // Two chocolates that are sold under names of their own may be one food.
  const isSame = ({ food, phrase }: ReadItem) =>
    food === item.food && (!food.meta?.products || item.phrase.includes(phrase));
  // "Sushi, 8 pieces of salmon nigiri"
  const isKind = ({ food, phrase }: ReadItem) =>
    joint === undefined &&
    food !== item.food &&
    !phrase.includes(' ') &&
    (food.id === 'fruit-salad'
      ? item.food.meta?.group === 'fruits'
      : food.meta?.group === item.food.meta?.group && isKnownAs(item.food, phrase, foods));
  return isTold && !isMeal
    ? before.find(
        (other) => (isSame(other) || (other === items.at(-1) && isKind(other))) && !hasAmount(other),
      )
    : undefined;
}
/** Each cup has its own. */
const IN_MANY = /^(?:milk|sugar)-/;

/** What is called so has no meat, and nobody can tell what is in its place. */
const FASTING = /(?:^| )صيامي?ه?(?= |$)/;
const isOfAnimals = ({ dietaryTags }: FoodRecord): boolean =>
  !['vegan', 'vegetarian', 'pescatarian'].some((tag) => dietaryTags.includes(tag));

/** A burger without its bun weighs less, and so does a plate without its fries. */
const gramsOf = (said: MealTextItem, food: FoodRecord): number =>
  food === said.food ||
  said.amount === 'grams' ||
  ((food.meta?.group === 'poultry' || food.meta?.kind === 'dish') &&
    !/ (?:fries|chips|burger)/.test(said.food.names.en))
    ? said.grams
    : Math.min(said.grams, defaultServingGrams(food) * Math.max(1, said.quantity));
