import {
  careCheckInFor,
  isTrainingStopped,
  type WorkoutSession,
  withCareCheckIn,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { activeWorkout } from '../basics/log/active-workout';
import { reopenSession } from '../basics/log/session-clock';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { finishedSessions } from '../progress/history/session-rows';
import { scoreOf } from '../training/crossfit/wod-results';
import { changeSession } from './change-session';
import { sessionTrouble } from './result/session-rating';
import { hasWorkLeft } from './workout-progress';

/** Who has been away for longer has ended it on purpose. */
const LONGEST_BREAK_MS = 30 * 60_000;

/** The workout that was finished a moment ago with sets left, be it by mistake: the user may go on with it. */
export function workoutToGoOnWith(state: AppState, nowMs: number): WorkoutSession | undefined {
  const last = finishedSessions(state.sessions).at(-1);
  const awayMs = nowMs - Date.parse(last?.finishedAt ?? '');
  if (!last || !(awayMs >= 0 && awayMs <= LONGEST_BREAK_MS)) return undefined;
  if (activeWorkout(state) || isTrainingStopped(state) || sessionTrouble(state, last.id)) return undefined;
  if (scoreOf(last.plan.id, state.profile)) return undefined;
  const sets = setsOfWorkout(state.sets, last.id);
  return hasWorkLeft(last.plan, sets, state.profile.excludedExerciseIds) ? last : undefined;
}

/**
 * Goes on with a finished workout. Its end is told anew then, to the user and to the phone's health store, and care asks
 * again for the pain after it.
 */
export function withWorkoutReopened(state: AppState, sessionId: string, nowMs: number): AppState {
  if (workoutToGoOnWith(state, nowMs)?.id !== sessionId) return state;
  const others = (ids: readonly string[] = []) => ids.filter((id) => id !== sessionId);
  const checkIn = careCheckInFor(state, sessionId);
  return {
    ...(checkIn ? withCareCheckIn(state, { ...checkIn, painAfter: null }) : state),
    sessions: changeSession(state.sessions, sessionId, (session) => reopenSession(session, nowMs)),
    resultsRevealed: others(state.resultsRevealed),
    healthExported: others(state.healthExported),
  };
}
