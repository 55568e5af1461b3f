import type { CareCheckIn, CareMode } from '@velmo/contracts';
import { daysPassed } from '../basics/days';
import { CARE_RESCREEN_DAYS, CARE_REVIEW_AFTER_DAYS } from './care-thresholds';
import { completedCareSessions } from './check-ins';
import { carePainTrend, meanRestingPain } from './pain-trend';

/** Why the user should see a professional, or answer the safety questions again. */
export type CareReferralReason = 'worsening' | 'no_progress' | 'rescreen_due';

type Care = {
  readonly care: CareMode;
  readonly checkIns?: readonly CareCheckIn[] | undefined;
  readonly now: string;
};

const MIN_SESSIONS = 6;
/** Resting pain that is worth an examination when it stays. */
const LASTING_PAIN = 4;

export function careReferralAdvice({ care, checkIns, now }: Care): CareReferralReason[] {
  const { direction } = carePainTrend({ checkIns, now });
  const isUnsettled = direction === 'same' || direction === 'unknown';
  const reasons: CareReferralReason[] = [];
  if (direction === 'worse') reasons.push('worsening');
  if (isUnsettled && hasLastingPain({ care, checkIns, now })) reasons.push('no_progress');
  // A screening without a readable time is due.
  if (!(daysPassed(care.screenedAtUtc, now) < CARE_RESCREEN_DAYS)) reasons.push('rescreen_due');
  return reasons;
}

function hasLastingPain({ care, checkIns, now }: Care): boolean {
  const sessions = completedCareSessions(checkIns).filter(
    ({ atUtc }) => daysPassed(care.startedAtUtc, atUtc) >= 0 && daysPassed(atUtc, now) >= 0,
  );
  return (
    daysPassed(care.startedAtUtc, now) >= CARE_REVIEW_AFTER_DAYS &&
    sessions.length >= MIN_SESSIONS &&
    (meanRestingPain(sessions.slice(-3)) ?? 0) >= LASTING_PAIN
  );
}
