import type { SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { DAY_MS, median } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import { PRESCRIPTION_LIMITS } from '../../load/dose';
import { estimatedOneRepMax, isStronger } from '../../load/one-rep-max';
import { repsAtUsualPace } from '../../load/tempo';
import { setsSince } from '../../set-log/performed-sets';
import { isSameLift } from '../../set-log/same-lift';
import { isOneSided, loadToKg } from '../../set-log/set-log';
import { setsOfExercise } from '../../set-log/sets-by-exercise';
import { tellsOfNow } from './evidence';

/** Below this share of planned sessions done, missed training explains more than anything else. */
export const LEAST_ADHERENCE = 0.75;
/** How far a judgement on an exercise looks back. */
export const ASSESSMENT_DAYS = 56;

const FEWEST_SESSIONS = 5;
const FEWEST_REPS = 3;
/** Whatever range a plan asks for, who adds rep by rep mustn't seem to stand still. */
const MOST_REPS = PRESCRIPTION_LIMITS.maximumReps;
const SHORTEST_SPAN_DAYS = 28;
const PAUSE_DAYS = 14;
/** So long a record is new. */
export const NEW_BEST_DAYS = 14;
/** So long a lift rises after a better set, and at least until the session after it. */
const RISING_DAYS = 21;
/** Nobody loses strength who has bettered a lift within this time. */
const DECLINE_DAYS = 28;
/**
 * Nor does anybody stand still within this one: strength comes in steps of one repetition, and such a step takes most
 * people more than a month.
 */
const STANDSTILL_DAYS = 42;
/** One more set can be tried earlier than anybody is told of a standstill. */
const TRIAL_DAYS = 28;
const LATEST_SESSIONS = 2;
/** The reps in reserve that plans mostly ask for. */
const USUAL_RIR = 2;
/** What one repetition more or less comes to, which is no change; the last bits of a number don't make it one. */
const FLAT_CHANGE = 0.03 + 1e-9;

export type PerformanceStatus =
  | 'notComparable'
  | 'insufficientEvidence'
  | 'performanceDecline'
  | 'improving'
  | 'possiblePerformancePlateau';

/**
 * Whether training as a whole goes no further, by how many lifts stand still and how many rise. Nearly all do then: beside others
 * that rise, some that stand still tell of nothing.
 */
export const isStandstill = (standing: number, rising: number): boolean =>
  standing >= Math.max(3, 2 * rising);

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

/** Who isn't asked for as much as last week hasn't weakened, nor does who did all that was asked stand still. */
export type PlannedEffort = {
  /** In reserve. */
  readonly rir: number;
  readonly mostReps: number;
  readonly leastReps?: number | undefined;
  /** Whether each rep was to be lowered slowly, of which fewer go. */
  readonly isSlow?: boolean | undefined;
};

export type PerformanceContext = {
  /** When it is asked; without it, right after the latest session. */
  readonly now?: string | undefined;
  /** A lighter week is on: standing still is then what was planned. */
  readonly recentDeload?: boolean | undefined;
  /** The workouts that were planned to be easy, as in a lighter week or in Ramadan. They tell nothing of strength. */
  readonly easySessionIds?: ReadonlySet<string> | undefined;
  /** What a set was planned with. */
  readonly plannedEffort?: ((set: SetEvent) => PlannedEffort | undefined) | undefined;
  /** Share of the planned sessions that were done. */
  readonly adherence?: number | undefined;
  /** So long nothing was bettered where a lift stands still. */
  readonly standstillDays?: number | undefined;
  /** Judges only what was lifted since the last long pause of the exercise. */
  readonly sincePause?: boolean | undefined;
};

/** A workout's best set by what it says of the user's strength, by all its reps, and by what records are told by. */
type SessionMarker = {
  readonly atMs: number;
  readonly isEasy: boolean;
  /** The best set ended where its plan did, and not where the user's strength did. */
  isPlanDone: boolean;
  markerKg: number;
  repsKg: number;
  recordKg: number;
};

// These run for every set of years, and each call of an imported function costs a phone twice as much.
const [readKg, sameLift, oneRepMaxKg] = [loadToKg, isSameLift, estimatedOneRepMax];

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
  const recent = setsSince(setsOfExercise(events, now, exercise.id), sinceMs);
  return plateauOf(recent.filter(tellsStrength), { ...context, now });
}

