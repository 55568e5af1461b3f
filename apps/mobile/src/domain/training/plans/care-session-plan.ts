import { type CareMode, remembered } from '@velmo/contracts';
import { careSessionNow } from '@velmo/planner';
import { careMode, careStage, isTrainingStopped, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { readySession } from './bundle-days';
import { requestNow } from './request-now';

/**
 * Today's care session, the shortest one unless `minutes` asks for a length. There is none while care mode is off
 * or a warning sign pauses it, whatever has been planned; nor from before the user went back to an easier stage. Nobody
 * needs an account for one: without it the phone puts the same drills together.
 */
export function careSessionPlan(state: AppState, now: string, minutes = 0): SessionPlan | null {
  const care = careMode(state);
  if (!care) return null;
  if (!state.cloudOwnerId) return isTrainingStopped(state) ? null : ownSession(state, now);
  const plan = readySession(state, now, { kind: 'care', minutes });
  return plan && !isTooHard(plan, care) ? plan : null;
}

const ownSession = remembered((state: AppState, now: string) => careSessionNow(requestNow(state, now)));

const isTooHard = ({ blocks }: SessionPlan, care: CareMode): boolean =>
  blocks.some(({ reasons }) =>
    reasons.some(({ args }) =>
      care.areas.some((area) => args?.area === area && Number(args.stage) > careStage(care, area)),
    ),
  );
