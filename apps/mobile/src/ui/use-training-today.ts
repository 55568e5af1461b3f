import { useMemo } from 'react';
import { type TrainingToday, trainingToday } from '../domain/training/week/today';
import { useAppState } from '../store/app-context';

/** How the user's training stands today. It is worked out anew only when a set, the profile or the time changes. */
export function useTrainingToday(now: string): TrainingToday {
  const trained = useAppState(({ sessions, sets, timezone, profile }) => ({
    sessions,
    sets,
    timezone,
    profile,
  }));
  return useMemo(() => trainingToday(trained, now), [trained, now]);
}
