import { wallClockMs } from '@velmo/contracts';

/** When a meal logged for `day` was eaten, as far as is known: now for today, else that day's noon. */
export function logTime(day: string, today: string, now: string, timezone?: string): string {
  if (day === today) return now;
  return timezone ? zonedNoonIso(day, timezone) : utcNoon(day);
}

/** The instant of 12:00 local time; 12:00 UTC where the zone isn't known. */
export function zonedNoonIso(day: string, timezone: string): string {
  const noonMs = Date.parse(utcNoon(day));
  const guess = noonAtOffsetOf(noonMs);
  // Where the clocks change between the two instants, only the second offset is that of noon.
  const noon = guess === undefined ? undefined : noonAtOffsetOf(guess);
  return noon === undefined ? utcNoon(day) : new Date(noon).toISOString();

  function noonAtOffsetOf(instantMs: number): number | undefined {
    const wallMs = wallClockMs(timezone, instantMs);
    return wallMs === undefined ? undefined : noonMs - (wallMs - instantMs);
  }
}

const utcNoon = (day: string) => `${day}T12:00:00.000Z`;
