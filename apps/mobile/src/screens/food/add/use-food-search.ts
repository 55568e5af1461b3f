import type { FoodRecord } from '@velmo/nutrition';
import { useEffect, useMemo } from 'react';
import { findFoods, recentFoodUses } from '../../../domain/nutrition/foods/find-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { track } from '../../../ui/telemetry';
import { usePackagedSearch } from './use-packaged-search';

const TYPED_MS = 1200;

/** What is found for a text: on the phone while one types, and among packaged products a moment later. */
export function useFoodSearch(query: string) {
  const customFoods = useAppState((state) => state.customFoods);
  const meals = useAppState((state) => state.meals);
  const country = useAppState((state) => nutritionPrefs(state, new Date().toISOString()).country);
  const uses = useMemo(() => recentFoodUses(meals), [meals]);
  const found = useMemo(
    () => findFoods({ customFoods }, query, { country, uses }),
    [customFoods, query, country, uses],
  );
  useReadyIndex(customFoods, country);
  useSearchEvent(query, found.count);
  return { ...found, products: usePackagedSearch(query, country) };
}

/** A first search in each script reads the words of thousands of foods: better before the first letter than with it. */
const FIRST_SEARCHES = ['فول', 'ف', 'chicken', 'c'];

function useReadyIndex(customFoods: readonly FoodRecord[], country: string): void {
  useEffect(() => {
    const timers = FIRST_SEARCHES.map((query, place) =>
      setTimeout(() => findFoods({ customFoods }, query, { country, uses: new Map() }), 300 + 100 * place),
    );
    return () => timers.forEach(clearTimeout);
  }, [customFoods, country]);
}

function useSearchEvent(query: string, results: number): void {
  useEffect(() => {
    if (query.trim() === '') return;
    const lengthBucket = query.length < 4 ? 'short' : query.length < 12 ? 'medium' : 'long';
    const timer = setTimeout(
      () => track('food_search', { results, length_bucket: lengthBucket, source: 'food_add' }),
      TYPED_MS,
    );
    return () => clearTimeout(timer);
  }, [query, results]);
}
