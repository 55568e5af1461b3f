import type { FoodRecord } from '../foods/food';
import { NOT_TWO } from './amount-words';
import { isSlip, letterBits, mayBeWithin } from './edit-distance';
import { indexFoods } from './food-index';
import { isSpelledAlike, skeleton, spelledOut } from './query-words';
import { synonymsOf } from './synonyms';
import type { WordIndex } from './word-index';

/** Who can have no gluten asks for another food. */
const LEFT_OUT = / (?:من غير|بدون|بلا|without|no) (?!gluten|جلوتين).*$/;
/** What a food looks like, behind its name. */
const LOOKS = / (?:كامله?|whole|كبيره?|صغيره?|وسط|kebir|large|small|خضرا|خضره|حمرا|حمره|صفرا|صفره)$/;
/** Endings of one, two or several of a thing, on words that keep enough letters without them. */
const ONE_OR_SEVERAL = /(?<=^..+)(?:ايتين|ايات|ايه|تين|ات|ين|ه)$/;
const SEVERAL = /(?<=^..+)ات$/;
const SOUNDS_LIKE: ReadonlyMap<string, string> = new Map(
  Object.entries({
    س: 'صثش',
    ص: 'س',
    ث: 'س',
    ت: 'ط',
    ط: 'تظ',
    د: 'ض',
    ض: 'دظ',
    ظ: 'ضزط',
    ز: 'ظذ',
    ذ: 'زد',
    ق: 'كء',
    ك: 'ق',
    ي: 'ق',
    ه: 'ح',
    ح: 'هخج',
    خ: 'ح',
    ش: 'س',
    غ: 'ع',
  }),
);
const MIN_RESPELLED = 4;
const LONG_WORD = 9;

/** How else the foods may name what a folded query asks for, the nearest first. */
export function otherWordings(query: string, foods: readonly FoodRecord[]): readonly string[] {
  const index = indexFoods(foods).map(({ words }) => words);
  const plain = query.replace(LEFT_OUT, '').replace(LOOKS, '');
  const forms = [
    plain,
    eachWord(plain, (word) => (NOT_TWO.has(word) ? word : word.replace(ONE_OR_SEVERAL, ''))),
    eachWord(plain, (word) => word.replace(SEVERAL, 'ه')),
    respelled(plain, index),
  ];
  return [...new Set(forms)].filter((form) => form !== query);
}

const eachWord = (text: string, change: (word: string) => string): string =>
  text.split(' ').map(change).join(' ');

/** Each word that begins no name, as the names spell it. */
const respelled = (query: string, index: readonly WordIndex[]): string =>
  eachWord(query, (typed) => {
    // "كشررري"
    const word = spelledOut(typed).replace(/([؀-ۿ])\1+/g, '$1');
    const isKnown = synonymsOf(word).length > 1 || index.some(({ text }) => text.includes(` ${word}`));
    if (isKnown) return word;
    return heardAs(word, index) ?? (word.length < MIN_RESPELLED ? word : (nearestWord(word, index) ?? word));
  });

/** "بظاظس" for "بطاطس": letters that sound or look nearly alike. */
function heardAs(word: string, index: readonly WordIndex[]): string | undefined {
  const most = word.length < MIN_RESPELLED ? 1 : word.length;
  const isHeard = (name: string) => {
    if (name.length !== word.length) return false;
    const others = [...word].flatMap((letter, place) => {
      const meant = name.charAt(place);
      return letter === meant ? [] : [SOUNDS_LIKE.get(letter)?.includes(meant) ?? false];
    });
    return others.length <= most && others.every(Boolean);
  };
  return index.flatMap(({ words }) => words.find(isHeard) ?? [])[0];
}

/** Of equally near words the one that most foods have. */
function nearestWord(word: string, index: readonly WordIndex[]): string | undefined {
  const bits = letterBits(word);
  for (let bound = 1; bound <= (word.length < LONG_WORD ? 1 : 2); bound += 1) {
    let nearest: string | undefined;
    let most = 0;
    for (const { words, table, letterBits: bitsOf } of index) {
      bitsOf().forEach((others, place) => {
        const other = words[place] ?? '';
        if (other.length < MIN_RESPELLED - 1 || !mayBeWithin(bits, others, bound)) return;
        const foods = (table.ends[place] ?? 0) - (place === 0 ? 0 : (table.ends[place - 1] ?? 0));
        if (foods <= most || !(isSlip(word, other, bound) || isSwapped(word, other))) return;
        nearest = other;
        most = foods;
      });
    }
    if (nearest) return nearest;
  }
  // "chikn" has the consonants of chicken.
  const bones = skeleton(word);
  if (bones === undefined) return undefined;
  return index
    .flatMap(({ bySkeleton, words }) => (bySkeleton().get(bones) ?? []).map((place) => words[place] ?? ''))
    .find((other) => isSpelledAlike(word, other));
}

/** "زبداي" for "زبادي". */
function isSwapped(word: string, other: string): boolean {
  if (word.length !== other.length) return false;
  const at = [...word].findIndex((letter, place) => letter !== other[place]);
  return word.slice(0, at) + word.charAt(at + 1) + word.charAt(at) + word.slice(at + 2) === other;
}
