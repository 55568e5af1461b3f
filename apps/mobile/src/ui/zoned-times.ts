import { dayOrUtcDay, shiftDate, wallClockMs } from '@velmo/contracts';
import { type Instant, knownZone, utcInstant } from './dates';

/** The clock times that are offered for a planned workout with friends. */
export const INVITE_TIMES = Object.freeze([
  '07:00',
  '09:00',
  '12:00',
  '16:00',
  '18:00',
  '19:00',
  '20:00',
  '21:00',
  '22:00',
] as const);

export type InviteMoment = 'now' | 'today' | 'tomorrow';

/** When an invite is for, as an ISO text. Nothing when it is for right away, or when its time has passed. */
export function plannedInviteAt(
  moment: InviteMoment,
  clock: string,
  timeZone: string,
  now: Instant = Date.now(),
): string | undefined {
  if (moment === 'now') return undefined;
  const today = zonedDay(now, timeZone);
  const planned = zonedTimeToIso(moment === 'today' ? today : shiftDate(today, 1), clock, timeZone);
  return Date.parse(planned) > new Date(now).getTime() ? planned : undefined;
}

/** The instant at which the clocks of a zone show a day and a time. */
export function zonedTimeToIso(day: string, clock: string, timeZone: string): string {
  const asUtc = utcInstant(day, clock);
  if (asUtc === undefined) throw new Error('Invalid local time');
  const zone = knownZone(timeZone);
  // The clocks may change between the first guess and the answer: the guess tells which offset holds.
  const guess = asUtc - offsetMs(zone, asUtc);
  return new Date(asUtc - offsetMs(zone, guess)).toISOString();
}

/** The calendar day that a zone has at an instant. */
export function zonedDay(instant: Instant, timeZone: string): string {
  return dayOrUtcDay(instant, timeZone);
}

/** How far a zone's clocks are ahead of UTC. */
function offsetMs(zone: string, instant: number): number {
  return (wallClockMs(zone, instant) ?? instant) - instant;
}
