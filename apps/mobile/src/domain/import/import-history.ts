import { plainOrder, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, matchExerciseName } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { inSlices } from '../in-slices';
import type { LoadUnit } from '../workout/load-units';
import { csvRows } from './csv';
import { type HistoryImportRow, lineReader, NO_TITLE } from './history-row';
import { importedWorkout, type MatchedSet, matchedSet } from './imported-workout';
import { type HistoryFormat, type Layout, layoutOf } from './layouts';
import { type DateOrder, dateOrderOf } from './local-date';
import { stableUuid } from './stable-uuid';

/** What an import would add. */
export type HistoryImportPreview = {
  readonly format: HistoryFormat;
  /** In the order of their start. */
  readonly sessions: readonly WorkoutSession[];
  readonly sets: readonly SetEvent[];
  /** The exercises of the file that were recognised, by their names there. */
  readonly matched: readonly { readonly name: string; readonly exerciseId: string }[];
  readonly unmatched: readonly string[];
  /** Lines that couldn't be read. */
  readonly skippedRows: number;
  /** Workouts that are stored already. */
  readonly duplicateSessions: number;
};

export type HistoryImportFailure = { readonly error: 'EMPTY' | 'UNKNOWN_FORMAT' };

type ImportState = Pick<AppState, 'id' | 'unit' | 'timezone' | 'sessions'>;

type ImportOptions = {
  /** Of loads that don't say theirs; else the user's own. */
  readonly unit?: LoadUnit;
  readonly now?: string;
};

/**
 * Reads the workouts that another app or a sheet holds, and changes nothing. The same text always gives the same ids.
 * Six years of training take a phone some seconds, in which it goes on with everything else.
 */
export async function previewHistoryImport(
  state: ImportState,
  csv: string,
  { unit = state.unit, now = new Date().toISOString() }: ImportOptions = {},
): Promise<HistoryImportPreview | HistoryImportFailure> {
  const [header, first] = csvRows(csv);
  if (!header || !first) return { error: 'EMPTY' };
  const layout = layoutOf(header);
  if (!layout) return { error: 'UNKNOWN_FORMAT' };

  const { format } = layout;
  const read = lineReader(layout, state.timezone, await dateOrder(csv, layout));
  const workouts = new Map<string, HistoryImportRow[]>();
  let skippedRows = 0;
  await inSlices(linesOf(csv), (cells) => {
    const row = read(cells);
    // Nobody has trained in the future: such a date is a slip, and its sets would count from then on.
    if (row === 'skipped' || (row && row.start > now)) skippedRows += 1;
    else if (row) add(workouts, `${row.start}|${row.title}`, row);
  });

  const names = exerciseNames();
  const isStored = storedWorkouts(state.sessions);
  const sessions: WorkoutSession[] = [];
  const sets: SetEvent[] = [];
  let duplicateSessions = 0;
  await inSlices(workouts, ([key, rows]) => {
    const sessionId = stableUuid(`${format}|session|${key}`);
    if (isStored(sessionId, rows[0])) {
      duplicateSessions += 1;
      return;
    }
    const matched: MatchedSet[] = [];
    for (const row of rows) {
      const exercise = names.match(row.exercise);
      const set = exercise && matchedSet(row, exercise);
      if (set) matched.push(set);
      else if (exercise) skippedRows += 1;
    }
    if (matched.length === 0) return;
    const workout = importedWorkout({ format, key, sessionId, rows, unit, userId: state.id, now }, matched);
    sessions.push(workout.session);
    for (const set of workout.sets) sets.push(set);
  });
  sessions.sort((one, other) => plainOrder(one.startedAt, other.startedAt));
  return { format, sessions, sets, ...names.found(), skippedRows, duplicateSessions };
}

/** The rows under the header. */
function linesOf(csv: string): Iterable<string[]> {
  const rows = csvRows(csv);
  rows.next();
  return rows;
}

/** Only sheets leave it open which number of a date is the month. */
async function dateOrder(csv: string, { format, columns }: Layout): Promise<DateOrder> {
  if (format !== 'generic') return 'dayFirst';
  return dateOrderOf(new Set(await inSlices(linesOf(csv), (cells) => cells[columns.start] ?? '')));
}

function add(workouts: Map<string, HistoryImportRow[]>, key: string, row: HistoryImportRow): void {
  const rows = workouts.get(key);
  if (rows) rows.push(row);
  else workouts.set(key, [row]);
}

/** Looks each name up once, and remembers what came of it. */
function exerciseNames() {
  const answers = new Map<string, ExerciseRecord | null>();
  return {
    match(name: string): ExerciseRecord | null {
      const known = answers.get(name);
      if (known !== undefined) return known;
      const exercise = matchExerciseName(name);
      answers.set(name, exercise);
      return exercise;
    },
    found(): Pick<HistoryImportPreview, 'matched' | 'unmatched'> {
      const all = [...answers];
      return {
        matched: all.flatMap(([name, exercise]) => (exercise ? [{ name, exerciseId: exercise.id }] : [])),
        unmatched: all.flatMap(([name, exercise]) => (exercise ? [] : [name])),
      };
    },
  };
}

/**
 * Tells whether a workout is there already: imported before, or of the same minute and title, as when the app's own
 * export comes back or two apps know of the same training.
 */
function storedWorkouts(sessions: readonly WorkoutSession[]) {
  const ids = new Set(sessions.map(({ id }) => id));
  const moments = new Set(
    sessions.flatMap(({ startedAt, plan: { title } }) =>
      title ? [momentOf(startedAt, title.en), momentOf(startedAt, title.ar)] : [],
    ),
  );
  return (id: string, row: HistoryImportRow | undefined): boolean =>
    ids.has(id) || (row !== undefined && moments.has(momentOf(row.start, row.title)));
}

const momentOf = (instant: string, title: string): string =>
  `${instant.slice(0, 16)}|${(title.trim() || NO_TITLE).toLowerCase()}`;
