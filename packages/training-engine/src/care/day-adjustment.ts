import type { CareCheckIn, SetEvent } from '@velmo/contracts';
import { CARE_GREEN_MAX_PAIN, CARE_STOP_PAIN } from './care-thresholds';
import { isNextCareGentle } from './stage-advice';

export type CareDayAdjustment = {
  readonly level: 'rest' | 'gentle' | 'normal';
  readonly reason: 'pain_very_high' | 'pain_high' | 'recent_flare' | null;
};

/**
 * What the pain before a session makes of it: up to a mild one it stays as planned, then it is gentler and shorter, and
 * with strong pain there is none. What was too much on Saturday still is on Tuesday.
 */
export function careDayAdjustment({
  painBefore,
  checkIns = [],
  sets = [],
  now,
  sessionId,
}: {
  readonly painBefore: number;
  readonly checkIns?: readonly CareCheckIn[] | undefined;
  readonly sets?: readonly SetEvent[] | undefined;
  readonly now: string;
  readonly sessionId: string;
}): CareDayAdjustment {
  if (painBefore >= CARE_STOP_PAIN) return { level: 'rest', reason: 'pain_very_high' };
  if (painBefore > CARE_GREEN_MAX_PAIN) return { level: 'gentle', reason: 'pain_high' };
  const careCheckIns = checkIns.filter(
    (other) => other.sessionId !== sessionId && Date.parse(other.atUtc) <= Date.parse(now),
  );
  return isNextCareGentle({ careCheckIns, sets })
    ? { level: 'gentle', reason: 'recent_flare' }
    : { level: 'normal', reason: null };
}
