import type { SetEvent } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { savedSetFeedback } from '../../device/haptics';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { setsOfWorkout } from '../../domain/basics/log/workout-in-log';
import { isDone } from '../../domain/basics/log/workout-sets';
import { refuseWhenStopped } from '../../domain/training/care/safety-stop';
import { withFinishedWorkout } from '../../domain/workout/finish-workout';
import { discardEmptySession, withoutBareWorkout } from '../../domain/workout/live/plan-edits';
import { stampedSet, withLoggedSet } from '../../domain/workout/log-set';
import { withWorkoutReopened } from '../../domain/workout/reopen-workout';
import { withStartedWorkout } from '../../domain/workout/start-workout';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { attempt } from '../attempt';
import { services } from '../services';
import type { Store } from '../store';

export type WorkoutActions = {
  /**
   * Gives the id of the new workout, or of the one that is going on already. After a warning sign it rejects with
   * "SAFETY_STOP", also while one is going on.
   */
  readonly startWorkout: (plan: SessionPlan) => Promise<string>;
  /** Logs a set, or another revision of one, and starts the rest after it. */
  readonly logSet: (set: SetEvent, restSeconds: number) => Promise<void>;
  readonly finishWorkout: (sessionId: string) => Promise<void>;
  /** Goes on with a workout that was finished a moment ago. */
  readonly reopenWorkout: (sessionId: string) => Promise<void>;
  /** Rejects with "SESSION_HAS_SETS" when something was done in it. */
  readonly discardWorkout: (sessionId: string) => Promise<void>;
  /** Its page was closed. It goes on, unless there is nothing in it yet. */
  readonly leaveWorkout: (sessionId: string) => Promise<void>;
};

export const workoutActions = ({ view, update }: Pick<Store, 'view' | 'update'>): WorkoutActions => ({
  async startWorkout(plan) {
    const sessionId = uuid();
    const running: { id?: string | undefined } = {};
    await update((state) => {
      refuseWhenStopped(state);
      running.id = activeWorkout(state)?.id;
      if (running.id !== undefined) return state;
      return withStartedWorkout(state, plan, { sessionId, now: new Date().toISOString(), newId: uuid });
    });
    if (running.id !== undefined) return running.id;
    tellOfStart(view().state, plan, sessionId);
    return sessionId;
  },

  async logSet(set, restSeconds) {
    const wasDone = setsOfWorkout(view().state.sets, set.sessionId).some(
      ({ id, completion }) => id === set.id && completion === 'completed',
    );
    await update((state) => withLoggedSet(state, stampedSet(state, set), restSeconds, Date.now()));
    if (isDone(set) && !wasDone) savedSetFeedback(view().state.workoutHaptics === true);
  },

  finishWorkout: (sessionId) => update((state) => withFinishedWorkout(state, sessionId, Date.now())),

  reopenWorkout: (sessionId) => update((state) => withWorkoutReopened(state, sessionId, Date.now())),

  discardWorkout: (sessionId) =>
    update((state) => {
      const discarded = discardEmptySession(state, sessionId, new Date().toISOString());
      if (!discarded) throw new Error('SESSION_HAS_SETS');
      return discarded;
    }),

  leaveWorkout: (sessionId) =>
    update((state) => withoutBareWorkout(state, sessionId, new Date().toISOString())),
});

function tellOfStart({ cloudOwnerId }: AppState, plan: SessionPlan, sessionId: string): void {
  services.track('workout_started', {
    source: plan.focus,
    exercises: plan.blocks.length,
    planned_minutes: plan.durationMinutes,
  });
  // Friends may learn of it later, or never.
  if (cloudOwnerId) {
    attempt('community', () => services.communityAction(cloudOwnerId, { action: 'started', sessionId }));
  }
}
