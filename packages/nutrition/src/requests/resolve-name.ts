/*
 * Decides which food a typed name means, going from the surest evidence to the loosest. A food
 * phrase that spans all the words wins, then a single food that the phrases within the name agree
 * on, then the search, where one exact name beats the other hits. What stays open comes back as
 * candidates without a foodId.
 */
import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { searchFoods } from '../search/search-foods';
import { foodPhraseAt } from './food-phrases';

/** The food that a name means, or those among which it doesn't decide. */
export type ResolvedName = { readonly foodId?: string; readonly candidateFoodIds: readonly string[] };

const MAX_CANDIDATES = 5;

export function resolveName(name: string, foods: readonly FoodRecord[]): ResolvedName {
  const folded = normalizeFoodSearch(name);
  const words = folded.split(' ').filter(Boolean);
  const phrases = words.map((_, at) => foodPhraseAt(words, at, foods));
  const [whole] = phrases;
  if (whole?.words.length === words.length) return decided(whole.foodId);

  // "My tasty rice" names one food, so the words around it don't matter. Two different foods leave
  // the decision to the search.
  const [named, ...others] = new Set(phrases.flatMap((phrase) => phrase?.foodId ?? []));
  if (named !== undefined && others.length === 0) return decided(named);

  const hits = folded ? searchFoods(folded, { foods, limit: MAX_CANDIDATES }) : [];
  const exact = hits.filter((food) => isNamed(food, folded));
  const [only] = exact.length === 1 ? exact : hits;
  if (only && (exact.length === 1 || hits.length === 1)) return decided(only.id);
  if (hits.length === 0) return { candidateFoodIds: whole ? [whole.foodId] : [] };
  return { candidateFoodIds: hits.map(({ id }) => id) };
}

const decided = (foodId: string): ResolvedName => ({ foodId, candidateFoodIds: [] });

const isNamed = ({ names, aliases }: FoodRecord, folded: string): boolean =>
  [names.ar, names.en, names.arEG ?? '', ...aliases].some((name) => normalizeFoodSearch(name) === folded);
