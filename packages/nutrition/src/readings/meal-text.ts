import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { normalizeQueryToken } from '../search/query-words';
import { synonymsOf } from '../search/synonyms';
import type { TypedAmount } from '../search/typed-amount';
import { saidIn } from './country-words';
import type { Pantry } from './food-named';
import { inArabicLetters, isLatinArabic } from './latin-arabic';
import { amountIn, type MealTextItem } from './match-food';
import { asTyped, isAnd, mealPhrases } from './meal-phrases';
import { ownShares } from './own-share';
import { isNothingEaten, plainlySaid } from './plainly-said';
import { isFood, readPhrase } from './read-phrase';

export type MealTextReading = {
  readonly items: readonly MealTextItem[];
  /** Phrases that no food fits. */
  readonly unmatched: readonly string[];
};

/** Reads a typed meal, such as "بيضتين وعيش بلدي", without any network. */
export function parseMealTextLocal(
  text: string,
  foods: readonly FoodRecord[],
  { country }: { /** The user's country. */ readonly country?: string } = {},
): MealTextReading {
  const pantry = { foods, country };
  const isLatin = isLatinArabic(normalizeFoodSearch(text));
  const inPlainWords = (phrase: string) =>
    saidIn(country, plainlySaid(isLatin ? inArabicLetters(phrase, foods) : phrase));
  const isOne = (phrase: string) => isMixed(phrase) && isOneFood(plainlySaid(phrase), pantry);
  const phrases = ownShares(text.replace(DECIMAL_COMMA, '$1.$2')).flatMap(({ text: eaten, share }) =>
    mealPhrases(eaten, isOne).map((said) => ({ said, share })),
  );
  const { items, unmatched } = readPhrases(phrases, pantry, inPlainWords);
  return {
    items: items.map((item) => ({ ...item, phrase: asTyped(item.phrase, text) })),
    unmatched: unmatched.map((phrase) => asTyped(phrase, text)),
  };
}

/** "1,5 kg" */
const DECIMAL_COMMA = /(\d),(\d{1,2})(?= ?(?:kg|kilos?|l|lit\w*|cups?|كيلو|كجم|لتر|كوب))/gi;

/** "Rice with vermicelli", "عصير ليمون ونعناع" and "كباب وكفتة" are one food each; others are logged one by one. */
function isMixed(phrase: string): boolean {
  const { amount, query } = amountIn(phrase);
  const isPlain = amount.amount === 'serving' && amount.quantity === 1 && !SIDE.test(phrase);
  return (isPlain && / (?:with|مع) | (?:salad|crisps)$/.test(phrase)) || MIXED.test(plainlySaid(query));
}

/** "Salmon with rice" is two foods. */
const SIDE =
  / (?:with|مع) (?:\S+ )?(?:rice|fries|chips|potato\S*|salad|bread|vegetables|pasta|رز|ارز|بطاطس|سلطه|عيش|خبز|خضار|مكرونه)$/;
/** "Pasta with pesto" is, where pesto is no food by itself. */
function isOneFood(phrase: string, pantry: Pantry): boolean {
  if (isFood(phrase, pantry)) return true;
  const added = / (?:with|مع) ((?:(?! و| and ).)+)$/.exec(phrase)?.[1];
  return added !== undefined && !isFood(added, pantry) && isFood(phrase, pantry, NEAR);
}

/** One more thing in the name than was said. */
const NEAR = 1.3;
const MIXED = /^(?:عصير|سلطه|شوربه|لبن(?= )|سندوتش|فطيره|كريب|كباب|كفته|مشكل|محشي)/;
const LONE_AND = / (?:و|wa?|wi|we) /;

/** `inPlainWords` gives a phrase as the foods' names have it. */
function readPhrases(
  phrases: readonly { readonly said: string; readonly share: number }[],
  pantry: Pantry,
  inPlainWords: (phrase: string) => string,
): MealTextReading {
  const items: MealTextItem[] = [];
  const unmatched: string[] = [];
  let before = '';
  const unsweetened = ({ phrase }: MealTextItem) => readPhrase(`${inPlainWords(phrase)} بدون سكر`, pantry)[0];
  const isKnown = (phrase: string) => isFood(inPlainWords(phrase), pantry);
  const isOne = (phrase: string) => !LONE_AND.test(phrase) || MIXED.test(inPlainWords(phrase));
  // Some names hold a lone "and", or begin with its letter.
  const apart = phrases.flatMap(({ said, share }) =>
    (isOne(said) && isKnown(said) ? [said] : said.split(LONE_AND)).map((one) => ({ said: one, share })),
  );
  for (const { said, share } of apart) {
    const phrase = isAnd(said.split(' ', 1)[0] ?? '') && isKnown(said.slice(1)) ? said.slice(1) : said;
    const plain = inPlainWords(phrase);
    const { amount, query } = amountIn(plain);
    const last = items.at(-1);
    if (isNothingEaten(plain)) unmatched.push(phrase);
    else if (query) {
      if (isInName(amount, last?.food)) continue;
      const read = readPhrase(plain, pantry);
      for (const whole of read) {
        const item = { ...whole, grams: Math.max(1, Math.round(whole.grams * share)) };
        const { amount: typed } = amountIn(item.phrase);
        const isAgain = item.food === items.at(-1)?.food && item.grams === items.at(-1)?.grams;
        const isAdded = !isAgain && !isInName(typed, last?.food) && !isInJuice(item, typed, last?.food);
        const drink = items.at(-1);
        if (drink && isOnPlate(item, typed, drink.food)) continue;
        const milk = drink && milkInDrink(item, typed, drink.food);
        if (!isAdded || milk === 0) continue;
        // The spoons said behind a sweet tea are its sugar.
        if (drink && isSugar(item.food) && SWEETENED.test(drink.food.names.en))
          items.splice(-1, 1, { ...drink, ...unsweetened(drink), phrase: drink.phrase });
        items.push({ ...item, grams: milk ?? item.grams, phrase: read.length === 1 ? phrase : item.phrase });
      }
      if (read.length === 0) unmatched.push(phrase);
    } else if (last?.phrase === before && last.amount === 'serving' && last.quantity === 1) {
      // "Pizza, 1 slice"
      items.splice(-1, 1, readPhrase(`${plain} ${inPlainWords(before)}`, pantry)[0] ?? last);
    } else if (amount.amount === 'grams') unmatched.push(phrase);
    before = phrase;
  }
  return { items, unmatched };
}

