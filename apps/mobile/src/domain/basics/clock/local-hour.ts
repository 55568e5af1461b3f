import { wallClockMs } from '@velmo/contracts';

/** The hour, 0 to 23, that a zone's clocks show at an instant; where that can't be told, what this phone's show. */
export function localHour(instant: string, timezone: string): number {
  const instantMs = Date.parse(instant);
  const clockMs = wallClockMs(timezone, instantMs);
  if (clockMs !== undefined) return new Date(clockMs).getUTCHours();
  return (Number.isNaN(instantMs) ? new Date() : new Date(instantMs)).getHours();
}
