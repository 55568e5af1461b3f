/*
 * Ranks exercises by their completed sets within a window that ends now, and returns the ids of
 * the first few.
 */
import { plainOrder, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { DAY_MS } from '../../basics/numbers';
import { performedSets, setsSince } from '../../set-log/performed-sets';
import { groupByExercise } from '../../set-log/sets-by-exercise';
import { isCompletedWork } from '../../set-log/strength-history';

const WINDOW_DAYS = 42;

/** The lifts with the most working sets of the last six weeks, by which places can be compared. */
export function mainLiftsFromHistory(
  events: readonly SetEvent[],
  now: string,
  limit = 8,
  catalog: readonly ExerciseRecord[] = EXERCISES,
): string[] {
  const exercises = firstById(catalog);
  // An exercise that the catalog doesn't know is no lift, as its logging is undefined.
  const isLift = (exerciseId: string): boolean => {
    const exercise = exercises.get(exerciseId);
    return exercise?.logging === 'repsLoad' && exercise.modality !== 'cardio';
  };
  const recent = setsSince(performedSets(events, now), Date.parse(now) - WINDOW_DAYS * DAY_MS);
  // Other exercises go before the cut, so they take no places from lifts. Equal counts are ordered
  // by id, which keeps the result the same whatever the order of the sets.
  return [...groupByExercise(recent.filter(isCompletedWork))]
    .filter(([exerciseId]) => isLift(exerciseId))
    .sort(([a, setsOfA], [b, setsOfB]) => setsOfB.length - setsOfA.length || plainOrder(a, b))
    .slice(0, limit)
    .map(([exerciseId]) => exerciseId);
}
