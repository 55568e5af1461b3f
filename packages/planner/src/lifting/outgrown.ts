import { MS_PER_DAY } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, mostHeldKg, SLOW_SHARE } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { hasReached, heavierLoad, MOST_REPS, mostRepsFor } from './heavier-load';
import { isWeighed } from './lift-kinds';
import { type PastSession, pastSessions } from './past-sessions';
import { isVeryShortSession } from './short-sessions';

/** Who holds all that one can hold before the chest needs no more reps of it. */
const REPS_WITH_HEAVIEST = 15;

/** Whether somebody did an exercise as often as makes sense last time, with nothing heavier within reach. */
export const isOutgrown = (exercise: ExerciseRecord, today: Today, demand: Demand): boolean =>
  timesFull(exercise, today, demand)[0] === true;

/**
 * More slow reps than these take two minutes, and train nobody's strength. With a weight some more tell whether the next one
 * would go.
 */
const MOST_SLOW_REPS = 15;
export const mostSlowReps = (exercise: ExerciseRecord): number =>
  isWeighed(exercise) ? MOST_REPS : MOST_SLOW_REPS;

/** Slow reps make nobody stronger for long; after so many weeks they are done as usual again, until something harder comes. */
const SLOW_DAYS = 28;

/**
 * Slow reps stand in for the load that isn't there, for some weeks from the session after the first full one on; null as long
 * as there is one to take.
 */
export function slowReps(exercise: ExerciseRecord, today: Today, demand: Demand): 'begin' | 'goOn' | null {
  if (exercise.demands.includes('explosive') || demand.isLightOn(today.asksAt)) return null;
  if (exercise.unilateral && !isWorthSlowSides(exercise, today)) return null;
  const full = timesFull(exercise, today, demand);
  const sessions = pastSessions(exercise, today, demand);
  // Nor do more of them follow after as many as make sense.
  if (sessions.some(({ isSlow }, place) => isSlow && full[place])) return null;
  const first = full.lastIndexOf(true);
  const firstMs = sessions[first]?.atMs;
  if (firstMs === undefined || Date.parse(today.now) - firstMs > SLOW_DAYS * MS_PER_DAY) return null;
  return first === 0 ? 'begin' : 'goOn';
}

/**
 * Slow reps on one side after the other take four minutes a set. A leg that carries the body may have them, outside the
 * shortest sessions, and so may a row in an hour; kicks against a light stack would take that of what still makes stronger.
 */
const isWorthSlowSides = (exercise: ExerciseRecord, { profile: { durationMinutes } }: Today): boolean =>
  exercise.loadSemantics !== 'machineStack' &&
  (exercise.demands.includes('legWork')
    ? !isVeryShortSession(durationMinutes)
    : isBigLift(exercise) && durationMinutes >= MINUTES_FOR_SLOW_ROWS);
const MINUTES_FOR_SLOW_ROWS = 60;

/** The past sessions that today's can be compared with: slow reps only with slow ones. */
export function sessionsAtPace(
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): readonly PastSession[] {
  const sessions = pastSessions(exercise, today, demand);
  const isSlow = slowReps(exercise, today, demand) === 'goOn';
  return isSlow
    ? sessions.slice(0, timesFull(exercise, today, demand).lastIndexOf(true)).map(asDone)
    : sessions;
}

/** With the reps that were counted. */
export const asDone = (session: PastSession): PastSession =>
  session.isSlow
    ? {
        ...session,
        isSlow: false,
        firstReps: Math.round(SLOW_SHARE * session.firstReps),
        fewestReps: Math.round(SLOW_SHARE * session.fewestReps),
      }
    : session;

/** Of each session with the present load, the latest first, whether it was full; none where there is more to take. */
function timesFull(exercise: ExerciseRecord, today: Today, demand: Demand): readonly boolean[] {
  if (exercise.logging === 'duration') return [];
  const sessions = pastSessions(exercise, today, demand);
  const atLoad = sessions.filter(({ kg }) => kg === sessions[0]?.kg);
  // Nobody is asked for more than twenty of their own weight, whatever they train for.
  const most = isWeighed(exercise) ? mostRepsFor(today) : MOST_REPS;
  const enough = (sessions[0]?.kg ?? 0) >= mostHeldKg(exercise) ? REPS_WITH_HEAVIEST : most;
  const isFull = (session: PastSession, reps: number) =>
    isWeighed(exercise) ? session.fewestReps >= reps : hasReached(session, reps);
  const full = atLoad.map((session) =>
    isFull(asDone(session), session.isSlow ? Math.min(mostSlowReps(exercise), enough) : enough),
  );
  const isMore =
    full.includes(true) &&
    isWeighed(exercise) &&
    heavierLoad(
      pastSessions(exercise, today, demand),
      [MOST_REPS, MOST_REPS],
      demand.rir,
      exercise,
      today,
      demand,
    ) !== null;
  return isMore ? [] : full;
}
