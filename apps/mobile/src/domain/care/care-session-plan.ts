import { careMode, careRedFlagActive, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { readySession } from '../plans/bundle-days';

/**
 * Today's care session, the shortest one unless `minutes` asks for a length. There is none while care mode is off
 * or a warning sign pauses it, whatever has been planned.
 */
export function careSessionPlan(state: AppState, now: string, minutes = 0): SessionPlan | null {
  const care = careMode(state);
  if (!care || careRedFlagActive(care, state.careCheckIns)) return null;
  return readySession(state, now, { kind: 'care', minutes });
}
