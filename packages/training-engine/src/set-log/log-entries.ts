import type { SetEvent } from '@velmo/contracts';
import { withCountedLoad } from './counted-load';

/** A record of the log with its moments, which are costly to read; NaN for what is no date. */
export type LogEntry = {
  readonly event: SetEvent;
  /** The same with its load as it counts. */
  readonly counted: SetEvent;
  readonly occurredMs: number;
  readonly recordedMs: number;
};

export type ReadLog = {
  readonly entries: readonly LogEntry[];
  /** Whether a set is there in more than one revision. */
  readonly hasRevisions: boolean;
  /** Where each set stands, by its id. Sets that have left the log may still be among them. */
  readonly places: Map<string, number>;
};

const nothingRead = (): ReadLog => ({ entries: [], hasRevisions: false, places: new Map() });

/** The log read last. Most of the next one is the same, and isn't read again. */
let last = nothingRead();

export function readLog(events: readonly SetEvent[]): ReadLog {
  // Some rules ask about the last weeks alone. These don't take the whole log's place; an empty one does, since it is new.
  const isPart = events.length > 0 && 2 * events.length < last.entries.length;
  if (isPart) return readFrom(events, nothingRead());
  const isOfUse = !last.hasRevisions && last.places.size <= 2 * events.length;
  last = readFrom(events, isOfUse ? last : nothingRead());
  return last;
}

function readFrom(events: readonly SetEvent[], { entries: known, places }: ReadLog): ReadLog {
  let hasRevisions = false;
  const entries = events.map((event, place) => {
    const entry = known[place];
    if (entry?.event === event) return entry;
    const other = places.get(event.id);
    if (other !== undefined && other !== place && events[other]?.id === event.id) hasRevisions = true;
    places.set(event.id, place);
    return readEntry(event);
  });
  return { entries, hasRevisions, places };
}

export function readEntry(event: SetEvent): LogEntry {
  const { occurredAtUtc, recordedAtUtc } = event;
  const occurredMs = Date.parse(occurredAtUtc);
  // Most sets are recorded as they are done.
  const recordedMs = recordedAtUtc === occurredAtUtc ? occurredMs : Date.parse(recordedAtUtc);
  return { event, counted: withCountedLoad(event), occurredMs, recordedMs };
}
