import { wallClockMs } from '@velmo/contracts';

/** What the clocks of a zone show at an instant. */
export type WallClock = {
  readonly day: string;
  /** "09:05". */
  readonly hhmm: string;
  /** How far they are ahead of UTC. */
  readonly offsetMs: number;
};

const MINUTE_MS = 60_000;

/** A zone that this phone doesn't know has the clocks of UTC. */
export function wall(instantMs: number, timezone: string): WallClock {
  const minuteMs = Math.floor(instantMs / MINUTE_MS) * MINUTE_MS;
  const clockMs = wallClockMs(timezone, instantMs) ?? minuteMs;
  const text = new Date(clockMs).toISOString();
  return { day: text.slice(0, 10), hhmm: text.slice(11, 16), offsetMs: clockMs - minuteMs };
}

/** The instant at which the clocks of a zone show a day and a time. */
export function localTimeUtc(day: string, hhmm: string, timezone: string): string {
  const asUtcMs = Date.parse(`${day}T${hhmm}:00.000Z`);
  // The clocks may change between the first guess and the answer: the guess tells which offset holds.
  const guessMs = asUtcMs - wall(asUtcMs, timezone).offsetMs;
  return new Date(asUtcMs - wall(guessMs, timezone).offsetMs).toISOString();
}
