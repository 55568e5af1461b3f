import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import {
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  PART_WORDS,
  VOLUME_WORDS,
  WEIGHT_WORDS,
} from '../search/amount-words';
import { letterBits, mayBeWithin } from '../search/edit-distance';
import { isArabicWord } from '../search/normalize-food-search';
import { foodNames } from './food-names';

/** A word of the foods' names, and how seldom it is meant. */
type Known = { readonly word: string; readonly bits: number; readonly rarity: number };

/** Letters that only their dots tell apart, that sound alike, and that stand side by side on a keyboard. */
const DOTS = 'بتثن ني جحخ دذ رز سش صض طظ عغ فق';
const SOUNDS = 'سصث تط دضظ زذظ قك هح اعء غق bp csz ck kq ei ie ou vf gj';
const VOWELS = 'ae';
const OTHER_VOWELS = 'aeiou';
const KEYS = 'ضصثقفغعهخحجد شسيبلاتنمكط يءوريهوزظ qwertyuiop asdfghjkl zxcvbnm';
const A_DOT = 0.5;
const A_SOUND = 0.5;
const A_KEY = 0.7;
const A_VOWEL = 0.6;
const ANOTHER_VOWEL = 0.9;
const TWICE = 0.2;
const SWAPPED = 0.5;
const ANOTHER = 1.3;
const FIRST = 0.5;
const VOWEL = /[اويهءaeiouyh]/;

const pairs = new Map<string, number>();
for (const [rows, cost, areAlike] of [
  [OTHER_VOWELS, ANOTHER_VOWEL, true],
  [KEYS, A_KEY, false],
  [VOWELS, A_KEY, true],
  [SOUNDS, A_SOUND, true],
  [DOTS, A_DOT, true],
] as const)
  for (const row of rows.split(' '))
    for (const [at, one] of [...row].entries())
      for (const other of areAlike ? row : row.charAt(at + 1)) {
        pairs.set(one + other, cost);
        pairs.set(other + one, cost);
      }

const FAR = 9;

/** How much somebody must have slipped to type the one word for the other; no more than `most` is told apart. */
function slipIn(typed: string, meant: string, most: number): number {
  const leftOut = (word: string, at: number) => {
    const letter = word.charAt(at - 1);
    const cost = letter === word.charAt(at - 2) ? TWICE : VOWEL.test(letter) ? A_VOWEL : 1;
    return at === 1 ? cost + FIRST : cost;
  };
  let before: readonly number[] = [];
  let above = [0];
  for (let at = 1; at <= meant.length; at += 1) above.push((above[at - 1] ?? 0) + leftOut(meant, at));
  for (let row = 1; row <= typed.length; row += 1) {
    const letter = typed.charAt(row - 1);
    const current = [(above[0] ?? 0) + leftOut(typed, row)];
    let least = current[0] as number;
    for (let at = 1; at <= meant.length; at += 1) {
      const other = meant.charAt(at - 1);
      const change =
        letter === other ? 0 : (pairs.get(letter + other) ?? ANOTHER + (row === 1 && at === 1 ? FIRST : 0));
      let cost = Math.min(
        (above[at - 1] ?? FAR) + change,
        (above[at] ?? FAR) + leftOut(typed, row),
        (current[at - 1] ?? FAR) + leftOut(meant, at),
      );
      const isSwapped =
        row > 1 && at > 1 && letter === meant.charAt(at - 2) && typed.charAt(row - 2) === other;
      if (isSwapped) cost = Math.min(cost, (before[at - 2] ?? FAR) + SWAPPED);
      current.push(cost);
      least = Math.min(least, cost);
    }
    if (least > most) return FAR;
    before = above;
    above = current;
  }
  return above[meant.length] ?? FAR;
}

const A_RARER = 0.08;
/** What a word of so many letters may cost. */
const MOST = [0, 0, 0, 0.85, 1.15, 1.35, 1.5, 1.6, 1.8];

