import { dayOrUtcDay, daysBetween, shiftDate } from '@velmo/contracts';
import type { PlanDecision } from '@velmo/training-engine';

/** How far a meet may lie ahead. */
export const MOST_MEET_WEEKS = 30;

/** The weeks from a moment to the day of a meet, begun ones included; 0 on the day itself, and after it. */
export const weeksToMeet = (dateUtc: string, now: string, timezone: string): number =>
  Math.max(0, Math.ceil(daysBetween(dayOrUtcDay(now, timezone), dateUtc.slice(0, 10)) / 7));

/** Noon of the day that lies so many weeks ahead, where the user is. */
export const meetDateIn = (weeks: number, now: string, timezone: string): string =>
  `${shiftDate(dayOrUtcDay(now, timezone), weeks * 7)}T12:00:00.000Z`;

/** Nobody is called to train on the day for which they trained. */
export const isMeetDay = (decision: PlanDecision): boolean =>
  decision.kind === 'workout' && decision.reasons.some(({ code }) => code === 'PL_MEET_DAY');
