import { useCallback } from 'react';
import { onForeground } from '../../device/foreground';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { endOfStreak, engagementNumbers } from '../../domain/progress/rewards/engagement';
import type { AppState } from '../../state/app-state';
import { useAppActions } from '../app-context';
import { useStateEffect } from './use-state-effect';

/** The screens come first. */
const WAIT_MS = 300;

/** Keeps what the user has earned in step with the training and the day. A running workout counts once it is finished. */
export function useEarned(): void {
  const { current, update } = useAppActions();
  useStateEffect(
    useCallback(
      (state: AppState) => {
        if (activeWorkout(state)) return;
        const reckon = () => {
          const now = new Date().toISOString();
          const { streakWeeks, isWeekLost, endedWeeks, gems, level } = engagementNumbers(current(), now);
          const streakEndsAtUtc = endOfStreak(current(), now);
          const { earned } = current();
          const isSame =
            earned?.streakWeeks === streakWeeks &&
            earned.streakEndsAtUtc === streakEndsAtUtc &&
            earned.isWeekLost === isWeekLost &&
            earned.endedWeeks === endedWeeks &&
            earned.gems === gems &&
            earned.level === level;
          // Another change brings the next attempt.
          if (!isSame)
            update((latest) => ({
              ...latest,
              earned: { streakWeeks, streakEndsAtUtc, isWeekLost, endedWeeks, gems, level },
            })).catch(() => {});
        };
        const timer = setTimeout(reckon, WAIT_MS);
        const stop = onForeground(reckon);
        return () => {
          clearTimeout(timer);
          stop();
        };
      },
      [current, update],
    ),
  );
}
