import { editDistanceWithin, letterBits, mayBeWithin } from './edit-distance';
import type { FoodIndex } from './food-index';
import { skeleton } from './query-words';
import { synonymsOf } from './synonyms';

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

/** How well a query word fits each food of an index, from 0 to 1. */
export function wordScores(index: FoodIndex, word: string): Float64Array {
  const scores = new Float64Array(index.foods.length);
  for (const [place, match] of wordMatches(index, word)) {
    for (const holder of index.holders[place] ?? []) {
      const score = holder % 2 === 0 ? match : match * OTHER_NAME;
      const food = holder >> 1;
      if (score > (scores[food] ?? 0)) scores[food] = score;
    }
  }
  for (const place of wordsWithSkeleton(index, word)) {
    for (const holder of index.holders[place] ?? []) scores[holder >> 1] ||= SAME_SKELETON;
  }
  return scores;
}

/** The index's words that a query word may mean, by place, and how surely. */
function wordMatches(index: FoodIndex, word: string): ReadonlyMap<number, number> {
  const matches = new Map<number, number>();
  const note = (place: number, match: number) => {
    if (match > (matches.get(place) ?? 0)) matches.set(place, match);
  };
  for (const variant of synonymsOf(word)) {
    const factor = variant === word ? 1 : SYNONYM;
    noteWordsWith(index, variant, (place, match) => note(place, match * factor));
  }
  if (word.length >= MIN_MISSPELT) noteMisspelt(index, word, note);
  return matches;
}

/** Words that are, begin with or hold the given letters. */
function noteWordsWith(
  { text, starts, words }: FoodIndex,
  letters: string,
  note: (place: number, match: number) => void,
): void {
  const isShort = letters.length < MIN_INSIDE;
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
    at = text.indexOf(wanted, start + length);
  }
}

/** The last word that starts at a position or before it. */
function placeAt(starts: readonly number[], position: number): number {
  let low = 0;
  let high = starts.length - 1;
  while (low < high) {
    const middle = (low + high + 1) >> 1;
    if ((starts[middle] ?? 0) <= position) low = middle;
    else high = middle - 1;
  }
  return low;
}

function noteMisspelt(index: FoodIndex, word: string, note: (place: number, match: number) => void): void {
  const bound = word.length >= LONG_WORD ? 2 : 1;
  const bits = letterBits(word);
  index.letterBits().forEach((others, place) => {
    if (!mayBeWithin(bits, others, bound)) return;
    if (editDistanceWithin(word, index.words[place] ?? '', bound)) note(place, MISSPELT);
  });
}

function wordsWithSkeleton(index: FoodIndex, word: string): readonly number[] {
  const wanted = skeleton(word);
  return wanted === undefined ? [] : (index.bySkeleton().get(wanted) ?? []);
}
