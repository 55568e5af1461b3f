import { readNameLine } from './exercise-names';

/** Where to find the names that share a word with another one. Places are counted from 0. */
export type NameIndex = {
  /** Of each name: how many words it has. */
  readonly lengths: readonly number[];
  /** Of each name: the place of its exercise. They go up. */
  readonly owners: readonly number[];
  /** By word: the names with it. */
  readonly byWord: ReadonlyMap<string, readonly number[]>;
  /** By bare name: the exercises with it. */
  readonly byBareName: ReadonlyMap<string, readonly number[]>;
};

/** Of the names of each exercise, as `nameLine` writes them. */
export function indexNames(lines: readonly string[]): NameIndex {
  const lengths: number[] = [];
  const owners: number[] = [];
  const byWord = new Map<string, number[]>();
  const byBareName = new Map<string, number[]>();
  lines.forEach((line, owner) => {
    for (const { words, bare } of readNameLine(line)) {
      for (const word of words) add(byWord, word, owners.length);
      add(byBareName, bare, owner);
      lengths.push(words.length);
      owners.push(owner);
    }
  });
  return { lengths, owners, byWord, byBareName };
}

function add(places: Map<string, number[]>, key: string, place: number): void {
  const known = places.get(key);
  if (known) known.push(place);
  else places.set(key, [place]);
}
