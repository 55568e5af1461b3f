import { clamp } from '@velmo/contracts';
import { REPS_JUST_SHORT, RIR_OF_CAREFUL, repsAgain, repsLeaving, repsToAdd } from '@velmo/training-engine';
import type { Demand } from './demand';
import type { PastSession } from './past-sessions';

/** One tired workout makes nobody weaker. */
const SESSIONS_THAT_TELL = 2;
/** What went longer ago is no measure for who has missed it since. */
const SESSIONS_OF_MOST = 3;
/** What went in each set of so many sessions can still be done, unless somebody tells otherwise. */
const SESSIONS_OF_BEST = 6;
/** The last set may leave so much less in reserve than was asked for. */
export const MOST_RIR_SHORT = 2;
const FEWEST_REPS = 5;
const SPREAD = 5;

/**
 * The range for what somebody has done before, be it with a load, a band or their own body: from what every set of last
 * time shows to be possible. Who tells nothing of their effort does one more, and so does who did the same in each set: many
 * log what a set asks for, and would stay at its reps for good. Who did fewer than that is first asked for those again, or
 * for fewer still where they were to stop long before the last rep.
 */
export function repsNextTime(
  range: readonly [number, number],
  sessions: readonly PastSession[],
  targetRir: number,
  demand: Demand,
): [number, number] {
  const otherLoad = sessions.findIndex(({ kg }) => kg !== sessions[0]?.kg);
  const alike = otherLoad < 0 ? sessions : sessions.slice(0, otherLoad);
  let judged: readonly JudgedSession[] = [];
  let hasMetEnd = false;
  const inOrder = [...alike].reverse();
  for (const [place, session] of inOrder.entries()) {
    const asked =
      session.askedReps ??
      // A log from elsewhere was never asked for anything.
      (judged.length > 0 && !session.isImported ? repsAfter(range, judged, targetRir, demand)[0] : 0);
    // Nor has anybody come to their end before what went in each set not long ago.
    const wasLastRep =
      isForCareful(session, targetRir, demand) &&
      isJustShort(session, asked) &&
      session.firstReps >= mostInEachSet(alike.slice(alike.length - place));
    const isShort = wasLastRep || session.firstReps < asked || hasMissedOnTheWay(session, range[0]);
    // Whoever has come to their last rep does each number twice from then on, and so does who left just what was to be left.
    const [before] = judged;
    const isSteady =
      before !== undefined &&
      (hasMetEnd || session.rir === targetRir) &&
      session.fewestReps > before.fewestReps;
    const lately = inOrder.slice(Math.max(0, place + 1 - SESSIONS_OF_MOST), place + 1);
    // What went only without the reserve is no measure for sets that are to have it.
    const mostDone = Math.max(
      ...lately.map(({ firstReps, firstRir }) => repsLeaving(firstReps, firstRir ?? targetRir, targetRir)),
    );
    const latest = {
      ...session,
      isFirst: !before,
      isShort,
      isSteady,
      mostDone,
      ...(wasLastRep && { rir: 0 }),
    };
    judged = [latest, ...judged.slice(0, SESSIONS_THAT_TELL - 1)];
    hasMetEnd ||= wasLastRep;
  }
  const [from, to] = repsAfter(range, judged, targetRir, demand);
  const least =
    alike.slice(0, SESSIONS_THAT_TELL).some(({ rir }) => rir !== null) || demand.isBack
      ? 0
      : leastOf(range, alike, targetRir);
  return [Math.max(from, least), Math.max(to, least)];
}

/** Whoever stops early now and then, and tells nothing, isn't led down to a few reps of what went far more often. */
function leastOf(
  [low, high]: readonly [number, number],
  sessions: readonly PastSession[],
  targetRir: number,
): number {
  const most = mostInEachSet(sessions);
  return most < low ? 0 : Math.min(high, most - targetRir - 1);
}

/** How often each set of a session went at the best, of the last ones in which nothing was told. */
const mostInEachSet = (sessions: readonly PastSession[]): number =>
  Math.max(
    0,
    ...sessions.slice(0, SESSIONS_OF_BEST).map(({ fewestReps, rir }) => (rir === null ? fewestReps : 0)),
  );

/** Whether each set had what its plan had asked for, by who tells nothing: that it was less than the first one had is no sign of their end. */
export const hasDoneAll = ({ rir, fewestReps, askedReps }: PastSession): boolean =>
  rir === null && askedReps !== undefined && fewestReps >= askedReps;

/** Whether somebody who tells nothing is to stop long before the last rep, as they were then, and not just in an easy week. */
function isForCareful({ atMs, rir }: PastSession, targetRir: number, demand: Demand): boolean {
  const ownRir = Math.max(0, targetRir - demand.rir);
  const thenRir = demand.rirOn(new Date(atMs).toISOString()) + ownRir;
  return rir === null && Math.min(targetRir, thenRir) > MOST_RIR_SHORT;
}

/** Nobody stops short of the range with a load that was found in the middle of a workout, unless no more went. */
const hasMissedOnTheWay = ({ firstReps, isImported, isRaised, leastAsked = 0 }: PastSession, low: number) =>
  isRaised && !isImported && firstReps < Math.min(low, leastAsked);

/** Nobody who stops a little short of what each set asks for has anything left. Who stops far from it had a bad day. */
const isJustShort = ({ firstReps, fewestReps }: PastSession, asked: number): boolean =>
  fewestReps < asked && firstReps <= asked && firstReps >= asked - REPS_JUST_SHORT;

/**
 * How often each set goes again where the first one left too little and the later ones had fewer reps for it: those left enough, and
 * are no reason for still fewer. Undefined after any other session.
 */
