import type { WorkoutSession } from '@velmo/training-engine';
import { useSyncExternalStore } from 'react';
import { activeWorkout } from '../domain/basics/log/active-workout';
import { createWatchers } from '../domain/basics/watchers';
import type { AppState } from '../state/app-state';

let closed: WorkoutSession | undefined;
const watchers = createWatchers();

/** Remembers the workout that the app has just closed by itself, until the user has read of it or leaves the app. */
export function noteClosedWorkout(before: AppState, after: AppState): void {
  const id = activeWorkout(before)?.id;
  // One in which nothing was done is gone without a trace.
  closed = after.sessions.find((session) => session.id === id && session.status === 'completed');
  watchers.tell();
}

export function forgetClosedWorkout(): void {
  closed = undefined;
  watchers.tell();
}

export const useClosedWorkout = (): WorkoutSession | undefined =>
  useSyncExternalStore(watchers.subscribe, getClosed, getClosed);

const getClosed = () => closed;
