import { useCallback, useState } from 'react';
import { hasNewSuggestion } from '../../domain/coach/suggestions';
import { useAppActions, useAppState } from '../../store/app-context';
import { useWhileShown } from '../../store/visibility';

/** A burst of changes costs one look, and the first draw of a tab none. */
const WAIT_MS = 400;

/** Whether the coach recommends something that the user hasn't seen yet. His talk leads to it. */
export function useKivoDot(): boolean {
  const { current } = useAppActions();
  const [hasSuggestion, setHasSuggestion] = useState(false);
  const reasons = useAppState(
    ({ sets, sessions, meals, recommendationsDismissed, nutritionEnabled, seenTips }) => ({
      sets,
      sessions,
      meals,
      recommendationsDismissed,
      nutritionEnabled,
      seenTips,
    }),
  );
  useWhileShown(
    // biome-ignore lint/correctness/useExhaustiveDependencies: each of the reasons may bring another suggestion
    useCallback(() => {
      const look = () => {
        setHasSuggestion(hasNewSuggestion(current(), new Date().toISOString()));
      };
      const timer = setTimeout(look, WAIT_MS);
      return () => clearTimeout(timer);
    }, [reasons, current]),
  );
  return hasSuggestion;
}
