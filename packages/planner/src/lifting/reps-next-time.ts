import { clamp } from '@velmo/contracts';
import { repsAgain } from '@velmo/training-engine';
import type { Demand } from './demand';
import type { PastSession } from './past-sessions';

/** One tired workout makes nobody weaker. */
const SESSIONS_THAT_TELL = 2;
/** The last set may leave so much less in reserve than was asked for. */
export const MOST_RIR_SHORT = 2;
const FEWEST_REPS = 5;
const SPREAD = 5;

/**
 * The range for what somebody has done before, be it with a load, a band or their own body: from what every set of last
 * time shows to be possible. Who tells nothing of their effort does one more, and so does who did the same in each set: many
 * log what a set asks for, and would stay at its reps for good. Who did fewer than that is first asked for those again.
 * Instead of one more it may be a share of them.
 */
export function repsNextTime(
  range: readonly [number, number],
  sessions: readonly PastSession[],
  targetRir: number,
  demand: Demand,
  shareMore = 0,
): [number, number] {
  const [low, high] = range;
  const [last, ...earlier] = sessions;
  const alike = sessions.slice(0, SESSIONS_THAT_TELL).filter(({ kg }) => kg === last?.kg);
  const [asked] = alike.length > 1 ? repsNextTime(range, earlier, targetRir, demand, shareMore) : [0];
  const isShort = last !== undefined && last.firstReps < asked;
  const [shown = 0, due = 0] = alike.map((session) =>
    repsShown(session, targetRir, demand, isShort && session === last, shareMore),
  );
  // Whose sets left less than they were to leave does fewer, rather than the same with nothing left.
  const isStrained = (sessions[0]?.rir ?? targetRir) < targetRir;
  const mostDone = isStrained ? Math.max(...alike.map(({ firstReps }) => firstReps)) : undefined;
  // Who was to stop long before the last rep and came near it doesn't do as many again, whatever went before.
  const wasFarOver = targetRir - (last?.rir ?? targetRir) > MOST_RIR_SHORT;
  const again = wasFarOver ? 0 : repsAgain(due, alike[0]?.firstReps ?? 0, mostDone);
  const possible = Math.max(0, shown, again);
  // A tired day asks for less than the last one did, however much was left then.
  const isTired = demand.heavyRir > demand.rir && targetRir === demand.heavyRir;
  const reps = last && isTired ? Math.min(possible, last.fewestReps - 1) : possible;
  if (!isStrained || reps >= low) return [clamp(reps, low, high), high];
  const fewest = Math.max(Math.min(low, FEWEST_REPS), reps);
  return [fewest, Math.min(high, Math.max(low, fewest + SPREAD))];
}

/** How often each set will go, with as much left as today asks for. */
function repsShown(
  { firstReps, fewestReps, atMs, rir, isBeforeRest }: PastSession,
  targetRir: number,
  demand: Demand,
  isShort: boolean,
  shareMore: number,
): number {
  // Who is tired today leaves more on the big lifts than on any other day.
  const todaysRir = targetRir === demand.heavyRir ? demand.heavyRir : demand.rir;
  const missingRir = rir === null ? todaysRir - demand.rirOn(new Date(atMs).toISOString()) : targetRir - rir;
  // Nobody rates to the rep, so that only half of what was left beyond the wished reserve is asked for at once.
  const spare = rir === null ? 0 : Math.ceil(Math.max(0, rir - targetRir) / 2);
  const isMore = !isShort && (rir === null || firstReps === fewestReps);
  // Who comes back from a break begins with what they did before it.
  const more = demand.isBack
    ? 0
    : Math.max(spare, isMore ? Math.max(1, Math.round(shareMore * fewestReps)) : 0);
  // A week of rest gives back a rep.
  return fewestReps + more - Math.max(0, missingRir - Number(isBeforeRest));
}

/** How often a set of last time would have gone with more left; in a week to recover nobody does more than that. */
export function repsWithReserve(
  { fewestReps, atMs, rir }: PastSession,
  targetRir: number,
  demand: Demand,
): number {
  const left = rir ?? demand.rirOn(new Date(atMs).toISOString());
  return Math.max(Math.ceil(fewestReps / 2), fewestReps - Math.max(0, targetRir - left));
}

/** The part of a range that is no more than so many reps. */
export const atMostReps = ([low, high]: readonly [number, number], reps: number): [number, number] => [
  Math.min(low, reps),
  Math.min(high, reps),
];
