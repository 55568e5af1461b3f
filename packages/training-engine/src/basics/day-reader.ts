import { dayOrUtcDay, wallClockMs } from '@velmo/contracts';
import { DAY_MS } from './numbers';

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
