import type { CareCheckIn } from '@velmo/contracts';
import {
  careCheckInFor,
  careTodayAdjustment,
  isTrainingStopped,
  type WorkoutSession,
  wasCalledOff,
  withCareCheckIn,
  withGentleCareDay,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { isGentlePlan } from '../../training/care/care-session-advice';
import { withFinishedWorkout } from '../finish-workout';
import { discardEmptySession } from './plan-edits';

/** Whether a workout can't go on: there is a warning sign, or too much pain before it. */
export const isWorkoutStopped = (
  state: Pick<AppState, 'profile' | 'careCheckIns'>,
  { id }: Pick<WorkoutSession, 'id'>,
): boolean => {
  const checkIn = careCheckInFor(state, id);
  return isTrainingStopped(state) || (checkIn !== undefined && wasCalledOff(checkIn));
};

/** Closes a workout that can't go on, wherever that was told; else the very same state. */
export function withoutStoppedWorkout(state: AppState, nowMs: number): AppState {
  const session = activeWorkout(state);
  return session && isWorkoutStopped(state, session) ? withWorkoutClosed(state, session.id, nowMs) : state;
}

/** What was done in it is kept and counts; one in which nothing was, or no more than the warm-up, is taken away. */
export const withWorkoutClosed = (state: AppState, sessionId: string, nowMs: number): AppState =>
  discardEmptySession(state, sessionId, new Date(nowMs).toISOString()) ??
  withFinishedWorkout(state, sessionId, nowMs);

/** Stores the answers before a care session, and makes of it what they ask for. */
export function withCareAnswers(before: AppState, checkIn: CareCheckIn): AppState {
  const { atUtc, sessionId } = checkIn;
  const state = withCareCheckIn(before, checkIn);
  const plan = state.sessions.find(({ id }) => id === sessionId)?.plan;
  const isGentle = careTodayAdjustment(state, sessionId, atUtc)?.level === 'gentle';
  return isGentle && plan && !isGentlePlan(plan)
    ? withGentleCareDay(state, sessionId, atUtc)
    : withoutStoppedWorkout(state, Date.parse(atUtc));
}
