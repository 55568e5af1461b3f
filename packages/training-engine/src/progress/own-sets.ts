import type { SetEvent } from '@velmo/contracts';
import { eventsOfUser, performedSets, setsSince } from '../set-log/performed-sets';

/**
 * What a user has done as of `now`, in order of time; without a user, what everybody has. It is the very same list
 * until something changes, so that what is made of it can be kept.
 */
export function ownSets(
  events: readonly SetEvent[],
  userId: string | undefined,
  now: string,
): readonly SetEvent[] {
  const sets = performedSets(events, now);
  return userId ? eventsOfUser(sets, userId) : sets;
}

/** Those done from one moment to another, both included, of sets in order of time. */
export function setsWithin(sets: readonly SetEvent[], fromMs: number, toMs: number): readonly SetEvent[] {
  const since = setsSince(sets, fromMs);
  return since.slice(0, since.length - setsSince(since, toMs + 1).length);
}
