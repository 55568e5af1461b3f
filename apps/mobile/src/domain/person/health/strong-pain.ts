import { dayOrUtcDay } from '@velmo/contracts';
import { wasCalledOff } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** Whether a care session of this day was called off for the pain before it, and none has been done since. */
export function isInStrongPain(
  { careCheckIns = [], timezone }: Pick<AppState, 'careCheckIns' | 'timezone'>,
  now: string,
): boolean {
  const last = careCheckIns.findLast(({ redFlag }) => !redFlag);
  return (
    last !== undefined &&
    wasCalledOff(last) &&
    dayOrUtcDay(last.atUtc, timezone) === dayOrUtcDay(now, timezone)
  );
}
