import type { SetEvent } from '@velmo/contracts';
import { latestSetEvents } from './set-log';

type Index = { readonly now: string; readonly sets: ReadonlyMap<string, readonly SetEvent[]> };

/** The last index of each log: screens ask for one exercise after the other, of the same log and moment. */
const indexes = new WeakMap<readonly SetEvent[], Index>();

/** The performed sets of an exercise as of `now`, in the order of the log. */
export function setsOfExercise(
  events: readonly SetEvent[],
  now: string,
  exerciseId: string,
): readonly SetEvent[] {
  let index = indexes.get(events);
  if (index?.now !== now) {
    index = { now, sets: groupByExercise(latestSetEvents(events, now)) };
    indexes.set(events, index);
  }
  return index.sets.get(exerciseId) ?? [];
}

/** Sets by the id of their exercise, each list in the order given. */
export function groupByExercise(sets: readonly SetEvent[]): ReadonlyMap<string, readonly SetEvent[]> {
  const groups = new Map<string, SetEvent[]>();
  for (const set of sets) {
    const group = groups.get(set.exerciseId);
    if (group) group.push(set);
    else groups.set(set.exerciseId, [set]);
  }
  return groups;
}
