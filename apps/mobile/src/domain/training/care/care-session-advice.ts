import type { CareCheckIn } from '@velmo/contracts';
import { careCheckInFor, careTodayAdjustment, type WorkoutSession } from '@velmo/training-engine';

/**
 * What a care session says at its top: "ask" before its check-in, "stop" after a warning sign; "offer_after_flare" and
 * "offer" propose a gentle day, for the pain after the last session or for today's; "gentle" once it is one.
 */
export type CareSessionAdvice = 'ask' | 'stop' | 'rest' | 'offer_after_flare' | 'offer' | 'gentle' | 'go_on';

export function careSessionAdvice(
  state: { readonly careCheckIns?: readonly CareCheckIn[] },
  { id, plan }: Pick<WorkoutSession, 'id' | 'plan'>,
  now: string,
): CareSessionAdvice {
  const checkIn = careCheckInFor(state, id);
  if (!checkIn) return 'ask';
  const today = careTodayAdjustment(state, id, now);
  if (!today) return 'stop';
  if (today.level === 'rest') return 'rest';
  const isGentle = plan.blocks.some(({ reasons }) => reasons.some(({ code }) => code === 'CARE_GENTLE_DAY'));
  if (isGentle) return 'gentle';
  if (today.level === 'normal') return 'go_on';
  return today.reason === 'recent_flare' ? 'offer_after_flare' : 'offer';
}
