import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { activeDurationMs, isForgottenAfter } from '../../basics/log/session-clock';
import { isDone } from '../../basics/log/workout-sets';
import { mainWork } from '../../progress/history/main-work';
import { withFinishedWorkout } from '../finish-workout';
import { discardEmptySession } from './plan-edits';

/**
 * Takes away a workout that was begun hours ago and in which nothing was done since: it would stand in the place of the
 * next days' workouts. One that came no further than its warm-up is closed, so that the log keeps that. The very same
 * state where there is neither.
 */
export function withoutUntouchedWorkout(state: AppState, nowMs: number): AppState {
  const session = activeWorkout(state);
  if (!session || !isForgottenAfter(activeDurationMs(session, nowMs))) return state;
  // Of a workout for time or rounds many write down the result alone.
  const hasScore = state.profile.crossfit?.scores?.some(({ planId }) => planId === session.plan.id);
  if (hasScore) return state;
  const done = state.sets.filter((set) => set.sessionId === session.id && isDone(set));
  if (done.length > 0 && mainWork(session, done).length === 0) {
    return withFinishedWorkout(state, session.id, nowMs);
  }
  return discardEmptySession(state, session.id) ?? state;
}
