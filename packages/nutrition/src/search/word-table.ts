/*
 * Gathers the distinct words of all search texts into flat lists, in the order in which they are
 * first met. A word's place is therefore the same in `words`, `skeletons` and `ends`.
 */
import type { WordTable } from '../foods/food-documents';
import { skeleton, spelledOut } from './query-words';

/** Finds the words of foods in their search texts. */
export function wordTable(texts: readonly string[]): WordTable {
  const holders = new Map<string, number[]>();
  const add = (word: string, place: number, isOther: boolean) => {
    // Each holder packs a food and a flag into one number: food 3 gives 6 for a first name and 7
    // for another.
    const foods = holders.get(word) ?? [];
    if (foods.length === 0) holders.set(word, foods);
    // A word that stands in a name too was met there first.
    if (foods.length === 0 || (foods.at(-1) ?? 0) >> 1 !== place) foods.push(place * 2 + Number(isOther));
  };
  texts.forEach((text, place) => {
    const [names = '', others = ''] = text.split('\n');
    for (const word of wordsIn(names)) add(word, place, false);
    for (const word of wordsIn(others)) add(spelledOut(word), place, true);
  });

  const words = [...holders.keys()];
  let end = 0;
  return {
    words: words.join(' '),
    skeletons: words.map((word) => skeleton(word) ?? '').join(' '),
    holders: [...holders.values()].flat(),
    ends: [...holders.values()].map((foods) => {
      // Running totals: words with 2, 1 and 3 holders end at 2, 3 and 6.
      end += foods.length;
      return end;
    }),
  };
}

const wordsIn = (text: string): string[] => text.split(/[| ]/).filter(Boolean);
