/*
 * Rates how well one query word fits the foods of a run and raises their places in the caller's
 * array of scores. Matches by spelling come first: the word and its synonyms are sought in the
 * index's joined text, and longer words are also compared by edit distance. Each matched word then
 * leads to its foods through the index. Words with the same skeleton come last, because they fill
 * only scores that are still 0.
 */
import { editDistanceWithin, letterBits, mayBeWithin } from './edit-distance';
import type { IndexedRun } from './food-index';
import { skeleton } from './query-words';
import { synonymsOf } from './synonyms';
import { forEachHolder, type WordIndex } from './word-index';

const WHOLE = 1;
const START = 0.8;
const START_OF_ONE_LETTER = 0.3;
const INSIDE = 0.6;
const MISSPELT = 0.5;
const SAME_SKELETON = 0.45;
const SYNONYM = 0.9;
const OTHER_NAME = 0.85;

const MIN_INSIDE = 3;
const MIN_MISSPELT = 4;
const LONG_WORD = 7;

/** Writes how well a query word fits each food, from 0 to 1, into the places of a run of foods. */
export function scoreWord({ first, words: index }: IndexedRun, word: string, scores: Float64Array): void {
  for (const [place, match] of wordMatches(index, word)) {
    forEachHolder(index, place, (food, isOther) => {
      const score = isOther ? match * OTHER_NAME : match;
      // The best match wins: a whole word in another name, 1 × 0.85, beats the start of a word in
      // a first name, 0.8.
      if (score > (scores[first + food] ?? 0)) scores[first + food] = score;
    });
  }
  for (const place of wordsWithSkeleton(index, word)) {
    forEachHolder(index, place, (food) => {
      scores[first + food] ||= SAME_SKELETON;
    });
  }
}

/** The index's words that a query word may mean, by place, and how surely. */
function wordMatches(index: WordIndex, word: string): ReadonlyMap<number, number> {
  const matches = new Map<number, number>();
  const note = (place: number, match: number) => {
    if (match > (matches.get(place) ?? 0)) matches.set(place, match);
  };
  for (const variant of synonymsOf(word)) {
    // A synonym found at the start of a word counts 0.8 × 0.9 = 0.72.
    const factor = variant === word ? 1 : SYNONYM;
    noteWordsWith(index, variant, (place, match) => note(place, match * factor));
  }
  if (word.length >= MIN_MISSPELT) noteMisspelt(index, word, note);
  return matches;
}

/** Words that are, begin with or hold the given letters. */
function noteWordsWith(
  { text, starts, words }: WordIndex,
  letters: string,
  note: (place: number, match: number) => void,
): void {
  const isShort = letters.length < MIN_INSIDE;
  // One or two letters are sought only at the start of a word, with the space before it, so the
  // hit lies one position ahead of the word.
  const wanted = isShort ? ` ${letters}` : letters;
  const startMatch = letters.length === 1 ? START_OF_ONE_LETTER : START;
  let at = text.indexOf(wanted);
  while (at !== -1) {
    const place = placeAt(starts, isShort ? at + 1 : at);
    const start = starts[place] ?? 0;
    const length = words[place]?.length ?? 0;
    const isStart = isShort || at === start;
    if (!isStart) note(place, INSIDE);
    else note(place, length === letters.length ? WHOLE : startMatch);
    // Goes on at the space after this word, which short letters need for their next hit. A hit at
    // a word's start is its first, so skipping the rest loses nothing.
    at = text.indexOf(wanted, start + length);
  }
}

/** The last word that starts at a position or before it. */
function placeAt(starts: readonly number[], position: number): number {
  let low = 0;
  let high = starts.length - 1;
  while (low < high) {
    // Rounded up, because with two places left a middle rounded down would equal `low` and the
    // loop might never end.
    const middle = (low + high + 1) >> 1;
    if ((starts[middle] ?? 0) <= position) low = middle;
    else high = middle - 1;
  }
  return low;
}

function noteMisspelt(index: WordIndex, word: string, note: (place: number, match: number) => void): void {
  const bound = word.length >= LONG_WORD ? 2 : 1;
  const bits = letterBits(word);
  index.letterBits().forEach((others, place) => {
    if (!mayBeWithin(bits, others, bound)) return;
    if (editDistanceWithin(word, index.words[place] ?? '', bound)) note(place, MISSPELT);
  });
}

function wordsWithSkeleton(index: WordIndex, word: string): readonly number[] {
  const wanted = skeleton(word);
  return wanted === undefined ? [] : (index.bySkeleton().get(wanted) ?? []);
}
