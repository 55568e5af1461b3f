/*
 * Edits the pause and the rest of whichever workout is active when the save runs. If none is, the
 * state is returned as it was.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { resumeSession } from '../../../domain/basics/log/session-clock';
import { changeSession } from '../../../domain/workout/change-session';
import { withMovedRest } from '../../../domain/workout/live/rest-edits';
import { track } from '../../../ui/telemetry';
import type { WorkoutTools } from './workout-tools';

/** Stops and moves the clocks of the running workout and of its rest. */
export function clockActions({ save, session }: WorkoutTools) {
  const changeRunning = (edit: (running: WorkoutSession) => WorkoutSession) =>
    save((state) => {
      // Looked up in the state being saved, not in one read earlier, so the edit can't land on a
      // workout that has ended meanwhile.
      const running = activeWorkout(state);
      return running ? { ...state, sessions: changeSession(state.sessions, running.id, edit) } : state;
    });

  const endRest = (): void => {
    // Without a rest there is nothing to save, so callers may call this freely.
    if (session()?.restEndsAt) changeRunning((running) => ({ ...running, restEndsAt: null }));
  };

  return {
    pause: () =>
      changeRunning((running) =>
        running.pausedAt === null ? { ...running, pausedAt: new Date().toISOString() } : running,
      ),
    resume: () => changeRunning((running) => resumeSession(running, Date.now())),

    moveRest(seconds: number): void {
      track('rest_adjusted', { delta_seconds: seconds });
      changeRunning((running) => withMovedRest(running, seconds, Date.now()));
    },
    skipRest(): void {
      const { restEndsAt = null, pausedAt = null } = session() ?? {};
      // During a pause the rest stands still, so what is left counts from the pause: ending at
      // 10:02:00 and paused at 10:01:15 leaves 45 seconds. It must be read before `endRest` clears
      // it.
      const nowMs = pausedAt === null ? Date.now() : Date.parse(pausedAt);
      const leftMs = restEndsAt === null ? 0 : Date.parse(restEndsAt) - nowMs;
      track('rest_skipped', { remaining_seconds: Math.max(0, Math.ceil(leftMs / 1000)) });
      endRest();
    },
    endRest,
  };
}