/** The known word that is spoken as a typed one is. */
export function spokenAs(typed: string, foods: readonly FoodRecord[]): string | undefined {
  if (!isArabicWord(typed) || typed.length < 3) return undefined;
  const { bySound, words } = vocabularyOf(foods);
  // Upper Egypt and the Bedouins say "طبج" for "طبق".
  const upper = typed.replace(/ج/g, 'ق');
  return bySound.get(soundOf(typed)) ?? (upper !== typed && words.has(upper) ? upper : undefined);
}

const mostFor = (typed: string): number => MOST[Math.min(typed.length, MOST.length - 1)] ?? 0;

/** The known word that was meant by a misspelt one: the likelier the slip and the commoner the word, the sooner. */
export function meantBy(typed: string, foods: readonly FoodRecord[]): string | undefined {
  const heard = spokenAs(typed, foods);
  if (heard) return heard;
  const [likeliest] = vocabularyOf(foods).near(typed);
  return likeliest && likeliest.cost < mostFor(typed) ? likeliest.word : undefined;
}

const LONG_ENOUGH = 5;
const PLAIN_SLIP = 0.8;
const NEXT_LIKELY = 0.35;

/** Whether a long word is one slip off what was meant, and no other word is nearly so near: "shirmp", "ملوخيا". */
export function isPlainSlip(typed: string, meant: string, foods: readonly FoodRecord[]): boolean {
  if (typed.length < LONG_ENOUGH || meant.length < LONG_ENOUGH) return false;
  if (slipIn(typed, meant, PLAIN_SLIP) > PLAIN_SLIP) return false;
  const { rootOf, byRoot } = foodNames(foods);
  const [first, ...others] = vocabularyOf(foods).near(typed);
  const called = new Set(byRoot.get(rootOf(meant))?.map(({ food }) => food));
  // Another spelling of the same food is no other word.
  const next = others.find(({ word }) => !byRoot.get(rootOf(word))?.some(({ food }) => called.has(food)));
  return first?.word !== meant || !next || next.cost - first.cost >= NEXT_LIKELY;
}

/** What stands beside a misspelt word. */
export type Beside = {
  /** The words next to it that name a food. */
  readonly words: readonly string[];
  /** An amount may stand there. */
  readonly isAmount: boolean;
};

/** Some food is called after the word and one beside it: the "bleu" of "danish bleu" is a cheese. */
const TOGETHER = 0.35;
const MOST_TOGETHER = 2;
const SURER = 0.05;

/** The known word that was meant by a misspelt one, out of those that go with what stands beside it. */
export function meantBeside(typed: string, foods: readonly FoodRecord[], beside: Beside): string | undefined {
  const { rootOf } = foodNames(foods);
  const { namesOf, near, rarityOf } = vocabularyOf(foods);
  const roots = new Set(beside.words.map(rootOf));
  const togetherWith = (word: string): number => {
    const inName = (name: readonly string[]) =>
      name.filter((one) => one !== word && roots.has(rootOf(one))).length;
    const most = Math.max(0, ...(namesOf.get(word) ?? []).map(inName));
    return Math.min(MOST_TOGETHER, most + Number(beside.isAmount && AMOUNTS.has(word)));
  };
  let best: string | undefined;
  // A rare word that goes with none beside it may be a slip itself: "greek yougurt".
  const own = rarityOf.get(typed);
  let least = own === undefined ? mostFor(typed) : own - togetherWith(typed) * TOGETHER - SURER;
  for (const { word, cost: alone } of near(typed)) {
    if (alone - MOST_TOGETHER * TOGETHER >= least) break;
    const together = togetherWith(word);
    const cost = alone - together * TOGETHER;
    if (cost >= least || together === 0) continue;
    best = word;
    least = cost;
  }
  return best;
}

type Near = { readonly word: string; readonly cost: number };

