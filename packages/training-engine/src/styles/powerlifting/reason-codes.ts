import type { LocalizedText, PowerliftingLift } from '@velmo/contracts';
import type { PlanBlock } from '../../basics/session';
import type { PerLift } from './lifts';
import { POWERLIFTING_REASON_TEXT } from './reason-texts';

/** The reason that carries how a lift's sets are planned; its `kind` tells a rep test from other days. */
export const PL_SET_PLAN = 'PL_SET_PLAN';

const TEST_SAFETY_CODES: PerLift<string> = {
  squat: 'PL_TEST_SAFETY_SQUAT',
  bench: 'PL_TEST_SAFETY_BENCH',
  deadlift: 'PL_TEST_SAFETY_DEADLIFT',
};

/** The code of what to mind when the lift's max is tested. */
export const testSafetyCode = (lift: PowerliftingLift): string =>
  TEST_SAFETY_CODES[lift] ?? TEST_SAFETY_CODES.squat;

/** What to mind in an exercise of a test day. */
export function powerliftingSafetyNotice({ reasons }: Pick<PlanBlock, 'reasons'>): LocalizedText | undefined {
  const codes = Object.values(TEST_SAFETY_CODES);
  const notice = reasons.find(({ code }) => codes.includes(code));
  return notice && POWERLIFTING_REASON_TEXT[notice.code];
}
