import type { CareCheckIn } from '@velmo/contracts';
import { DAY_MS } from '../basics/numbers';
import { CARE_GENTLE_DAY_PAIN, CARE_REST_DAY_PAIN } from './care-thresholds';
import { completedCareSessions, isFlare } from './check-ins';

export type CareDayAdjustment = {
  readonly level: 'rest' | 'gentle' | 'normal';
  readonly reason: 'pain_very_high' | 'pain_high' | 'recent_flare' | null;
};

const RECENT_DAYS = 2;

/** What the pain before today's session, and the last days, make of it. */
export function careDayAdjustment({
  painBefore,
  checkIns,
  now,
  sessionId,
}: {
  readonly painBefore: number;
  readonly checkIns?: readonly CareCheckIn[] | undefined;
  readonly now: string;
  readonly sessionId: string;
}): CareDayAdjustment {
  if (painBefore >= CARE_REST_DAY_PAIN) return { level: 'rest', reason: 'pain_very_high' };
  if (painBefore >= CARE_GENTLE_DAY_PAIN) return { level: 'gentle', reason: 'pain_high' };
  const hasRecentFlare = completedCareSessions(checkIns).some((checkIn) => {
    const days = (Date.parse(now) - Date.parse(checkIn.atUtc)) / DAY_MS;
    return checkIn.sessionId !== sessionId && days >= 0 && days <= RECENT_DAYS && isFlare(checkIn);
  });
  return hasRecentFlare ? { level: 'gentle', reason: 'recent_flare' } : { level: 'normal', reason: null };
}
