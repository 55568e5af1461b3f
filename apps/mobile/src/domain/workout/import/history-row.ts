import type { SetEvent } from '@velmo/contracts';
import { entryText } from '@velmo/localisation';
import type { LoadUnit } from '../../basics/units/load-units';
import type { HistoryFormat, Layout } from './layouts';
import { unitIn } from './layouts';
import { type DateOrder, parseLocalDate } from './local-date';

/** A set as a line of the file tells it. */
export type HistoryImportRow = {
  /** When the workout began. */
  readonly start: string;
  /** Its end or its length, whichever the file tells. */
  readonly end: string | null;
  readonly minutes: number;
  readonly title: string;
  readonly exercise: string;
  /** Its number within its exercise; 0 when missing. */
  readonly order: number;
  readonly kind: Extract<SetEvent['kind'], 'warmup' | 'working' | 'dropSegment'>;
  readonly weight: number | null;
  /** Of the weight, where the file tells it. */
  readonly unit: LoadUnit | undefined;
  readonly reps: number | null;
  readonly seconds: number | null;
  readonly rpe: number | null;
  readonly workoutNote: string | undefined;
};

/** "skipped" for a line that can't be read; undefined for one that tells of no set. */
export type ReadLine = HistoryImportRow | 'skipped' | undefined;

/** What the title of a workout is where the file has none. */
export const NO_TITLE = 'Workout';

/** Gives what reads the lines of a file. The same cells come thousands of times, and are read once. */
export function lineReader(
  { format, columns, unit: fileUnit, inSeconds }: Layout,
  timezone: string,
  order: DateOrder,
): (cells: readonly string[]) => ReadLine {
  const dateOf = remembering((text) => parseLocalDate(text, timezone, order));
  const numberOf = remembering(readNumber);
  const weightOf = remembering(readWeight);
  const minutesOf = remembering((text) => readMinutes(text, inSeconds));
  const wordsOf = remembering((text) => text.trim().toLowerCase());
  const unitOf = remembering(unitIn);

  return (cells) => {
    const cell = (column: number): string => cells[column] ?? '';
    const kindCell = wordsOf(cell(columns.kind));
    if (format === 'strong' && !STRONG_SET.test(kindCell)) return undefined;

    const start = dateOf(cell(columns.start));
    const exercise = cell(columns.exercise);
    const reps = numberOf(cell(columns.reps));
    const seconds = numberOf(cell(columns.seconds)) || null;
    const isDone = (reps ?? 0) > 0 || (seconds ?? 0) > 0;
    if (start === null || wordsOf(exercise) === '' || !isDone) return 'skipped';

    const { value, unit } = weightOf(cell(columns.weight));
    return {
      start,
      end: dateOf(cell(columns.end)),
      minutes: minutesOf(cell(columns.duration)),
      title: cells[columns.title] ?? NO_TITLE,
      exercise,
      order: numberOf(cell(columns.order)) ?? 0,
      kind: kindOf(format, kindCell),
      weight: value,
      unit: unit ?? unitOf(cell(columns.weightUnit)) ?? fileUnit,
      reps,
      seconds,
      rpe: numberOf(cell(columns.rpe)) || null,
      workoutNote: cell(columns.workoutNote).trim() || undefined,
    };
  };
}

/** Between its sets this app writes lines for rests and notes. */
const STRONG_SET = /^[\dwdf]/;

function kindOf(format: HistoryFormat, cell: string): HistoryImportRow['kind'] {
  if (format === 'strong')
    return cell.startsWith('w') ? 'warmup' : cell.startsWith('d') ? 'dropSegment' : 'working';
  return cell === 'warmup' ? 'warmup' : cell === 'dropset' ? 'dropSegment' : 'working';
}

const NUMBER = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** With a point or a comma before the decimals; null for what is no number. */
function readNumber(text: string): number | null {
  const plain = entryText(text).trim().replace(',', '.');
  const value = NUMBER.test(plain) ? Number(plain) : Number.NaN;
  return Number.isFinite(value) ? value : null;
}

/** In sheets the unit may stand behind the number: "100 kg". */
function readWeight(text: string): { readonly value: number | null; readonly unit: LoadUnit | undefined } {
  const unit = unitIn(text);
  return { value: readNumber(unit ? text.replace(/\s*[^\d\s.,٫]+\s*$/, '') : text), unit };
}

/** The length of a workout, such as "1h 5m" or a bare number; 0 when it isn't told. */
function readMinutes(text: string, inSeconds: boolean): number {
  const plain = text.trim();
  if (/^\d+$/.test(plain)) {
    const length = Number(plain);
    // Nobody trains for ten hours.
    return inSeconds || length > 600 ? Math.round(length / 60) : length;
  }
  const hours = /(\d+)\s*h/i.exec(plain)?.[1] ?? 0;
  const minutes = /(\d+)\s*m(?!s)/i.exec(plain)?.[1] ?? 0;
  return Number(hours) * 60 + Number(minutes);
}

function remembering<Answer>(read: (text: string) => Answer): (text: string) => Answer {
  const known = new Map<string, Answer>();
  return (text) => {
    const answer = known.get(text);
    if (answer !== undefined || known.has(text)) return answer as Answer;
    const found = read(text);
    known.set(text, found);
    return found;
  };
}
