import { dayInZone } from './time-zone';

// A calendar day is a text such as "2026-03-01": it belongs to no zone, and texts sort as the days do.

export const MS_PER_MINUTE = 60_000;
export const MS_PER_HOUR = 60 * MS_PER_MINUTE;
export const MS_PER_DAY = 24 * MS_PER_HOUR;

/** The day of an instant in a zone, or on this device's own calendar. Throws for a zone that isn't known here. */
export function localDay(instant: string | number, timezone?: string): string {
  const instantMs = new Date(instant).getTime();
  if (timezone === undefined) {
    return dayText(instantMs - new Date(instantMs).getTimezoneOffset() * MS_PER_MINUTE);
  }
  const day = dayInZone(timezone, instantMs);
  if (day === undefined) throw new RangeError(`No day for ${instant} in ${timezone}`);
  return day;
}

/** As `localDay`; in a zone that isn't known here it is the day of UTC. */
export function dayOrUtcDay(instant: string | number, timezone: string): string {
  const instantMs = new Date(instant).getTime();
  return dayInZone(timezone, instantMs) ?? dayText(instantMs);
}

/** The day so many days after another; before it where the number is negative. */
export const shiftDate = (day: string, days: number): string => dayText(startMs(day) + days * MS_PER_DAY);

/** About the same time of a later day. Around midnight, days of 24 hours miss it where the clocks change on the way. */
export function instantInDays(now: string, days: number, timezone: string): string {
  const plainMs = Date.parse(now) + days * MS_PER_DAY;
  const meant = shiftDate(dayOrUtcDay(now, timezone), days);
  const missedBy = daysBetween(meant, dayOrUtcDay(plainMs, timezone));
  return new Date(plainMs - missedBy * MS_PER_HOUR).toISOString();
}

/** 0 is Sunday. */
export const weekdayOf = (day: string): number => new Date(startMs(day)).getUTCDay();

/** The Monday on or before a day: for what is to happen once a week, and for what is exchanged. The user's own weeks are in `weeks.ts`. */
export const mondayOf = (day: string): string => shiftDate(day, -((weekdayOf(day) + 6) % 7));

/** How many days later the second day is. */
export const daysBetween = (from: string, to: string): number => (startMs(to) - startMs(from)) / MS_PER_DAY;

/** A text without a time is read as UTC. */
const startMs = (day: string): number => Date.parse(day);

/** The rules over years of workouts ask for the same few thousand days again and again, and dates are slow to write. */
const dayTexts = new Map<number, string>();
function dayText(instantMs: number): string {
  const day = Math.floor(instantMs / MS_PER_DAY);
  const known = dayTexts.get(day);
  if (known !== undefined) return known;
  const text = new Date(instantMs).toISOString().slice(0, 10);
  dayTexts.set(day, text);
  return text;
}
