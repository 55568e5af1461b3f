import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { bodyKgBesideLoad, REPS_TO_DOUBLE } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { loadAtHand } from './loads-at-hand';
import { mostHeldBy } from './most-held';
import { MOST_REPS_LOST, type PastSession } from './past-sessions';
import { LIGHTEST_BODY_KG } from './too-heavy';

/** Beyond so many, more of them tell little of heavier loads; a load for nearly as many is told by some more. */
export const MOST_TELLING_REPS = 20;
const MORE_THAN_WISHED = 12;
/** The last bits of a number, which take no rep away. */
const TOLERANCE = 1e-9;

/** How much harder another load is. Help takes off less than the body weighs, so that a little less makes no great difference. */
export function loadRatio(fromKg: number, toKg: number, exercise: ExerciseRecord): number {
  if (exercise.loadSemantics === 'assistance') return 1 + (fromKg - toKg) / LIGHTEST_BODY_KG;
  const ownKg = ownKgOf(exercise);
  return (ownKg + toKg) / (ownKg + fromKg);
}

const ownKgOf = (exercise: ExerciseRecord): number =>
  exercise.loadSemantics === 'addedToBodyweight' ? LIGHTEST_BODY_KG : bodyKgBesideLoad(exercise);

/** What was left in a session's sets; what was planned, for who tells nothing. */
export const reserveOf = ({ rir, atMs }: PastSession, demand: Demand): number =>
  rir ?? demand.rirOn(new Date(atMs).toISOString());

/**
 * How often the first set would have gone. Of reps that were told to be left in it alone no more count than it is fresher than
 * the others.
 */
export const mostShown = (session: PastSession, demand: Demand): number => {
  const { firstReps, fewestReps, firstRir, rir } = session;
  return rir === null
    ? firstReps + reserveOf(session, demand)
    : Math.max(firstReps, Math.min(firstReps + (firstRir ?? rir), fewestReps + rir + MOST_REPS_LOST));
};

/**
 * The heaviest load that goes for so many reps, with so many left, by the best of some sessions: whatever reps each was
 * for, together they tell how strong somebody is. It may be above that by a share, where they tell too little.
 */
export function loadForReps(
  reps: number,
  rir: number,
  sessions: readonly PastSession[],
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
  mostAbove = 0,
): number {
  const telling = Math.max(MOST_TELLING_REPS, reps + rir + MORE_THAN_WISHED);
  const mostKg = strengthShown(sessions, exercise, demand, telling) / (1 + (reps + rir) / REPS_TO_DOUBLE);
  const heldKg = Math.max(mostHeldBy(exercise, today), ...sessions.map(({ kg }) => kg));
  const kg = (1 + mostAbove) * mostKg - ownKgOf(exercise);
  return loadAtHand(Math.min(heldKg, kg), exercise, today, 'down');
}

/** How often a load goes, with so many left, by the same sessions. */
export function repsWithLoad(
  kg: number,
  rir: number,
  sessions: readonly PastSession[],
  exercise: ExerciseRecord,
  demand: Demand,
): number {
  const repsBy = (telling?: number) => {
    const ratio = strengthShown(sessions, exercise, demand, telling) / (ownKgOf(exercise) + kg);
    return Math.floor(REPS_TO_DOUBLE * (ratio - 1) - rir + TOLERANCE);
  };
  return repsBy(Math.max(MOST_TELLING_REPS, repsBy() + rir + MORE_THAN_WISHED));
}

/** Who shows so much less than on other days had a bad one: a rep or two more or less happen on any. */
const BAD_DAY_SHARE = 0.93;

/** Whether a session ended below the reps of today, and far from what others have shown. A light one that went is none. */
export const wasBadDay = (
  session: PastSession,
  others: readonly PastSession[],
  fewestReps: number,
  exercise: ExerciseRecord,
  demand: Demand,
): boolean => session.firstReps < fewestReps && showsLess(withNothingLeft(session), others, exercise, demand);

/** Whether a session is far from the strength that others have shown. */
export const showsLess = (
  session: PastSession,
  others: readonly PastSession[],
  exercise: ExerciseRecord,
  demand: Demand,
): boolean =>
  others.length > 0 &&
  strengthShown([session], exercise, demand) < BAD_DAY_SHARE * strengthShown(others, exercise, demand);

/** Nobody who stops short of the planned reps has the planned ones left. */
export const withNothingLeft = (session: PastSession): PastSession => ({ ...session, rir: session.rir ?? 0 });

/** What the best of some sessions says to go once, with what is moved of the body. */
function strengthShown(
  sessions: readonly PastSession[],
  exercise: ExerciseRecord,
  demand: Demand,
  telling = MOST_TELLING_REPS,
): number {
  const kgs = sessions.map((session) => {
    const reps = Math.min(telling, mostShown(session, demand));
    return (ownKgOf(exercise) + session.kg) * (1 + reps / REPS_TO_DOUBLE);
  });
  return Math.max(...kgs);
}
