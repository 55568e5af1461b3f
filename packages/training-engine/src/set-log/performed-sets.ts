import { canonicalJson, localeOrder, remembered, type SetEvent } from '@velmo/contracts';
import { type LogEntry, readLog } from './log-entries';

/** What a log comes to, and the span of time in which it comes to just that. */
type Fold = {
  readonly sets: readonly SetEvent[];
  /** How long the log was; one that has grown in place is another log. */
  readonly count: number;
  readonly fromMs: number;
  readonly untilMs: number;
};

/** The app asks about the same log many times, each time a moment later. */
const folds = new WeakMap<readonly SetEvent[], Fold>();

/** As `latestSetEvents`, but the very same list until something changes, so that what is made of it can be kept. */
export function performedSets(events: readonly SetEvent[], now: string): readonly SetEvent[] {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) return [];
  const known = folds.get(events);
  if (known?.count === events.length && known.fromMs <= nowMs && nowMs < known.untilMs) return known.sets;
  const made = fold(events, nowMs);
  folds.set(events, made);
  return made.sets;
}

/**
 * The user's part of a log: the very same list where all of it is theirs, and the same one each time where a phone has
 * sets of others too.
 */
export const eventsOfUser = (events: readonly SetEvent[], userId: string): readonly SetEvent[] =>
  ownEvents(events, userId, events.length);

const ownEvents = remembered(
  (events: readonly SetEvent[], userId: string, _count: number): readonly SetEvent[] => {
    const isOwn = (event: SetEvent) => event.userId === userId;
    return events.every(isOwn) ? events : events.filter(isOwn);
  },
);

/** Those done from a moment on, of sets in order of time. */
export const setsSince = (sets: readonly SetEvent[], sinceMs: number): readonly SetEvent[] =>
  sets.slice(countBefore(sets, sinceMs));

/** Those done from one moment to another, both included, of sets in order of time. */
export const setsBetween = (sets: readonly SetEvent[], fromMs: number, toMs: number): readonly SetEvent[] =>
  sets.slice(countBefore(sets, fromMs), countBefore(sets, toMs + 1));

function countBefore(sets: readonly SetEvent[], ms: number): number {
  let start = 0;
  let end = sets.length;
  while (start < end) {
    const middle = (start + end) >> 1;
    if (Date.parse(sets[middle]?.occurredAtUtc ?? '') < ms) start = middle + 1;
    else end = middle;
  }
  return start;
}

function fold(events: readonly SetEvent[], nowMs: number): Fold {
  let fromMs = Number.NEGATIVE_INFINITY;
  let untilMs = Number.POSITIVE_INFINITY;
  /** Notes the moments at which the answer changes. A time that can't be read is never past. */
  const isPast = (ms: number): boolean => {
    if (ms > nowMs) {
      if (ms < untilMs) untilMs = ms;
      return false;
    }
    if (ms > fromMs) fromMs = ms;
    return ms <= nowMs;
  };

  const { entries, hasRevisions } = readLog(events);
  const isRecorded = ({ recordedMs }: LogEntry) => isPast(recordedMs);
  const newest = hasRevisions ? newestRevisions(entries.filter(isRecorded)) : entries;
  const performed = newest.filter(
    (entry) => isRecorded(entry) && isPerformed(entry.event) && isPast(entry.occurredMs),
  );
  return { sets: inOrder(performed).map(({ counted }) => counted), count: events.length, fromMs, untilMs };
}

function newestRevisions(recorded: readonly LogEntry[]): readonly LogEntry[] {
  const chosen = new Map<string, LogEntry>();
  for (const entry of recorded) {
    const rival = chosen.get(entry.event.id);
    if (!rival || isNewer(entry, rival)) chosen.set(entry.event.id, entry);
  }
  return [...chosen.values()];
}

/** A log is written in order, but for a few sets that were added later: only these are sorted. */
function inOrder(entries: readonly LogEntry[]): readonly LogEntry[] {
  const late = new Set<LogEntry>();
  let last = entries[0];
  for (const entry of entries) {
    if (last && isBefore(entry, last)) late.add(entry);
    else last = entry;
  }
  if (late.size === 0) return entries;
  return merged(
    entries.filter((entry) => !late.has(entry)),
    [...late].sort(byTime),
  );
}

function merged(entries: readonly LogEntry[], late: readonly LogEntry[]): readonly LogEntry[] {
  const all: LogEntry[] = [];
  let next = 0;
  for (const entry of entries) {
    for (let other = late[next]; other && isBefore(other, entry); other = late[next]) {
      all.push(other);
      next += 1;
    }
    all.push(entry);
  }
  return all.concat(late.slice(next));
}

const isBefore = (a: LogEntry, b: LogEntry): boolean =>
  a.occurredMs === b.occurredMs ? localeOrder(a.event.id, b.event.id) < 0 : a.occurredMs < b.occurredMs;

const byTime = (a: LogEntry, b: LogEntry): number =>
  a.occurredMs - b.occurredMs || localeOrder(a.event.id, b.event.id);

const isPerformed = (event: SetEvent): boolean => !event.deletedAtUtc && event.completion !== 'planned';

/** Two devices can write the same revision; then the later one counts, and of twins the greater text. */
function isNewer({ event, recordedMs }: LogEntry, { event: rival, recordedMs: rivalMs }: LogEntry): boolean {
  if (event.revision !== rival.revision) return event.revision > rival.revision;
  return recordedMs === rivalMs ? canonicalJson(event) > canonicalJson(rival) : recordedMs > rivalMs;
}
