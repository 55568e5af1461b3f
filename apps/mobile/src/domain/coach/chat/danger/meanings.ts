import { MEANING_WORDS } from './meaning-words';

const exact = new Map<string, readonly string[]>();
const begins = new Map<string, readonly string[]>();
for (const [meaning, words] of Object.entries(MEANING_WORDS))
  for (const word of words.split(/\s+/)) {
    const isStem = word.endsWith('*');
    const table = isStem ? begins : exact;
    const key = isStem ? word.slice(0, -1) : word;
    table.set(key, [...(table.get(key) ?? []), meaning]);
  }

const SHORTEST_STEM = 2;
const BEFORE_WORD = /^[وف]?(?:ال|لل|بال|ب|ل)?(?=\p{L}{3})/u;

function meaningsOfWord(word: string): readonly string[] {
  const found = exact.get(word) ?? [];
  for (let length = word.length; length >= SHORTEST_STEM; length -= 1) {
    const stem = begins.get(word.slice(0, length));
    if (stem) return [...found, ...stem];
  }
  return found;
}

/** One letter for each meaning, of a script that nobody types here. */
const FIRST_SIGN = '가'.charCodeAt(0);
const signOf = new Map(
  Object.keys(MEANING_WORDS).map((each, at) => [each, String.fromCharCode(FIRST_SIGN + at)]),
);

/** A sign for each meaning that the words of a folded message have, and one for each two that stand in it together. */
export function meaningsIn(folded: string): string {
  const found = new Set<string>();
  for (const word of folded.match(/[\p{L}\p{N}']+/gu) ?? []) {
    const all = meaningsOfWord(word);
    for (const each of all.length > 0 ? all : meaningsOfWord(word.replace(BEFORE_WORD, '')))
      found.add(signOf.get(each) ?? '');
  }
  const signs = [...found].sort();
  const pairs = signs.flatMap((one, at) => signs.slice(at + 1).map((two) => one + two));
  return [...signs, ...pairs].join(' ');
}
