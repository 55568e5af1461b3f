/** What an exercise was done with, and how often that went in the first set. */
type Done = { readonly kg: number; readonly firstReps: number };

/** So many workouts with one load tell that no more went. */
const WORKOUTS = 3;

/** Reps that were left in the sets of who stood still and told nothing. */
export const RIR_AT_STANDSTILL = 1;

/**
 * Whether somebody got no further with the load of their last workout, time after time; the latest first. In a log from elsewhere,
 * whose plans nobody knows, this alone tells that they went near their end.
 */
export function stoodStill(workouts: readonly Done[]): boolean {
  const [last] = workouts;
  const alike = workouts.filter(({ kg }) => kg === last?.kg);
  return alike.length >= WORKOUTS && (last?.firstReps ?? 0) <= (alike.at(-1)?.firstReps ?? 0);
}
