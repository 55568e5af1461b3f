import { eventsOfUser, missedWorkoutRecovery } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useAppState } from '../../store/app-context';

/** The planned days of this week that went by without a workout. */
export function useMissedDays(now: string): readonly string[] {
  const { id, sets, profile } = useAppState((state) => ({
    id: state.id,
    sets: state.sets,
    profile: state.profile,
  }));
  return useMemo(
    () => missedWorkoutRecovery({ profile, events: eventsOfUser(sets, id), now }).missedDays,
    [profile, sets, id, now],
  );
}
