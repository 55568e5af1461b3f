import { remembering } from './remembering';

const SHORTEST_STEM = 2;
const BEFORE_WORD = /^[وف]?(?:ال|لل|بال|ب|ل)?(?=\p{L}{3})/u;
/** One letter for each meaning, of a script that nobody types here. */
const FIRST_SIGN = '가'.charCodeAt(0);

/**
 * Of a folded message a sign for each meaning that its words have, in the order of the meanings. A star in their words
 * stands for any ending; "the", "and" and the like before an Arabic word don't count.
 */
export function meaningsBy(words: Readonly<Record<string, string>>): (folded: string) => readonly string[] {
  const exact = new Map<string, string>();
  const begins = new Map<string, string>();
  Object.values(words).forEach((all, at) => {
    for (const word of all.split(/\s+/)) {
      const isStem = word.endsWith('*');
      const table = isStem ? begins : exact;
      const key = isStem ? word.slice(0, -1) : word;
      table.set(key, (table.get(key) ?? '') + String.fromCharCode(FIRST_SIGN + at));
    }
  });
  const signsOf = (word: string): string => {
    const found = exact.get(word) ?? '';
    for (let length = word.length; length >= SHORTEST_STEM; length -= 1) {
      const stem = begins.get(word.slice(0, length));
      if (stem) return found + stem;
    }
    return found;
  };
  const signsOfAny = remembering((word) => signsOf(word) || signsOf(word.replace(BEFORE_WORD, '')));
  return (folded) =>
    [...new Set((folded.match(/[\p{L}\p{N}']+/gu) ?? []).flatMap((word) => [...signsOfAny(word)]))].sort();
}
