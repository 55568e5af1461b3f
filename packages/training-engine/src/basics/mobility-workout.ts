import type { WorkoutSession } from './session';

const LEAST_SECONDS = 600;
const GENTLE_FOCUSES: readonly (string | undefined)[] = ['mobility', 'stretch', 'care'];

/**
 * Whether a workout counts as a mobility session. One that was planned as such does with whatever was done of it: its
 * minutes hold the moves and the changes between them, of which only the moves are logged.
 */
export const isMobilityWorkout = (
  mobilitySeconds: number,
  plan: WorkoutSession['plan'] | undefined,
): boolean => mobilitySeconds >= LEAST_SECONDS || (mobilitySeconds > 0 && holdsMobility(plan));

/** Where no other day is free, a day of cardio carries the mobility session along. */
const holdsMobility = (plan: WorkoutSession['plan'] | undefined): boolean =>
  GENTLE_FOCUSES.includes(plan?.focus) ||
  (plan?.focus === 'cardio' && plan.blocks.some(({ role }) => role === 'mobility'));
