import type { FoodRecord } from '../foods/food';
import { type FoodsRead, foodsRead } from '../foods/food-database';
import { searchTexts } from './search-text';
import { type WordIndex, wordIndex } from './word-index';
import { wordTable } from './word-table';

/** A run of a list's foods, from its first place on, with their words. */
export type IndexedRun = { readonly first: number; readonly words: WordIndex };

const indexes = new WeakMap<readonly FoodRecord[], readonly IndexedRun[]>();

/**
 * The words of a list of foods that doesn't change from now on. Those of the food database came with it, so that a new
 * food of the user's costs only its own.
 */
export function indexFoods(
  foods: readonly FoodRecord[],
  database: readonly FoodsRead[] = foodsRead(),
): readonly IndexedRun[] {
  const known = indexes.get(foods);
  if (known) return known;
  const index = runsOf(foods, database);
  indexes.set(foods, index);
  return index;
}

function runsOf(foods: readonly FoodRecord[], database: readonly FoodsRead[]): IndexedRun[] {
  const runs: IndexedRun[] = [];
  let from = 0;
  for (const { list, words } of database) {
    const first = foods.indexOf(list[0] as FoodRecord, from);
    if (first === -1 || !list.every((food, place) => foods[first + place] === food)) continue;
    runs.push(...ownRun(foods, from, first), { first, words: wordIndex(words) });
    from = first + list.length;
  }
  return [...runs, ...ownRun(foods, from, foods.length)];
}

function ownRun(foods: readonly FoodRecord[], first: number, end: number): IndexedRun[] {
  if (first === end) return [];
  return [{ first, words: wordIndex(wordTable(searchTexts(foods).slice(first, end))) }];
}