/** Fries, bread and sauce that a dish is served with, and that were said too. */
function isOnPlate({ food }: MealTextItem, typed: TypedAmount, dish: FoodRecord): boolean {
  const [beside] = /fries|bread|garlic sauce/.exec(food.names.en.toLowerCase()) ?? [];
  return (
    beside !== undefined && isBare(typed) && / with .*$/.exec(dish.names.en)?.[0].includes(beside) === true
  );
}

const isBare = ({ amount, quantity, measure }: TypedAmount) =>
  amount === 'serving' && quantity === 1 && !measure;

/** The grams of a milk that was said without an amount behind a hot drink: none more where the drink is made of it. */
function milkInDrink({ food }: MealTextItem, typed: TypedAmount, drink: FoodRecord): number | undefined {
  if (!isBare(typed) || !/^(?:حليب|لبن)/.test(food.names.ar)) return undefined;
  if (WITH_MILK.test(drink.names.ar)) return 0;
  return HOT_DRINK.test(drink.names.ar) ? SPLASH : undefined;
}

const HOT_DRINK = /^(?:شاي|قهوة|نسكافيه|إسبريسو|اسبريسو|أمريكانو|امريكانو)/;
const SPLASH = 50;
const isSugar = ({ id }: FoodRecord) => id === 'sugar-white';
const SWEETENED = /with (?:milk and )?sugar/;

/** "عصير بنجر وجزر" is one juice, and the milk said behind a tea is in it. */
function isInJuice(
  { food, phrase }: MealTextItem,
  typed: TypedAmount,
  before: FoodRecord | undefined,
): boolean {
  if (!before || !isBare(typed)) return false;
  if (/^milk$/.test(phrase)) return before.meta?.group === 'drinks';
  const isIngredient = ['fruits', 'vegetables', 'spices_herbs'].includes(food.meta?.group ?? '');
  return (
    isIngredient && !/ه$/.test(phrase) && /^(?:عصير|سموذي|كوكتيل)/.test(before.names.arEG ?? before.names.ar)
  );
}

/** "شاي بلبن وسكر" is one drink, whose name has the sugar. */
function isInName({ rest, amount, measure, quantity }: TypedAmount, before: FoodRecord | undefined): boolean {
  if (!before || amount !== 'serving') return false;
  if (quantity !== 1 && !(quantity === QUARTER && before.meta?.group === 'rice_grain')) return false;
  // "مقلوبة باذنجان ودجاج صحن كبير" is one plate of it all.
  if (measure && measure !== PLATE) return false;
  if (RICE.test(rest) && (before.meta?.group === 'rice_grain' || WITH_RICE.test(before.names.ar)))
    return true;
  if (MILK.test(rest) && WITH_MILK.test(before.names.ar)) return true;
  const names = [before.names.ar, before.names.arEG ?? '', before.names.en].map(normalizeFoodSearch);
  return names.some(
    (name) =>
      !WITHOUT.test(name) && rest.split(' ').every((word) => isAddedIn(name, word.replace(/^ال/, ''))),
  );
}

const RICE = /^(?:ال)?(?:رز|ارز|rice)$/;
const WITH_RICE = /مندي|كبسة|برياني|مجبوس|مظبي|بخاري|زربيان|مقلوبة|منسف|كشري|صيادية/;
/** "حليب قليل الدسم" in a cappuccino, and "almond milk" */
const MILK = /^(?:لبن|حليب)(?: |$)|(?:^| )milk\b/;
const WITH_MILK = /كابتشينو|كابوتشينو|لاتيه|فلات وايت|موكا|كرك|مخفوق|سموذي/;
const WITHOUT = /من غير|بدون|without/;
/** A quarter of a chicken comes with a plate of rice and chicken. */
const QUARTER = 0.25;
const PLATE = 'طبق';
const isAddedIn = (name: string, word: string): boolean => {
  const added = addedIn(name);
  return added.has(word) || synonymsOf(normalizeQueryToken(word)).some((other) => added.has(other));
};
/** Oil and lemon of "فول بالزيت والليمون", and milk of "tea with milk". */
const addedIn = (name: string) =>
  new Set([
    ...[...name.matchAll(/ (?:بال|وال|ب|و)([^ ]+)/g)].map(([, word = '']) => word),
    ...name
      .split(/ (?:with|and) /)
      .slice(1)
      .join(' ')
      .split(' '),
  ]);
