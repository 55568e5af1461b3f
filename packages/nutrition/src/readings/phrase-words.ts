import { MEAL_TEXT_NUMBER_WORDS, MEASURE_WORDS, TWO_WITHOUT_LETTER } from '../search/amount-words';
import { isArabicWord } from '../search/normalize-food-search';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind, withoutAsOne } from './food-names';
import { amountIn } from './match-food';
import { MEAL_TEXT_LOAF_WORDS, SIZE_WORDS } from './meal-text-words';
import { CONTAINERS, CUP, PIECES } from './measures';
import { isPlainSlip, meantBy, spokenAs } from './misspelt';
import { ATE, DEEDS } from './spoken-words';
import { FILLED, HEADS, isVerb, JOINING_WORDS, TURNING } from './word-kinds';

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
  /** And can have been meant for nothing else. */
  readonly isPlainSlip?: boolean;
};

/** "Half of a pizza" */
const AMOUNT_OF = /(half|quarter|third|quarters|thirds|0\.\d+)(?: of)?(?: an?| the)?(?= )/g;
/** "2 slices of a large pizza" */
const OF_A = / of (?:an?|the)(?= )/g;
/** What stands before a place or a time, or before whose meal it was. */
const ASIDE =
  / (?:فطار|فطور|غدا|عشا|سحور|من|في|قبل|بعد|عند|وقت|before|after|during|at|انا)$|(?:before|after|during|at|in) (?:the|my)$/;
const WHEN = / (?:وقت|عند)$/;
/** "بعد الوردية" tells of no pink. */
const THEN = / (?:قبل|بعد)$/;
const PARENT = /^(?:ام|ابو)$/;
const NAMING: ReadonlySet<PhraseWord['kind'] | undefined> = new Set(['food', 'detail', 'aside', 'joining']);

/** It says nothing of what it was done to. */
const PLAIN_VERB = /(?:ت|نا|وا)$/;

/** Stands before what nobody said, as `plain-words` adds it. */
export const GUESSED = '?';

const DRAWN_OUT = /([؀-ۿ])\1+/g;

/** The words of a phrase, an amount behind its food before it. */
export function phraseWords(phrase: string, pantry: Pantry): readonly PhraseWord[] {
  const words = withoutAsOne(phrase)
    .replace(AMOUNT_OF, '$1')
    .replace(OF_A, ' of')
    .split(' ')
    .filter(Boolean)
    .flatMap((text) => (/^ب../.test(text) && isAmountWord(text.slice(1)) ? ['ب', text.slice(1)] : [text]))
    .map((text, place, all) => {
      const word = wordOf(text, pantry);
      const before = `${all[place - 2]} ${all[place - 1]}`;
      // "في الماتش", "before the gym", "عند البريك"
      const isAside =
        ((word.isMeant || word.kind === 'unknown') && ASIDE.test(before)) ||
        (word.kind === 'detail' && THEN.test(before)) ||
        WHEN.test(before);
      // "جبنا كيلو كباب" is no cheese.
      const isDeed = place === 0 && DEEDS.has(text) && isAmountWord(all[1] ?? '');
      if (isAside || isDeed) return { text, kind: 'idle' as const };
      // "كولا ديات" tells which cola, and nobody's deed.
      const isKind =
        word.kind === 'idle' &&
        PLAIN_VERB.test(text) &&
        !EVERYDAY_WORDS.has(text) &&
        foodWordKind(all[place - 1] ?? '', pantry.foods) === 'food';
      return isKind ? { text, kind: 'unknown' as const } : word;
    })
    .map((word, place, all) =>
      // "ام احمد" is somebody, "ام علي" a dessert.
      PARENT.test(word.text) && !NAMING.has(all[place + 1]?.kind) ? { ...word, kind: 'idle' as const } : word,
    );
  // "حاجة ساقعة" is a name of everyday words.
  if (
    foodNames(pantry.foods).byText.has(phrase.replace(ATE_BEFORE, '')) &&
    !words.some(({ kind }) => kind === 'food')
  )
    return words.map((word, place) =>
      place === 0 && DEEDS.has(word.text) ? word : { ...word, kind: 'food' as const },
    );
  // "Mash" is a food where nothing else is.
  if (!words.some(({ kind }) => kind === 'food' || kind === 'detail'))
    return words.map((word) => (word.kind === 'manner' ? { ...word, kind: 'food' } : word));
  return amountFirst(withPiecesFirst(withoutStory(asNamed(words, pantry))), pantry);
}

