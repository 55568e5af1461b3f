import { useCallback, useEffect, useMemo, useState } from 'react';
import type { RecommendationCard } from '../../domain/coach/recommendation-card';
import { type Suggestions, suggestionFields, suggestionsOf } from '../../domain/coach/suggestions';
import { useAppState } from '../../store/app-context';

export type ShownSuggestions = Suggestions & {
  /** The time for which they were made. */
  readonly now: string;
  /** The cards that the user hasn't put aside. */
  readonly open: readonly RecommendationCard[];
  readonly refresh: () => void;
};

/** What the coach suggests. Nothing yet at the first draw: reading the log takes its time. */
export function useSuggestions(): ShownSuggestions | undefined {
  const state = useAppState(suggestionFields);
  const { meals, sets, sessions, timezone } = state;
  const [now, setNow] = useState<string>();
  const refresh = useCallback(() => setNow(new Date().toISOString()), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each of these the time moves on
  useEffect(() => {
    const timer = setTimeout(refresh);
    return () => clearTimeout(timer);
  }, [meals, sets, sessions, timezone, refresh]);
  return useMemo(() => {
    if (now === undefined) return undefined;
    const suggestions = suggestionsOf(state, now);
    const open = suggestions.result.cards.filter(({ id }) => !state.recommendationsDismissed.includes(id));
    return { ...suggestions, now, open, refresh };
  }, [state, now, refresh]);
}