/** Whether a set can be judged at all: finished, working and free of pain. */
export const tellsStrength = (set: SetEvent): boolean =>
  set.kind === 'working' && set.completion === 'completed' && !set.painReported;

/** The same for sets already chosen. One-sided work is judged side by side, and the worse side speaks. */
export function plateauOf(
  sets: readonly SetEvent[],
  context: PerformanceContext = {},
): PerformanceAssessment {
  const { adherence } = context;
  if (adherence !== undefined && adherence < LEAST_ADHERENCE) {
    return notComparable('ADHERENCE_OR_DELOAD_CONTEXT');
  }
  if (!areComparable(sets)) return notComparable('CHANGED_MEASUREMENT_CONTEXT');
  const { status, reason, sessions, spanDays, change } = worstTrend(sets, context);
  if (isStuck(status) && isRested(sets, context)) return notComparable('ADHERENCE_OR_DELOAD_CONTEXT');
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

/** What `plateauOf` comes to, for those who ask about many weeks, to try another dose. */
export const performanceStatus = (
  sets: readonly SetEvent[],
  context?: PerformanceContext,
): PerformanceStatus =>
  areComparable(sets) ? worstTrend(sets, { standstillDays: TRIAL_DAYS, ...context }).status : 'notComparable';

/** Whether a lift stands still or falls. */
export const isStuck = (status: PerformanceStatus): boolean =>
  status === 'performanceDecline' || status === 'possiblePerformancePlateau';

/** A lift that was just spared shows what the rest brought only once it has been trained again. */
function isRested(
  sets: readonly SetEvent[],
  { recentDeload = false, easySessionIds }: PerformanceContext,
): boolean {
  if (recentDeload) return true;
  const latest = [...new Set(sets.map(({ sessionId }) => sessionId))].slice(-LATEST_SESSIONS);
  return latest.some((id) => easySessionIds?.has(id));
}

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

function worstTrend(sets: readonly SetEvent[], context: PerformanceContext = {}): Trend {
  if (sets.every(({ side }) => side === sets[0]?.side)) return trendOf(sets, context);
  const sides = new Set(sets.map(({ side }) => side));
  return [...sides]
    .map((wanted) =>
      trendOf(
        sets.filter(({ side }) => side === wanted),
        context,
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

const UNTOLD = {
  status: 'insufficientEvidence',
  reason: 'NOT_ENOUGH_COMPARABLE_DATA',
  change: null,
} as const;

function trendOf(sets: readonly SetEvent[], context: PerformanceContext): Trend {
  const all = markSessions(sets, context);
  const marked = all.filter(({ isEasy, markerKg }) => !isEasy && markerKg > 0);
  const sessions = context.sincePause ? sinceLastPause(marked) : marked;
  const spanDays = daysBetween(sessions[0], sessions.at(-1));
  const times = sessions.map(({ atMs }) => atMs);
  const nowMs = context.now === undefined ? (times.at(-1) ?? 0) : Date.parse(context.now);
  const isEnough = sessions.length >= FEWEST_SESSIONS && spanDays >= SHORTEST_SPAN_DAYS;
  const isRising = hasNewBest(all, RISING_DAYS);
  // A record stands, though only singles and light days came lately, as around a meet.
  const telling = isRising ? all.map(({ atMs }) => atMs) : times;
  if (!isEnough || !tellsOfNow(telling, nowMs)) return { ...UNTOLD, sessions, spanDays };
  const change = changeOf(sessions.map(({ markerKg }) => markerKg));
  // Between rising and standing still lies a time in which nothing is told, so that no day denies the one before.
  const steadyDays = change < -FLAT_CHANGE ? DECLINE_DAYS : (context.standstillDays ?? STANDSTILL_DAYS);
  const isUntold = change > FLAT_CHANGE || hasNewBest(all, steadyDays) || isHeldByPlan(sessions);
  if (!isRising && isUntold) return { ...UNTOLD, reason: 'NO_CLEAR_TREND_YET', sessions, spanDays };
  const [status, reason] = judge(isRising, change);
  return { status, reason, sessions, spanDays, change };
}

/** Whether most of the later sessions asked for less than the user could do. */
function isHeldByPlan(sessions: readonly SessionMarker[]): boolean {
  const late = sessions.slice(-Math.ceil(sessions.length / 2));
  return 2 * late.filter(({ isPlanDone }) => isPlanDone).length >= late.length;
}

/** Whether the best set of all lies in the last days. */
function hasNewBest(sessions: readonly SessionMarker[], days: number): boolean {
  const recentMs = (sessions.at(-1)?.atMs ?? 0) - days * DAY_MS;
  const recent = sessions.filter(({ atMs }) => atMs > recentMs).length;
  const place = sessions.length - Math.max(LATEST_SESSIONS, recent);
  const isNewIn = (key: 'repsKg' | 'recordKg') => {
    const bestOf = (some: readonly SessionMarker[]) => Math.max(...some.map((session) => session[key]));
    return isStronger(bestOf(sessions.slice(place)), bestOf(sessions.slice(0, place)));
  };
  return isNewIn('recordKg') || isNewIn('repsKg');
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

function judge(isRising: boolean, change: number): [PerformanceStatus, string] {
  if (isRising) return ['improving', 'PERFORMANCE_IMPROVING'];
  if (change < -FLAT_CHANGE) return ['performanceDecline', 'CHECK_RECOVERY_BEFORE_MORE_VOLUME'];
  return ['possiblePerformancePlateau', 'POSSIBLE_PERFORMANCE_PLATEAU'];
}

/** Each session's best set that can be compared, in order of time. */
function markSessions(
  sets: readonly SetEvent[],
  { easySessionIds, plannedEffort }: PerformanceContext,
): SessionMarker[] {
  const sessions = new Map<string, SessionMarker>();
  let sessionId: string | undefined;
  let session: SessionMarker | undefined;
  for (const set of sets) {
    const { reps } = set;
    const loadKg = reps === null || reps < 1 ? null : movedKg(set);
    if (reps === null || loadKg === null) continue;
    const counts = reps >= FEWEST_REPS && reps <= MOST_REPS;
    const planned = plannedEffort?.(set);
    const repsKg = counts ? loadKg * (1 + (planned?.isSlow ? repsAtUsualPace(reps) : reps) / 30) : 0;
    const sparedReps = (planned?.rir ?? USUAL_RIR) - USUAL_RIR;
    const isPlanDone = planned !== undefined && reps >= planned.mostReps;
    const markerKg = counts ? repsKg + (loadKg * sparedReps) / 30 : 0;
    const recordKg = oneRepMaxKg(loadKg, reps);
    // The sets of a session follow each other, mostly.
    if (set.sessionId !== sessionId) session = sessions.get(set.sessionId);
    sessionId = set.sessionId;
    if (!session) {
      const isEasy = easySessionIds?.has(sessionId) ?? false;
      session = { atMs: Date.parse(set.occurredAtUtc), isEasy, isPlanDone, markerKg, repsKg, recordKg };
      sessions.set(sessionId, session);
    } else {
      if (markerKg > session.markerKg) {
        session.markerKg = markerKg;
        session.isPlanDone = isPlanDone;
      }
      if (repsKg > session.repsKg) session.repsKg = repsKg;
      if (recordKg > session.recordKg) session.recordKg = recordKg;
    }
  }
  return [...sessions.values()].sort((a, b) => a.atMs - b.atMs);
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
