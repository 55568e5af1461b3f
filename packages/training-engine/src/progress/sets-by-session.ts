import type { SetEvent } from '@velmo/contracts';
import { growingGroups } from '../basics/growing-groups';
import { ownSets } from './own-sets';

type SetsBySession = ReadonlyMap<string, readonly SetEvent[]>;

/** What a user has done as of `now`, by workout: the very same map until something changes. */
export const setsBySession = (events: readonly SetEvent[], userId: string, now: string): SetsBySession =>
  grouped(ownSets(events, userId, now));

const grouped = growingGroups(({ sessionId }: SetEvent) => sessionId);
