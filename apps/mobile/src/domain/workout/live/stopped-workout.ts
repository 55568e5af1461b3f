import { careCheckInFor, isTrainingStopped, type WorkoutSession, wasCalledOff } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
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

/** What was done in it is kept and counts; one in which nothing was, or no more than the warm-up, is taken away. */
export const withWorkoutClosed = (state: AppState, sessionId: string, nowMs: number): AppState =>
  discardEmptySession(state, sessionId, new Date(nowMs).toISOString()) ??
  withFinishedWorkout(state, sessionId, nowMs);
