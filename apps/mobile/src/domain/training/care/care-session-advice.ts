import type { CareCheckIn, TrainingProfile } from '@velmo/contracts';
import {
  careCheckInFor,
  isCareFirst,
  isLightPlan,
  type SessionPlan,
  type WorkoutSession,
} from '@velmo/training-engine';

/** Whether pain leads a session: one of care, and whatever else is light of who trains nothing but a sore joint. */
export const isLedByPain = (
  plan: Pick<SessionPlan, 'focus'>,
  profile: Pick<TrainingProfile, 'careMode'>,
): boolean => plan.focus === 'care' || (isCareFirst(profile) && isLightPlan(plan));

/** Whether a session waits for the answer how much it hurts, before the first set. */
export const waitsForCheckIn = (
  state: {
    readonly careCheckIns?: readonly CareCheckIn[];
    readonly profile: Pick<TrainingProfile, 'careMode'>;
  },
  { id, plan }: Pick<WorkoutSession, 'id' | 'plan'>,
): boolean => isLedByPain(plan, state.profile) && !careCheckInFor(state, id);

/** What a care session says at its top: "ask" before its check-in, "gentle" where it is shorter than usual. */
export type CareSessionAdvice = 'ask' | 'gentle' | 'go_on';

export function careSessionAdvice(
  state: { readonly careCheckIns?: readonly CareCheckIn[] },
  { id, plan }: Pick<WorkoutSession, 'id' | 'plan'>,
): CareSessionAdvice {
  if (!careCheckInFor(state, id)) return 'ask';
  return isGentlePlan(plan) ? 'gentle' : 'go_on';
}

export const isGentlePlan = ({ blocks }: SessionPlan): boolean =>
  blocks.some(({ reasons }) => reasons.some(({ code }) => code === 'CARE_GENTLE_DAY'));
