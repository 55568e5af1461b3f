import { canonicalJson, localeOrder, type SetEvent } from '@velmo/contracts';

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

/** The user's part of a log; the very same list where all of it is theirs. */
export function eventsOfUser(events: readonly SetEvent[], userId: string): readonly SetEvent[] {
  const isOwn = (event: SetEvent) => event.userId === userId;
  return events.every(isOwn) ? events : events.filter(isOwn);
}

/** Those done from a moment on, of sets in order of time. */
export function setsSince(sets: readonly SetEvent[], sinceMs: number): readonly SetEvent[] {
  let start = 0;
  let end = sets.length;
  while (start < end) {
    const middle = (start + end) >> 1;
    if (Date.parse(sets[middle]?.occurredAtUtc ?? '') < sinceMs) start = middle + 1;
    else end = middle;
  }
  return sets.slice(start);
}

function fold(events: readonly SetEvent[], nowMs: number): Fold {
  let fromMs = Number.NEGATIVE_INFINITY;
  let untilMs = Number.POSITIVE_INFINITY;
  /** Notes the moments at which the answer changes. A time that can't be read is never past. */
  const isPast = (ms: number): boolean => {
    if (ms > nowMs) untilMs = Math.min(untilMs, ms);
    else if (ms > fromMs) fromMs = ms;
    return ms <= nowMs;
  };

  const chosen = new Map<string, { readonly event: SetEvent; readonly occurredMs: number }>();
  for (const event of events) {
    const occurredMs = Date.parse(event.occurredAtUtc);
    // Most sets are recorded as they are done, and a date is costly to read.
    const isRecordedThen = event.recordedAtUtc === event.occurredAtUtc;
    if (!isPast(isRecordedThen ? occurredMs : Date.parse(event.recordedAtUtc))) continue;
    const rival = chosen.get(event.id);
    if (!rival || isNewer(event, rival.event)) chosen.set(event.id, { event, occurredMs });
  }
  const sets = [...chosen.values()]
    .filter(({ event, occurredMs }) => isPerformed(event) && isPast(occurredMs))
    .sort((a, b) => a.occurredMs - b.occurredMs || localeOrder(a.event.id, b.event.id))
    .map(({ event }) => event);
  return { sets, count: events.length, fromMs, untilMs };
}

const isPerformed = (event: SetEvent): boolean => !event.deletedAtUtc && event.completion !== 'planned';

/** Two devices can write the same revision; then the later one counts, and of twins the greater text. */
function isNewer(event: SetEvent, rival: SetEvent): boolean {
  if (event.revision !== rival.revision) return event.revision > rival.revision;
  const laterMs = Date.parse(event.recordedAtUtc) - Date.parse(rival.recordedAtUtc);
  return laterMs === 0 ? canonicalJson(event) > canonicalJson(rival) : laterMs > 0;
}
