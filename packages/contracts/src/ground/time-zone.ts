const formatters = new Map<string, Intl.DateTimeFormat>();

/** Whether this device's calendar knows the zone, such as "Africa/Cairo". */
export const isTimeZone = (timezone: string): boolean => formatterOf(timezone) !== undefined;

/**
 * The wall clock of a zone at an instant, to the minute, written as the milliseconds at which UTC shows the
 * same date and time: a `Date` made from it gives the local day and hour through its UTC readers. Undefined
 * when the zone isn't known here or the instant isn't one.
 */
export function wallClockMs(timezone: string, instantMs: number): number | undefined {
  const formatter = formatterOf(timezone);
  if (!formatter || Number.isNaN(instantMs)) return undefined;
  const parts = formatter.formatToParts(instantMs);
  const read = (type: Intl.DateTimeFormatPartTypes) =>
    Number(parts.find((part) => part.type === type)?.value);
  // Some engines write midnight as hour 24 of the day that begins.
  return Date.UTC(read('year'), read('month') - 1, read('day'), read('hour') % 24, read('minute'));
}

/** Days of a zone begin, and its clocks change, on a quarter of an hour: a history asks about few of them. */
const MS_PER_QUARTER = 15 * 60_000;
const MAX_DAYS = 20_000;
/** By zone and quarter. */
const days = new Map<string, Map<number, string>>();

/** The calendar day of an instant in a zone, such as "2026-03-01"; undefined where `wallClockMs` is. */
export function dayInZone(timezone: string, instantMs: number): string | undefined {
  const quarter = Math.floor(instantMs / MS_PER_QUARTER);
  const known = days.get(timezone);
  const remembered = known?.get(quarter);
  if (remembered !== undefined) return remembered;
  const clockMs = wallClockMs(timezone, instantMs);
  if (clockMs === undefined) return undefined;
  const day = new Date(clockMs).toISOString().slice(0, 10);
  if (known && known.size < MAX_DAYS) known.set(quarter, day);
  else days.set(timezone, new Map([[quarter, day]]));
  return day;
}

/** Kept for each zone, since making one costs a phone more than a hundred readings. */
function formatterOf(timezone: string): Intl.DateTimeFormat | undefined {
  const known = formatters.get(timezone);
  if (known) return known;
  try {
    const formatter = new Intl.DateTimeFormat('en-US', {
      timeZone: timezone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
    });
    formatters.set(timezone, formatter);
    return formatter;
  } catch {
    // The only way to learn that a zone is unknown.
    return undefined;
  }
}
