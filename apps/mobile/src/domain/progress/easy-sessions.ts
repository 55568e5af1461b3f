import { isExtraBlock, type WorkoutSession } from '@velmo/training-engine';

/** The workouts planned with more reps in reserve than usual, as in a lighter week or in Ramadan. */
export const easySessions = (sessions: readonly WorkoutSession[], usualRir: number): ReadonlySet<string> =>
  new Set(sessions.filter((session) => leastReserve(session) > usualRir).map(({ id }) => id));

/** The fewest reps in reserve that the lifts of a workout were planned with. */
export const leastReserve = ({ plan }: WorkoutSession): number =>
  plan.blocks.reduce(
    (least, block) => (isExtraBlock(block) ? least : Math.min(least, block.targetRir)),
    Number.POSITIVE_INFINITY,
  );
