import { careCheckInFor, withCareCheckIn } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/**
 * A warning sign that was marked in the set-up stops all training as one before a session does. It is stored under the
 * set-up's own id, so that taking the mark back takes back this one alone.
 */
export function withSetupSign(state: AppState, setupId: string, isMarked: boolean, now: string): AppState {
  const isStored = careCheckInFor(state, setupId) !== undefined;
  if (isMarked === isStored) return state;
  if (isMarked) {
    return withCareCheckIn(state, {
      sessionId: setupId,
      atUtc: now,
      painBefore: 0,
      painAfter: null,
      redFlag: true,
    });
  }
  return withoutCheckIn(state, setupId);
}

/** Takes back what was told by mistake before a session or in the set-up, and with it what that stopped. */
export function withoutCheckIn(state: AppState, toldIn: string): AppState {
  const careCheckIns = (state.careCheckIns ?? []).filter(({ sessionId }) => sessionId !== toldIn);
  const { nextWorkoutPreview: _ofAStop, ...rest } = state;
  return { ...rest, careCheckIns };
}
