import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { MEAL_TEXT_NUMBER_WORDS, MEASURE_WORDS, NOT_TWO, TWO_WITHOUT_LETTER } from '../search/amount-words';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { AND_A_PART, oneOfTwo, saysHowMany } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind, isJoinedOn } from './food-names';
import { bareOf, isJoint, startOf, textOf, type Word } from './joints';
import { MEAL_TEXT_LOAF_WORDS } from './meal-text-words';
import { isAmountWord, isCountOrMeasure } from './phrase-words';
import { SPELLINGS } from './plain-words';
import { isInASaying } from './sayings';
import { ATE } from './spoken-words';

/** Each word as it is usually spelled, without the "and" that Arabic writes on it. */
export const withWordsApart = (words: readonly Word[], { foods }: Pantry): readonly Word[] =>
  withTwosApart(
    withAndApart(words, foods).flatMap((word) => {
      const text = SPELLINGS.get(word.text) ?? withItsEnding(word.text, foods).replace(SO_SOMEBODY, '');
      const name = isKnown(text, foods) ? undefined : namesInOneWord(foods).get(text);
      return (name ?? text).split(' ').map((part) => ({ ...word, text: part }));
    }),
    foods,
  );

/** "ليمونين" are two of them, and in "بان كيكين" the number is behind the name; "سمكتين بوريين" says it twice. */
const withTwosApart = (words: readonly Word[], foods: readonly FoodRecord[]): readonly Word[] =>
  words.flatMap((word, place) => {
    const one = twoOfFood(word.text, foods);
    if (!one) return word;
    const before = words[place - 1]?.text ?? ',';
    const food = { ...word, text: one };
    const isSaid =
      isAmountWord(before) || oneOfTwo(before) !== undefined || twoOfFood(before, foods) !== undefined;
    if (isSaid) return food;
    const two = { ...word, text: '2' };
    return foodNames(foods).byText.has(`${before} ${one}`) ? [food, two] : [two, food];
  });

/** The food that a word says two of without the letter that "تفاحتين" has: "ليمونين", and "شيكولاتين" of a word that has it. */
function twoOfFood(text: string, foods: readonly FoodRecord[]): string | undefined {
  const [, bare = ''] = /^(\S{3,})ين$/.exec(text) ?? [];
  const isOther =
    !bare ||
    HOW_BOTH_ARE.test(text) ||
    NOT_TWO.has(text) ||
    TWO_WITHOUT_LETTER.has(text) ||
    EVERYDAY_WORDS.has(text) ||
    isAmountWord(text) ||
    isJoinedOn(bare, foods) ||
    foodWordKind(text, foods) === 'manner';
  const names = wordsOfNames(foods);
  if (isOther || names.has(text)) return undefined;
  return [bare, bare.replace(/(?<=....)ت$/, 'ته')].find(
    (one) => names.has(one) && foodWordKind(one, foods) === 'food',
  );
}

/** "موز ولبن مضروبين" */
const HOW_BOTH_ARE = /^م..و.ين$/;

const wordsOfNames = onceEach(
  (foods: readonly FoodRecord[]) =>
    new Set([...foodNames(foods).byText.keys()].flatMap((name) => name.split(' '))),
);

/** "رزبلبن" and "frenchfries" lack the space of a name. */
const namesInOneWord = onceEach(
  (foods: readonly FoodRecord[]): ReadonlyMap<string, string> =>
    new Map(
      [...foodNames(foods).byText.keys()]
        .filter((name) => name.includes(' '))
        .map((name) => [name.replaceAll(' ', ''), name]),
    ),
);

/** "حتا" and "كوبايا" are spelled as they are spoken, and "طبقا صغيرا" as grammar has it. */
function withItsEnding(text: string, foods: readonly FoodRecord[]): string {
  const bare = text.replace(/(?<=^[\u0600-\u06ff]{2,})ا$/, '');
  if (bare !== text && !isAmountWord(text) && isAmountWord(bare)) return bare;
  const written = text.replace(/(?<=^[\u0600-\u06ff]{2,})ا$/, 'ه');
  const isMeant = written !== text && !isKnown(text, foods) && !isInASaying(text);
  return isMeant && isKnown(written, foods) ? written : text;
}

/** "فأكلت" */
const SO_SOMEBODY = new RegExp(`^ف(?=(?:${ATE})(?:ه|ها|هم)?$|ما?(?:كلت|شربت|خدت)ش$)`);

/** Words of English names; what is Arabic in them is known with its digit too, as "2areesh" is. */
const englishWords = onceEach((foods: readonly FoodRecord[]) => {
  const known = wordsOfNames(foods);
  const plain = foods.flatMap(({ names }) => normalizeFoodSearch(names.en.replace(/\(.*/, '')).split(' '));
  return new Set(plain.filter((word) => ![2, 3, 5, 7].some((digit) => known.has(`${digit}${word}`))));
});

/** "2eggs" and "milk200", where "3asal" is honey in Latin letters. */
export const withCountsApart = (words: readonly Word[], { foods }: Pantry): readonly Word[] =>
  words.flatMap((word) => {
    const parts = /^(?:(\d{1,2})([a-z]{3,})|([a-z]{4,})(\d{2,3}))$/.exec(word.text)?.slice(1).filter(Boolean);
    const name = parts?.find((part) => /[a-z]/.test(part));
    return parts && name && !isJoint(name) && englishWords(foods).has(name)
      ? parts.map((text) => ({ ...word, text }))
      : word;
  });

/** What begins to tell of another food. */
const ANEW = new RegExp(`^و.|^(?:لا|قصدي|اقصد|بس|لكن|مش|طلعت?|ف?(?:${ATE}))$`);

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
        clause.findLastIndex((one) => ANEW.test(one.text)),
      ),
    );
    const hasFood = own.some(({ text: told }) => {
      const bare = told.replace(/^و(?=..)/, '');
      return !EVERYDAY_WORDS.has(bare) && !isCountOrMeasure(bare) && foodWordKind(bare, foods) === 'food';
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
    // "٢ ونص كوباية"
    const isOfNumber = /^\d/.test(before) && own.every(({ text: told }) => isAmountWord(told));
    const isPart =
      AND_A_PART.test(text) &&
      (isCounted ||
        isOfNumber ||
        isMore ||
        next === undefined ||
        next === ',' ||
        (EVERYDAY_WORDS.has(next) && !/^(?:ال)?تاني/.test(next)) ||
        AROUND.test(next) ||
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

/** What begins to tell where, when or with what. */
const AROUND = /^(?:في|من|عند|قبل|بعد|مع)$/;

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
  'وسط وسطايه وسطانيه وحدي وحدها وحدنا وحدهم ورق ورقه ورقات ورقتين ورج ورك وركين وراك واي وافل وينجز وايت واحد واحده واحدات وحدات وجبه ودجز ويدجز ويفر ويكه وعاء وزن وزنه وزنها وحده وقت وش والد والدتي وصط ورده وردات وردي ورديه وحش وحشه ورد وقار وجبتين وقيه واوا ورا واقف واقفه ويا وياه وياها وياهم'.split(
    ' ',
  ),
);
