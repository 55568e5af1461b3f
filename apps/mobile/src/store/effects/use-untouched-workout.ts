import { useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { withoutUntouchedWorkout } from '../../domain/workout/live/untouched-workout';
import { useAppActions, useAppStatus } from '../app-context';
import { attempt } from '../attempt';

/** Whoever opens the app again finds the day's workout, not one that was begun by mistake days ago. */
export function useUntouchedWorkout(): void {
  const ready = useAppStatus((status) => status.ready);
  const { current, update } = useAppActions();
  useEffect(() => {
    if (!ready) return;
    const tidy = () => {
      if (withoutUntouchedWorkout(current(), Date.now()) === current()) return;
      attempt('untouched_workout', () => update((state) => withoutUntouchedWorkout(state, Date.now())));
    };
    tidy();
    return onForeground(tidy);
  }, [ready, current, update]);
}
