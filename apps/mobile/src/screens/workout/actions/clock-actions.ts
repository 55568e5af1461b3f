import type { WorkoutSession } from '@velmo/training-engine';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { resumeSession } from '../../../domain/basics/log/session-clock';
import { changeSession } from '../../../domain/workout/change-session';
import { withMovedRest } from '../../../domain/workout/live/rest-edits';
import { track } from '../../../ui/telemetry';
import type { WorkoutTools } from './workout-tools';

/** Stops and moves the clocks of the running workout and of its rest. */
export function clockActions({ save }: WorkoutTools) {
  const changeRunning = (edit: (running: WorkoutSession) => WorkoutSession) =>
    save((state) => {
      const running = activeWorkout(state);
      return running ? { ...state, sessions: changeSession(state.sessions, running.id, edit) } : state;
    });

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
    skipRest(remainingSeconds: number): void {
      track('rest_skipped', { remaining_seconds: remainingSeconds });
      changeRunning((running) => ({ ...running, restEndsAt: null }));
    },
  };
}
