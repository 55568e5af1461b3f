import type { SetEvent } from '@velmo/contracts';

/** So many reps a set loses to the one before it. */
export const LOST_REPS = 1;
/** Longer sets make nobody stronger, however far away the next load is. */
export const MOST_REPS = 20;

/** Who fell shorter than that had a bad day, which makes nobody weaker. */
export const REPS_JUST_SHORT = 2;

type RepsOfSide = Pick<SetEvent, 'side'> & { readonly reps: number };

/** How often each set of an exercise goes at the least: what a more tired arm does afterwards, it can do before. */
export function noWeakerThanLater(sets: readonly RepsOfSide[]): readonly number[] {
  const most = new Map<SetEvent['side'], number>();
  return [...sets]
    .reverse()
    .map(({ side, reps }) => {
      most.set(side, Math.max(reps, most.get(side) ?? 0));
      return most.get(side) ?? reps;
    })
    .reverse();
}

/**
 * The reps to ask for with the same load, by those that were due the last time and its first set: who fell a little short is
 * asked for what went, before it is more again. Whoever found it hard is asked for no more than `mostDone`, the most that
 * ever went.
 */
export const repsAgain = (dueReps: number, firstReps: number, mostDone = Number.POSITIVE_INFINITY): number =>
  firstReps < dueReps && firstReps >= dueReps - REPS_JUST_SHORT ? firstReps : Math.min(dueReps, mostDone);

/** Who is always to leave so many tries out nothing of which only a few would go, and isn't led on to more practice. */
export const RIR_OF_CAREFUL = 4;

/** Nobody counts that many reps in reserve: there may be any number more. */
export const RIR_UNCOUNTED = 9;

/** Nobody counts on beyond this: either the load is far too light, or it was a slip. */
export const REPS_UNCOUNTED = 30;

/**
 * How often a set would have gone with as many reps left as wished; never fewer than half of what went, since nobody who did five
 * to the last one is sent back to a single one.
 */
export const repsLeaving = (reps: number, left: number, wishedLeft: number): number =>
  Math.max(Math.ceil(reps / 2), reps - Math.max(0, wishedLeft - left));

/** Nobody is asked for more than about a quarter more reps from one workout to the next, or for two more of a few. */
const MOST_SHARE_MORE = 0.25;
const MOST_OF_FEW = 2;

/**
 * How many more to ask for after a set that left more than wished: nobody rates to the rep, so that only half of what was left
 * beyond it is asked for at once.
 */
export const repsToAdd = (reps: number, left: number, wishedLeft: number): number =>
  Math.min(
    Math.ceil(Math.max(0, left - wishedLeft) / 2),
    Math.max(MOST_OF_FEW, Math.ceil(MOST_SHARE_MORE * reps)),
  );

/** Who is tired does a rep less than on any other day, and than last time with the same load. */
export const repsEased = (usualReps: number, lastReps = usualReps): number =>
  Math.max(1, Math.min(usualReps, lastReps) - 1);
