import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { withoutForgottenWorkout } from '../../domain/workout/live/forgotten-workout';
import { useAppActions } from '../app-context';
import { attempt } from '../attempt';

/**
 * Whoever comes back to the app finds the day's workout, not one that was begun days ago and never closed. At its start
 * that is done before anything shows.
 */
export function useForgottenWorkout(): void {
  const { current, update } = useAppActions();
  useEffect(
    () =>
      onForeground(() => {
        if (withoutForgottenWorkout(current(), Date.now()) === current()) return;
        attempt('forgotten_workout', () => update((state) => withoutForgottenWorkout(state, Date.now())));
      }),
    [current, update],
  );
}
