import type { SetEvent } from '@velmo/contracts';

/** A record of the log with its moments, which are costly to read; NaN for what is no date. */
export type LogEntry = {
  readonly event: SetEvent;
  readonly occurredMs: number;
  readonly recordedMs: number;
};

type ReadLog = {
  readonly entries: readonly LogEntry[];
  /** Whether a set is there in more than one revision. */
  readonly hasRevisions: boolean;
  /** Where each set stands, by its id. Sets that have left the log may still be among them. */
  readonly places: Map<string, number>;
};

const nothingRead = (): ReadLog => ({ entries: [], hasRevisions: false, places: new Map() });

/** The log read last. Most of the next one is the same, and isn't read again. */
let last = nothingRead();

export function readLog(events: readonly SetEvent[]): Omit<ReadLog, 'places'> {
  const isOfUse = !last.hasRevisions && last.places.size <= 2 * events.length;
  const { entries: known, places } = isOfUse ? last : nothingRead();
  let hasRevisions = false;
  const entries = events.map((event, place) => {
    const entry = known[place];
    if (entry?.event === event) return entry;
    const other = places.get(event.id);
    if (other !== undefined && other !== place && events[other]?.id === event.id) hasRevisions = true;
    places.set(event.id, place);
    return readEntry(event);
  });
  last = { entries, hasRevisions, places };
  return last;
}

function readEntry(event: SetEvent): LogEntry {
  const { occurredAtUtc, recordedAtUtc } = event;
  const occurredMs = Date.parse(occurredAtUtc);
  // Most sets are recorded as they are done.
  const recordedMs = recordedAtUtc === occurredAtUtc ? occurredMs : Date.parse(recordedAtUtc);
  return { event, occurredMs, recordedMs };
}
