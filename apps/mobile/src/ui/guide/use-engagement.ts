import { useCallback } from 'react';
import { type EngagementNumbers, engagementNumbers } from '../../domain/progress/engagement';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { useLocalDay } from '../use-local-day';

/** The user's streak, gems and level. Only what they come from draws the caller anew, and a new day. */
export function useEngagement(): EngagementNumbers {
  const day = useLocalDay();
  return useAppState(
    // biome-ignore lint/correctness/useExhaustiveDependencies: the numbers of another day are others
    useCallback((state: AppState) => engagementNumbers(state, new Date().toISOString()), [day]),
  );
}
