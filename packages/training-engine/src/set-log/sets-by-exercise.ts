import { groupBy, type SetEvent } from '@velmo/contracts';
import { performedSets } from './performed-sets';

type SetsByExercise = ReadonlyMap<string, readonly SetEvent[]>;

/** Of each list of performed sets, as long as it is that long: many rules ask for the same ones. */
const indexes = new WeakMap<readonly SetEvent[], { readonly count: number; readonly sets: SetsByExercise }>();

/** The performed sets of an exercise as of `now`, in order of time. */
export const setsOfExercise = (
  events: readonly SetEvent[],
  now: string,
  exerciseId: string,
): readonly SetEvent[] => groupedByExercise(performedSets(events, now)).get(exerciseId) ?? [];

/** As `groupByExercise`, remembered for a list that lasts. */
export function groupedByExercise(sets: readonly SetEvent[]): SetsByExercise {
  const known = indexes.get(sets);
  if (known?.count === sets.length) return known.sets;
  const grouped = groupByExercise(sets);
  indexes.set(sets, { count: sets.length, sets: grouped });
  return grouped;
}

/** Sets by the id of their exercise, each list in the order given. */
export const groupByExercise = (sets: readonly SetEvent[]): SetsByExercise =>
  groupBy(sets, ({ exerciseId }) => exerciseId);
