import { useMemo } from 'react';
import {
  insightParts,
  type WeeklyInsights,
  weeklyInsights,
} from '../../domain/nutrition/reviews/weekly-insights';
import { useAppState } from '../../store/app-context';
import { useLocalDay } from '../../ui/use-local-day';

/** A summary says little of fewer logged days. */
export const ENOUGH_DAYS = 3;

/** The week's insights, worked out anew only when something that they tell has changed. */
export function useWeeklyInsights(): { readonly today: string; readonly insights: WeeklyInsights } {
  const today = useLocalDay();
  const state = useAppState(insightParts);
  const insights = useMemo(() => weeklyInsights(state, today, new Date().toISOString()), [state, today]);
  return { today, insights };
}
