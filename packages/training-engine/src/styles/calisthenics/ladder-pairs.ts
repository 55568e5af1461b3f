import type { CalisthenicsLadderId, SetEvent } from '@velmo/contracts';
import { ladderStepOf } from '@velmo/exercise-catalog';
import { isOwnSet, isTrained, isWithin } from './ladder-log';
import type { LadderPositions } from './ladder-position';

/** Ladders that should be trained about equally often. */
export const LADDER_PAIRS: readonly (readonly [CalisthenicsLadderId, CalisthenicsLadderId])[] = Object.freeze(
  [
    ['pull', 'row'],
    ['push', 'dip'],
  ],
);

const BALANCE_DAYS = 14;
const MOST_SESSIONS_AHEAD = 1;

/** The exercises to leave out today, since their ladder is well ahead of its partner. */
export function ladderPairRest({
  now,
  events,
  profileId,
  positions,
  plannable,
}: {
  readonly now: string;
  readonly events: readonly SetEvent[];
  readonly profileId?: string | undefined;
  readonly positions: Partial<LadderPositions>;
  /** Whether an exercise can be planned today. */
  readonly plannable: (exerciseId: string) => boolean;
}): Set<string> {
  const sessions = countSessions(events, Date.parse(now), profileId);
  const rested = new Set<string>();
  for (const [one, other] of LADDER_PAIRS) {
    const first = positions[one];
    const second = positions[other];
    if (!first || !second || first.isClosed || second.isClosed) continue;
    const lead = sessions(one) - sessions(other);
    if (lead > MOST_SESSIONS_AHEAD && plannable(second.exerciseId)) rested.add(first.exerciseId);
    else if (-lead > MOST_SESSIONS_AHEAD && plannable(first.exerciseId)) rested.add(second.exerciseId);
  }
  return rested;
}

function countSessions(events: readonly SetEvent[], nowMs: number, profileId: string | undefined) {
  const sessions = new Map<CalisthenicsLadderId, Set<string>>();
  for (const set of events) {
    const ladder = ladderStepOf(set.exerciseId)?.ladder.id;
    if (!ladder || !isTrained(set) || !isOwnSet(set, profileId)) continue;
    if (!isWithin(Date.parse(set.occurredAtUtc), nowMs, BALANCE_DAYS)) continue;
    sessions.set(ladder, (sessions.get(ladder) ?? new Set()).add(set.sessionId));
  }
  return (ladder: CalisthenicsLadderId): number => sessions.get(ladder)?.size ?? 0;
}
