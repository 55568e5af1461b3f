import type { PersonalChallengeStatus } from '@velmo/training-engine';
import { useMemo } from 'react';
import { MOST_ACTIVE_CHALLENGES, recentChallenges } from '../../domain/progress/goals/challenges';
import { useAppState } from '../../store/app-context';
import { useNow } from '../../ui/use-now';

/** The user's own challenges, and whether there may be another one. */
export function useChallenges(): {
  readonly shown: readonly PersonalChallengeStatus[];
  readonly canAdd: boolean;
} {
  const clock = useNow();
  const state = useAppState(({ personalChallenges = NONE, profile, sets, sessions }) => ({
    personalChallenges,
    profile,
    sets,
    sessions,
  }));
  return useMemo(() => {
    // One that has just been made begins after the clock's last look.
    const now = new Date(Math.max(Date.now(), Date.parse(clock))).toISOString();
    const shown = recentChallenges(state, now);
    const active = shown.filter((status) => status.state === 'active');
    return { shown, canAdd: active.length < MOST_ACTIVE_CHALLENGES };
  }, [state, clock]);
}

const NONE: readonly never[] = [];
