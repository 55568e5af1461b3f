import { useCallback, useState } from 'react';
import { recommendationCards } from '../../domain/coach/suggestions';
import { useAppActions, useAppState } from '../../store/app-context';
import { useWhileShown } from '../../store/visibility';

/** A burst of changes costs one look, and the first draw of a tab none. */
const WAIT_MS = 400;

/** Whether the coach recommends something that the user hasn't put aside yet. His talk leads to it. */
export function useKivoDot(): boolean {
  const { current } = useAppActions();
  const [hasSuggestion, setHasSuggestion] = useState(false);
  const reasons = useAppState(({ sets, sessions, meals, recommendationsDismissed, nutritionEnabled }) => ({
    sets,
    sessions,
    meals,
    recommendationsDismissed,
    nutritionEnabled,
  }));
  useWhileShown(
    // biome-ignore lint/correctness/useExhaustiveDependencies: each of the reasons may bring another suggestion
    useCallback(() => {
      const look = () => {
        const state = current();
        const cards = recommendationCards(state, new Date().toISOString());
        setHasSuggestion(
          cards.some(({ id, asksNothing }) => !asksNothing && !state.recommendationsDismissed.includes(id)),
        );
      };
      const timer = setTimeout(look, WAIT_MS);
      return () => clearTimeout(timer);
    }, [reasons, current]),
  );
  return hasSuggestion;
}
