/*
 * Feeds the care rules from the app's state: each function picks the profile, check-ins or sets
 * that its rule needs and passes them on with the caller's time. Advice and referrals depend on
 * care mode being on, while the adjustment for today depends on the check-in of that session.
 */
import type { CareArea, CareCheckIn, SetEvent, TrainingProfile } from '@velmo/contracts';
import { activeCareMode } from './active-care-mode';
import { careCheckInFor } from './care-state';
import { type CareDayAdjustment, careDayAdjustment } from './day-adjustment';
import { type CarePainTrend, carePainTrend } from './pain-trend';
import { type CareReferralReason, careReferralAdvice } from './referral';
import { type CareStageAdvice, careStageAdvice } from './stage-advice';

type CheckInState = { readonly careCheckIns?: readonly CareCheckIn[] };
type CareState = CheckInState & { readonly profile: TrainingProfile };

/** The advice for one area; null while care mode is off. */
export function careAdvice(
  { profile, careCheckIns, sets }: CareState & { readonly sets: readonly SetEvent[] },
  area: CareArea,
  now: string,
): CareStageAdvice | null {
  const care = activeCareMode(profile);
  const { timezone } = profile;
  return care && careStageAdvice({ care, area, checkIns: careCheckIns, events: sets, now, timezone });
}

/** What to make of the running session; null before its check-in, and after one that stops it. */
export function careTodayAdjustment(
  state: CheckInState & { readonly sets?: readonly SetEvent[] },
  sessionId: string,
  now: string,
): CareDayAdjustment | null {
  const checkIn = careCheckInFor(state, sessionId);
  // Only a clear "no" to the red flags goes on. Without a check-in the value is undefined, which a
  // plain truth test would let through to painBefore.
  if (checkIn?.redFlag !== false) return null;
  const { careCheckIns: checkIns, sets } = state;
  return careDayAdjustment({ painBefore: checkIn.painBefore, checkIns, sets, now, sessionId });
}

export const carePainTrendFor = ({ careCheckIns, profile }: CareState, now: string): CarePainTrend =>
  carePainTrend({ checkIns: careCheckIns, now, profile });

/** Nothing while care mode is off. */
export function careReferral({ profile, careCheckIns }: CareState, now: string): CareReferralReason[] {
  const care = activeCareMode(profile);
  // An empty list instead of null, so callers can loop over the result without asking whether care
  // mode is on.
  return care ? careReferralAdvice({ care, checkIns: careCheckIns, now }) : [];
}
