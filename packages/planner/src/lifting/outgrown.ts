import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, MOST_REPS, movesLikeWhatHurt, SLOW_SHARE } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { hasReached, heavierLoad, isAlwaysCareful, mostRepsFor } from './heavier-load';
import { isWeighed } from './lift-kinds';
import { isMostHeld } from './loads-at-hand';
import { type PastSession, pastSessions } from './past-sessions';
import { isVeryShortSession } from './short-sessions';

/** Who holds all that one can hold before the chest needs no more reps of it. */
const REPS_WITH_HEAVIEST = 15;

/** Whether somebody did an exercise as often as makes sense last time, with nothing heavier within reach. */
export const isOutgrown = (exercise: ExerciseRecord, today: Today, demand: Demand): boolean =>
  timesFull(exercise, today, demand)[0] === true;

/**
 * More slow reps than these take two minutes, and train nobody's strength. For who wants more than that, some more with a weight
 * tell whether the next one would go.
 */
const MOST_SLOW_REPS = 15;
export const mostSlowReps = (exercise: ExerciseRecord, { profile }: Pick<Today, 'profile'>): number =>
  isWeighed(exercise) && profile.goal !== 'strength' ? MOST_REPS : MOST_SLOW_REPS;

/** Who does no more than this, slow reps taken for those that would have gone at the usual pace, finds it easy no longer. */
const FEWEST_EASY_REPS = 12;
const SESSIONS_THAT_TELL = 2;

/**
 * Slow reps stand in for the load that isn't there, from the session after the first full one on; null as long as there is one
 * to take. They are spent once as many of them go as make sense, and still more work than quick ones.
 */
export function slowReps(
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): 'begin' | 'goOn' | 'spent' | null {
  if (exercise.demands.includes('explosive') || demand.isLightOn(today.asksAt)) return null;
  // Who is always to leave so many does the same easy set from week to week.
  if (isAlwaysCareful(demand)) return null;
  if (exercise.unilateral && !isWorthSlowSides(exercise, today)) return null;
  const full = timesFull(exercise, today, demand);
  const first = full.lastIndexOf(true);
  if (first < 0) return null;
  const sessions = pastSessions(exercise, today, demand);
  const isFull = sessions.some(({ isSlow }, place) => isSlow && full[place]);
  // Twenty minutes have no room for long sets that have become easy, too.
  if (isFull && isVeryShortSession(today.profile.durationMinutes)) return null;
  // As many quick ones as make sense tell nothing of how many slow ones go.
  if (first === 0 || (full[0] && !sessions[0]?.isSlow)) return 'begin';
  const latest = sessions.slice(0, SESSIONS_THAT_TELL);
  if (latest.every(({ firstReps }) => firstReps < FEWEST_EASY_REPS)) return null;
  return isFull ? 'spent' : 'goOn';
}

/** Whether neither more reps nor slower ones make an exercise any harder. */
export const isNoWork = (exercise: ExerciseRecord, today: Today, demand: Demand): boolean =>
  isOutgrown(exercise, today, demand) && !MAKES_HARDER.includes(slowReps(exercise, today, demand));
const MAKES_HARDER: readonly ReturnType<typeof slowReps>[] = ['begin', 'goOn'];

/**
 * Slow reps on one side after the other take four minutes a set. A leg that carries the body may have them, outside the
 * shortest sessions, and so may a row where there is some time; kicks against a light stack would take that of what still makes stronger.
 */
const isWorthSlowSides = (exercise: ExerciseRecord, { profile: { durationMinutes } }: Today): boolean =>
  exercise.loadSemantics !== 'machineStack' &&
  (exercise.demands.includes('legWork')
    ? !isVeryShortSession(durationMinutes)
    : isBigLift(exercise) && durationMinutes >= MINUTES_FOR_SLOW_ROWS);
const MINUTES_FOR_SLOW_ROWS = 45;

/** The past sessions that today's can be compared with: slow reps only with slow ones. */
export function sessionsAtPace(
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): readonly PastSession[] {
  const sessions = pastSessions(exercise, today, demand);
  const pace = slowReps(exercise, today, demand);
  return pace === 'goOn' || pace === 'spent'
    ? sessions.slice(0, timesFull(exercise, today, demand).lastIndexOf(true)).map(asDone)
    : sessions;
}

/** With the reps that were counted. */
export function asDone(session: PastSession): PastSession {
  if (!session.isSlow) return session;
  const { firstReps, fewestReps, askedReps } = session;
  const slowly = (reps: number) => Math.round(SLOW_SHARE * reps);
  return {
    ...session,
    isSlow: false,
    firstReps: slowly(firstReps),
    fewestReps: slowly(fewestReps),
    askedReps: askedReps && slowly(askedReps),
  };
}

/** Of each session with the present load, the latest first, whether it was full; none where there is more to take. */
function timesFull(exercise: ExerciseRecord, today: Today, demand: Demand): readonly boolean[] {
  if (exercise.logging === 'duration') return [];
  // Nobody is told to make harder what has the place of something that hurt.
  if (movesLikeWhatHurt(exercise, today.profile, today.now)) return [];
  const sessions = pastSessions(exercise, today, demand);
  const atLoad = sessions.filter(({ kg }) => kg === sessions[0]?.kg);
  // Nobody is asked for more than twenty of their own weight, whatever they train for.
  const most = isWeighed(exercise) ? mostRepsFor(today) : MOST_REPS;
  const enough = isMostHeld(sessions[0]?.kg ?? 0, exercise, today) ? REPS_WITH_HEAVIEST : most;
  const isFull = (session: PastSession, reps: number) =>
    isWeighed(exercise) ? session.fewestReps >= reps : hasReached(session, reps);
  const full = atLoad.map((session) =>
    isFull(asDone(session), session.isSlow ? Math.min(mostSlowReps(exercise, today), enough) : enough),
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
