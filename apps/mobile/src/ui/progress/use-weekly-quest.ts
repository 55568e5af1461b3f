import { useMemo } from 'react';
import { type WeeklyQuest, weeklyQuest } from '../../domain/week/weekly-quest';
import { useAppState } from '../../store/app-context';

/** What the user's program asks of this week, and how far they are. */
export function useWeeklyQuest(now: string): WeeklyQuest {
  const week = useAppState(({ profile, timezone, sets, sessions, equipment }) => ({
    profile,
    timezone,
    sets,
    sessions,
    equipment,
  }));
  return useMemo(() => weeklyQuest(week, now), [week, now]);
}
