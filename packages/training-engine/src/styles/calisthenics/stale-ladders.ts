/*
 * Finds the weekly ladders that a user neglects while still training others. One pass over the log
 * keeps the latest time of each ladder and the earliest time overall; these decide first whether
 * to judge at all, then which open ladders to return.
 */
import type { CalisthenicsLadderId, SetEvent } from '@velmo/contracts';
import { ladderStepOf } from '@velmo/exercise-catalog';
import { DAY_MS } from '../../basics/numbers';
import { isOwnSet, isTrained } from './ladder-log';
import type { LadderPositions } from './ladder-position';

/** Days without a set after which a weekly ladder is stale. */
export const STALE_LADDER_DAYS = 7;

/** The ladders that every week should hold. */
export const WEEKLY_STRENGTH_LADDERS: readonly CalisthenicsLadderId[] = Object.freeze([
  'pull',
  'dip',
  'push',
  'squat',
]);

/** The ladders left out for a week while the user trained others, the longest left first. */
export function staleLadders({
  now,
  events,
  profileId,
  positions,
  ladders = WEEKLY_STRENGTH_LADDERS,
}: {
  readonly now: string;
  readonly events: readonly SetEvent[];
  readonly profileId?: string | undefined;
  readonly positions: Partial<LadderPositions>;
  readonly ladders?: readonly CalisthenicsLadderId[] | undefined;
}): CalisthenicsLadderId[] {
  const nowMs = Date.parse(now);
  const staleMs = nowMs - STALE_LADDER_DAYS * DAY_MS;
  const latest = new Map<CalisthenicsLadderId, number>();
  let earliestMs = Number.POSITIVE_INFINITY;
  for (const set of events) {
    const ladder = ladderStepOf(set.exerciseId)?.ladder.id;
    if (!ladder || !isTrained(set) || !isOwnSet(set, profileId)) continue;
    const atMs = Date.parse(set.occurredAtUtc);
    // Written as a negation so that an unreadable date, which parses to NaN, is skipped along with
    // sets in the future.
    if (!(atMs <= nowMs)) continue;
    earliestMs = Math.min(earliestMs, atMs);
    latest.set(ladder, Math.max(atMs, latest.get(ladder) ?? atMs));
  }

  const hasTrained = [...latest.values()].some((atMs) => atMs > staleMs);
  // Nobody who paused altogether, or whose log is younger than 7 days, is told of stale ladders.
  // An empty log ends here too.
  if (!hasTrained || earliestMs > staleMs) return [];
  const lastMs = (ladder: CalisthenicsLadderId) => latest.get(ladder) ?? Number.NEGATIVE_INFINITY;
  // Two untrained ladders are both at minus infinity, and subtracting those gives NaN, hence the
  // equality check in the sort; ties keep the order of the given ladders.
  return ladders
    .filter((ladder) => positions[ladder] && !positions[ladder].isClosed)
    .filter((ladder) => lastMs(ladder) <= staleMs)
    .sort((a, b) => (lastMs(a) === lastMs(b) ? 0 : lastMs(a) - lastMs(b)));
}
