import { groupBy, type SetEvent } from '@velmo/contracts';
import { growingGroups } from '../basics/growing-groups';
import { performedSets } from './performed-sets';

const exerciseOf = ({ exerciseId }: SetEvent): string => exerciseId;

/** The performed sets of an exercise as of `now`, in order of time. */
export const setsOfExercise = (
  events: readonly SetEvent[],
  now: string,
  exerciseId: string,
): readonly SetEvent[] => groupedByExercise(performedSets(events, now)).get(exerciseId) ?? [];

/**
 * As `groupByExercise`, remembered for a list that lasts: many rules ask for the same ones. A set that is logged changes
 * the list of its exercise alone.
 */
export const groupedByExercise = growingGroups(exerciseOf);

/** Sets by the id of their exercise, each list in the order given. */
export const groupByExercise = (sets: readonly SetEvent[]): ReadonlyMap<string, readonly SetEvent[]> =>
  groupBy(sets, exerciseOf);
