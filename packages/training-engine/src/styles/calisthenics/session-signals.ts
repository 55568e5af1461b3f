/*
 * Reads the recent calisthenics log and decides whether the next workout should be lighter or may
 * grow by a set. Sets are filtered and gathered into sessions; the latest one can call for
 * caution, while the latest two together can earn a set. Caution wins over the extra set, which
 * goes to the ladder furthest from its exit.
 */
import type { CalisthenicsLadderId, SetEvent } from '@velmo/contracts';
import { finite } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import { CALISTHENICS_EXERCISE_IDS } from './ladder-exercises';
import { feltEasy, isBrokenOff, isOwnSet, isTraining, isWithin } from './ladder-log';
import type { LadderPosition, LadderPositions } from './ladder-position';
import type { ResolvedCalisthenicsSettings } from './settings';
import { calisthenicsStepSpec } from './step-spec';

/**
 * Sessions older than this neither call for caution nor earn a set.
 */
const RECENT_DAYS = 10;
/**
 * Compared with the average RPE of a session, not with its hardest set.
 */
const HARD_RPE = 9.5;
/**
 * With 5 completed sets 4 easy ones are enough; with 3 all must be easy, since 2 is below 2.4.
 */
const EASY_SHARE = 0.8;
/** Fewer sets say too little about a workout. */
const TELLING_SETS = 3;

/** What the last workouts ask of the next one. */
export type SessionSignals = {
  /** Fewer sets and no increase. */
  readonly cautious: boolean;
  readonly lighterWeek: boolean;
  /** The ladder that earned one more set. */
  readonly extraSetLadder: CalisthenicsLadderId | null;
  readonly reasons: readonly ReasonToken[];
};

export function calisthenicsSessionSignals({
  now,
  settings,
  events,
  profileId,
  positions,
}: {
  readonly now: string;
  readonly settings?: Pick<ResolvedCalisthenicsSettings, 'lighterUntilUtc'> | undefined;
  readonly events: readonly SetEvent[];
  readonly profileId?: string | undefined;
  /**
   * Without positions no ladder can be chosen, so no extra set is given.
   */
  readonly positions?: LadderPositions | undefined;
}): SessionSignals {
  const nowMs = Date.parse(now);
  const lighterUntilUtc = settings?.lighterUntilUtc;
  // An end that can't be parsed gives NaN, which compares as false and means no lighter week.
  const lighterWeek = lighterUntilUtc !== undefined && Date.parse(lighterUntilUtc) > nowMs;
  const [latest, previous] = latestSessions(events, nowMs, profileId);
  const wasVeryHard = latest !== undefined && isVeryHard(latest);
  const cautious = lighterWeek || wasVeryHard;
  const wereEasy = latest !== undefined && previous !== undefined && [latest, previous].every(isTooEasy);
  return {
    cautious,
    lighterWeek,
    extraSetLadder: !cautious && wereEasy && positions ? furthestFromExit(positions) : null,
    reasons: cautious ? [token(lighterWeek ? 'CALI_LIGHTER_WEEK' : 'CALI_EASIER_TODAY')] : [],
  };
}

/** The sets of each of the last days' sessions, the latest session first. */
function latestSessions(
  events: readonly SetEvent[],
  nowMs: number,
  profileId: string | undefined,
): readonly (readonly SetEvent[])[] {
  const sessions = new Map<string, { sets: SetEvent[]; endMs: number }>();
  for (const set of events) {
    if (!CALISTHENICS_EXERCISE_IDS.has(set.exerciseId) || !isTraining(set) || !isOwnSet(set, profileId))
      continue;
    const atMs = Date.parse(set.occurredAtUtc);
    if (!isWithin(atMs, nowMs, RECENT_DAYS)) continue;
    // The latest set dates a session, so the log may come in any order.
    const session = sessions.get(set.sessionId) ?? { sets: [], endMs: atMs };
    session.sets.push(set);
    session.endMs = Math.max(session.endMs, atMs);
    sessions.set(set.sessionId, session);
  }
  return [...sessions.values()].sort((a, b) => b.endMs - a.endMs).map(({ sets }) => sets);
}

function isVeryHard(sets: readonly SetEvent[]): boolean {
  // Needs a session with sets: for an empty list 0 >= 0 would make it very hard. Sessions are
  // created together with their first set, so none is empty.
  if (sets.filter(isBrokenOff).length * 3 >= sets.length) return true;
  // Sets without a logged RPE are left out of the average rather than counted as 0.
  const efforts = sets.map(({ rpe }) => rpe).filter(finite);
  const total = efforts.reduce((sum, rpe) => sum + rpe, 0);
  return efforts.length >= TELLING_SETS && total / efforts.length >= HARD_RPE;
}

function isTooEasy(sets: readonly SetEvent[]): boolean {
  const done = sets.filter(({ completion }) => completion === 'completed');
  const easy = done.filter(feltEasy);
  // A single broken-off set spoils the session, however easy the others felt.
  return done.length >= TELLING_SETS && easy.length >= EASY_SHARE * done.length && !sets.some(isBrokenOff);
}

/** The ladder whose best is the smallest share of its exit. */
function furthestFromExit(positions: LadderPositions): CalisthenicsLadderId | null {
  // Skills, ladders in another status than staying and those without a best are left out.
  // Filtering makes a new array, so sorting leaves the positions as they were.
  const [furthest] = Object.values(positions)
    .filter(({ kind, status, best }) => kind !== 'skill' && status === 'stay' && best !== null)
    .sort((a, b) => shareOfExit(a) - shareOfExit(b));
  return furthest?.ladder ?? null;
}

/**
 * A best of 6 against an exit of 12 gives 0.5; the lowest share gets the set.
 */
const shareOfExit = ({ ladder, step, focus, best }: LadderPosition): number =>
  (best ?? 0) / calisthenicsStepSpec(ladder, step, focus).exit;
