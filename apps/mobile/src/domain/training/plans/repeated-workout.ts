import type { LocalizedText } from '@velmo/contracts';
import type { ReasonToken, SessionPlan } from '@velmo/training-engine';

/** A day of an earlier week stands in, since no newer plan has come. */
export const REPEATED_CODE = 'PLAN_REPEATED';

const SAME_AGAIN: LocalizedText = Object.freeze({
  ar: 'ده تمرين من أسبوع فات زي ما هو. الجديد بييجي أول ما النت يشتغل.',
  en: "This workout is from an earlier week. You'll get the new one once you're online.",
});

/**
 * Lifts go on from week to week without a network. Workouts for time, and sets with a program of their own, come again as
 * they were, which nobody should have to find out by doing them.
 */
export const sameAgain = (
  { focus, blocks }: SessionPlan,
  reasons: readonly ReasonToken[],
): LocalizedText | undefined =>
  reasons.some(({ code }) => code === REPEATED_CODE) &&
  (focus === 'crossfit' || blocks.some(({ setPlan }) => setPlan))
    ? SAME_AGAIN
    : undefined;
