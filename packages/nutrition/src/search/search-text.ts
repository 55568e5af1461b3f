import { onceEach } from '@velmo/contracts';
import { foldedNames } from '../foods/decode-food';
import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from './normalize-food-search';

/**
 * All that each food of a list is found by, folded: a line with its names, then one with its other names. Each name
 * stands between bars, as in "|فول|ful|", so that one look at a text tells whether a query is a whole name.
 */
export const searchTexts = onceEach((foods: readonly FoodRecord[]): readonly string[] =>
  foods.map(searchText),
);

/** A food without an Egyptian name has an empty one. */
export function searchText(food: FoodRecord): string {
  const { ar, en, arEG = '' } = food.names;
  const folded = foldedNames(food);
  const names = folded ? `${folded[0]}${arEG ? '' : '|'}` : joined([ar, en, arEG]);
  const others = folded ? folded[1] : joined(food.aliases);
  return others ? `|${names}|\n|${others}|` : `|${names}|`;
}

const joined = (names: readonly string[]): string => names.map(normalizeFoodSearch).join('|');
