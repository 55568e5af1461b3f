import { groupBy, type SetEvent } from '@velmo/contracts';
import { performedSets } from './performed-sets';

type SetsByExercise = ReadonlyMap<string, readonly SetEvent[]>;

/** Of each list of performed sets: screens ask for one exercise after the other. */
const indexes = new WeakMap<readonly SetEvent[], SetsByExercise>();

/** The performed sets of an exercise as of `now`, in order of time. */
export function setsOfExercise(
  events: readonly SetEvent[],
  now: string,
  exerciseId: string,
): readonly SetEvent[] {
  const sets = performedSets(events, now);
  const index = indexes.get(sets) ?? groupByExercise(sets);
  indexes.set(sets, index);
  return index.get(exerciseId) ?? [];
}

/** Sets by the id of their exercise, each list in the order given. */
export const groupByExercise = (sets: readonly SetEvent[]): SetsByExercise =>
  groupBy(sets, ({ exerciseId }) => exerciseId);
