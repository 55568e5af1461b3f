import { canonicalJson, localeOrder, remembered, type SetEvent } from '@velmo/contracts';
import { sameStart } from '../basics/same-start';
import { withCountedLoad } from './counted-load';
import { withoutMistypedLoads } from './mistyped-loads';

/** What a log comes to, and the span of time in which it comes to just that. */
type Fold = {
  readonly events: readonly SetEvent[];
  /** As they were written down. */
  readonly sets: readonly SetEvent[];
  /** As they count. */
  readonly counted: readonly SetEvent[];
  /** How long the log was; one that has grown in place is another log. */
  readonly count: number;
  readonly fromMs: number;
  readonly untilMs: number;
  readonly ids: Set<string>;
  /** Whether a set was there in more than one revision. */
  readonly hasRevisions: boolean;
};

const NOTHING: Fold = {
  events: [],
  sets: [],
  counted: [],
  count: 0,
  fromMs: Number.NEGATIVE_INFINITY,
  untilMs: Number.POSITIVE_INFINITY,
  ids: new Set(),
  hasRevisions: false,
};

/** The app asks about the same log many times, each time a moment later. */
const folds = new WeakMap<readonly SetEvent[], Fold>();
/** The longest of late. Most often the next one is the same with a set more, or a new version of one. */
let last = NOTHING;

/**
 * The sets performed as of `now`, by time and then id. Of each set its newest revision counts; deleted and planned sets are
 * left out, and a load that was mistyped is unknown. It is the very same list until something changes, so that what is made
 * of it can be kept.
 */
export const performedSets = (events: readonly SetEvent[], now: string): readonly SetEvent[] =>
  foldOf(events, now).counted;

/**
 * The same as they were written down, to be shown and taken elsewhere. The same records give the same answer in whatever
 * order they come.
 */
export const latestSetEvents = (events: readonly SetEvent[], now: string): SetEvent[] => [
  ...foldOf(events, now).sets,
];

function foldOf(events: readonly SetEvent[], now: string): Fold {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) return NOTHING;
  const known = folds.get(events);
  if (known?.count === events.length && holdsAt(known, nowMs)) return known;
  const made = fold(events, nowMs);
  folds.set(events, made);
  // Some rules are handed what was folded already, and fold it again.
  for (const sets of [made.sets, made.counted])
    folds.set(sets, { ...made, events: sets, count: sets.length });
  if (2 * made.count >= last.count) last = made;
  return made;
}

const holdsAt = ({ fromMs, untilMs }: Fold, nowMs: number): boolean => fromMs <= nowMs && nowMs < untilMs;

/**
 * The user's part of a log: the very same list where all of it is theirs, and the same one each time where a phone has
 * sets of others too.
 */
export const eventsOfUser = (events: readonly SetEvent[], userId: string): readonly SetEvent[] =>
  ownEvents(events, userId, events.length);

