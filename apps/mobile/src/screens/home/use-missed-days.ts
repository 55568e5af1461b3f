import { eventsOfUser, type MissedWorkoutRecovery, missedWorkoutRecovery } from '@velmo/training-engine';
import { useMemo } from 'react';
import { makeUpOffer } from '../../domain/training/week/make-up-day';
import { partsOf } from '../../state/parts-of';
import { useAppState } from '../../store/app-context';
import { useLocalDay } from '../../ui/use-local-day';

/**
 * The planned days of this week that went by without a workout, and that the user hasn't set another day for; on its first day
 * yesterday too.
 */
export function useMissedDays(now: string): readonly string[] {
  const recovery = useRecovery(now);
  const profile = useAppState((state) => state.profile);
  const { missedDays, missedYesterday } = recovery;
  if (missedYesterday) return [missedYesterday];
  // The first one missed is the first one made up for.
  return missedDays.slice(makeUpOffer(recovery, profile).added.length);
}

/** The first of them, where today is the day to make up for it and the user hasn't chosen to just carry on. */
export function useMissedForToday(now: string): string | undefined {
  const recovery = useRecovery(now);
  const today = useLocalDay();
  const { profile, dismissedWeek } = useAppState((state) => ({
    profile: state.profile,
    dismissedWeek: state.missedCardDismissedWeek,
  }));
  const isDue = dismissedWeek !== recovery.weekStart && makeUpOffer(recovery, profile).offered === today;
  return isDue ? recovery.missedDays[0] : undefined;
}

const trainedParts = partsOf('id', 'sets', 'sessions', 'profile');

function useRecovery(now: string): MissedWorkoutRecovery {
  const { id, sets, sessions, profile } = useAppState(trainedParts);
  return useMemo(
    () => missedWorkoutRecovery({ profile, events: eventsOfUser(sets, id), sessions, now }),
    [profile, sets, sessions, id, now],
  );
}
