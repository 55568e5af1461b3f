import { groupBy, MS_PER_MINUTE, plainOrder, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, matchExerciseName } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { inSlices } from '../../basics/in-slices';
import type { LoadUnit } from '../../basics/units/load-units';
import { trainedDoubles } from '../../training/exercises/trained-doubles';
import { csvRows } from './csv';
import { type HistoryImportRow, lineReader } from './history-row';
import { importedWorkout, matchedSet } from './imported-workout';
import { type HistoryFormat, type Layout, layoutOf } from './layouts';
import { type DateOrder, dateOrderOf } from './local-date';
import { stableUuid } from './stable-uuid';
import { storedWorkouts } from './stored-workouts';

/** What an import would add. */
export type HistoryImportPreview = {
  readonly format: HistoryFormat;
  /** In the order of their start, as are the sets. */
  readonly sessions: readonly WorkoutSession[];
  readonly sets: readonly SetEvent[];
  /** The exercises of the file that were recognised, by their names there. */
  readonly matched: readonly { readonly name: string; readonly exerciseId: string }[];
  readonly unmatched: readonly string[];
  /** Lines that couldn't be read. */
  readonly skippedRows: number;
  /** The file says in what its loads are, so nobody needs to. */
  readonly tellsUnit: boolean;
  /** Workouts that are stored already. */
  readonly duplicateSessions: number;
};

export type HistoryImportFailure = { readonly error: 'EMPTY' | 'UNKNOWN_FORMAT' };

type ImportState = Pick<AppState, 'id' | 'unit' | 'timezone' | 'sessions' | 'sets'>;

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

  const { workouts, unreadRows } = await readWorkouts(csv, layout, state.timezone, now);
  const { format } = layout;
  const names = exerciseNames(trainedDoubles(state.sets));
  const firstLines = [...workouts].flatMap(([key, [row]]) =>
    row ? [[idOf(format, key), row] as const] : [],
  );
  const { isStored, isFromOtherZone } = storedWorkouts(state.sessions, new Map(firstLines));
  let emptyRows = 0;
  let duplicateSessions = 0;
  const made = await inSlices(workouts, ([key, rows]) => {
    const sessionId = idOf(format, key);
    if (isStored(sessionId)) {
      duplicateSessions += 1;
      return [];
    }
    const known = rows.flatMap((row) => {
      const exercise = names.match(row.exercise);
      return exercise ? [matchedSet(row, exercise)] : [];
    });
    const sets = known.filter((set) => set !== undefined);
    emptyRows += known.length - sets.length;
    if (sets.length === 0) return [];
    const exerciseIds = sets.map(({ exercise }) => exercise.id);
    if (isFromOtherZone(sessionId, exerciseIds)) {
      duplicateSessions += 1;
      return [];
    }
    return [importedWorkout({ format, key, sessionId, rows, unit, userId: state.id, now }, sets)];
  });
  const inOrder = made
    .flat()
    .sort((one, other) => plainOrder(one.session.startedAt, other.session.startedAt));
  return {
    format,
    sessions: inOrder.map(({ session }) => session),
    sets: inOrder.flatMap(({ sets }) => sets),
    ...names.found(),
    skippedRows: unreadRows + emptyRows,
    tellsUnit: [...workouts.values()].flat().every(({ weight, unit: own }) => !weight || own !== undefined),
    duplicateSessions,
  };
}

const idOf = (format: HistoryFormat, key: string): string => stableUuid(`${format}|session|${key}`);

/** The lines of each workout, by what tells it from the others. */
async function readWorkouts(csv: string, layout: Layout, timezone: string, now: string) {
  const read = lineReader(layout, timezone, await dateOrder(csv, layout));
  const rows: HistoryImportRow[] = [];
  let unreadRows = 0;
  await inSlices(linesOf(csv), (cells) => {
    const row = read(cells);
    // Nobody has trained in the future: such a date is a slip, and its sets would count from then on.
    if (row === 'skipped' || (row && row.start > now)) unreadRows += 1;
    else if (row) rows.push(row);
  });
  const beginnings = beginningsOf(rows);
  const workouts = new Map<string, HistoryImportRow[]>();
  await inSlices(rows, (row) => {
    const start = beginnings.get(momentOf(row)) ?? row.start;
    const ofWorkout = start === row.start ? row : { ...row, start };
    add(workouts, momentOf(ofWorkout), ofWorkout);
  });
  return { workouts, unreadRows };
}

const momentOf = ({ start, title }: HistoryImportRow): string => `${start}|${title}`;

/** Nobody rests longer between two sets. */
const LONGEST_REST_MS = 60 * MS_PER_MINUTE;

/** Some files give each set a time of its own: when the workout of such a set began, by its moment. */
function beginningsOf(rows: readonly HistoryImportRow[]): ReadonlyMap<string, string> {
  const beginnings = new Map<string, string>();
  const moments = [...new Map(rows.map((row) => [momentOf(row), row])).values()];
  for (const ofTitle of groupBy(moments, ({ title }) => title).values()) {
    let first: HistoryImportRow | undefined;
    let lastMs = 0;
    for (const row of ofTitle.sort((one, other) => plainOrder(one.start, other.start))) {
      const startMs = Date.parse(row.start);
      const goesOn = first && startMs - lastMs <= LONGEST_REST_MS && startMs <= toldEndMs(first);
      if (first && goesOn) beginnings.set(momentOf(row), first.start);
      else first = row;
      lastMs = startMs;
    }
  }
  return beginnings;
}

/** Endless where the file tells of no end. */
function toldEndMs({ start, end, minutes }: HistoryImportRow): number {
  if (end) return Date.parse(end);
  return minutes > 0 ? Date.parse(start) + minutes * MS_PER_MINUTE : Number.POSITIVE_INFINITY;
}

/** The rows under the header. */
function linesOf(csv: string): Iterable<string[]> {
  const rows = csvRows(csv);
  rows.next();
  return rows;
}

/** Sheets leave it open which number of a date is the month, and so do files that were saved by one. */
async function dateOrder(csv: string, { format, columns }: Layout): Promise<DateOrder> {
  const [first] = linesOf(csv);
  if (format !== 'generic' && !first?.[columns.start]?.includes('/')) return 'dayFirst';
  return dateOrderOf(new Set(await inSlices(linesOf(csv), (cells) => cells[columns.start] ?? '')));
}

function add(workouts: Map<string, HistoryImportRow[]>, key: string, row: HistoryImportRow): void {
  const rows = workouts.get(key);
  if (rows) rows.push(row);
  else workouts.set(key, [row]);
}

/** Looks each name up once, and remembers what came of it. */
function exerciseNames(trainedIds: ReadonlySet<string>) {
  const answers = new Map<string, ExerciseRecord | null>();
  return {
    match(name: string): ExerciseRecord | null {
      const known = answers.get(name);
      if (known !== undefined) return known;
      const exercise = matchExerciseName(name, EXERCISES, trainedIds);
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
