import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { endSession, type Performed } from '../basics/log/session-clock';
import { finishEquipmentSession } from '../person/places/equipment-status';
import { changeSession } from './change-session';
import { performedIn } from './performed';

/** Closes a workout, and frees the equipment that was taken in it. */
export const withFinishedWorkout = (state: AppState, sessionId: string, nowMs: number): AppState => ({
  ...state,
  equipment: finishEquipmentSession(state.equipment, sessionId),
  sessions: changeSession(state.sessions, sessionId, (session) =>
    endSession(session, performedInWorkout(state, session), nowMs),
  ),
});

/** When each part of a workout was done. Of one for time or rounds many write down the result alone. */
export const performedInWorkout = (state: AppState, session: WorkoutSession): Performed[] => [
  ...performedIn(state.sets, session.id),
  ...scoresOf(state, session),
];

const scoresOf = ({ profile }: AppState, { plan }: WorkoutSession): Performed[] =>
  (profile.crossfit?.scores ?? [])
    .filter(({ planId }) => planId === plan.id)
    .map(({ atUtc, timeSeconds = 0 }) => {
      const endedMs = Date.parse(atUtc);
      return { beganMs: endedMs - timeSeconds * 1000, endedMs };
    });
