import type { SetEvent } from '@velmo/contracts';
import { estimatedOneRepMax, latestSetEvents, movedKg } from '@velmo/training-engine';

/** By how much a set must beat the best before it. */
const LEAST_GAIN_KG = 0.01;

/**
 * The sets of a workout that went better than ever before, by what they say could be lifted once. The log is the
 * store's own list, whose newest revisions are remembered; with a `userId` only the sets of that user count.
 */
export function recordSetIds(
  events: readonly SetEvent[],
  sessionId: string,
  now: string,
  userId?: string,
): ReadonlySet<string> {
  const performed = latestSetEvents(events, now);
  const done = new Set(performed.filter((set) => set.sessionId === sessionId).map((set) => set.exerciseId));
  const bestKg = new Map<string, number>();
  const records = new Set<string>();
  for (const set of performed) {
    if (!done.has(set.exerciseId) || !canBeRecord(set) || (userId && set.userId !== userId)) continue;
    const loadKg = movedKg(set) ?? 0;
    if (loadKg <= 0) continue;
    const key = comparedAs(set);
    const best = bestKg.get(key);
    const strengthKg = estimatedOneRepMax(loadKg, set.reps ?? 0);
    if (best !== undefined && strengthKg > best + LEAST_GAIN_KG && set.sessionId === sessionId) {
      records.add(set.id);
    }
    if (best === undefined || strengthKg > best) bestKg.set(key, strengthKg);
  }
  return records;
}

/** More help from a machine is less strength, so assisted sets aren't ranked by their load. */
const canBeRecord = ({ completion, kind, reps, painReported, load }: SetEvent): boolean =>
  completion === 'completed' &&
  kind === 'working' &&
  (reps ?? 0) > 0 &&
  !painReported &&
  load.semantics !== 'assistance';

/** Loads are compared only where they mean the same thing. */
const comparedAs = ({ exerciseId, side, load }: SetEvent): string =>
  [exerciseId, side, load.semantics, load.equipmentCalibrationId ?? ''].join('|');