/** "قهوة عربية" is one food, though the last word may be a car too, and "بابا غنوج" nobody's father. */
function asNamed(words: readonly PhraseWord[], { foods }: Pantry): readonly PhraseWord[] {
  const { byText } = foodNames(foods);
  const told = words.flatMap(({ kind }, place) => (kind === 'amount' ? [] : place));
  const named = new Set<number>();
  for (const at of told.keys())
    for (let end = at + 2; end <= Math.min(told.length, at + MOST_IN_A_NAME); end += 1) {
      const run = told.slice(at, end);
      const isAside = run.some((place) => words[place]?.kind === 'aside');
      if (isAside && byText.has(run.map((place) => words[place]?.text).join(' ')))
        for (const place of run) named.add(place);
    }
  return words.map((word, place) => (named.has(place) ? { ...word, kind: 'food' } : word));
}

const MOST_IN_A_NAME = 4;

const ATE_BEFORE = new RegExp(`^(?:${ATE}) `);

/** "زبون اداني حتة بيتزا" */
const GAVE_ME = /^[وف]?(?:اد[اوت]\S*ني|اد[اوت]\S*لي|جاب(?:ت|وا?)?لي|عزم(?:ت|وا?)?ني|دوق(?:ت|وا?)?ني)$/;

/** What was told before somebody ate is no unknown food: "it was pouring so I made pasta". */
function withoutStory(words: readonly PhraseWord[]): readonly PhraseWord[] {
  const first = words.findIndex(({ kind, isMeant }) => (kind === 'food' || kind === 'detail') && !isMeant);
  const ate = words.findLastIndex(
    ({ text, kind }, place) =>
      place < first && ((kind === 'idle' && DEEDS.has(text.replace(/^[وف]/, ''))) || GAVE_ME.test(text)),
  );
  return ate < 1
    ? words
    : words.map((word, place) => (place < ate ? { text: word.text, kind: 'idle' as const } : word));
}

function wordOf(typed: string, { foods }: Pantry): PhraseWord {
  const kindOf = (text: string): PhraseWord['kind'] | undefined => {
    if (text.startsWith('-')) return 'left out';
    if (text === GUESSED) return 'idle';
    if (text !== 'من' && isAmountWord(text)) return 'amount';
    // "اخواتي الاربعة"
    if (/^ال/.test(text) && MEAL_TEXT_NUMBER_WORDS.has(text.slice(2))) return 'idle';
    if (JOINING_WORDS.has(text)) return 'joining';
    // "قهوه عربيه" is a name with an everyday word in it.
    const isTalk =
      EVERYDAY_WORDS.has(text) ||
      // "بساره" is spoken as a food is.
      (EVERYDAY_WORDS.has(text.replace(JOINED_BEFORE, '')) && !spokenAs(text, foods));
    if (isTalk) return foodWordKind(text, foods) ? 'aside' : 'idle';
    return HEADS.test(text)
      ? 'food'
      : foodWordKind(MEAL_TEXT_LOAF_WORDS.get(text) ?? TWO_WITHOUT_LETTER.get(text) ?? text, foods);
  };
  const known = kindOf(typed);
  if (known) return { text: typed, kind: known };
  // What somebody did is no food; "شوربت" and "تمررات" are.
  const plain = [typed.replace(/[تا]$/, 'ه'), typed.replace(DRAWN_OUT, '$1')];
  for (const text of isVerb(typed) ? [...plain, oneMeant(typed, foods)] : [wordMeant(typed, foods)]) {
    const kind = text && text !== typed && kindOf(text);
    if (kind && kind !== 'idle' && kind !== 'aside' && kind !== 'joining')
      return { text, kind, isMeant: true, isPlainSlip: isPlainSlip(typed, text, foods) };
  }
  return { text: typed, kind: isVerb(typed) ? 'idle' : 'unknown' };
}

/** "بالمحل", "للعيال" */
const JOINED_BEFORE = /^[وف]?(?:بال|ال|لل|ب|ل|ع|عال)(?=...)/;

/** The word that somebody misspelt, behind what joins it to the one before: "بالبشمل". */
function wordMeant(typed: string, foods: Pantry['foods']): string | undefined {
  const whole = meantBy(typed, foods) ?? oneMeant(typed, foods);
  const joined = /^(?:وال|بال|ال|ب)(?=...)/.exec(typed)?.[0];
  if (whole || !joined) return whole;
  const meant = meantBy(typed.slice(joined.length), foods);
  return meant && joined + meant;
}

