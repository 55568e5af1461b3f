import type { CareMode } from '@velmo/contracts';
import { careMode, careStage, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { readySession } from './bundle-days';

/**
 * Today's care session, the shortest one unless `minutes` asks for a length. There is none while care mode is off
 * or a warning sign pauses it, whatever has been planned; nor from before the user went back to an easier stage.
 */
export function careSessionPlan(state: AppState, now: string, minutes = 0): SessionPlan | null {
  const care = careMode(state);
  if (!care) return null;
  const plan = readySession(state, now, { kind: 'care', minutes });
  return plan && !isTooHard(plan, care) ? plan : null;
}

const isTooHard = ({ blocks }: SessionPlan, care: CareMode): boolean =>
  blocks.some(({ reasons }) =>
    reasons.some(({ args }) =>
      care.areas.some((area) => args?.area === area && Number(args.stage) > careStage(care, area)),
    ),
  );
