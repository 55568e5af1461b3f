import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { activeDurationMs, isForgottenAfter } from '../../basics/log/session-clock';
import { discardEmptySession } from './plan-edits';

/**
 * Takes away a workout that was begun hours ago and in which nothing was done since: it would stand in the place of the
 * next days' workouts. The very same state where there is none.
 */
export function withoutUntouchedWorkout(state: AppState, nowMs: number): AppState {
  const session = activeWorkout(state);
  if (!session || !isForgottenAfter(activeDurationMs(session, nowMs))) return state;
  // Of a workout for time or rounds many write down the result alone.
  const hasScore = state.profile.crossfit?.scores?.some(({ planId }) => planId === session.plan.id);
  return hasScore ? state : (discardEmptySession(state, session.id) ?? state);
}
