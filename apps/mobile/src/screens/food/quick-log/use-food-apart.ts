import { useEffect, useEffectEvent, useState } from 'react';
import { useAppState } from '../../../store/app-context';
import { openPath } from '../../../ui/open-path';
import { DESCRIBED, type LogTarget } from '../use-log-target';

/** A food of the description, or a phrase that nobody knew. */
export type SearchedPart = { readonly id: string; readonly phrase: string };

/**
 * Looks one part of a description up, to be logged by itself. Once it is, the user comes back to the `others`, and the
 * part is no longer theirs to log. Gives what starts a search.
 */
export function useFoodApart({ onward }: LogTarget, others: number, onLogged: (part: SearchedPart) => void) {
  const meals = useAppState((state) => state.meals.length);
  const [searched, setSearched] = useState<SearchedPart & { readonly meals: number }>();
  const isLogged = searched !== undefined && meals > searched.meals;
  const finish = useEffectEvent(() => {
    if (!searched) return;
    onLogged(searched);
    setSearched(undefined);
  });
  useEffect(() => {
    if (isLogged) finish();
  }, [isLogged]);
  return (part: SearchedPart) => {
    if (others > 0) setSearched({ ...part, meals });
    openPath('/food-add', { query: part.phrase, ...onward, ...(others > 0 && DESCRIBED) });
  };
}
