import { useEffect, useRef } from 'react';
import { onForeground } from '../../device/foreground';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { setsOfWorkout } from '../../domain/basics/log/workout-in-log';
import { changeSession } from '../../domain/workout/change-session';
import { useAppActions, useAppState } from '../app-context';
import { attempt } from '../attempt';

/** A rest goes on where it stood when the phone's clock is put back: by the clock alone it would last for hours. */
export function useRestClock(): void {
  const { current, update } = useAppActions();
  const endsAt = useAppState((state) => activeWorkout(state)?.restEndsAt ?? null);
  const isPaused = useAppState((state) => Boolean(activeWorkout(state)?.pausedAt));
  const isFirst = useRef(true);

  useEffect(() => {
    const workout = activeWorkout(current());
    if (!workout || endsAt === null || isPaused) return;
    const endsMs = Date.parse(endsAt);
    let leftMs = endsMs - Date.now();
    if (isFirst.current) {
      // The clock may have changed while the app was closed. The rest began with a set.
      const setMs = setsOfWorkout(current().sets, workout.id).map((set) => Date.parse(set.recordedAtUtc));
      leftMs = Math.min(leftMs, ...setMs.filter((ms) => ms < endsMs).map((ms) => endsMs - ms));
      isFirst.current = false;
    }
    const check = () => {
      const nowMs = Date.now();
      if (endsMs - nowMs <= leftMs + 1000) {
        leftMs = endsMs - nowMs;
        return;
      }
      const restEndsAt = new Date(nowMs + Math.max(0, leftMs)).toISOString();
      attempt('rest_clock', () =>
        update((state) => ({
          ...state,
          sessions: changeSession(state.sessions, workout.id, (each) =>
            each.restEndsAt === endsAt ? { ...each, restEndsAt } : each,
          ),
        })),
      );
    };
    check();
    const timer = setInterval(check, 1000);
    const stopWatching = onForeground(check);
    return () => {
      clearInterval(timer);
      stopWatching();
    };
  }, [current, update, endsAt, isPaused]);
}
