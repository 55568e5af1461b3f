/*
 * Turns the rows of one workout into a completed session and its set events, cut to what the
 * records can hold. Callers first pass each row with its exercise through matchedSet, which
 * refuses rows without a usable amount, and hand the rest to importedWorkout beside all the rows.
 * Start, length, title and note come from the rows, while blocks and sets come from the matched
 * ones. Set ids are derived from the text of the file and not drawn at random, so that a second
 * reading gives the same ones.
 */
import { cutText, groupBy, type LocalizedText, MS_PER_MINUTE, type SetEvent } from '@velmo/contracts';
import { CATALOG_VERSION, type ExerciseRecord } from '@velmo/exercise-catalog';
import {
  createSetEvent,
  type PlanBlock,
  type SessionPlan,
  type WorkoutSession,
} from '@velmo/training-engine';
import { type LoadUnit, toKg } from '../../basics/units/load-units';
import { isTimedExercise } from '../../training/exercises/how-to-log';
import { type HistoryImportRow, NO_TITLE } from './history-row';
import type { HistoryFormat } from './layouts';
import { stableUuidsBehind } from './stable-uuid';
import { timesWritten } from './written-load';

/** The lines of one workout, with what they are to be read by. */
export type WorkoutLines = {
  readonly format: HistoryFormat;
  /** What tells the workout from the others of the file. */
  readonly key: string;
  readonly sessionId: string;
  readonly rows: readonly HistoryImportRow[];
  /** The unit of a load that says none. */
  readonly unit: LoadUnit;
  readonly userId: string;
  readonly now: string;
};

/** A set whose exercise is known. */
export type MatchedSet = {
  readonly row: HistoryImportRow;
  readonly exercise: ExerciseRecord;
} & Pick<SetEvent, 'reps' | 'durationSeconds'>;

/** What the focus of an imported workout is; no other has it. */
const IMPORTED = 'imported';

const LONGEST_MS = 24 * 60 * MS_PER_MINUTE;

// As much as the records hold.
const MOST_REPS = 1000;
const MOST_SECONDS = 86_400;
const MOST_KG = 1000;
const MOST_BLOCKS = 100;
const MOST_SETS = 30;
const LONGEST_PLAN_MINUTES = 120;
const LONGEST_TITLE = 2000;
const LONGEST_NOTE = 1000;

/** A line as a set of its exercise; undefined where it doesn't tell what was done of it. */
export function matchedSet(row: HistoryImportRow, exercise: ExerciseRecord): MatchedSet | undefined {
  const isTimed = isTimedExercise(exercise);
  // Holds that were written as repetitions count as seconds, but only if the seconds are null.
  // Repetitions are rounded before the check, so 0.4 becomes 0 and the row is refused.
  const amount = isTimed ? (row.seconds ?? row.reps) : Math.round(row.reps ?? 0);
  if (!amount || amount < 0 || amount > (isTimed ? MOST_SECONDS : MOST_REPS)) return undefined;
  return { row, exercise, reps: isTimed ? null : amount, durationSeconds: isTimed ? amount : null };
}

/** A finished workout with its sets, spread evenly over its time. */
export function importedWorkout(
  lines: WorkoutLines,
  matched: readonly MatchedSet[],
): { readonly session: WorkoutSession; readonly sets: readonly SetEvent[] } {
  const { sessionId, rows, now } = lines;
  const start = rows[0]?.start ?? now;
  const startMs = Date.parse(start);
  // Cut at the present, so a workout that has just begun doesn't finish in the future. A start
  // after it gives a length of 0, never a negative one.
  const lengthMs = Math.min(lengthOf(rows, startMs), Math.max(0, Date.parse(now) - startMs));
  const session: WorkoutSession = {
    id: sessionId,
    plan: planOf(lines, matched, start, lengthMs),
    startedAt: start,
    finishedAt: new Date(startMs + lengthMs).toISOString(),
    status: 'completed',
    restEndsAt: null,
    pausedAt: null,
    note: cutText(rows.find(({ workoutNote }) => workoutNote)?.workoutNote ?? '', LONGEST_NOTE),
  };
  // The place in the list sets two equal sets of a workout apart. It counts matched sets only, so
  // a row that is newly matched or refused shifts the ids behind it.
  const idOf = stableUuidsBehind(`${lines.format}|set|${lines.key}|`);
  const sets = matched.map((set, place) => {
    // Dividing by one more than the number of sets keeps them off both ends: three sets fall at a
    // quarter, a half and three quarters.
    const share = (place + 1) / (matched.length + 1);
    const occurredAtUtc = new Date(Math.round(startMs + share * lengthMs)).toISOString();
    return setOf(lines, set, idOf(`${set.row.exercise}|${set.row.order}|${place}`), occurredAtUtc);
  });
  return { session, sets };
}

/** A timer that was left on for a day says nothing about the workout. */
function lengthOf(rows: readonly HistoryImportRow[], startMs: number): number {
  const { end = null, minutes = 0 } = rows[0] ?? {};
  // An end that the file tells wins over a length in minutes. Only the first row is asked for
  // either.
  const lengthMs = end ? Date.parse(end) - startMs : minutes * MS_PER_MINUTE;
  if (lengthMs > 0 && lengthMs <= LONGEST_MS) return lengthMs;
  // Without a believable length, three minutes a row and at least 20: 5 rows give 20 minutes, 10
  // rows give 30.
  return Math.min(LONGEST_MS, Math.max(20, 3 * rows.length) * MS_PER_MINUTE);
}

