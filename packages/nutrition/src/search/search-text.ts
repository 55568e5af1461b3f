import { foldedNames } from '../foods/decode-food';
import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from './normalize-food-search';

/** Stands before a food's other names, in place of the bar between two names. */
export const OTHER_NAMES = '||';

const searchTexts = new WeakMap<FoodRecord, string>();

/**
 * All that a food is found by, folded: its names, then its other names. Each stands between bars, as in
 * "| فول | ful || foul medames |", so that one look at the text tells whether a query is a whole name.
 */
export function searchText(food: FoodRecord): string {
  const known = searchTexts.get(food);
  if (known !== undefined) return known;
  const text = textOf(food);
  searchTexts.set(food, text);
  return text;
}

/** What a query looks like in a search text that has it as a whole name. */
export const wholeName = (query: string): string => `| ${query} |`;

/** What a query looks like in a search text that has a name beginning with it. */
export const nameStart = (query: string): string => `| ${query}`;

/** A food without an Egyptian name has an empty one. */
function textOf(food: FoodRecord): string {
  const { ar, en, arEG = '' } = food.names;
  const folded = foldedNames(food);
  const names = folded ? [...folded, ...(arEG ? [] : [''])] : [ar, en, arEG].map(normalizeFoodSearch);
  const others = folded ? food.aliases : food.aliases.map(normalizeFoodSearch);
  return `| ${[names, others].flatMap((list) => (list.length > 0 ? list.join(' | ') : [])).join(` ${OTHER_NAMES} `)} |`;
}
