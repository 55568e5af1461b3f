import { careMode, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { readySession } from '../plans/bundle-days';

/**
 * Today's care session, the shortest one unless `minutes` asks for a length. There is none while care mode is off
 * or a warning sign pauses it, whatever has been planned.
 */
export function careSessionPlan(state: AppState, now: string, minutes = 0): SessionPlan | null {
  return careMode(state) ? readySession(state, now, { kind: 'care', minutes }) : null;
}
