import { isRecord } from '@velmo/contracts';

type Members = Record<string, unknown>;

/**
 * Makes a record of a saved row, which is a list: the number of its form, then the values that differ from record to
 * record. What is as usual isn't saved. A form names the members one by one, in their order: each start of the app makes
 * tens of thousands of records, and a loop over names would take engines far longer.
 */
export type RowForm = (row: readonly unknown[], key: string) => Members;

/** The forms of one kind of record. A form's number is its place here. The last one that fits a record is taken. */
export type RowForms = readonly RowForm[];

/** Of a row with a form that isn't known here, or a part with one. */
export class UnknownFormError extends Error {}

/**
 * The record as a row, or as it is when it doesn't have the members of any form in their order. What the form would make
 * differently follows by name in a last value, which a negative number tells: every record comes back as it was.
 */
export function shortened(forms: RowForms, record: Members, key = ''): unknown {
  // JSON leaves out what is undefined.
  const members = Object.keys(record).filter((member) => record[member] !== undefined);
  const number = forms.findLastIndex((form) =>
    layoutOf(form).members.every((member, at) => member === members[at]),
  );
  const form = forms[number];
  if (!form) return record;
  const row: unknown[] = [number];
  for (const [member, { at, parts }] of layoutOf(form).places) {
    row[at] = parts ? shortenedParts(parts, record[member]) : record[member];
  }
  const made = form(row, key);
  const others = members.filter((member) => !isSame(made[member], record[member]));
  if (others.length === 0) return row;
  return [~number, ...row.slice(1), Object.fromEntries(others.map((member) => [member, record[member]]))];
}

/** The record of what `shortened` gave. Forms also read members with it that are records themselves, or lists of them. */
export function lengthened(forms: RowForms, value: unknown, key = ''): unknown {
  if (!Array.isArray(value)) {
    if (value instanceof Place) value.parts = forms;
    return value;
  }
  const number = value[0];
  if (typeof number !== 'number') return value.map((each) => lengthened(forms, each));
  const form = forms[number < 0 ? ~number : number];
  if (!form) throw new UnknownFormError('A newer version of the app has saved this');
  return number < 0 ? { ...form(value, key), ...value.at(-1) } : form(value, key);
}

/** Null for what isn't made of records: a list of numbers would be taken for a row. */
function shortenedParts(forms: RowForms, value: unknown): unknown {
  if (isRecord(value)) return shortened(forms, value);
  const isList = Array.isArray(value) && value.every(isRecord);
  return isList ? value.map((each) => shortened(forms, each)) : null;
}

/** Stands for the value at a place of a row. */
class Place {
  /** The forms that it is read with. */
  parts?: RowForms;
  constructor(readonly at: number) {}
}

type Layout = {
  readonly members: readonly string[];
  readonly places: readonly (readonly [member: string, Place])[];
};

const MOST_VALUES = 40;
const layouts = new Map<RowForm, Layout>();

/** Which member gets which value of a row: the form shows it when it is given places for values. */
function layoutOf(form: RowForm): Layout {
  const known = layouts.get(form);
  if (known) return known;
  const row = Array.from({ length: MOST_VALUES }, (_, at) => new Place(at));
  const members = Object.entries(form(row, ''));
  const places = members.filter((member): member is [string, Place] => member[1] instanceof Place);
  const layout = { members: members.map(([member]) => member), places };
  layouts.set(form, layout);
  return layout;
}

const isSame = (one: unknown, other: unknown): boolean =>
  one === other || (typeof one === 'object' && JSON.stringify(one) === JSON.stringify(other));
