import { groupBy } from '@velmo/contracts';
import type { WordTable } from '../foods/food-documents';
import { letterBits } from './edit-distance';

/**
 * The distinct words of some foods. A query word is compared with each of them once, however many foods have it: a tenth
 * of the work of asking every food.
 */
export type WordIndex = {
  readonly words: readonly string[];
  /** All words in one text, each between two spaces, where a part of a word is found faster than by any loop. */
  readonly text: string;
  /** Where each word starts in the text. */
  readonly starts: readonly number[];
  readonly table: WordTable;
  /** What only some queries need is made for the first that does. Words are named by their place. */
  readonly known: () => ReadonlySet<string>;
  readonly letterBits: () => readonly number[];
  readonly bySkeleton: () => ReadonlyMap<string, readonly number[]>;
  readonly byStart: () => ReadonlyMap<string, readonly number[]>;
};

export const FIRST_LETTERS = 2;

const indexes = new WeakMap<WordTable, WordIndex>();

export function wordIndex(table: WordTable): WordIndex {
  const known = indexes.get(table);
  if (known) return known;
  const words = table.words === '' ? [] : table.words.split(' ');
  const index: WordIndex = {
    words,
    text: ` ${table.words} `,
    starts: startsOf(words),
    table,
    known: once(() => new Set(words)),
    letterBits: once(() => words.map(letterBits)),
    bySkeleton: once(() => placesBy(table.skeletons.split(' '))),
    byStart: once(() => placesBy(words.map((word) => word.slice(0, FIRST_LETTERS)))),
  };
  indexes.set(table, index);
  return index;
}

/** Calls back with each food that has a word, and whether only another of its names has it. */
export function forEachHolder(
  { table: { ends, holders } }: WordIndex,
  word: number,
  tell: (food: number, isOther: boolean) => void,
): void {
  const end = ends[word] ?? 0;
  for (let at = word === 0 ? 0 : (ends[word - 1] ?? 0); at < end; at += 1) {
    const holder = holders[at] ?? 0;
    tell(holder >> 1, holder % 2 === 1);
  }
}

function startsOf(words: readonly string[]): number[] {
  const starts: number[] = [];
  let start = 1;
  for (const word of words) {
    starts.push(start);
    start += word.length + 1;
  }
  return starts;
}

/** The places at which each key stands. */
const placesBy = (keys: readonly string[]): ReadonlyMap<string, readonly number[]> =>
  groupBy(keys.keys(), (place) => keys[place] ?? '');

function once<Value extends object>(make: () => Value): () => Value {
  let made: Value | undefined;
  return () => {
    made ??= make();
    return made;
  };
}
