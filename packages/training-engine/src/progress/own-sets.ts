import type { SetEvent } from '@velmo/contracts';
import { remembered } from '../basics/remembered';
import { eventsOfUser, performedSets, setsSince } from '../set-log/performed-sets';

/** A user's part of the log, or all of it without a user: the very same list for the same log. */
export const ownEvents = (events: readonly SetEvent[], userId: string | undefined): readonly SetEvent[] =>
  userId ? eventsOf(events, userId, events.length) : events;

/**
 * What a user has done as of `now`, in order of time. It is the very same list until something changes, so that what
 * is made of it can be kept.
 */
export const ownSets = (
  events: readonly SetEvent[],
  userId: string | undefined,
  now: string,
): readonly SetEvent[] => performedSets(ownEvents(events, userId), now);

/** Those done from one moment to another, both included, of sets in order of time. */
export function setsWithin(sets: readonly SetEvent[], fromMs: number, toMs: number): readonly SetEvent[] {
  const since = setsSince(sets, fromMs);
  return since.slice(0, since.length - setsSince(since, toMs + 1).length);
}

/** With the length of the log, since one that has grown in place is another. */
const eventsOf = remembered((events: readonly SetEvent[], userId: string, _count: number) =>
  eventsOfUser(events, userId),
);
