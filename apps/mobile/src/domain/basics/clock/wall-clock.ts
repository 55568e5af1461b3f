import { dayOrUtcDay, MS_PER_DAY, MS_PER_MINUTE, shiftDate, wallClockMs } from '@velmo/contracts';

/** What the clocks of a zone show at an instant. */
export type WallClock = {
  readonly day: string;
  /** "09:05". */
  readonly hhmm: string;
  /** How far they are ahead of UTC. */
  readonly offsetMs: number;
};

/** A zone that this phone doesn't know has the clocks of UTC; without one it is the phone's own. */
export function wall(instantMs: number, timezone?: string): WallClock {
  const offsetMs = offsetAt(instantMs, timezone);
  const text = new Date(instantMs + offsetMs).toISOString();
  return { day: text.slice(0, 10), hhmm: text.slice(11, 16), offsetMs };
}

function offsetAt(instantMs: number, timezone: string | undefined): number {
  if (!timezone) return -new Date(instantMs).getTimezoneOffset() * MS_PER_MINUTE;
  const minuteMs = Math.floor(instantMs / MS_PER_MINUTE) * MS_PER_MINUTE;
  return (wallClockMs(timezone, instantMs) ?? minuteMs) - minuteMs;
}

/** The moment at which a clock of the user's shows a time on a day. */
export type LocalTime = (day: string, time: string) => string;

/** A time of few notices, asked for again and again. */
const MOST_REMEMBERED = 5000;
const remembered = new Map<string, string>();

/**
 * The instant at which the clocks of a zone show a time of a day. A time that the clocks skip becomes the first one
 * after it, and of a time that they show twice it is the earlier one. Throws where the day has no such time or later.
 */
export function localTimeOn(day: string, timezone: string | undefined, clock: string): string {
  const key = `${timezone} ${day} ${clock}`;
  const known = timezone ? remembered.get(key) : undefined;
  if (known) return known;
  const instantMs = findLocalTime(day, timezone, clock);
  if (instantMs === undefined) throw new RangeError('Could not resolve reminder time');
  const instant = new Date(instantMs).toISOString();
  if (timezone) {
    if (remembered.size >= MOST_REMEMBERED) remembered.clear();
    remembered.set(key, instant);
  }
  return instant;
}

/** When the user's day ends: in the seven days before it no weekday is twice, however early they train today. */
export const endOfDay = (now: string, timezone: string): string =>
  localTimeOn(shiftDate(dayOrUtcDay(now, timezone), 1), timezone, '00:00');

/** A stretch of time without a change of the clocks; both ends belong to it. */
type Stretch = { readonly fromMs: number; readonly toMs: number; readonly offsetMs: number };

function findLocalTime(day: string, timezone: string | undefined, clock: string): number | undefined {
  const midnightMs = Date.parse(`${day}T00:00:00.000Z`);
  const [hours = Number.NaN, minutes = Number.NaN] = clock.split(':').map(Number);
  const wantedMs = midnightMs + (hours * 60 + minutes) * MS_PER_MINUTE;
  // Some engines read the 30th of February as the 2nd of March.
  if (Number.isNaN(wantedMs) || new Date(midnightMs).toISOString().slice(0, 10) !== day) return undefined;

  let later: { readonly clockMs: number; readonly instantMs: number } | undefined;
  for (const { fromMs, toMs, offsetMs } of stretchesAround(midnightMs + MS_PER_DAY / 2, timezone)) {
    const firstMs = Math.max(fromMs + offsetMs, midnightMs);
    const lastMs = Math.min(toMs + offsetMs, midnightMs + MS_PER_DAY - MS_PER_MINUTE);
    if (firstMs <= wantedMs && wantedMs <= lastMs) return wantedMs - offsetMs;
    const clockMs = Math.max(firstMs, wantedMs + MS_PER_MINUTE);
    if (clockMs <= lastMs && (!later || clockMs < later.clockMs)) {
      later = { clockMs, instantMs: clockMs - offsetMs };
    }
  }
  return later?.instantMs;
}

/** The day before an instant and the day after it, cut where the clocks change. */
function stretchesAround(noonMs: number, timezone: string | undefined): Stretch[] {
  const startMs = noonMs - MS_PER_DAY;
  const endMs = noonMs + MS_PER_DAY;
  const stretches: Stretch[] = [];
  let fromMs = startMs;
  for (const nextMs of [noonMs, endMs]) {
    const offsetMs = offsetAt(fromMs, timezone);
    if (offsetAt(nextMs, timezone) === offsetMs) continue;
    const changeMs = firstMinuteAfterChange(fromMs, nextMs, timezone);
    stretches.push({ fromMs, toMs: changeMs - MS_PER_MINUTE, offsetMs });
    fromMs = changeMs;
  }
  return [...stretches, { fromMs, toMs: endMs, offsetMs: offsetAt(fromMs, timezone) }];
}

/** Halves the time in which the clocks changed, since asking a phone for each minute would take it a second. */
function firstMinuteAfterChange(beforeMs: number, afterMs: number, timezone: string | undefined): number {
  const offsetMs = offsetAt(beforeMs, timezone);
  let before = beforeMs / MS_PER_MINUTE;
  let after = afterMs / MS_PER_MINUTE;
  while (after - before > 1) {
    const middle = Math.floor((before + after) / 2);
    if (offsetAt(middle * MS_PER_MINUTE, timezone) === offsetMs) before = middle;
    else after = middle;
  }
  return after * MS_PER_MINUTE;
}
