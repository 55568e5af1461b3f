import { useMemo } from 'react';
import { type WeeklyQuest, weeklyQuest } from '../../domain/progress/goals/weekly-quest';
import { useAppState } from '../../store/app-context';

/** What the user's program asks of this week, and how far they are. */
export function useWeeklyQuest(now: string): WeeklyQuest {
  const week = useAppState((state) => ({
    profile: state.profile,
    timezone: state.timezone,
    sets: state.sets,
    sessions: state.sessions,
    equipment: state.equipment,
    ...(state.nextSessionOverride && { nextSessionOverride: state.nextSessionOverride }),
    ...(state.upcomingSessionOverride && { upcomingSessionOverride: state.upcomingSessionOverride }),
    nutritionBody: state.nutritionBody,
    pregnancy: state.pregnancy,
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: time passes, and with it the week
  return useMemo(
    // A set counts from the moment at which it was logged, so the time has to be the latest.
    () => weeklyQuest(week, new Date().toISOString()),
    [week, now],
  );
}
