import { dayOrUtcDay } from '@velmo/contracts';
import type { WeeklyHealthProgress } from '@velmo/training-engine';
import { useMemo } from 'react';
import { healthProgress } from '../../domain/training/week/training-week';
import { useAppState } from '../../store/app-context';
import { useNow } from '../use-now';

/** How far the week's targets are reached. It is worked out anew for new sets, sessions and settings, and each day. */
export function useHealthProgress(): WeeklyHealthProgress {
  const { profile, timezone, sets, sessions } = useAppState((state) => ({
    profile: state.profile,
    timezone: state.timezone,
    sets: state.sets,
    sessions: state.sessions,
  }));
  const today = dayOrUtcDay(useNow(), timezone);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day may begin another week
  return useMemo(
    // A set counts from the moment at which it was logged, so the time has to be the latest.
    () => healthProgress({ profile, timezone, sets, sessions }, new Date().toISOString()),
    [profile, timezone, sets, sessions, today],
  );
}