/** "برتاقنات" and "burgres" are several of what was misspelt. */
function oneMeant(typed: string, foods: Pantry['foods']): string | undefined {
  const [, one = '', ending = ''] = /^(.{4,})(تين|ات|s)$/.exec(typed) ?? [];
  const meant = one && meantBy(one, foods);
  return meant && foodWordKind(meant, foods) === 'food' ? meant.replace(/ه$/, '') + ending : undefined;
}

/** "One plate dumplings 8 pcs" are eight of them. */
function withPiecesFirst(words: readonly PhraseWord[]): readonly PhraseWord[] {
  const start = words.findIndex(({ kind }) => kind !== 'amount');
  const end = words.findLastIndex(({ kind }) => kind !== 'amount') + 1;
  const measures = (from: number, to: number) =>
    words.slice(from, to).flatMap(({ text }) => MEASURE_WORDS.get(text) ?? []);
  const isOutOf = measures(0, start).some((measure) => CONTAINERS.has(measure));
  const isCounted = measures(end, words.length).some((measure) => PIECES.has(measure));
  return start > 0 && isOutOf && isCounted ? [...words.slice(end), ...words.slice(start, end)] : words;
}

/** "تونة علبة", "عيش فينو ٢" */
function amountFirst(words: readonly PhraseWord[], { foods }: Pantry): readonly PhraseWord[] {
  const named = words.findLastIndex(({ kind }) => kind !== 'amount') + 1;
  // "الفطار كان ملوخية ٥٠ جرام"
  const start = words.findIndex(({ kind }) => kind !== 'aside' && kind !== 'idle' && kind !== 'joining');
  // "Fish fingers 2"
  const isName = foodNames(foods).byText.has(textOf(words.slice(Math.max(0, start), named + 1)));
  const end = isName && named > 0 ? named + 1 : named;
  const behind = words.slice(end);
  // "عصير افوكادو بالعسل كبير"
  // "Milkshake strawberry large"
  // "مهلبيه بالمكسرات علبه" is a box of it all.
  const measure = MEASURE_WORDS.get(behind[0]?.text ?? '');
  const isSize =
    (SIZE_WORDS.has(behind[0]?.text ?? '') || CONTAINERS.has(measure) || measure === CUP) &&
    (/ ب\S/.test(textOf(words)) ||
      (end > 1 && /^[a-z]/.test(words[0]?.text ?? '') && FILLED.test(words[0]?.text ?? '')));
  const isTold = isSize || behind.length > 1 || /^\d|ين$|^(?:نصف?|ربع|تلت|رشه)$/.test(behind[0]?.text ?? '');
  if (!isTold || words.slice(0, end).some(({ kind }) => kind === 'amount')) return words;
  // "فول بيض عيش ربع" is a quarter of the bread.
  const isRow = words.slice(0, end).filter(({ kind }) => kind === 'food').length > 2;
  if (isRow && /^(?:\d|نصف?$|ربع$|تلت$)/.test(behind[0]?.text ?? '')) return words;
  return [...words.slice(0, start), ...behind, ...words.slice(start, end)];
}

const textOf = (words: readonly PhraseWord[]): string => words.map(({ text }) => text).join(' ');

export const isAmountWord = (word: string): boolean =>
  SIZE_WORDS.has(word) || /^\d+(?:\.\d+)?$/.test(word) || amountIn(word).query === '';

/** An amount that says more than a size. */
export const isCountOrMeasure = (word: string): boolean => isAmountWord(word) && !SIZE_WORDS.has(word);

const isNamed = ({ kind }: PhraseWord): boolean => kind === 'food';

/** "يغمش لحم" is no piece of meat, and an unknown juice no orange juice. */
export const isUnknownDish = (words: readonly PhraseWord[]): boolean =>
  words.some(({ text, kind }, place) => {
    if (kind !== 'unknown') return false;
    const next = words[place + 1];
    const isArabic = isArabicWord(text);
    if (isArabic && next?.kind === 'food' && !words.slice(0, place).some(isNamed)) return true;
    const before = words[place - 1]?.text ?? '';
    if (!isArabic && TURNING.test(words[place - 1]?.text ?? '')) return true;
    // "A shot of brennivín", "sandwich thon"
    if (before === 'of' || (place === 1 && HEADS.test(before))) return true;
    return HEADS.test(isArabic ? before : (next?.text ?? ''));
  });
