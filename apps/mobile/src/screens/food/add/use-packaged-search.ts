import { type PackagedProduct, productHaramReason } from '@velmo/nutrition';
import { useEffect, useState } from 'react';
import { isProductQuery, searchOpenFoodFacts } from '../../../device/open-food-facts';

const QUIET_MS = 700;
const NONE: readonly PackagedProduct[] = [];

/** The packaged products for what is typed, once the typing has paused and the net has answered. */
export function usePackagedSearch(typed: string, country: string): readonly PackagedProduct[] {
  const query = typed.trim();
  const [found, setFound] = useState({ query: '', products: NONE });
  useEffect(() => {
    if (!isProductQuery(query)) return;
    const ending = new AbortController();
    const timer = setTimeout(async () => {
      const products = await searchOpenFoodFacts(query, country, ending.signal);
      if (ending.signal.aborted) return;
      setFound({ query, products: products?.filter((product) => !productHaramReason(product)) ?? NONE });
    }, QUIET_MS);
    return () => {
      clearTimeout(timer);
      ending.abort();
    };
  }, [query, country]);
  return found.query === query ? found.products : NONE;
}