/** The words that a typed one may be a slip of, the likeliest first. */
function nearIn(typed: string, known: readonly Known[]): readonly Near[] {
  const bits = letterBits(typed);
  const most = mostFor(typed) + MOST_TOGETHER * TOGETHER;
  const near: Near[] = [];
  for (const { word, bits: others, rarity } of known) {
    if (rarity >= most || Math.abs(word.length - typed.length) > 2 || !mayBeWithin(bits, others, 2)) continue;
    const cost = rarity + slipIn(typed, word, most - rarity);
    if (cost < most) near.push({ word, cost });
  }
  return near.sort((one, other) => one.cost - other.cost);
}

/** The known word that somebody drew out, or wrote with one letter of two: "بروتيين". */
export function drawnOut(typed: string, foods: readonly FoodRecord[]): string | undefined {
  const { words, byLetters } = vocabularyOf(foods);
  return words.has(typed) ? undefined : byLetters.get(lettersOf(typed));
}

const lettersOf = (word: string): string =>
  word.replace(/(.)\1+/g, '$1').replace(/(?<=^[\u0600-\u06ff]{3,})ا$/, 'ه');

/** What may stand before any food. */
const AMOUNTS: ReadonlySet<string> = new Set(
  [MEASURE_WORDS, PART_WORDS, WEIGHT_WORDS, VOLUME_WORDS, MEAL_TEXT_NUMBER_WORDS]
    .flatMap((words) => [...words.keys()])
    .concat('بدون', 'without', 'with')
    .filter((word) => word.length > 2),
);

/** "مألوبة" and "قرنبيت" are spelled as they are spoken. */
const soundOf = (word: string): string => word.replace(/[طضظذثصقء]/g, (letter) => SPOKEN[letter] ?? letter);
const SPOKEN: Readonly<Record<string, string>> = {
  ط: 'ت',
  ض: 'د',
  ظ: 'ز',
  ذ: 'ز',
  ث: 'س',
  ص: 'س',
  ق: 'ا',
  ء: 'ا',
};

const MOST_REMEMBERED = 100;

const vocabularyOf = onceEach((foods: readonly FoodRecord[]) => {
  const weights = new Map<string, number>();
  const namesOf = new Map<string, (readonly string[])[]>();
  const put = (word: string, weight: number) => weights.set(word, (weights.get(word) ?? 0) + weight);
  // What is a name by itself is meant more often than a word of a long one.
  for (const { food, words } of foodNames(foods).byText.values())
    for (const word of words)
      if (word.length > 1 && !/\d|^-/.test(word)) {
        put(word, 4 ** (food.meta?.popular ?? 1) / words.length ** 2);
        const names = namesOf.get(word);
        if (names) names.push(words);
        else namesOf.set(word, [words]);
      }
  for (const word of AMOUNTS) put(word, 60);
  const most = Math.max(...weights.values());
  const known = [...weights]
    .map(
      ([word, weight]): Known => ({
        word,
        bits: letterBits(word),
        rarity: A_RARER * Math.log2(most / weight),
      }),
    )
    .sort((one, other) => one.rarity - other.rarity);
  const commonestBy = (key: (word: string) => string) =>
    new Map([...known].reverse().map(({ word }) => [key(word), word] as const));
  const arabic = known.filter(({ word }) => isArabicWord(word));
  const latin = known.filter(({ word }) => !isArabicWord(word));
  // Whoever types a meal sees it read again at each letter.
  const remembered = new Map<string, readonly Near[]>();
  const near = (typed: string): readonly Near[] => {
    const before = remembered.get(typed);
    if (before) return before;
    if (remembered.size >= MOST_REMEMBERED) remembered.clear();
    const words = nearIn(typed, isArabicWord(typed) ? arabic : latin);
    remembered.set(typed, words);
    return words;
  };
  return {
    near,
    namesOf,
    bySound: commonestBy(soundOf),
    byLetters: commonestBy(lettersOf),
    words: new Set(weights.keys()),
    rarityOf: new Map(known.map(({ word, rarity }) => [word, rarity])),
  };
});
