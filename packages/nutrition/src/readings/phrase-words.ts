import { MEASURE_WORDS } from '../search/amount-words';
import { editDistanceWithin, isSlip } from '../search/edit-distance';
import { respelledPhrase } from '../search/other-wordings';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodWordKind, withoutAsOne } from './food-names';
import { soundingLike } from './latin-arabic';
import { amountIn } from './match-food';
import { MEAL_TEXT_LOAF_WORDS, SIZE_WORDS } from './meal-text-words';
import { HEADS, isVerb, JOINING_WORDS } from './word-kinds';

/** A word of a phrase. Details tell which food it is, and name none by themselves; what is said aside may do so too. */
export type PhraseWord = {
  readonly text: string;
  readonly kind:
    | 'left out'
    | 'amount'
    | 'detail'
    | 'food'
    | 'manner'
    | 'joining'
    | 'aside'
    | 'idle'
    | 'unknown';
  /** It was typed otherwise. */
  readonly isMeant?: boolean;
};

/** "Half of a pizza" */
const AMOUNT_OF = /(half|quarter|third|quarters|thirds)(?: of)?(?: an?| the)?(?= )/g;
/** What stands before a place or a time. */
const ASIDE = / (?:من|في|قبل|بعد|عند|وقت|before|after|during|at)$|(?:before|after|during|at|in) (?:the|my)$/;
/** "ورزز" */
const DRAWN_OUT = /([؀-ۿ])\1+/g;

/** The words of a phrase, an amount behind its food before it. */
export function phraseWords(phrase: string, pantry: Pantry): readonly PhraseWord[] {
  const words = withoutAsOne(phrase)
    .replace(AMOUNT_OF, '$1')
    .split(' ')
    .filter(Boolean)
    .flatMap((text) => (/^ب../.test(text) && isAmountWord(text.slice(1)) ? ['ب', text.slice(1)] : [text]))
    .map((text, place, all) => {
      const word = wordOf(text, pantry);
      // "في الماتش", "before the gym"
      const isAside =
        (word.isMeant || word.kind === 'unknown') && ASIDE.test(`${all[place - 2]} ${all[place - 1]}`);
      return isAside ? { text, kind: 'idle' as const } : word;
    });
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
    // "قهوه عربيه" is a name with an everyday word in it.
    if (EVERYDAY_WORDS.has(text)) return foodWordKind(text, foods) ? 'aside' : 'idle';
    return HEADS.test(text) ? 'food' : foodWordKind(MEAL_TEXT_LOAF_WORDS.get(text) ?? text, foods);
  };
  const known = kindOf(typed);
  if (known) return { text: typed, kind: known };
  const staple = STAPLES.find((food) => isMistyped(typed, food));
  if (staple) return { text: staple, kind: 'food', isMeant: true };
  // "شوربت" and "ورزز" are easily heard; what somebody did is none of it.
  const plain = typed.replace(DRAWN_OUT, '$1');
  const asWritten = [typed.replace(/[تا]$/, 'ه'), plain];
  const asHeard = () => [
    respelledPhrase(typed, foods),
    respelledPhrase(plain, foods),
    typed > 'z' ? heardBehind(typed, foods) : undefined,
    measureMeant(plain),
  ];
  // "Skinny" has the consonants of a scone, and is none.
  const isFar = (text: string) => typed < 'z' && text < 'z' && !editDistanceWithin(typed, text, 2);
  for (const text of isVerb(typed) ? asWritten : [...asWritten, ...asHeard()]) {
    if (text && isFar(text)) continue;
    const kind = text && text !== typed && kindOf(text);
    if (kind && kind !== 'idle' && kind !== 'aside' && kind !== 'joining')
      return { text, kind, isMeant: true };
  }
  return { text: typed, kind: isVerb(typed) ? 'idle' : 'unknown' };
}

/** Eaten daily, and so short that other words are as near to them as their slips are. */
const STAPLES = ['خبز', 'دجاج', 'حليب', 'بيض', 'جبنه', 'سمك', 'فراخ', 'لحمه'];
/** Letters that only their dots tell apart, and those side by side on a keyboard. */
const CONFUSED = 'رز دذ سش صض طظ عغ فق بت ثت جح حخ شسيبلاتنمكط ضصثقفغعهخحجد';

/** "خبر", "حليل" and "دجج": a wrong letter behind the first two, or a vowel left out. */
function isMistyped(typed: string, meant: string): boolean {
  if (typed.length < 3 || typed.slice(0, 2) !== meant.slice(0, 2)) return false;
  if (typed.length !== meant.length) return typed.length < meant.length && isSlip(typed, meant);
  const at = [...typed].findIndex((letter, place) => letter !== meant[place]);
  const pair = [typed.charAt(at), meant.charAt(at)];
  const isConfused = CONFUSED.includes(pair.join('')) || CONFUSED.includes(pair.reverse().join(''));
  return isConfused && typed.slice(at + 1) === meant.slice(at + 1);
}

/** "بالبشمل" is spelled as "بشاميل" is, behind what joins it. */
function heardBehind(typed: string, foods: Pantry['foods']): string | undefined {
  const joined = /^(?:وال|بال|ال)(?=...)/.exec(typed)?.[0] ?? '';
  const heard = soundingLike(typed.slice(joined.length), foods);
  return heard && joined + heard;
}

/** "فنحان" */
function measureMeant(word: string): string | undefined {
  if (word.length < 3 || word < 'z') return undefined;
  const alike = [...MEASURE_WORDS.keys()].filter(
    (known) => known > 'z' && known.length > 2 && isSlip(word, known),
  );
  // "كوبيت" is one cup.
  return alike.find((known) => !known.endsWith('ين')) ?? alike[0];
}

/** "تونة علبة", "عيش فينو ٢" */
function amountFirst(words: readonly PhraseWord[]): readonly PhraseWord[] {
  const end = words.findLastIndex(({ kind }) => kind !== 'amount') + 1;
  const behind = words.slice(end);
  const isTold = behind.length > 1 || /^\d|ين$|^(?:نصف?|ربع|تلت)$/.test(behind[0]?.text ?? '');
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
    // "A shot of brennivín"
    if (words[place - 1]?.text === 'of') return true;
    return HEADS.test((isArabic ? words[place - 1] : next)?.text ?? '');
  });
