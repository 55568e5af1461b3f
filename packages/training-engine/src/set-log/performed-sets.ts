import { canonicalJson, localeOrder, type SetEvent } from '@velmo/contracts';
import { remembered } from '../basics/remembered';
import { sameStart } from '../basics/same-start';
import { type LogEntry, type ReadLog, readEntry, readLog } from './log-entries';

/** What a log comes to, and the span of time in which it comes to just that. */
type Fold = Pick<ReadLog, 'hasRevisions' | 'places'> & {
  readonly events: readonly SetEvent[];
  readonly sets: readonly SetEvent[];
  /** How long the log was; one that has grown in place is another log. */
  readonly count: number;
  readonly fromMs: number;
  readonly untilMs: number;
};

/** So many sets at the end of a log may differ from those of the last one, before it is folded as a whole. */
const MOST_CHANGED = 100;

/** The app asks about the same log many times, each time a moment later. */
const folds = new WeakMap<readonly SetEvent[], Fold>();
/** The longest of late. Most often the next one is the same with a set more, or a new version of one. */
let last: Fold | undefined;

/** As `latestSetEvents`, but the very same list until something changes, so that what is made of it can be kept. */
export function performedSets(events: readonly SetEvent[], now: string): readonly SetEvent[] {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) return [];
  const known = folds.get(events);
  if (known?.count === events.length && known.fromMs <= nowMs && nowMs < known.untilMs) return known.sets;
  const made = (last && continued(last, events, nowMs)) ?? fold(events, nowMs);
  folds.set(events, made);
  // Some rules are handed what was folded already, and fold it again.
  folds.set(made.sets, { ...made, events: made.sets, count: made.sets.length });
  if (!last || 2 * made.count >= last.count) last = made;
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
  const { entries, hasRevisions, places } = readLog(events);
  const span = spanAround(nowMs);
  const newest = hasRevisions
    ? newestRevisions(entries.filter(({ recordedMs }) => span.isPast(recordedMs)))
    : entries;
  const sets = inOrder(newest.filter(span.isPerformed)).map(({ counted }) => counted);
  return { events, sets, count: events.length, hasRevisions, places, ...span.ends() };
}

/** The same from what the log came to before its end changed; undefined where that can't tell. */
function continued(known: Fold, events: readonly SetEvent[], nowMs: number): Fold | undefined {
  const { events: before, places } = known;
  const holds = !known.hasRevisions && known.fromMs <= nowMs && nowMs < known.untilMs;
  if (!holds || before.length !== known.count || events.length < before.length - MOST_CHANGED)
    return undefined;
  const start = sameStart(before, events);
  if (Math.max(before.length, events.length) - start > MOST_CHANGED) return undefined;
  const gone = new Set(before.slice(start).map(({ id }) => id));
  const added = events.slice(start).map(readEntry);
  const ids = new Set(added.map(({ event }) => event.id));
  const isNew = (id: string) => gone.has(id) || !places.has(id);
  if (ids.size < added.length || ![...ids].every(isNew)) return undefined;

  const span = spanAround(nowMs, known);
  const sets = known.sets.concat();
  for (let place = sets.length - 1, left = gone.size; place >= 0 && left > 0; place--) {
    if (!gone.has(sets[place]?.id ?? '')) continue;
    sets.splice(place, 1);
    left -= 1;
  }
  for (const entry of added.filter(span.isPerformed)) {
    let place = sets.length;
    while (place > 0 && isBefore(entry, timed(sets[place - 1] as SetEvent))) place -= 1;
    sets.splice(place, 0, entry.counted);
  }
  for (const [place, { event }] of added.entries()) places.set(event.id, start + place);
  return { events, sets, count: events.length, hasRevisions: false, places, ...span.ends() };
}

/** Tells what is past, and notes the moments at which the answer changes. */
function spanAround(
  nowMs: number,
  { fromMs, untilMs }: Pick<Fold, 'fromMs' | 'untilMs'> = {
    fromMs: Number.NEGATIVE_INFINITY,
    untilMs: Number.POSITIVE_INFINITY,
  },
) {
  let [from, until] = [fromMs, untilMs];
  /** A time that can't be read is never past. */
  const isPast = (ms: number): boolean => {
    if (ms > nowMs) {
      if (ms < until) until = ms;
      return false;
    }
    if (ms > from) from = ms;
    return ms <= nowMs;
  };
  return {
    isPast,
    isPerformed: ({ event, recordedMs, occurredMs }: LogEntry): boolean =>
      isPast(recordedMs) && isPerformed(event) && isPast(occurredMs),
    ends: () => ({ fromMs: from, untilMs: until }),
  };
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

type Timed = Pick<LogEntry, 'event' | 'occurredMs'>;

const timed = (event: SetEvent): Timed => ({ event, occurredMs: Date.parse(event.occurredAtUtc) });

const isBefore = (a: Timed, b: Timed): boolean =>
  a.occurredMs === b.occurredMs ? localeOrder(a.event.id, b.event.id) < 0 : a.occurredMs < b.occurredMs;

const byTime = (a: LogEntry, b: LogEntry): number =>
  a.occurredMs - b.occurredMs || localeOrder(a.event.id, b.event.id);

const isPerformed = (event: SetEvent): boolean => !event.deletedAtUtc && event.completion !== 'planned';

/** Two devices can write the same revision; then the later one counts, and of twins the greater text. */
function isNewer({ event, recordedMs }: LogEntry, { event: rival, recordedMs: rivalMs }: LogEntry): boolean {
  if (event.revision !== rival.revision) return event.revision > rival.revision;
  return recordedMs === rivalMs ? canonicalJson(event) > canonicalJson(rival) : recordedMs > rivalMs;
}
