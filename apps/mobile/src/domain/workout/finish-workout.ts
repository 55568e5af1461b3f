import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { finishEquipmentSession } from '../places/equipment-status';
import { changeSession } from './change-session';
import { activeDurationMs, completeSession, LONGEST_WORKOUT_MS } from './session-clock';
import { setsOfWorkout } from './workout-in-log';
import { isDone } from './workout-sets';

/** Closes a workout, and frees the equipment that was taken in it. */
export const withFinishedWorkout = (state: AppState, sessionId: string, nowMs: number): AppState => ({
  ...state,
  equipment: finishEquipmentSession(state.equipment, sessionId),
  sessions: changeSession(state.sessions, sessionId, (session) =>
    completeSession(session, endOf(session, state.sets, nowMs)),
  ),
});

/** A workout that was forgotten ended with its last set: closed the next morning, it didn't last the night. */
function endOf(session: WorkoutSession, log: readonly SetEvent[], nowMs: number): number {
  if (activeDurationMs(session, nowMs) < LONGEST_WORKOUT_MS) return nowMs;
  const times = setsOfWorkout(log, session.id)
    .filter(isDone)
    .map(({ occurredAtUtc }) => Date.parse(occurredAtUtc))
    .filter((time) => time >= Date.parse(session.startedAt) && time <= nowMs);
  return times.length === 0 ? nowMs : Math.max(...times);
}
