import { groupBy, type LoadSemantics, MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  estimatedOneRepMax,
  loadToKg,
  movedKg,
  setsOfExercise,
  setTrainingVolume,
  tellsOfMax,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { latestBodyweightKg } from '../../person/body/bodyweight';

/** Loads whose number grows with what is lifted. */
export const LOADABLE: readonly LoadSemantics[] = Object.freeze([
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
  'addedToBodyweight',
]);

export type HistorySet = {
  readonly event: SetEvent;
  /** The load as it was logged; null where it can't be compared with the exercise's others. */
  readonly kg: number | null;
  /** What could be lifted once, by this set. */
  readonly e1rm: number | null;
  /** Kilograms times repetitions. */
  readonly volume: number;
};

/** What was done of an exercise in one workout. Only `sets` holds the warm-ups too. */
export type ExerciseSessionStats = {
  readonly session: WorkoutSession;
  /** Its start. */
  readonly at: number;
  readonly sets: readonly HistorySet[];
  readonly totalReps: number;
  readonly volume: number;
  readonly bestE1rm: number | null;
  readonly maxSetReps: number;
  readonly maxSetVolume: number;
};

/** A best value, and the start of the workout in which it was reached. */
export type RecordValue = { readonly value: number; readonly at: number };

export type ExerciseRecords = Readonly<
  Record<
    'maxSetReps' | 'maxWorkoutReps' | 'maxSetVolume' | 'maxWorkoutVolume' | 'bestE1rm',
    RecordValue | null
  >
>;

export type ChartMetric = 'e1rm' | 'volume' | 'reps';
export type ChartRange = '1m' | '3m' | '1y' | 'all';
export type ChartPoint = { readonly x: number; readonly y: number };

/** The finished workouts in which the user did an exercise, the newest first. */
export function exerciseSessions(
  state: Pick<AppState, 'id' | 'sets' | 'sessions' | 'bodyweights'>,
  exercise: ExerciseRecord,
  now: string,
): readonly ExerciseSessionStats[] {
  const bodyweightKg = latestBodyweightKg(state);
  const done = setsOfExercise(state.sets, now, exercise.id).filter(
    ({ userId, completion }) => userId === state.id && completion === 'completed',
  );
  const finished = new Map(
    state.sessions.filter(({ status }) => status === 'completed').map((session) => [session.id, session]),
  );
  return [...groupBy(done, ({ sessionId }) => sessionId)]
    .flatMap(([sessionId, events]) => {
      const session = finished.get(sessionId);
      if (!session) return [];
      return [
        statsOf(
          session,
          events.map((event) => historySet(event, exercise, bodyweightKg)),
        ),
      ];
    })
    .sort((a, b) => b.at - a.at);
}

/**
 * The load in kilograms that could be lifted once, as a set lets expect; null for one that says nothing of it. With a
 * belt the user's own weight counts: the belt alone would exaggerate every change.
 */
export function oneRepMaxOf(set: SetEvent): number | null {
  const { kind, load, reps } = set;
  const canTell = kind === 'working' && reps !== null && reps > 0 && LOADABLE.includes(load.semantics);
  if (!canTell || !loadToKg(load)) return null;
  const kg = movedKg(set);
  const oneRepMaxKg = kg === null ? 0 : estimatedOneRepMax(kg, reps);
  return tellsOfMax(oneRepMaxKg) ? oneRepMaxKg : null;
}

/** The list begins with the newest. A record is of the day on which it was reached, not of one that only repeats it. */
export function exerciseRecords(sessions: readonly ExerciseSessionStats[]): ExerciseRecords {
  const bestOf = (read: (stats: ExerciseSessionStats) => number | null) =>
    sessions.reduce<RecordValue | null>((best, stats) => {
      const value = read(stats) ?? 0;
      return value > 0 && value >= (best?.value ?? 0) ? { value, at: stats.at } : best;
    }, null);
  return {
    maxSetReps: bestOf(({ maxSetReps }) => maxSetReps),
    maxWorkoutReps: bestOf(({ totalReps }) => totalReps),
    maxSetVolume: bestOf(({ maxSetVolume }) => maxSetVolume),
    maxWorkoutVolume: bestOf(({ volume }) => volume),
    bestE1rm: bestOf(({ bestE1rm }) => bestE1rm),
  };
}

/** One point a workout, oldest first; workouts without a value have none. */
export function chartPoints(
  sessions: readonly ExerciseSessionStats[],
  metric: ChartMetric,
  range: ChartRange,
  nowMs: number,
): readonly ChartPoint[] {
  const sinceMs = nowMs - RANGE_DAYS[range] * MS_PER_DAY;
  return sessions
    .filter(({ at }) => at >= sinceMs)
    .map((stats) => ({ x: stats.at, y: CHARTED[metric](stats) ?? 0 }))
    .filter(({ y }) => y > 0)
    .sort((a, b) => a.x - b.x);
}

const RANGE_DAYS: Readonly<Record<ChartRange, number>> = {
  '1m': 31,
  '3m': 92,
  '1y': 366,
  all: Number.POSITIVE_INFINITY,
};

const CHARTED: Readonly<Record<ChartMetric, (stats: ExerciseSessionStats) => number | null>> = {
  e1rm: ({ bestE1rm }) => bestE1rm,
  volume: ({ volume }) => volume,
  reps: ({ maxSetReps }) => maxSetReps,
};

function historySet(
  event: SetEvent,
  { loadSemantics }: ExerciseRecord,
  bodyweightKg: number | null,
): HistorySet {
  const { load, painReported } = event;
  const isComparable =
    load.semantics === loadSemantics && LOADABLE.includes(loadSemantics) && load.unit !== null;
  return {
    event,
    kg: isComparable ? loadToKg(load) : null,
    e1rm: isComparable && !painReported ? oneRepMaxOf(event) : null,
    volume: setTrainingVolume(event, bodyweightKg),
  };
}

function statsOf(session: WorkoutSession, sets: readonly HistorySet[]): ExerciseSessionStats {
  const working = sets.filter(({ event }) => event.kind !== 'warmup');
  const best = Math.max(0, ...working.map(({ e1rm }) => e1rm ?? 0));
  return {
    session,
    at: Date.parse(session.startedAt),
    sets,
    totalReps: working.reduce((sum, { event }) => sum + (event.reps ?? 0), 0),
    volume: Math.round(working.reduce((sum, { volume }) => sum + volume, 0)),
    bestE1rm: best > 0 ? best : null,
    maxSetReps: Math.max(0, ...working.map(({ event }) => event.reps ?? 0)),
    maxSetVolume: Math.max(0, ...working.map(({ volume }) => volume)),
  };
}
