import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { withoutForgottenWorkout } from '../../domain/workout/live/forgotten-workout';
import { useAppActions } from '../app-context';
import { attempt } from '../attempt';
import { noteClosedWorkout } from '../closed-workout';

/**
 * Whoever comes back to the app finds the day's workout, not one that was begun days ago and never closed. At its start
 * that is done before anything shows.
 */
export function useForgottenWorkout(): void {
  const { current, update } = useAppActions();
  useEffect(
    () =>
      onForeground(() => {
        const before = current();
        if (withoutForgottenWorkout(before, Date.now()) === before) return;
        attempt('forgotten_workout', async () => {
          await update((state) => withoutForgottenWorkout(state, Date.now()));
          noteClosedWorkout(before, current());
        });
      }),
    [current, update],
  );
}
