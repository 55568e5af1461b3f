import { DAY_MS } from './numbers';

/** The day on which something happened counts on the user's own calendar. */
export { dayOrUtcDay, localDay as trainingLocalDay } from '@velmo/contracts';

const weekdayFormats = new Map<string, Intl.DateTimeFormat>();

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

/** From one instant to another, with the part of a day that is left over. */
export const daysPassed = (from: string, to: string): number => (Date.parse(to) - Date.parse(from)) / DAY_MS;
