import { DAY_MS } from '../../basics/numbers';

const RECENT_DAYS = 21;
const FEWEST_RECENT = 3;
/** Who hasn't done something for longer may have changed since. */
const LATEST_DAYS = 10;

/**
 * Whether workouts that can be compared are enough for any verdict on how somebody's training goes. One or two tell of a
 * good or a bad day, and those of long ago of another time. Their times come in order.
 */
export function tellsOfNow(workoutsMs: readonly number[], nowMs: number): boolean {
  const latestMs = workoutsMs.at(-1) ?? Number.NEGATIVE_INFINITY;
  const recent = workoutsMs.filter((atMs) => atMs >= latestMs - RECENT_DAYS * DAY_MS);
  return nowMs - latestMs <= LATEST_DAYS * DAY_MS && recent.length >= FEWEST_RECENT;
}

/** The times of the workouts in which sets were done, which follow each other. */
export const workoutTimes = (
  sets: readonly { readonly sessionId: string; readonly occurredAtUtc: string }[],
): readonly number[] =>
  sets
    .filter(({ sessionId }, place) => sessionId !== sets[place - 1]?.sessionId)
    .map(({ occurredAtUtc }) => Date.parse(occurredAtUtc));
