import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { activeDurationMs, isForgottenAfter } from '../../basics/log/session-clock';
import { performedInWorkout } from '../finish-workout';
import { isWorkoutStopped, withWorkoutClosed } from './stopped-workout';

/** Who pauses means to come back, but not on the next day. */
const LONGEST_PAUSE_MS = 12 * 60 * 60 * 1000;

/**
 * Closes a workout that can't go on, or in which nothing was done for hours: it would stand in the place of the next days'
 * workouts. The very same state where there is neither.
 */
export function withoutForgottenWorkout(state: AppState, nowMs: number): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  if (isWorkoutStopped(state, session)) return withWorkoutClosed(state, session.id, nowMs);
  const done = performedInWorkout(state, session);
  const idleMs = nowMs - Math.max(Date.parse(session.startedAt), ...done.map(({ endedMs }) => endedMs));
  // Whoever has just come back from a long pause hasn't forgotten it.
  const isForgotten =
    session.pausedAt === null
      ? isForgottenAfter(Math.min(idleMs, activeDurationMs(session, nowMs)))
      : idleMs >= LONGEST_PAUSE_MS;
  return isForgotten ? withWorkoutClosed(state, session.id, nowMs) : state;
}
