import type { AppState } from '../../state/app-state';
import { finishEquipmentSession } from '../places/equipment-status';
import { changeSession } from './change-session';
import { completeSession } from './session-clock';

/** Closes a workout, and frees the equipment that was taken in it. */
export const withFinishedWorkout = (state: AppState, sessionId: string, nowMs: number): AppState => ({
  ...state,
  equipment: finishEquipmentSession(state.equipment, sessionId),
  sessions: changeSession(state.sessions, sessionId, (session) => completeSession(session, nowMs)),
});
