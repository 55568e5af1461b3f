/** Who fell shorter than that had a bad day, which makes nobody weaker. */
export const REPS_JUST_SHORT = 2;

/**
 * The reps to ask for with the same load, by those that were due the last time and its first set: who fell a little short is
 * asked for what went, before it is more again. Whoever found it hard is asked for no more than `mostDone`, the most that
 * ever went.
 */
export const repsAgain = (dueReps: number, firstReps: number, mostDone = Number.POSITIVE_INFINITY): number =>
  firstReps < dueReps && firstReps >= dueReps - REPS_JUST_SHORT ? firstReps : Math.min(dueReps, mostDone);
