import type { SetEvent } from '@velmo/contracts';
import { remembered } from '../basics/remembered';
import { eventsOfUser, performedSets } from '../set-log/performed-sets';

/**
 * A user's performed sets as of `now`, in order of time; everybody's without a user. It is the very same list until
 * something changes, so that what is made of it can be kept.
 */
export const ownSets = (
  events: readonly SetEvent[],
  userId: string | undefined,
  now: string,
): readonly SetEvent[] => performedSets(userId ? ownEvents(events, userId, events.length) : events, now);

/** With the length of the log, since one that has grown in place is another. */
const ownEvents = remembered((events: readonly SetEvent[], userId: string, _count: number) =>
  eventsOfUser(events, userId),
);
