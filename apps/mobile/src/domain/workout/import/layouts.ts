import { normalizeSearch } from '@velmo/exercise-catalog';
import type { LoadUnit } from '../../basics/units/load-units';

export type HistoryFormat = 'strong' | 'hevy' | 'generic';

/** What is read of a file, and the place of its column; -1 where the file has none. */
export type Columns = Readonly<Record<Field, number>>;
type Field = keyof typeof STRONG;

export type Layout = {
  readonly format: HistoryFormat;
  readonly columns: Columns;
  /** The unit of all loads, where the file says it once. */
  readonly unit: LoadUnit | undefined;
  /** The length of a workout is in seconds. */
  readonly inSeconds: boolean;
};

type Heading = {
  /** Folded, and without a remark in brackets: "weight (kg)" is "weight". */
  readonly name: string;
  readonly whole: string;
};

/** How a heading is recognised: by being one of these texts, or by a pattern. */
type Rule = string | RegExp;

const NONE = /(?!)/;

const STRONG = {
  start: 'date',
  end: NONE,
  duration: /^(workout )?duration$/,
  title: 'workout name',
  exercise: 'exercise name',
  order: 'set order',
  kind: 'set order',
  weight: 'weight',
  weightUnit: 'weight unit',
  reps: 'reps',
  seconds: 'seconds',
  rpe: 'rpe',
  workoutNote: 'workout notes',
} as const satisfies Record<string, Rule>;

const HEVY: Readonly<Record<Field, Rule>> = {
  start: 'start_time',
  end: 'end_time',
  duration: NONE,
  title: 'title',
  exercise: 'exercise_title',
  order: 'set_index',
  kind: 'set_type',
  weight: /^weight_(kg|lbs)$/,
  weightUnit: NONE,
  reps: 'reps',
  seconds: 'duration_seconds',
  rpe: 'rpe',
  workoutNote: 'description',
};

/** Sheets that people keep themselves, in English or Arabic. */
const GENERIC: Readonly<Record<Field, Rule>> = {
  start: /date|تاريخ/,
  end: NONE,
  duration: NONE,
  title: /^(?!.*date).*(workout|title|session|عنوان|جلسه)/,
  exercise: /^(?!.*(date|تاريخ)).*(exercise|تمرين|حركه)/,
  order: /^(set|مجموعه|المجموعه)/,
  kind: NONE,
  weight: /^(?!.*unit).*(weight|load|kg|lb|وزن|كجم|كيلو|رطل)/,
  weightUnit: /unit|الوحده/,
  reps: /^(reps?|repetitions?|(ال)?عدات|(ال)?تكرار(ات)?)$/,
  seconds: /second|duration|time|ثواني|ثانيه|مده/,
  rpe: /rpe/,
  workoutNote: NONE,
};

/** Which app wrote a file, or what its columns mean; undefined when nobody can tell. */
export function layoutOf(header: readonly string[]): Layout | undefined {
  const headings = header.map(headingOf);
  const has = (rule: Rule) => placeOf(headings, rule) >= 0;
  if (has(STRONG.exercise) && has(STRONG.order)) return layout('strong', headings, STRONG);
  if (has(HEVY.exercise) && has(HEVY.start)) return layout('hevy', headings, HEVY);
  const isGeneric = has(GENERIC.start) && has(GENERIC.exercise) && has(/rep|عدات|تكرار/);
  return isGeneric ? layout('generic', headings, GENERIC) : undefined;
}

function headingOf(cell: string): Heading {
  const whole = normalizeSearch(cell);
  return { name: whole.replace(/\([^)]*\)/g, '').trim(), whole };
}

function layout(
  format: HistoryFormat,
  headings: readonly Heading[],
  rules: Readonly<Record<Field, Rule>>,
): Layout {
  const columns = Object.fromEntries(
    Object.entries(rules).map(([field, rule]) => [field, placeOf(headings, rule)]),
  ) as Columns;
  return {
    format,
    columns,
    unit: unitIn(headings[columns.weight]?.whole ?? ''),
    inSeconds: /\(sec/.test(headings[columns.duration]?.whole ?? ''),
  };
}

const placeOf = (headings: readonly Heading[], rule: Rule): number =>
  headings.findIndex(({ name }) => (typeof rule === 'string' ? name === rule : rule.test(name)));

/** The unit that a text names; undefined when it names none. */
export function unitIn(text: string): LoadUnit | undefined {
  if (/lb|pound|رطل|باوند/i.test(text)) return 'lb';
  return /kg|kilo|كجم|كيلو/i.test(text) ? 'kg' : undefined;
}
