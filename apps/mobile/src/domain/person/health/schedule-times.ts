import { shiftDate } from '@velmo/contracts';
import { clockMinutes, clockText, MINUTES_PER_DAY } from '../../basics/clock/clock-minutes';

// Days such as "2027-02-08" and times such as "18:05", as a schedule keeps them and its owner types them.

/** A real day of the calendar: there is no 30 February. */
export const validDate = (day: string): boolean =>
  /^\d{4}-\d\d-\d\d$/.test(day) && !Number.isNaN(Date.parse(day)) && shiftDate(day, 0) === day;

export const validTime = (time: string): boolean => /^([01]\d|2[0-3]):[0-5]\d$/.test(time);

/** The day so many days later. What is no day yet gives way to the fallback. */
export function addDays(day: string, days: number, fallback: string): string {
  const base = validDate(day) ? day : fallback;
  return validDate(base) ? shiftDate(base, days) : base;
}

/** The time so many minutes later, past midnight too. What is no time yet gives way to the fallback. */
export const addMinutes = (time: string, minutes: number, fallback = '00:00'): string =>
  clockText(ofDay(clockMinutes(validTime(time) ? time : fallback) + minutes));

/** How long it is from one time of day to the next time that it is the other. */
export const minutesAfter = (from: string, to: string): number =>
  ofDay(clockMinutes(to) - clockMinutes(from));

const ofDay = (minutes: number): number => ((minutes % MINUTES_PER_DAY) + MINUTES_PER_DAY) % MINUTES_PER_DAY;