const ownEvents = remembered(
  (events: readonly SetEvent[], userId: string, _count: number): readonly SetEvent[] => {
    // Years of sets are looked through with each new one, and a phone does that quickest in this way.
    let own = 0;
    while (events[own]?.userId === userId) own += 1;
    return own === events.length ? events : events.filter((each) => each.userId === userId);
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

/** Goes on from the last log as far as both are the same: only what follows is read. */
function fold(events: readonly SetEvent[], nowMs: number): Fold {
  const canTell = !last.hasRevisions && last.events.length === last.count && holdsAt(last, nowMs);
  const same = canTell ? sameStart(last.events, events) : 0;
  const [known, start] = 2 * same >= last.count ? [last, same] : [NOTHING, 0];
  const gone = known.events.slice(start);
  const added = events.slice(start);
  // They go over to this log: nobody goes on from the one before.
  const ids = start > 0 ? known.ids : new Set<string>();
  for (const { id } of gone) ids.delete(id);
  for (const { id } of added) ids.add(id);
  const hasRevisions = ids.size < events.length;
  const span = spanAround(nowMs, known);
  const sets = hasRevisions
    ? withSets([], newestRevisions(events, span), span)
    : withSets(without(known.sets, gone), added, span);
  return {
    events,
    sets,
    counted: withoutMistypedLoads(sets),
    count: events.length,
    ids,
    hasRevisions,
    ...span.ends(),
  };
}

type Span = ReturnType<typeof spanAround>;

/** Tells what is past, and notes the moments at which the answer changes. */
function spanAround(nowMs: number, { fromMs, untilMs }: Pick<Fold, 'fromMs' | 'untilMs'>) {
  let [from, until] = [fromMs, untilMs];
  return {
    /** A time that can't be read is never past. */
    isPast(ms: number): boolean {
      if (ms > nowMs) {
        if (ms < until) until = ms;
        return false;
      }
      if (ms > from) from = ms;
      return ms <= nowMs;
    },
    ends: () => ({ fromMs: from, untilMs: until }),
  };
}

function without(sets: readonly SetEvent[], gone: readonly SetEvent[]): SetEvent[] {
  // The phone's engine copies a list five times faster this way than by spreading it.
  if (gone.length === 0) return sets.concat();
  const ids = new Set(gone.map(({ id }) => id));
  const firstMs = gone.reduce((ms, { occurredAtUtc }) => Math.min(ms, Date.parse(occurredAtUtc)), Infinity);
  const start = countBefore(sets, firstMs);
  return sets.slice(0, start).concat(sets.slice(start).filter(({ id }) => !ids.has(id)));
}

type Timed = { readonly set: SetEvent; readonly ms: number };

/** Adds what was done of a log to a list that is in order. A log is written in order, but for a few sets that came late. */
function withSets(sets: SetEvent[], events: readonly SetEvent[], { isPast }: Span): readonly SetEvent[] {
  const late: Timed[] = [];
  const counted = withCountedLoad;
  const end = sets.at(-1);
  let newest = end && timed(end);
  for (const event of events) {
    const { occurredAtUtc, recordedAtUtc } = event;
    const ms = Date.parse(occurredAtUtc);
    // Most sets are recorded as they are done.
    const isRecorded = isPast(recordedAtUtc === occurredAtUtc ? ms : Date.parse(recordedAtUtc));
    if (!isRecorded || event.deletedAtUtc || event.completion === 'planned' || !isPast(ms)) continue;
    const done = { set: counted(event), ms };
    if (newest && isBefore(done, newest)) late.push(done);
    else {
      newest = done;
      sets.push(done.set);
    }
  }
  return late.length === 0 ? sets : merged(sets, late.sort(byTime));
}

/** Goes back from the end only as far as something came late. */
function merged(sets: readonly SetEvent[], late: readonly Timed[]): readonly SetEvent[] {
  const fromEnd: SetEvent[] = [];
  let place = sets.length;
  for (const other of late.slice().reverse()) {
    for (let set = sets[place - 1]; set && isBefore(other, timed(set)); set = sets[place - 1]) {
      fromEnd.push(set);
      place -= 1;
    }
    fromEnd.push(other.set);
  }
  return sets.slice(0, place).concat(fromEnd.reverse());
}

const timed = (set: SetEvent): Timed => ({ set, ms: Date.parse(set.occurredAtUtc) });

const byTime = (a: Timed, b: Timed): number => a.ms - b.ms || localeOrder(a.set.id, b.set.id);

const isBefore = (a: Timed, b: Timed): boolean => a.ms < b.ms || (a.ms === b.ms && byTime(a, b) < 0);

/** Of each set the one that counts, of those that were recorded by then. */
function newestRevisions(events: readonly SetEvent[], { isPast }: Span): readonly SetEvent[] {
  const chosen = new Map<string, SetEvent>();
  for (const event of events) {
    if (!isPast(Date.parse(event.recordedAtUtc))) continue;
    const rival = chosen.get(event.id);
    if (!rival || isNewer(event, rival)) chosen.set(event.id, event);
  }
  return [...chosen.values()];
}

/** Two devices can write the same revision; then the later one counts, and of twins the greater text. */
function isNewer(event: SetEvent, rival: SetEvent): boolean {
  if (event.revision !== rival.revision) return event.revision > rival.revision;
  const laterMs = Date.parse(event.recordedAtUtc) - Date.parse(rival.recordedAtUtc);
  return laterMs === 0 ? canonicalJson(event) > canonicalJson(rival) : laterMs > 0;
}
