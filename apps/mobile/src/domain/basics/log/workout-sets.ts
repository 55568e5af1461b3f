import { groupBy, type SetEvent } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { changeWorkoutSets, setsOfWorkout } from './workout-in-log';

/** Whether a set was done, and not taken back. */
export const isDone = ({ completion, deletedAtUtc }: SetEvent): boolean =>
  completion === 'completed' && !deletedAtUtc;

export const isWarmup = ({ kind }: SetEvent): boolean => kind === 'warmup';

/** Deletes a set with its other side, and a working set with the drop sets that hang on it. */
export function deleteLogicalSet(
  log: readonly SetEvent[],
  eventId: string,
  deletedAt: string,
): readonly SetEvent[] {
  const target = log.find(({ id, deletedAtUtc }) => id === eventId && !deletedAtUtc);
  if (!target) return log;
  const { pairedSetId, parentClusterId } = target;
  const isPart = (set: SetEvent) =>
    set.id === eventId ||
    (pairedSetId !== null && set.pairedSetId === pairedSetId) ||
    (target.kind === 'working' && parentClusterId !== null && set.parentClusterId === parentClusterId);
  return changeWorkoutSets(log, target.sessionId, (set) =>
    !set.deletedAtUtc && set.exerciseId === target.exerciseId && isPart(set)
      ? { ...set, deletedAtUtc: deletedAt, recordedAtUtc: deletedAt, revision: set.revision + 1 }
      : set,
  );
}

/** What was done of exercises that the plan doesn't hold, or no longer; the earliest first. */
export function loggedOutsidePlan(
  events: readonly SetEvent[],
  plan: SessionPlan,
): { readonly exerciseId: string; readonly sets: readonly SetEvent[] }[] {
  const planned = new Set(plan.blocks.map(({ exerciseId }) => exerciseId));
  const outside = events.filter((set) => isDone(set) && !planned.has(set.exerciseId)).sort(byTime);
  return [...groupBy(outside, ({ exerciseId }) => exerciseId)].map(([exerciseId, sets]) => ({
    exerciseId,
    sets,
  }));
}

/** How many working sets of an exercise a session holds, planned and done; two sides are one set. */
export const loggedLogicalSets = (log: readonly SetEvent[], sessionId: string, exerciseId: string): number =>
  logicalSets(
    setsOfWorkout(log, sessionId).filter((set) => set.exerciseId === exerciseId && set.kind === 'working'),
  );

/** Each set's place among the warm-ups, or among the other sets, from 1; two sides are one set. */
export function setPlaces(sets: readonly SetEvent[]): readonly number[] {
  const places = { warmup: new Map<string, number>(), other: new Map<string, number>() };
  return sets.map(({ id, kind, pairedSetId }) => {
    const ofKind = places[kind === 'warmup' ? 'warmup' : 'other'];
    const key = pairedSetId ?? id;
    const place = ofKind.get(key) ?? ofKind.size + 1;
    ofKind.set(key, place);
    return place;
  });
}

/** How many of the sets are still to do; two sides are one set. */
export const pendingLogicalSets = (events: readonly SetEvent[]): number =>
  logicalSets(events.filter(({ completion }) => completion === 'planned'));

/** How many sets there are; two sides are one. */
export const logicalSets = (events: readonly SetEvent[]): number =>
  new Set(events.filter(({ deletedAtUtc }) => !deletedAtUtc).map(({ id, pairedSetId }) => pairedSetId ?? id))
    .size;

const byTime = (a: SetEvent, b: SetEvent): number =>
  a.occurredAtUtc < b.occurredAtUtc ? -1 : a.occurredAtUtc > b.occurredAtUtc ? 1 : 0;
