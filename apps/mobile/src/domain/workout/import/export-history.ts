/*
 * Writes a user's finished workouts as CSV text. `workoutsToCsv` picks the sets that count, groups
 * them by workout and sorts the workouts by their start; `linesOf` then turns each workout into
 * lines, with weights and distances in the user's units. Each cell goes through `csvCell`, which
 * does the quoting, so the helpers before it return plain values. The importer of this folder
 * reads the same layout, so a change of columns or of their texts concerns both.
 */
import { groupBy, MS_PER_MINUTE, plainOrder, round2, type SetEvent, wallClockMs } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { latestSetEvents, type WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { inSlices } from '../../basics/in-slices';
import { fromKg, type LoadUnit, toKg } from '../../basics/units/load-units';
import { bandLevel } from '../loads/bands';
import { timesWritten } from './written-load';

export type HistoryExport = {
  readonly csv: string;
  readonly workouts: number;
  readonly sets: number;
};

type ExportState = Pick<AppState, 'id' | 'unit' | 'timezone' | 'sessions' | 'sets'>;

const HEADER =
  'Date,Workout Name,Duration,Exercise Name,Set Order,Weight,Reps,Distance,Seconds,Notes,Workout Notes,RPE,Side';

/**
 * Distance follows the unit of weight: kilometres for kilograms, miles for pounds.
 */
const METERS = { kg: 1000, lb: 1609.344 } as const satisfies Record<LoadUnit, number>;

/** The finished workouts in the layout that other training logs read, a line for each set. */
export async function workoutsToCsv(
  state: ExportState,
  now: string = new Date().toISOString(),
): Promise<HistoryExport> {
  const own = state.sets.filter(({ userId }) => userId === state.id);
  // The latest form of each set is taken first and the filter comes after. The other way round, an
  // earlier revision of a deleted set could pass for the set itself.
  const done = latestSetEvents(own, now).filter(
    ({ completion, deletedAtUtc }) => completion === 'completed' && !deletedAtUtc,
  );
  const setsByWorkout = groupBy(done, ({ sessionId }) => sessionId);
  // A workout without a single done set is left out. `filter` makes a new list, so `sort` doesn't
  // touch that of the state.
  const finished = state.sessions
    .filter(({ id, status }) => status === 'completed' && setsByWorkout.has(id))
    .sort((one, other) => plainOrder(one.startedAt, other.startedAt));
  const lines = await inSlices(finished, (session) =>
    linesOf(session, setsByWorkout.get(session.id) ?? [], state),
  );
  const all = lines.flat();
  return { csv: `${[HEADER, ...all].join('\n')}\n`, workouts: finished.length, sets: all.length };
}

function linesOf(
  session: WorkoutSession,
  sets: readonly SetEvent[],
  { timezone, unit }: ExportState,
): string[] {
  const { title } = session.plan;
  // The same on each line of the workout. The Arabic title stands in where there is no English
  // one.
  const workout = [localStamp(session.startedAt, timezone), title.en || title.ar, lengthText(session)];
  // Made anew for each workout, so that numbers start at 1 in each.
  const numberOf = setNumbers();
  return sets.flatMap((set) => {
    const exercise = exerciseById(set.exerciseId);
    if (!exercise) return [];
    const { load, reps, durationSeconds, distanceMeters } = set;
    const weight = writtenLoad(load, unit);
    // Must keep the order of `HEADER`: three cells of the workout, then ten of the set. Where only
    // reps in reserve are known, RPE is 10 less those, so 2 in reserve give 8.
    const cells = [
      ...workout,
      exercise.name.en,
      numberOf(set),
      weight,
      reps,
      distanceMeters ? round2(distanceMeters / METERS[unit]) : null,
      durationSeconds,
      notesOf(set, weight !== null),
      session.note,
      set.rpe ?? (set.rir === null ? null : 10 - set.rir),
      set.side === 'left' ? 'L' : set.side === 'right' ? 'R' : null,
    ];
    return cells.map(csvCell).join(',');
  });
}

function writtenLoad({ value, unit, semantics }: SetEvent['load'], userUnit: LoadUnit): number | null {
  if (value === null || unit === null) return null;
  // Converted by way of kilograms, then multiplied for loads that are logged per side: 40 a side
  // is written as 80. Rounding comes last and also clears what the conversion leaves behind the
  // decimals.
  return round2(fromKg(toKg(value, unit), userUnit) * timesWritten(semantics));
}

/** A value as a cell. A text that a spreadsheet would run as a formula gets a mark that keeps it a text. */
export function csvCell(value: string | number | null | undefined): string {
  if (value === null || value === undefined) return '';
  const text = String(value);
  // The second test spares negative numbers: "-5" stays as it is, "-1+2" gets the mark.
  const isFormula = /^[=+\-@\t\r]/.test(text) && !/^-\d+(\.\d+)?$/.test(text);
  const cell = isFormula ? `'${text}` : text;
  // Quoting comes after the mark, so that the mark ends up inside the quotes as part of the text.
  return /[",;\r\n]/.test(cell) ? `"${cell.replaceAll('"', '""')}"` : cell;
}

/** Such as "2024-01-15 18:30:00" by the clocks of a zone, or by UTC where the zone isn't known. */
function localStamp(instant: string, timezone: string): string {
  // Only the part up to the minute is taken from the local time; the seconds come from the instant
  // itself. 16:30:25 UTC in Cairo gives "2024-01-15T18:30:" and then "25".
  const minute = wallClockMs(timezone, Date.parse(instant));
  const local =
    minute === undefined ? instant : new Date(minute).toISOString().slice(0, 17) + instant.slice(17);
  return local.slice(0, 19).replace('T', ' ');
}

function lengthText({ startedAt, finishedAt, pausedDurationMs = 0 }: WorkoutSession): string {
  if (!finishedAt) return '0m';
  const lengthMs = Date.parse(finishedAt) - Date.parse(startedAt) - pausedDurationMs;
  // At least one minute, even for a workout of seconds. 75 minutes become "1h 15m".
  const minutes = Math.max(1, Math.round(lengthMs / MS_PER_MINUTE));
  return minutes < 60 ? `${minutes}m` : `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
}

/** Numbers the sets of each exercise and side; warm-ups and drop segments have letters instead. */
function setNumbers(): (set: SetEvent) => string | number {
  const counts = new Map<string, number>();
  return ({ exerciseId, side, kind }) => {
    if (kind === 'warmup') return 'W';
    if (kind === 'dropSegment') return 'D';
    // With the side in the key, the left and right set of a pair share a number. Warm-ups and drop
    // segments return before this and use none up.
    const key = `${exerciseId} ${side}`;
    const count = (counts.get(key) ?? 0) + 1;
    counts.set(key, count);
    return count;
  };
}

function notesOf({ load, note }: SetEvent, hasWeight: boolean): string {
  const band = bandLevel(load.bandId);
  // Assistance is only named beside a weight, which would otherwise read as a load lifted. Parts
  // that are missing drop out, so a band and a note give "band: Medium; slow".
  return [
    load.semantics === 'assistance' && hasWeight && 'assistance',
    band && `band: ${band.label.en}`,
    note,
  ]
    .filter(Boolean)
    .join('; ');
}