function setOf(
  { sessionId, unit, userId }: WorkoutLines,
  { row, exercise, reps, durationSeconds }: MatchedSet,
  id: string,
  occurredAtUtc: string,
): SetEvent {
  // A value outside 1 to 10 is dropped and not moved to the nearest limit, and the effort then
  // counts as unknown.
  const rpe = row.rpe !== null && row.rpe >= 1 && row.rpe <= 10 ? row.rpe : null;
  return createSetEvent({
    id,
    sessionId,
    userId,
    exerciseId: exercise.id,
    occurredAtUtc,
    source: 'imported',
    // The lists of runs and rides look for their kind alone.
    kind: exercise.modality === 'cardio' ? 'cardio' : row.kind,
    reps,
    durationSeconds,
    rpe,
    rir: rpe !== null && rpe >= 5 ? Math.round(10 - rpe) : null,
    effortSource: rpe === null ? 'unknown' : 'reportedRpe',
    load: loadOf(row, exercise, unit),
  });
}

/** A load in pounds stays in pounds. */
function loadOf(
  { weight, unit: rowUnit }: HistoryImportRow,
  { logging, loadSemantics: semantics }: ExerciseRecord,
  fileUnit: LoadUnit,
): SetEvent['load'] {
  const unit = rowUnit ?? fileUnit;
  const takesLoad = logging === 'repsLoad' && semantics !== 'bodyweightOnly';
  // Some exercises are logged by one side where files give both, so 225 may become 112.5.
  const value = (weight ?? 0) / timesWritten(semantics);
  // The limit is in kilograms, so pounds are converted for the comparison alone. A load beyond it
  // becomes null, and the set is kept without it.
  const isLoad = takesLoad && value > 0 && toKg(value, unit) <= MOST_KG;
  return {
    value: isLoad ? value : null,
    unit: isLoad ? unit : null,
    semantics,
    bodyweightKg: null,
    bandId: null,
    equipmentCalibrationId: null,
  };
}

function planOf(
  { format, sessionId, rows }: WorkoutLines,
  matched: readonly MatchedSet[],
  start: string,
  lengthMs: number,
): SessionPlan {
  // The plan shares the id of its session. Its minutes are held between 10 and 120, while the
  // estimated seconds keep the real length.
  return {
    id: sessionId,
    focus: IMPORTED,
    title: titleOf(rows[0]?.title ?? ''),
    blocks: blocksOf(matched).slice(0, MOST_BLOCKS),
    warmupSeconds: 0,
    bufferSeconds: 0,
    estimatedSeconds: Math.round(lengthMs / 1000),
    durationMinutes: Math.min(LONGEST_PLAN_MINUTES, Math.max(10, Math.round(lengthMs / MS_PER_MINUTE))),
    createdAtUtc: start,
    versions: {
      engine: 'import',
      catalog: CATALOG_VERSION,
      config: format,
      preference: 0,
      inputSnapshotHash: sessionId.slice(0, 8),
      asOf: start,
    },
    reservedExposure: {},
  };
}

function titleOf(written: string): LocalizedText {
  const title = cutText(written, LONGEST_TITLE);
  // What the user wrote stands in both languages, since nothing here could translate it.
  return title.trim() === '' || title === NO_TITLE ? { ar: 'تمرين', en: NO_TITLE } : { ar: title, en: title };
}

/** Every range of repetitions holds them. */
const USUAL_REPS = 8;
/**
 * Math.min can't be given to reduce itself: it would also get the index and the array, and return
 * NaN.
 */
const least = (one: number, other: number): number => Math.min(one, other);
const most = (one: number, other: number): number => Math.max(one, other);

function blocksOf(matched: readonly MatchedSet[]): PlanBlock[] {
  // An exercise that is taken up again later in the workout joins its first block.
  return [...groupBy(matched, ({ exercise }) => exercise.id).values()].flatMap((sets) => {
    const [first] = sets;
    if (!first) return [];
    // With warm-ups alone this is empty. The block then still has one set, and a range of 8 to 8.
    const working = sets.filter(({ row }) => row.kind === 'working');
    const reps = working.map((set) => set.reps ?? USUAL_REPS);
    // Both ends start from 8: sets of 5 give 5 to 8, and sets of 10 and 12 give 8 to 12.
    return {
      exerciseId: first.exercise.id,
      sets: Math.min(MOST_SETS, Math.max(1, working.length)),
      repRange: [reps.reduce(least, USUAL_REPS), reps.reduce(most, USUAL_REPS)],
      restSeconds: 90,
      targetRir: 2,
      suggestedLoadKg: null,
      durationSeconds: null,
      estimatedSeconds: 0,
      sidePolicy: first.exercise.unilateral ? 'both' : 'bilateral',
      reasons: [{ code: 'IMPORTED_HISTORY' }],
    };
  });
}
