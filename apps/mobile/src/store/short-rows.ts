import { isRecord } from '@velmo/contracts';

type Members = Record<string, unknown>;

/**
 * How records of one kind are written short: as a list of the form's number and the values of some members. The others
 * are as usual, or follow by name in a last record, so that every value comes back whatever it is.
 */
export type RowForm = {
  /** A record as most are, with its members in their order. Gets the key that the row is stored under. */
  readonly usual: (key: string) => Members;
  /** The members whose values every row holds, in its order. */
  readonly told: readonly string[];
  /** Members that repeat another one. */
  readonly repeated?: readonly (readonly [member: string, other: string])[];
  /** Members that are records themselves, or lists of them, and are written short too. */
  readonly parts?: readonly (readonly [member: string, forms: RowForms])[];
};

/** A form's number is its place here. */
export type RowForms = readonly RowForm[];

/** The record as a list or, when it has the members of no form in their order, as it is. */
export function shortened(forms: RowForms, record: Members, key = ''): unknown {
  // JSON leaves out what is undefined.
  const members = Object.keys(record).filter((member) => record[member] !== undefined);
  const number = forms.findIndex(({ usual }) =>
    Object.keys(usual(key)).every((member, at) => member === members[at]),
  );
  const form = forms[number];
  if (!form) return record;
  const parts = new Map(form.parts);
  const values = form.told.map((member) => {
    const partForms = parts.get(member);
    return partForms ? shortenedPart(partForms, record[member]) : record[member];
  });
  const row = [number, ...values];
  const known = fromRow(forms, row, key);
  const others = members.filter((member) => !isSame(known[member], record[member]));
  if (others.length === 0) return row;
  return [...row, Object.fromEntries(others.map((member) => [member, record[member]]))];
}

/** What was shortened, as JSON gives it back. */
export function lengthened(forms: RowForms, value: unknown, key = ''): unknown {
  if (!Array.isArray(value)) return value;
  if (typeof value[0] === 'number') return fromRow(forms, value, key);
  return value.map((each) => lengthened(forms, each));
}

/** Null for what isn't made of records: a list of numbers would be taken for a row. */
function shortenedPart(forms: RowForms, value: unknown): unknown {
  if (isRecord(value)) return shortened(forms, value);
  const isList = Array.isArray(value) && value.every(isRecord);
  return isList ? value.map((each) => shortened(forms, each)) : null;
}

/** Each start of the app does this for every set of years, so it is made of what engines do fastest. */
function fromRow(forms: RowForms, row: readonly unknown[], key: string): Members {
  const form = forms[row[0] as number];
  if (!form) throw new Error('A newer version of the app has saved this');
  const { told, repeated = NONE, parts = NONE } = form;
  const record = form.usual(key);
  for (let at = 0; at < told.length; at++) record[told[at] as string] = row[at + 1];
  for (const [member, partForms] of parts) record[member] = lengthened(partForms, record[member]);
  for (const [member, other] of repeated) record[member] = record[other];
  const others = row[told.length + 1];
  return others === undefined ? record : { ...record, ...(others as Members) };
}

const NONE = [] as const;

const isSame = (one: unknown, other: unknown): boolean =>
  one === other || (typeof one === 'object' && JSON.stringify(one) === JSON.stringify(other));
