import type { SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { DAY_MS, median } from '../basics/numbers';
import { type ReasonToken, token } from '../basics/reason-token';
import { E1RM_MAX_REPS } from '../load/one-rep-max';
import { isOneSided, loadToKg, rirOf } from '../set-log/set-log';
import { setsOfExercise } from '../set-log/sets-by-exercise';
import { isSameLift } from '../set-log/strength-history';

/** Below this share of planned sessions done, missed training explains more than anything else. */
export const LEAST_ADHERENCE = 0.75;
/** How far a judgement on an exercise looks back. */
export const ASSESSMENT_DAYS = 56;

const FEWEST_SESSIONS = 5;
const FEWEST_REPS = 3;
/** Without the last reps of the usual 8 to 12, who adds rep by rep would seem to stand still. */
const MOST_REPS = E1RM_MAX_REPS;
const SHORTEST_SPAN_DAYS = 28;
const PAUSE_DAYS = 14;
/** Up to a fiftieth, either way, is no change; the last bits of a number don't make it one. */
const FLAT_CHANGE = 0.02 + 1e-9;

export type PerformanceStatus =
  | 'notComparable'
  | 'insufficientEvidence'
  | 'performanceDecline'
  | 'improving'
  | 'possiblePerformancePlateau';

export type PerformanceAssessment = {
  readonly status: PerformanceStatus;
  /** Comparable sessions. */
  readonly exposures: number;
  /** From the first of them to the last. */
  readonly spanDays: number;
  /** From the early sessions to the late ones, as a fraction; null without a trend. */
  readonly change: number | null;
  /** In kg of the strength marker; null without a trend. */
  readonly slopePerDay: number | null;
  readonly confidence: 'low' | 'medium';
  readonly reasons: readonly ReasonToken[];
};

export type PerformanceContext = {
  readonly recentDeload?: boolean | undefined;
  /** Share of the planned sessions that were done. */
  readonly adherence?: number | undefined;
  /** Judges only what was lifted since the last long pause of the exercise. */
  readonly sincePause?: boolean | undefined;
};

type SessionMarker = { readonly atMs: number; markerKg: number };

// These run for every set of years, and each call of an imported function costs a phone twice as much.
const [readRir, readKg, sameLift] = [rirOf, loadToKg, isSameLift];

type Trend = {
  readonly status: PerformanceStatus;
  readonly reason: string;
  readonly sessions: readonly SessionMarker[];
  readonly spanDays: number;
  /** As in the assessment. */
  readonly change: number | null;
};

/** Whether the user gets stronger on an exercise, by the sets of the last eight weeks. */
export function detectPerformancePlateau({
  events,
  now,
  exercise,
  ...context
}: PerformanceContext & {
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly exercise: Pick<ExerciseRecord, 'id'>;
}): PerformanceAssessment {
  const sinceMs = Date.parse(now) - ASSESSMENT_DAYS * DAY_MS;
  const recent = setsOfExercise(events, now, exercise.id).filter(
    (set) => tellsStrength(set) && Date.parse(set.occurredAtUtc) >= sinceMs,
  );
  return plateauOf(recent, context);
}

/** Whether a set can be judged at all: finished, working and free of pain. */
export const tellsStrength = (set: SetEvent): boolean =>
  set.kind === 'working' && set.completion === 'completed' && !set.painReported;

/** The same for sets already chosen. One-sided work is judged side by side, and the worse side speaks. */
export function plateauOf(
  sets: readonly SetEvent[],
  { recentDeload, adherence, sincePause = false }: PerformanceContext = {},
): PerformanceAssessment {
  if (recentDeload || (adherence !== undefined && adherence < LEAST_ADHERENCE)) {
    return notComparable('ADHERENCE_OR_DELOAD_CONTEXT');
  }
  if (!areComparable(sets)) return notComparable('CHANGED_MEASUREMENT_CONTEXT');
  const { status, reason, sessions, spanDays, change } = worstTrend(sets, sincePause);
  return {
    status,
    exposures: sessions.length,
    spanDays,
    change,
    slopePerDay: change === null ? null : slopeOf(sessions),
    confidence: change === null || adherence === undefined ? 'low' : 'medium',
    reasons: [token(reason)],
  };
}

/** What `plateauOf` comes to, for those who ask about many weeks and need no more. */
export const performanceStatus = (sets: readonly SetEvent[]): PerformanceStatus =>
  areComparable(sets) ? worstTrend(sets).status : 'notComparable';

const notComparable = (code: string): PerformanceAssessment => ({
  status: 'notComparable',
  exposures: 0,
  spanDays: 0,
  change: null,
  slopePerDay: null,
  confidence: 'low',
  reasons: [token(code)],
});

const areComparable = (sets: readonly SetEvent[]): boolean =>
  sets.every((set) => !set.techniqueChange && isMeasuredAlike(set, sets[0]));

const isMeasuredAlike = (one: SetEvent, other = one): boolean =>
  sameLift(one, other) && (one.side === other.side || (isOneSided(one) && isOneSided(other)));

function worstTrend(sets: readonly SetEvent[], sincePause = false): Trend {
  if (sets.every(({ side }) => side === sets[0]?.side)) return trendOf(sets, sincePause);
  const sides = new Set(sets.map(({ side }) => side));
  return [...sides]
    .map((wanted) =>
      trendOf(
        sets.filter(({ side }) => side === wanted),
        sincePause,
      ),
    )
    .reduce(worseOf);
}

/** A side that can't be judged, after pain for one, keeps the other from promising anything. */
const WORST_FIRST: readonly PerformanceStatus[] = [
  'performanceDecline',
  'insufficientEvidence',
  'possiblePerformancePlateau',
  'improving',
];

function worseOf(one: Trend, other: Trend): Trend {
  const statuses = WORST_FIRST.indexOf(other.status) - WORST_FIRST.indexOf(one.status);
  const within = (other.change ?? other.sessions.length) - (one.change ?? one.sessions.length);
  return (statuses || within) < 0 ? other : one;
}

function trendOf(sets: readonly SetEvent[], sincePause: boolean): Trend {
  const marked = markSessions(sets);
  const sessions = sincePause ? sinceLastPause(marked) : marked;
  const spanDays = daysBetween(sessions[0], sessions.at(-1));
  if (sessions.length < FEWEST_SESSIONS || spanDays < SHORTEST_SPAN_DAYS) {
    const reason = 'NOT_ENOUGH_COMPARABLE_DATA';
    return { status: 'insufficientEvidence', reason, sessions, spanDays, change: null };
  }
  const change = changeOf(sessions.map(({ markerKg }) => markerKg));
  const [status, reason] = judge(change);
  return { status, reason, sessions, spanDays, change };
}

/**
 * Whoever takes a lift up again, after an injury, a ban or a holiday, is given less weight: what came before such a pause
 * would call that a decline.
 */
function sinceLastPause(sessions: readonly SessionMarker[]): readonly SessionMarker[] {
  const gaps = sessions.slice(1).map((session, place) => daysBetween(sessions[place], session));
  if (!gaps.some((days) => days >= PAUSE_DAYS)) return sessions;
  const shortest = Math.max(PAUSE_DAYS, 2 * median(gaps));
  return sessions.slice(gaps.findLastIndex((days) => days >= shortest) + 1);
}

function judge(change: number): [PerformanceStatus, string] {
  if (change < -FLAT_CHANGE) return ['performanceDecline', 'CHECK_RECOVERY_BEFORE_MORE_VOLUME'];
  if (change > FLAT_CHANGE) return ['improving', 'PERFORMANCE_IMPROVING'];
  return ['possiblePerformancePlateau', 'POSSIBLE_PERFORMANCE_PLATEAU'];
}

/** Each session's best set that can be compared, in order of time. */
function markSessions(sets: readonly SetEvent[]): SessionMarker[] {
  const sessions = new Map<string, SessionMarker>();
  let sessionId: string | undefined;
  let session: SessionMarker | undefined;
  for (const set of sets) {
    const markerKg = markerOf(set);
    if (markerKg === null) continue;
    // The sets of a session follow each other, mostly.
    if (set.sessionId !== sessionId) session = sessions.get(set.sessionId);
    sessionId = set.sessionId;
    if (!session) {
      session = { atMs: Date.parse(set.occurredAtUtc), markerKg };
      sessions.set(sessionId, session);
    } else if (markerKg > session.markerKg) session.markerKg = markerKg;
  }
  return [...sessions.values()].sort((a, b) => a.atMs - b.atMs);
}

/** A set's load raised by its reps; null when the set can't be compared. */
function markerOf(set: SetEvent): number | null {
  const { reps } = set;
  if (reps === null || reps < FEWEST_REPS || reps > MOST_REPS || readRir(set) === null) return null;
  const loadKg = movedKg(set);
  return loadKg === null ? null : loadKg * (1 + reps / 30);
}

/** What the set moved; the belt's weight alone would exaggerate every change many times over. */
export function movedKg({ load }: SetEvent): number | null {
  if (load.semantics === 'assistance' || load.semantics === 'bodyweightOnly' || load.semantics === 'band') {
    return null;
  }
  const loadKg = readKg(load);
  if (load.semantics !== 'addedToBodyweight' || loadKg === null) return loadKg;
  return load.bodyweightKg ? load.bodyweightKg + loadKg : null;
}

/** From the median of the first half to that of the second; an odd middle belongs to both. */
function changeOf(markers: readonly number[]): number {
  const half = Math.ceil(markers.length / 2);
  const early = median(markers.slice(0, half));
  const late = median(markers.slice(-half));
  return early > 0 ? (late - early) / early : 0;
}

/** The median of the slopes between all pairs, which a single odd session hardly moves. */
function slopeOf(sessions: readonly SessionMarker[]): number {
  const slopes = sessions.flatMap((later, index) =>
    sessions
      .slice(0, index)
      .filter((earlier) => earlier.atMs !== later.atMs)
      .map((earlier) => (later.markerKg - earlier.markerKg) / daysBetween(earlier, later)),
  );
  return median(slopes);
}

const daysBetween = (from: SessionMarker | undefined, to: SessionMarker | undefined): number =>
  from && to ? (to.atMs - from.atMs) / DAY_MS : 0;
