import { groupBy, type SetEvent } from '@velmo/contracts';
import { isOfSide } from '@velmo/training-engine';
import { isWarmup } from '../../basics/log/workout-sets';

/** A set as its exercise lists it. */
export type ExerciseRow = {
  readonly set: SetEvent;
  /** Counted from 1; warm-ups, and the two sides, each by themselves. A drop set has the number of its set. */
  readonly index: number;
  /** The same set of the last workout with this exercise. */
  readonly previous: SetEvent | undefined;
};

/**
 * The sets of an exercise in the order in which they are done: warm-ups first, drop sets after the set on which they
 * hang.
 */
export function exerciseRows(sets: readonly SetEvent[], last: readonly SetEvent[] = []): ExerciseRow[] {
  const warmups = sets.filter(isWarmup);
  const work = groupBy(
    sets.filter((set) => !isWarmup(set)),
    ({ id, pairedSetId, parentClusterId }) => parentClusterId ?? pairedSetId ?? id,
  );
  const counts = new Map<string, number>();
  return [...warmups, ...[...work.values()].flat()].map((set) => {
    const kind = `${set.side} ${isWarmup(set)}`;
    const index = Math.max(1, (counts.get(kind) ?? 0) + (set.kind === 'dropSegment' ? 0 : 1));
    counts.set(kind, index);
    return { set, index, previous: set.kind === 'dropSegment' ? undefined : previousOf(set, index, last) };
  });
}

/** The number under which a set is listed. */
export const indexOfSet = (set: SetEvent, liveSets: readonly SetEvent[]): number =>
  exerciseRows(liveSets.filter(({ exerciseId }) => exerciseId === set.exerciseId)).find(
    (row) => row.set.id === set.id,
  )?.index ?? 1;

/** The sets of an exercise's last finished workout; they come oldest first. */
export function lastSession(history: readonly SetEvent[], currentId: string): readonly SetEvent[] {
  const earlier = history.filter(({ sessionId }) => sessionId !== currentId);
  const newest = earlier.reduce<SetEvent | undefined>(
    (last, set) => (last && last.occurredAtUtc > set.occurredAtUtc ? last : set),
    undefined,
  );
  return earlier.filter(({ sessionId }) => sessionId === newest?.sessionId);
}

const previousOf = (set: SetEvent, index: number, last: readonly SetEvent[]): SetEvent | undefined =>
  last.filter((other) => isOfSide(other, set.side) && isWarmup(other) === isWarmup(set))[index - 1];
