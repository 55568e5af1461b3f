import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { withoutForgottenWorkout } from '../../domain/workout/live/forgotten-workout';
import { isWorkoutStopped } from '../../domain/workout/live/stopped-workout';
import { useAppActions, useAppState } from '../app-context';
import { attempt } from '../attempt';
import { noteClosedWorkout } from '../closed-workout';

/**
 * Whoever comes back to the app finds the day's workout, not one that was begun days ago and never closed. At its start
 * that is done before anything shows. A warning sign closes it at once, wherever it was told.
 */
export function useWorkoutClosing(): void {
  const { current, update } = useAppActions();
  const isStopped = useAppState((state) => {
    const session = activeWorkout(state);
    return session !== undefined && isWorkoutStopped(state, session);
  });
  useEffect(() => {
    const close = () => {
      const before = current();
      if (withoutForgottenWorkout(before, Date.now()) === before) return;
      attempt('forgotten_workout', async () => {
        await update((state) => withoutForgottenWorkout(state, Date.now()));
        noteClosedWorkout(before, current());
      });
    };
    if (isStopped) close();
    return onForeground(close);
  }, [current, update, isStopped]);
}
