import { MEASURE_WORDS } from '../search/amount-words';
import { isSlip } from '../search/edit-distance';
import { respelledPhrase } from '../search/other-wordings';
import type { Pantry } from './food-named';
import { foodWordKind, withoutAsOne } from './food-names';
import { amountIn } from './match-food';
import { MEAL_TEXT_LOAF_WORDS, SIZE_WORDS } from './meal-text-words';
import { HEADS, IDLE_WORDS, isVerb, JOINING_WORDS } from './word-kinds';

/** A word of a phrase. Details tell which food it is, and name none by themselves. */
export type PhraseWord = {
  readonly text: string;
  readonly kind: 'left out' | 'amount' | 'detail' | 'food' | 'manner' | 'joining' | 'idle' | 'unknown';
  /** It was typed otherwise. */
  readonly isMeant?: boolean;
};

/** "Half of a pizza" */
const AMOUNT_OF = /(half|quarter|third|quarters|thirds)(?: of)?(?: an?| the)?(?= )/g;
/** "ورزز" */
const DRAWN_OUT = /([؀-ۿ])\1+/g;

/** The words of a phrase, an amount behind its food before it. */
export function phraseWords(phrase: string, pantry: Pantry): readonly PhraseWord[] {
  const words = withoutAsOne(phrase)
    .replace(AMOUNT_OF, '$1')
    .split(' ')
    .filter(Boolean)
    .flatMap((text) => (/^ب../.test(text) && isAmountWord(text.slice(1)) ? ['ب', text.slice(1)] : [text]))
    .map((text) => wordOf(text, pantry));
  // "Mash" is a food where nothing else is.
  if (!words.some(({ kind }) => kind === 'food' || kind === 'detail'))
    return words.map((word) => (word.kind === 'manner' ? { ...word, kind: 'food' } : word));
  return amountFirst(words);
}

function wordOf(typed: string, { foods }: Pantry): PhraseWord {
  const kindOf = (text: string): PhraseWord['kind'] | undefined => {
    if (text.startsWith('-')) return 'left out';
    if (isAmountWord(text)) return 'amount';
    if (JOINING_WORDS.has(text)) return 'joining';
    if (IDLE_WORDS.has(text)) return 'idle';
    return HEADS.test(text) ? 'food' : foodWordKind(MEAL_TEXT_LOAF_WORDS.get(text) ?? text, foods);
  };
  const known = kindOf(typed);
  if (known) return { text: typed, kind: known };
  const plain = typed.replace(DRAWN_OUT, '$1');
  for (const text of [plain, respelledPhrase(plain, foods), measureMeant(plain)]) {
    const kind = text && text !== typed && kindOf(text);
    if (kind && kind !== 'idle' && kind !== 'joining') return { text, kind, isMeant: true };
  }
  return { text: typed, kind: isVerb(typed) ? 'idle' : 'unknown' };
}

/** "فنحان" */
function measureMeant(word: string): string | undefined {
  if (word.length < 3 || word < 'z') return undefined;
  return [...MEASURE_WORDS.keys()].find((known) => known > 'z' && known.length > 2 && isSlip(word, known));
}

/** "تونة علبة", "عيش فينو ٢" */
function amountFirst(words: readonly PhraseWord[]): readonly PhraseWord[] {
  const end = words.findLastIndex(({ kind }) => kind !== 'amount') + 1;
  const behind = words.slice(end);
  const isTold = behind.length > 1 || /^\d|ين$/.test(behind[0]?.text ?? '');
  if (!isTold || words.slice(0, end).some(({ kind }) => kind === 'amount')) return words;
  return [...behind, ...words.slice(0, end)];
}

export const isAmountWord = (word: string): boolean =>
  SIZE_WORDS.has(word) || /^\d+(?:\.\d+)?$/.test(word) || amountIn(word).query === '';

/** "يغمش لحم" is no piece of meat, and an unknown juice no orange juice. */
export const isUnknownDish = (words: readonly PhraseWord[]): boolean =>
  words.some(({ text, kind }, place) => {
    if (kind !== 'unknown') return false;
    const next = words[place + 1];
    const isArabic = text > 'z';
    if (isArabic && next?.kind === 'food') return true;
    return HEADS.test((isArabic ? words[place - 1] : next)?.text ?? '');
  });
