import { dayOrUtcDay } from '@velmo/contracts';
import { CARE_STOP_PAIN } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** Whether a care session of this day was called off for the pain before it, and none has been done since. */
export function isInStrongPain(
  { careCheckIns = [], timezone }: Pick<AppState, 'careCheckIns' | 'timezone'>,
  now: string,
): boolean {
  const last = careCheckIns.findLast(({ redFlag }) => !redFlag);
  return (
    last !== undefined &&
    last.painAfter === null &&
    last.painBefore >= CARE_STOP_PAIN &&
    dayOrUtcDay(last.atUtc, timezone) === dayOrUtcDay(now, timezone)
  );
}
