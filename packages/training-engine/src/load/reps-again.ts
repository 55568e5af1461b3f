/** Who fell shorter than that had a bad day, which makes nobody weaker. */
const MOST_REPS_SHORT = 2;

/**
 * The reps to ask for with the same load, by those that were due the last time and its first set: who fell a little short is
 * asked for what went, before it is more again.
 */
export const repsAgain = (dueReps: number, firstReps: number): number =>
  firstReps < dueReps && firstReps >= dueReps - MOST_REPS_SHORT ? firstReps : dueReps;
