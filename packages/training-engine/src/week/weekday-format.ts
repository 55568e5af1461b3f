const formats = new Map<string, Intl.DateTimeFormat>();

/**
 * Writes the short English weekday ("Sun" … "Sat") of an instant in a zone, or in the device's own zone.
 * Throws for a zone that the platform doesn't know.
 */
export function weekdayFormat(timezone?: string): Intl.DateTimeFormat {
  if (timezone === undefined) return makeFormat();
  const known = formats.get(timezone);
  if (known) return known;
  const format = makeFormat(timezone);
  formats.set(timezone, format);
  return format;
}

const makeFormat = (timeZone?: string): Intl.DateTimeFormat =>
  new Intl.DateTimeFormat('en-US', { weekday: 'short', ...(timeZone !== undefined && { timeZone }) });
