import { normalizeFoodSearch } from './normalize-food-search';

/** Digits that stand for Arabic sounds in Latin letters, as in "ta3meya" and "ma7shi". */
const SOUNDS: Readonly<Record<string, string>> = { 2: '', 3: 'a', 5: 'kh', 7: 'h', 8: 'gh', 9: 'q' };
const MIN_SKELETON = 3;
const MIN_SKELETON_WORD = 4;

/** A typed word as the search compares it. */
export function normalizeQueryToken(word: string): string {
  return spelledOut(normalizeFoodSearch(word));
}

/** A folded word with letters for the digits that stand for sounds. */
export function spelledOut(word: string): string {
  if (!/[2-9]/.test(word) || !/[a-z]/.test(word)) return word;
  return word.replace(/3(?=[aeiou])/g, '').replace(/[235789]/g, (digit) => SOUNDS[digit] ?? digit);
}

/**
 * What stays of a word in Latin letters when Arabic vowels are written as one likes: "koshary" and "kushari" are both
 * "kshr". Short words have none, since too many would be alike.
 */
export function skeleton(word: string): string | undefined {
  if (word.length < MIN_SKELETON_WORD || !/^[a-z]+$/.test(word)) return undefined;
  const plain = word
    .replace(/ph/g, 'f')
    .replace(/q|c(?!h)/g, 'k')
    .replace(/^ou/, 'u')
    .replace(/^ee/, 'i');
  const consonants = plain.charAt(0) + plain.slice(1).replace(/[aeiouy]+/g, '');
  const short = consonants.replace(/(.)\1+/g, '$1');
  return short.length >= MIN_SKELETON ? short : undefined;
}

const MANY_CONSONANTS = 4;

/** "Kushari" is "koshary", and a knife no "konafa". */
export function isSpelledAlike(word: string, other: string): boolean {
  const bones = skeleton(word);
  if (bones === undefined || bones !== skeleton(other)) return false;
  return bones.length >= MANY_CONSONANTS || vowelsIn(word) === vowelsIn(other);
}

const vowelsIn = (word: string): string => word.replace(/[aeiouy]+/g, '-').replace(/[^-]+/g, '.');
