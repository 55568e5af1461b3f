import { useCallback, useEffect, useMemo, useState } from 'react';
import type { RecommendationCard } from '../../domain/coach/cards/recommendation-card';
import { type Suggestions, suggestionFields, suggestionsOf } from '../../domain/coach/suggestions';
import { isLighterWeekOffered } from '../../domain/progress/readiness/tiredness';
import { useAppState } from '../../store/app-context';

export type ShownSuggestions = Suggestions & {
  /** The time for which they were made. */
  readonly now: string;
  /** The cards that the user hasn't put aside. */
  readonly open: readonly RecommendationCard[];
  /** A lighter week is offered, and wasn't put off. */
  readonly offersLighterWeek: boolean;
  readonly refresh: () => void;
};

/**
 * What the coach suggests. Nothing yet at the first draw, and what was there a moment longer after a change: reading the
 * log takes its time.
 */
export function useSuggestions(): ShownSuggestions | undefined {
  const state = useAppState(suggestionFields);
  const [asked, setAsked] = useState<{ readonly state: typeof state; readonly now: string }>();
  const refresh = useCallback(() => setAsked({ state, now: new Date().toISOString() }), [state]);
  useEffect(() => {
    const timer = setTimeout(refresh);
    return () => clearTimeout(timer);
  }, [refresh]);
  const { recommendationsDismissed: dismissed } = state;
  const offered = useAppState(({ careCheckIns, profile, recommendationsDismissed }) => ({
    careCheckIns,
    profile,
    recommendationsDismissed,
  }));
  return useMemo(() => {
    if (!asked) return undefined;
    const suggestions = suggestionsOf(asked.state, asked.now);
    const open = suggestions.result.cards.filter(({ id }) => !dismissed.includes(id));
    const offersLighterWeek = isLighterWeekOffered(suggestions.deload, offered, asked.now);
    return { ...suggestions, now: asked.now, open, offersLighterWeek, refresh };
  }, [asked, dismissed, offered, refresh]);
}
