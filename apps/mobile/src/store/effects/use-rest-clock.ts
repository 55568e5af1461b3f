import { useEffect, useRef } from 'react';
import { onForeground } from '../../device/foreground';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { resumeSession } from '../../domain/basics/log/session-clock';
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
    // The clock may have changed while the app was closed: the rest began with a set, whose time it had shown.
    const setMs = setsOfWorkout(current().sets, workout.id).map((set) => Date.parse(set.recordedAtUtc));
    let seenMs = isFirst.current ? Math.max(...setMs.filter((ms) => ms < Date.parse(endsAt))) : Date.now();
    isFirst.current = false;
    const check = () => {
      const nowMs = Date.now();
      if (nowMs >= seenMs - 1000) {
        seenMs = nowMs;
        return;
      }
      // As after a pause, which lasted less than no time.
      const pausedAt = new Date(seenMs).toISOString();
      attempt('rest_clock', () =>
        update((state) => ({
          ...state,
          sessions: changeSession(state.sessions, workout.id, (each) =>
            each.restEndsAt === endsAt ? resumeSession({ ...each, pausedAt }, nowMs) : each,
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
