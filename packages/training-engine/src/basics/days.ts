import { dayInZone } from '@velmo/contracts';

const weekdayFormats = new Map<string, Intl.DateTimeFormat>();

/** The user's calendar day of an instant: the one rule for the day on which something happened. */
export function trainingLocalDay(instant: string, timezone: string): string {
  const day = dayInZone(timezone, Date.parse(instant));
  if (day === undefined) throw new RangeError(`No day for ${instant} in ${timezone}`);
  return day;
}

/** As `trainingLocalDay`; in a zone that this device doesn't know it is the day in the text itself. */
export const dayOrUtcDay = (instant: string, timezone: string): string =>
  dayInZone(timezone, Date.parse(instant)) ?? instant.slice(0, 10);

/** The Monday that begins a day's week. */
export function mondayOf(day: string): string {
  const noon = new Date(`${day}T12:00:00Z`);
  noon.setUTCDate(noon.getUTCDate() - ((noon.getUTCDay() + 6) % 7));
  return noon.toISOString().slice(0, 10);
}

/**
 * Writes the short English weekday ("Sun" … "Sat") of an instant in a zone, or in the device's own zone.
 * Throws for a zone that the platform doesn't know.
 */
export function weekdayFormat(timezone?: string): Intl.DateTimeFormat {
  if (timezone === undefined) return newWeekdayFormat();
  const known = weekdayFormats.get(timezone);
  if (known) return known;
  const format = newWeekdayFormat(timezone);
  weekdayFormats.set(timezone, format);
  return format;
}

const newWeekdayFormat = (timeZone?: string): Intl.DateTimeFormat =>
  new Intl.DateTimeFormat('en-US', { weekday: 'short', ...(timeZone !== undefined && { timeZone }) });
