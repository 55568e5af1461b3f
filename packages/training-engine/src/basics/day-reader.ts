import { dayOrUtcDay, wallClockMs } from '@velmo/contracts';
import { DAY_MS, HOUR_MS } from './numbers';

type DayReader = (instantMs: number) => string;

/** No zone has set its clocks there and back within so short a time: Ramadan is longer. */
const SPAN_MS = 28 * DAY_MS;

const readers = new Map<string, DayReader>();

/**
 * Tells the days of a long history, as `dayOrUtcDay` does. That asks the phone's calendar about each moment, which is
 * slow; this one asks once for four weeks, and about moments only where the clocks have changed.
 */
export function dayReader(timezone: string): DayReader {
  const known = readers.get(timezone);
  if (known) return known;
  const reader = newReader(timezone);
  readers.set(timezone, reader);
  return reader;
}

/** Then the last of those who train at night have gone to bed, and the first of the others aren't up yet. */
const NIGHT_MS = 4 * HOUR_MS;

/**
 * Tells the day that a moment belongs to for training. The hours after midnight are still the evening before: who begins
 * then, as many do in Ramadan, has the next day's workout ahead.
 */
export function trainingDayReader(timezone: string): DayReader {
  const dayOf = dayReader(timezone);
  return (instantMs) => dayOf(instantMs - NIGHT_MS);
}

export const trainingDay = (instant: string, timezone: string): string =>
  trainingDayReader(timezone)(Date.parse(instant));

function newReader(timezone: string): DayReader {
  /** How far the zone is ahead of UTC as each span begins; NaN, which equals nothing, for one that isn't known. */
  const offsets = new Map<number, number>();
  const offsetAt = (span: number): number => {
    const offset =
      offsets.get(span) ?? (wallClockMs(timezone, span * SPAN_MS) ?? Number.NaN) - span * SPAN_MS;
    offsets.set(span, offset);
    return offset;
  };
  return (instantMs) => {
    const span = Math.floor(instantMs / SPAN_MS);
    const offset = offsetAt(span);
    if (offset !== offsetAt(span + 1)) return dayOrUtcDay(instantMs, timezone);
    return new Date(instantMs + offset).toISOString().slice(0, 10);
  };
}
