import { remembered, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  type PlanBlock,
  REPS_UNCOUNTED,
  RIR_AT_STANDSTILL,
  RIR_OF_CAREFUL,
  repsAtLoad,
  repsThatTell,
  setRir,
  stoodStill,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { isWeighed } from './lift-kinds';
import type { PastSession } from './past-sessions';
import { hasDoneAll } from './reps-next-time';
import { staysEasy } from './stays-easy';
import { loadRatio, MOST_TELLING_REPS } from './strength';

/** What "too easy" stands for. */
const RIR_OF_EASY = 4;
export const isEasy = ({ rir, firstRir }: PastSession): boolean =>
  Math.min(rir ?? 0, firstRir ?? RIR_OF_EASY) >= RIR_OF_EASY;

/** So many workouts with the same reps in each set tell of a habit. */
const TIMES_ALIKE = 3;
/** Who is at their end does one, one and one, too. */
const FEWEST_REPS_OF_HABIT = 6;
/** Reps that were left beyond the planned reserve, by how many workouts since then haven't come to an end either: 0, 2, 5, 9, 14. */
const spareAfter = (times: number): number => (times * (times + 3)) / 2;

/**
 * The last sessions without an end, as long as nobody knows how much somebody can do: all of them, where each was easy by their own
 * words, or they told nothing and never missed a rep of what was asked; or those in which they stopped at the same number each time,
 * whatever was asked, since nobody near their last rep can. What works a sore area is to stay easy, and so is what strains a belly that can't bear it.
 */
function withoutEnd(
  sessions: readonly PastSession[],
  [, high]: readonly [number, number],
  exercise: ExerciseRecord,
  today: Pick<Today, 'profile' | 'now'>,
): readonly PastSession[] {
  if (exercise.loadSemantics === 'assistance' || staysEasy(exercise, today)) return [];
  const stops = habitualStops(sessions);
  const isCounted = (session: PastSession, place: number) =>
    isWeighed(exercise) && hasCounted(session, high, sessions.slice(place + 1));
  const isOpen = (session: PastSession, place: number) =>
    session.tooHeavyKg === undefined &&
    (session.rir === null ? wentOn(session, high) && !isCounted(session, place) : isEasy(session));
  return stops.length > 0 ? stops : sessions.every(isOpen) ? sessions : [];
}

/**
 * Who did more than was asked, and not just as many as stood there to find the load, has counted how many go. What went thirty
 * times was far too light to tell, and so may the next load have been.
 */
function hasCounted(session: PastSession, high: number, before: readonly PastSession[]): boolean {
  const { openingReps, firstReps, leastAsked } = session;
  const counted = isUncounted(session) ? firstReps : openingReps;
  if (leastAsked === undefined || counted <= leastAsked) return false;
  const known = before.filter(({ kg }) => kg >= session.kg).map(({ firstReps }) => firstReps);
  const stoodThere = [
    repsThatTell([leastAsked, high]),
    ...(known.length > 0 ? [repsThatTell([leastAsked, high], Math.max(...known))] : []),
  ];
  return !stoodThere.includes(counted) && !(isUncounted(session) && counted > MOST_TELLING_REPS);
}

const isUncounted = ({ openingReps }: PastSession): boolean => openingReps >= REPS_UNCOUNTED;

/** Whether only a set that goes on as far as it goes will tell: of who says how hard sets were, their words mostly do. */
export const needsOpenSet = (sessions: readonly PastSession[], events: readonly SetEvent[]): boolean =>
  sessions.some(isUncounted) || !tellsEffort(events);

const tellsEffort = remembered((events: readonly SetEvent[]): boolean =>
  events.some((set) => setRir(set) !== null),
);

/** Without a plan each set had the most that one asks for. A load that was raised on the way was too light as well. */
const wentOn = (session: PastSession, high: number): boolean =>
  !session.isImported &&
  !session.isGivenUp &&
  (session.isRaised ||
    hasDoneAll(session) ||
    (session.askedReps === undefined && session.isEven && session.fewestReps >= high));

/** The last sessions of who does the same number in each set, though more was asked for; none for others. */
export function habitualStops(sessions: readonly PastSession[]): readonly PastSession[] {
  const [last] = sessions;
  const isAlike = ({ isEven, fewestReps, rir }: PastSession) =>
    isEven && rir === null && fewestReps === last?.fewestReps;
  const end = sessions.findIndex((session) => !isAlike(session));
  const alike = end < 0 ? sessions : sessions.slice(0, end);
  const isAskedForMore = alike.some(({ askedReps = 0, fewestReps }) => askedReps > fewestReps);
  const isHabit = alike.length >= TIMES_ALIKE && (last?.fewestReps ?? 0) >= FEWEST_REPS_OF_HABIT;
  return isHabit && isAskedForMore ? alike : [];
}

/** Whether nobody knows yet how much somebody can do of an exercise. */
export const isSought = (...about: Parameters<typeof withoutEnd>): boolean => withoutEnd(...about).length > 0;

/** What is asked for today; `repDay` where heavy days and days with more reps take turns. */
type Asked = Pick<PlanBlock, 'repRange' | 'targetRir'> & { readonly repDay?: string | undefined };

/**
 * The sessions with what they must have left as long as a load is sought: of who tells nothing the more, the longer they haven't
 * met their end.
 */
export function withUntoldReserve(
  sessions: readonly PastSession[],
  exercise: ExerciseRecord,
  { repDay, repRange, targetRir }: Asked,
  today: Today,
  demand: Demand,
): readonly PastSession[] {
  // Only a load that has been found has heavy and lighter days.
  const isSpared =
    repDay !== undefined || targetRir >= RIR_OF_CAREFUL || demand.isBack || demand.isLightOn(today.asksAt);
  const open = isSpared ? [] : withoutEnd(sessions, repRange, exercise, today);
  // After a break, or in another place, they begin anew with less.
  const lighter = open.findIndex(({ kg }, place) => kg < (open[place + 1]?.kg ?? 0));
  const first = lighter < 0 ? open.at(-1) : open[lighter];
  const known = sessions.map((session, place) => {
    if (session.rir !== null) return session;
    if (!first || place > open.indexOf(first))
      return withToldReserve(session, sessions.slice(place + 1), targetRir);
    // What has been added since then has taken some of them.
    const reps = Math.max(first.fewestReps, session.fewestReps) + spareAfter(open.indexOf(first) - place);
    const ratio = session.kg === first.kg ? 1 : loadRatio(first.kg, session.kg, exercise);
    const possible = Math.round(repsAtLoad(ratio, reps, targetRir));
    const spare = possible - session.fewestReps;
    return spare > 0 ? { ...session, rir: targetRir + spare } : session;
  });
  return withEndOfImported(known);
}

/** Whoever got no further with a load time after time, in the log that they brought along, went near their end in it. */
function withEndOfImported(sessions: readonly PastSession[]): readonly PastSession[] {
  const imported = sessions.filter(({ isImported, rir }) => isImported && rir === null);
  if (!stoodStill(imported)) return sessions;
  return sessions.map((session) =>
    imported.includes(session)
      ? { ...session, rir: RIR_AT_STANDSTILL, firstRir: RIR_AT_STANDSTILL }
      : session,
  );
}

/** Longer ago somebody was weaker. */
const SESSIONS_OF_TOLD = 4;

/** Who tells of a few sets only: what was left then is still there, less the reps that have come since. */
function withToldReserve(
  session: PastSession,
  before: readonly PastSession[],
  targetRir: number,
): PastSession {
  const told = before.slice(0, SESSIONS_OF_TOLD).find(({ rir }) => rir !== null);
  if (!told?.rir || told.kg !== session.kg || session.fewestReps < (session.askedReps ?? 0) - 1)
    return session;
  const rir = told.fewestReps + told.rir - session.fewestReps;
  return rir > targetRir ? { ...session, rir } : session;
}