const repsOnceEased = (session: PastSession, targetRir: number): number | undefined => {
  const { firstReps, fewestReps, isToldOnce, rir } = session;
  const eased = repsLeaving(firstReps, rir ?? targetRir, targetRir);
  // Today may ask for more in reserve than those sets had.
  return isToldOnce === true && fewestReps < firstReps && fewestReps >= eased ? eased : undefined;
};

/** Whether the very first set left far less than it was to leave, so that no later one can have gone as planned. */
export const wasForcedAtOnce = ({ firstRir }: PastSession, targetRir: number): boolean =>
  firstRir !== null && targetRir - firstRir >= MOST_RIR_SHORT;

/**
 * Whether somebody could do far less than the time before. Nobody becomes so much weaker within a few days: the first such day
 * tells nothing, unless they are always to be careful.
 */
function wasBadDay([last, before]: readonly PastSession[], targetRir: number): boolean {
  if (!last || !before || last.firstRir === null || before.firstRir === null) return false;
  const possible = ({ firstReps, firstRir }: PastSession) => firstReps + (firstRir ?? 0);
  return targetRir < RIR_OF_CAREFUL && possible(before) - possible(last) >= REPS_FAR_LESS;
}
const REPS_FAR_LESS = 4;

type JudgedSession = PastSession & {
  /** Whether nothing with this load went before it. */
  readonly isFirst: boolean;
  /** Whether it fell short of what the sessions before it had led to. */
  readonly isShort: boolean;
  /** Whether its reps are to come again before there is one more. */
  readonly isSteady: boolean;
  /** In the first sets of the last sessions, up to then. */
  readonly mostDone: number;
};

function repsAfter(
  [low, high]: readonly [number, number],
  sessions: readonly JudgedSession[],
  targetRir: number,
  demand: Demand,
): [number, number] {
  const telling = sessions.slice(0, SESSIONS_THAT_TELL);
  const [last] = telling;
  const [shown = 0, due = 0] = telling.map((session) => repsShown(session, targetRir, demand));
  // Whose sets left less than they were to leave does fewer, rather than the same with nothing left.
  const isStrained = (last?.rir ?? targetRir) < targetRir;
  const mostLately = Math.max(...telling.map(({ firstReps }) => firstReps));
  // Nor is anybody asked again for what they have just missed and never done.
  const mostDone = isStrained ? mostLately : last?.isShort ? last.mostDone : undefined;
  // Whose sets came far nearer to the last rep than they were to doesn't do as many again, whatever went before; only who was to
  // come near it, and fell far short of what was due, may have had a bad day.
  const wasFarOver =
    last !== undefined &&
    !wasBadDay(telling, targetRir) &&
    targetRir - (last.rir ?? targetRir) >= MOST_RIR_SHORT &&
    (targetRir > MOST_RIR_SHORT || last.firstReps >= due - REPS_JUST_SHORT);
  const isFromElsewhere = last?.isImported === true;
  const again = wasFarOver || isFromElsewhere ? 0 : repsAgain(due, last?.firstReps ?? 0, mostDone);
  const reps = Math.max(0, shown, again);
  // Who fell just short of the range is asked for what went, also if it was more some time before.
  const hasMissedLow =
    last !== undefined && (last.mostDone < low || (last.isShort && last.firstReps >= low - REPS_JUST_SHORT));
  if (reps >= low || !(isStrained || hasMissedLow)) return [clamp(reps, low, high), high];
  const fewest = Math.max(Math.min(low, FEWEST_REPS), reps);
  return [fewest, Math.min(high, Math.max(low, fewest + SPREAD))];
}

/** How often each set will go, with as much left as today asks for. */
function repsShown(session: JudgedSession, targetRir: number, demand: Demand): number {
  const { firstReps, fewestReps, atMs, rir, isBeforeRest, isFirst, isShort, isSteady } = session;
  const missingRir = rir === null ? demand.rir - demand.rirOn(new Date(atMs).toISOString()) : targetRir - rir;
  const spare = repsToAdd(fewestReps, rir ?? 0, targetRir);
  const isMore =
    !isShort && !isSteady && (rir === null || (isFirst ? firstReps === fewestReps : rir >= targetRir));
  // Who comes back from a break begins with what they did before it.
  const more = demand.isBack ? 0 : Math.max(spare, Number(isMore));
  // What went last when the sets had got harder takes all of a good day: it is no measure for every set of the next one, unless it
  // was told more than once what was left.
  const tooMany = Number(
    (rir === null || isFirst) && firstReps > fewestReps && missingRir <= 0 && !hasDoneAll(session),
  );
  const eased = repsOnceEased(session, targetRir);
  if (eased !== undefined) return eased + more;
  // A week of rest gives back a rep.
  return fewestReps + more - tooMany - Math.max(0, missingRir - Number(isBeforeRest));
}

/** How often a set of last time would have gone with more left; in a week to recover nobody does more than that. */
export const repsWithReserve = (session: PastSession, targetRir: number, demand: Demand): number => {
  const { fewestReps, atMs, rir } = session;
  const left = rir ?? demand.rirOn(new Date(atMs).toISOString());
  return repsOnceEased(session, targetRir) ?? repsLeaving(fewestReps, left, targetRir);
};

/** Whoever is to be spared, and left just what they were to leave, isn't asked for more reps than went. */
export const mostForSpared = ({ fewestReps, rir }: PastSession, targetRir: number): number =>
  rir !== null && rir <= targetRir ? fewestReps : Number.POSITIVE_INFINITY;

/** The part of a range that is no more than so many reps. */
export const atMostReps = ([low, high]: readonly [number, number], reps: number): [number, number] => [
  Math.min(low, reps),
  Math.min(high, reps),
];
