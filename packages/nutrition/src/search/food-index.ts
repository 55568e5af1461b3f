import type { FoodRecord } from '../foods/food';
import { letterBits } from './edit-distance';
import { skeleton, spelledOut } from './query-words';
import { OTHER_NAMES, searchText } from './search-text';

/**
 * The distinct words of a list of foods. A query word is compared with each of these once, however many foods have it:
 * a tenth of the work of asking every food.
 */
export type FoodIndex = {
  readonly foods: readonly FoodRecord[];
  readonly words: readonly string[];
  /** All words in one text, each between two spaces, which finds a part of a word faster than any loop. */
  readonly text: string;
  /** Where each word starts in the text. */
  readonly starts: readonly number[];
  /** For each word the foods that have it: twice their place, and one more where it stands in another name only. */
  readonly holders: readonly (readonly number[])[];
  /** What only some queries need, made for the first one. */
  readonly letterBits: () => readonly number[];
  readonly bySkeleton: () => ReadonlyMap<string, readonly number[]>;
  readonly byStart: () => ReadonlyMap<string, readonly number[]>;
};

const indexes = new WeakMap<readonly FoodRecord[], FoodIndex>();

/** The index of a list that doesn't change from now on. */
export function indexFoods(foods: readonly FoodRecord[]): FoodIndex {
  const known = indexes.get(foods);
  if (known) return known;
  const index = indexOf(foods);
  indexes.set(foods, index);
  return index;
}

function indexOf(foods: readonly FoodRecord[]): FoodIndex {
  const { words, holders } = wordsOf(foods);
  const starts: number[] = [];
  let end = 1;
  for (const word of words) {
    starts.push(end);
    end += word.length + 1;
  }
  return {
    foods,
    words,
    text: ` ${words.join(' ')} `,
    starts,
    holders,
    letterBits: once(() => words.map(letterBits)),
    bySkeleton: once(() => placesBy(words, skeleton)),
    byStart: once(() => placesBy(words, (word) => (word.length < 2 ? undefined : word.slice(0, 2)))),
  };
}

function wordsOf(foods: readonly FoodRecord[]) {
  const words: string[] = [];
  const holders: number[][] = [];
  const inNames = new Map<string, number>();
  /** Here alone digits may stand for sounds. */
  const inOtherNames = new Map<string, number>();

  foods.forEach((food, place) => {
    let known = inNames;
    for (const word of searchText(food).split(' ')) {
      if (word === OTHER_NAMES) known = inOtherNames;
      if (word === '' || word === '|' || word === OTHER_NAMES) continue;
      let id = known.get(word);
      if (id === undefined) {
        id = idOf(known === inNames ? word : spelledOut(word));
        known.set(word, id);
      }
      const foodsWithIt = holders[id] as number[];
      const last = foodsWithIt[foodsWithIt.length - 1];
      // A food's names come first, so a word that stands in both counts as a name's.
      if (last === undefined || last >> 1 !== place) foodsWithIt.push(place * 2 + Number(known !== inNames));
    }
  });
  return { words, holders };

  function idOf(word: string): number {
    const known = inNames.get(word);
    if (known !== undefined) return known;
    inNames.set(word, words.length);
    holders.push([]);
    return words.push(word) - 1;
  }
}

function placesBy(words: readonly string[], keyOf: (word: string) => string | undefined) {
  const places = new Map<string, number[]>();
  words.forEach((word, place) => {
    const key = keyOf(word);
    if (key === undefined) return;
    const alike = places.get(key);
    if (alike) alike.push(place);
    else places.set(key, [place]);
  });
  return places;
}

function once<Value extends object>(make: () => Value): () => Value {
  let made: Value | undefined;
  return () => {
    made ??= make();
    return made;
  };
}
