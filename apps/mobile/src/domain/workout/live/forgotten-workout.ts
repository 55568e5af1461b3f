import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { activeDurationMs, isForgottenAfter } from '../../basics/log/session-clock';
import { performedInWorkout, withFinishedWorkout } from '../finish-workout';
import { discardEmptySession } from './plan-edits';

/** Who pauses means to come back, but not on the next day. */
const LONGEST_PAUSE_MS = 12 * 60 * 60 * 1000;

/**
 * Closes a workout in which nothing was done for hours: it would stand in the place of the next days' workouts. What was
 * done in it is kept and counts; one in which nothing was, or no more than the warm-up, is taken away: the day still has its
 * workout ahead. The very same state where there is neither.
 */
export function withoutForgottenWorkout(state: AppState, nowMs: number): AppState {
  const session = activeWorkout(state);
  if (!session) return state;
  const done = performedInWorkout(state, session);
  const idleMs = nowMs - Math.max(Date.parse(session.startedAt), ...done.map(({ endedMs }) => endedMs));
  // Whoever has just come back from a long pause hasn't forgotten it.
  const isForgotten =
    session.pausedAt === null
      ? isForgottenAfter(Math.min(idleMs, activeDurationMs(session, nowMs)))
      : idleMs >= LONGEST_PAUSE_MS;
  if (!isForgotten) return state;
  return (
    discardEmptySession(state, session.id, new Date(nowMs).toISOString()) ??
    withFinishedWorkout(state, session.id, nowMs)
  );
}
