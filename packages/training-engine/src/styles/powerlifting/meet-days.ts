import { shiftDate, type TrainingProfile } from '@velmo/contracts';
import { DAY_MS } from '../../basics/numbers';

type Competitor = Pick<TrainingProfile, 'style' | 'powerlifting'>;

const DAYS_OF_REST_BEFORE = 2;
const DAYS_OF_REST_AFTER = 1;

/** Whole days from a date to the lifter's meet, negative after it; undefined for who has none. */
export function daysToMeet(date: string, { style, powerlifting }: Competitor): number | undefined {
  const meet = style === 'powerlifting' ? powerlifting?.meet : undefined;
  return meet && Math.round((Date.parse(meet.dateUtc.slice(0, 10)) - Date.parse(date)) / DAY_MS);
}

/** The dates on which nobody lifts for the sake of a meet. */
export function restAroundMeet({ style, powerlifting }: Competitor): readonly string[] {
  const meetDay = style === 'powerlifting' ? powerlifting?.meet?.dateUtc.slice(0, 10) : undefined;
  const days = [-DAYS_OF_REST_BEFORE, -1, DAYS_OF_REST_AFTER];
  return meetDay ? days.map((away) => shiftDate(meetDay, away)) : [];
}

/** Whether a date is that of the meet, or so near to it that lifting would only tire. */
export function isAroundMeet(date: string, profile: Competitor): boolean {
  const days = daysToMeet(date, profile);
  return days !== undefined && -DAYS_OF_REST_AFTER <= days && days <= DAYS_OF_REST_BEFORE;
}
