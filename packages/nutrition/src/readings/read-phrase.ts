import { haramReason } from '../guards/halal';
import { respelledPhrase } from '../search/other-wordings';
import { inPieces, type Piece } from './in-pieces';
import { foodsCalled } from './known-names';
import { amountIn, isRaw, type MealTextItem, matchedItem, type Pantry } from './match-food';
import { SIZE_WORDS } from './meal-text-words';
import { isNoFood } from './named-so';

/** From here on all words of a phrase belong to one food. */
const WHOLE_SCORE = 1.2;
/** Who can have no gluten asks for another food. */
const LEFT_OUT =
  / (?:من غير|بدون|بلا|without|no|me?n 8[ei]*r|bedoon) (?!gluten|جلوتين).*$| (?:sugar|fat|lactose|caffeine) free$/;
/** An unknown one is bread, and what is in it. */
const SANDWICH = /^(.*?)سندوتش\S* (?=\S)(.+)$/;
const SANDWICH_OF = /(?<=\S) sandwich(?:es)?$/;
const isSandwich = (phrase: string) => SANDWICH.test(phrase) || SANDWICH_OF.test(phrase);
const TWO_NUMBERS = /(?:^| )\d[\d.]* .* \d[\d.]*(?= |$)/;
const EATEN_BESIDE = new Set(['bread', 'drink']);

/** The foods of a phrase: mostly one, as it stands, and none where no food fits. */
export function readPhrase(typed: string, pantry: Pantry): readonly MealTextItem[] {
  const isKnown = isFood(typed, pantry);
  // "Beer" is no misspelt beef.
  if (!isKnown && haramReason({ names: { en: typed, ar: typed }, dietaryTags: [] })) return [];
  const phrase = isKnown || TWO_NUMBERS.test(typed) ? typed : amountFirst(typed);
  const { pieces = [], idle = [] } = inPieces(phrase, (words) => isFood(words, pantry), isAmount) ?? {};
  const isAllRead = pieces.length > 1 && idle.length === 0;
  // "فراخ ٢٠٠ جم رز ١٥٠ جم"
  if (isAllRead && TWO_NUMBERS.test(phrase)) return itemsOf(pieces, pantry);
  const whole = matchedItem(phrase, pantry);
  if (whole && whole.score >= WHOLE_SCORE) return [whole.item];
  const areJoined = isAllRead && pieces.slice(1).every(({ joined }) => joined);
  if (whole && !areJoined) return [whole.item];
  if (isAllRead) return itemsOf(pieces, pantry);
  const plainer = plainerThan(phrase, idle, pieces.length > 0, pantry);
  if (plainer === phrase) return itemsOf(pieces, pantry);
  const read = readPhrase(plainer, pantry);
  // Bread alone is no reading of a sandwich that nobody knows.
  if (read.length < 2 && isSandwich(phrase) && !isSandwich(plainer)) return [];
  return read.map((item) => ({ ...item, confidence: 'low' }));
}

/** "تونة علبة", "بسكوت بالشوكولاتة ٢" and "مكرونة بالصلصة طبق كبير" */
function amountFirst(phrase: string): string {
  const words = phrase.split(' ');
  const end = words.findLastIndex((word) => !isAmount(word)) + 1;
  if (end === 0 || end === words.length || isAmount(words[0] ?? '')) return phrase;
  const amount = words.slice(end);
  // A number stays with its unit: "bowl 400 g" isn't 400 bowls.
  const number = Math.max(
    0,
    amount.findIndex((word) => /^\d/.test(word)),
  );
  return [...amount.slice(number), ...amount.slice(0, number), ...words.slice(0, end)].join(' ');
}

/** Whether some food is called so. */
export function isFood(phrase: string, { foods }: Pantry): boolean {
  const { query } = amountIn(phrase);
  return !isNoFood(query) && foodsCalled(query, foods).some((food) => !isRaw(food));
}

const isAmount = (word: string): boolean =>
  SIZE_WORDS.has(word) || /^\d/.test(word) || amountIn(word).query === '';

/** Without what was left out and what tells nothing, or else as the foods' names are spelled. */
function plainerThan(phrase: string, idle: readonly number[], hasFood: boolean, { foods }: Pantry): string {
  const eaten = phrase.replace(LEFT_OUT, '');
  if (eaten !== phrase) return eaten;
  const filled = phrase.replace(SANDWICH, '$1فينو ب $2').replace(SANDWICH_OF, ' in 2 toast');
  if (filled !== phrase) return filled;
  // A misspelt word may be the food.
  const respelled = (word: string) => (isAmount(word) ? word : respelledPhrase(word, foods));
  const spelled = isNoFood(amountIn(phrase).query) ? phrase : phrase.split(' ').map(respelled).join(' ');
  if (!hasFood || spelled !== phrase) return spelled;
  const words = phrase.split(' ');
  return words.filter((_, place) => !idle.includes(place)).join(' ');
}

function itemsOf(pieces: readonly Piece[], pantry: Pantry): readonly MealTextItem[] {
  const items: MealTextItem[] = [];
  for (const { phrase, joined } of pieces) {
    const item = matchedItem(phrase, pantry)?.item;
    if (item) items.push(joined === 'in' ? asPartOf(items.at(-1), item) : item);
  }
  return items;
}

/** Sausage in a pasta is no plate of sausage. */
function asPartOf(dish: MealTextItem | undefined, item: MealTextItem): MealTextItem {
  const { amount, quantity, measure } = amountIn(item.phrase).amount;
  const isBare = amount === 'serving' && quantity === 1 && !measure;
  const isDish = [dish, item].some((one) => one?.food.meta?.kind === 'dish');
  const isBeside = dish?.food.meta?.group === 'drink' || EATEN_BESIDE.has(item.food.meta?.group ?? '');
  if (!isDish || !isBare || isBeside) return item;
  return { ...item, grams: Math.round(item.grams / 2), confidence: 'low' };
}
