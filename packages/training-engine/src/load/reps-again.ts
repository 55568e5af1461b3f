/** So many reps a set loses to the one before it. */
export const LOST_REPS = 1;
/** Longer sets make nobody stronger, however far away the next load is. */
export const MOST_REPS = 20;

/** Who fell shorter than that had a bad day, which makes nobody weaker. */
export const REPS_JUST_SHORT = 2;

/**
 * The reps to ask for with the same load, by those that were due the last time and its first set: who fell a little short is
 * asked for what went, before it is more again. Whoever found it hard is asked for no more than `mostDone`, the most that
 * ever went.
 */
export const repsAgain = (dueReps: number, firstReps: number, mostDone = Number.POSITIVE_INFINITY): number =>
  firstReps < dueReps && firstReps >= dueReps - REPS_JUST_SHORT ? firstReps : Math.min(dueReps, mostDone);

/**
 * How often a set would have gone with as many reps left as wished; never fewer than half of what went, since nobody who did five
 * to the last one is sent back to a single one.
 */
export const repsLeaving = (reps: number, left: number, wishedLeft: number): number =>
  Math.max(Math.ceil(reps / 2), reps - Math.max(0, wishedLeft - left));
