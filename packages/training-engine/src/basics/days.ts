import { dayInZone } from '@velmo/contracts';

/** The user's calendar day of an instant: the one rule for the day on which something happened. */
export function trainingLocalDay(instant: string, timezone: string): string {
  const day = dayInZone(timezone, Date.parse(instant));
  if (day === undefined) throw new RangeError(`No day for ${instant} in ${timezone}`);
  return day;
}

/** The Monday that begins a day's week. */
export function mondayOf(day: string): string {
  const noon = new Date(`${day}T12:00:00Z`);
  noon.setUTCDate(noon.getUTCDate() - ((noon.getUTCDay() + 6) % 7));
  return noon.toISOString().slice(0, 10);
}
