import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import type { TypedAmount } from '../search/typed-amount';
import { amountIn, type MealTextItem, matchedItem, type Pantry } from './match-food';
import { asTyped, mealPhrases } from './meal-phrases';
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
  const phrases = mealPhrases(text, (phrase) => isMixed(phrase) && isFood(phrase, pantry));
  const { items, unmatched } = readPhrases(phrases, pantry);
  return {
    items: items.map((item) => ({ ...item, phrase: asTyped(item.phrase, text) })),
    unmatched: unmatched.map((phrase) => asTyped(phrase, text)),
  };
}

/** "Rice with vermicelli", "عصير ليمون ونعناع" and "كباب وكفتة" are one food each; others are logged one by one. */
function isMixed(phrase: string): boolean {
  const { amount, query } = amountIn(phrase);
  return (/ (?:with|مع) /.test(phrase) && amount.grams === undefined) || MIXED.test(query);
}

const MIXED = /^(?:عصير|سلطه|شوربه|لبن|سا?ند[وا]?ي?[وت]?تش|فطيره|كريب|كباب)/;
const LONE_AND = / (?:و|wa?|wi|we) /;

function readPhrases(phrases: readonly string[], pantry: Pantry): MealTextReading {
  const items: MealTextItem[] = [];
  const unmatched: string[] = [];
  let before = '';
  // Some names hold a lone "and", or begin with its letter.
  for (const said of phrases.flatMap((phrase) =>
    isFood(phrase, pantry) ? phrase : phrase.split(LONE_AND),
  )) {
    const isJoined = /^و../.test(said) && !isFood(said, pantry) && isFood(said.slice(1), pantry);
    const phrase = isJoined ? said.slice(1) : said;
    const { amount, query } = amountIn(phrase);
    const last = items.at(-1);
    if (query) {
      if (isInName(amount, last?.food)) continue;
      const read = readPhrase(phrase, pantry);
      for (const item of read)
        if (!isInName(amountIn(item.phrase).amount, items.at(-1)?.food)) items.push(item);
      if (read.length === 0) unmatched.push(phrase);
    } else if (last?.phrase === before && last.amount === 'serving' && last.quantity === 1) {
      // "Pizza, 1 slice"
      items.splice(-1, 1, matchedItem(`${phrase} ${before}`, pantry)?.item ?? last);
    } else if (amount.amount === 'grams') unmatched.push(phrase);
    before = phrase;
  }
  return { items, unmatched };
}

/** "شاي بلبن وسكر" is one drink, whose name has the sugar. */
function isInName({ rest, amount, measure, quantity }: TypedAmount, before: FoodRecord | undefined): boolean {
  if (!before || amount !== 'serving' || quantity !== 1 || measure) return false;
  if (before.meta?.group === 'rice_grain' && RICE.test(rest)) return true;
  const names = [before.names.ar, before.names.arEG ?? '', before.names.en].map(normalizeFoodSearch);
  return names.some(
    (name) =>
      !WITHOUT.test(name) && rest.split(' ').every((word) => addedIn(name).has(word.replace(/^ال/, ''))),
  );
}

const RICE = /^(?:ال)?(?:رز|ارز|rice)$/;
const WITHOUT = /من غير|بدون|without/;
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
