import { isTrainingStopped } from '@velmo/training-engine';
import { useCallback, useEffect, useMemo, useState } from 'react';
import type { RecommendationCard } from '../../domain/coach/cards/recommendation-card';
import { type Suggestions, suggestionFields, suggestionsOf } from '../../domain/coach/suggestions';
import { lighterWeekKey } from '../../domain/progress/readiness/tiredness';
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
  const isStopped = useAppState(isTrainingStopped);
  return useMemo(() => {
    if (!asked) return undefined;
    const suggestions = suggestionsOf(asked.state, asked.now);
    const open = suggestions.result.cards.filter(({ id }) => !dismissed.includes(id));
    const { deload } = suggestions;
    const offersLighterWeek =
      !isStopped &&
      ['consider', 'recommended'].includes(deload.level) &&
      !dismissed.includes(lighterWeekKey(deload, asked.now));
    return { ...suggestions, now: asked.now, open, offersLighterWeek, refresh };
  }, [asked, dismissed, isStopped, refresh]);
}
