import { canonicalJson, isRecord, MAX_WEEK_STARTS } from '@velmo/contracts';
import * as z from 'zod/mini';

/**
 * Two phones may change one record before they hear of each other. What the account had before both tells what each
 * of them changed, and what is missing because it was deleted.
 */
export type Joining = {
  /** Whose version stays of what both have changed. */
  readonly prefers: 'phone' | 'account';
  /** Told of each such thing. */
  readonly onClash?: () => void;
};

type Members = Readonly<Record<string, unknown>>;

/** Joins the members of records one by one, down to `depth`, lists of texts text by text, and anything else as a whole. */
export function joinValues<Value>(
  before: Value | undefined,
  own: Value,
  theirs: Value,
  joining: Joining,
  depth = 0,
): Value {
  if (isSame(own, theirs) || isSame(theirs, before)) return own;
  if (isSame(own, before)) return theirs;
  // Favourites, say: what one phone added is no other version of what the other did.
  if (isTexts(own) && isTexts(theirs)) return joinTexts(isTexts(before) ? before : [], own, theirs) as Value;
  if (depth > 0 && isRecord(own) && isRecord(theirs)) {
    return joinRecords(isRecord(before) ? before : {}, own, theirs, joining, depth) as Value;
  }
  if (!isSameAnswer(own, theirs)) joining.onClash?.();
  return joining.prefers === 'phone' ? own : theirs;
}

export function joinRecords(
  before: Members,
  own: Members,
  theirs: Members,
  joining: Joining,
  depth = 1,
): Members {
  const keys = new Set([...Object.keys(theirs), ...Object.keys(own)]);
  const joined = [...keys].map((key) => [
    key,
    joinValues(before[key], own[key], theirs[key], joining, depth - 1),
  ]);
  return Object.fromEntries(joined.filter(([, value]) => value !== undefined));
}

const isTexts = (value: unknown): value is readonly string[] =>
  Array.isArray(value) && value.every((item) => typeof item === 'string');

export const joinTexts = <Text extends string>(
  before: readonly Text[],
  own: readonly Text[],
  theirs: readonly Text[],
): readonly Text[] => [
  ...theirs.filter((text) => own.includes(text) || !before.includes(text)),
  ...own.filter((text) => !theirs.includes(text) && !before.includes(text)),
];

/** Weeks begin where a phone is; how they began before it came, the account knows. Without a day they always began on Monday. */
export const joinWeekStarts = (
  [first, ...own]: readonly string[] = [],
  theirs: readonly string[] = [],
): string[] => (first ? [...theirs.filter((day) => day < first), first, ...own].slice(-MAX_WEEK_STARTS) : []);

/** The lists of both phones may be longer together than the account takes, which would refuse the whole record. */
export function withinLimits<Value extends object>(schema: z.ZodMiniType<Value>, value: Value): Value {
  const issues = z.safeParse(schema, value).error?.issues ?? [];
  const cut = issues.flatMap((issue) => {
    const [key] = issue.path;
    const list = value[key as keyof Value];
    const isTooLong = issue.code === 'too_big' && issue.path.length === 1 && Array.isArray(list);
    return isTooLong ? [[key, list.slice(0, Number(issue.maximum))]] : [];
  });
  return cut.length === 0 ? value : { ...value, ...Object.fromEntries(cut) };
}

export type Item = { readonly id: string };

/**
 * Joins lists item by item. What one deleted is gone, unless the other has changed it since. `isCut` tells that the
 * account's list may lack its oldest items, which nobody deleted.
 */
export function joinItems<Each extends Item>(
  before: readonly Each[],
  own: readonly Each[],
  theirs: readonly Each[],
  isCut: boolean,
  join: (before: Each | undefined, own: Each, theirs: Each) => Each,
): readonly Each[] {
  const known = byId(before);
  const mine = byId(own);
  const isTheirs = byId(theirs);
  const isAsBefore = (item: Each) => {
    const old = known.get(item.id);
    return old !== undefined && isSame(old, item);
  };
  const firstShared = own.findIndex(({ id }) => isTheirs.has(id));
  const olderEnd = firstShared < 0 ? own.length : firstShared;
  const older = own.slice(0, olderEnd).filter((item) => isCut || !isAsBefore(item));
  const newer = own.slice(olderEnd).filter((item) => !isTheirs.has(item.id) && !isAsBefore(item));
  const shared = theirs.flatMap((item) => {
    const same = mine.get(item.id);
    if (same) return [join(known.get(item.id), same, item)];
    return isAsBefore(item) ? [] : [item];
  });
  return [...older, ...shared, ...newer];
}

const byId = <Each extends Item>(items: readonly Each[]): ReadonlyMap<string, Each> =>
  new Map(items.map((item) => [item.id, item]));

/** Whoever has told both phones the same did so at two times, which is no question to them. */
export const isSameAnswer = (one: unknown, other: unknown): boolean =>
  one === other || isSame(untimed(one), untimed(other));

function untimed(value: unknown): unknown {
  if (typeof value === 'string') return INSTANT.test(value) ? null : value;
  if (Array.isArray(value)) return value.map(untimed);
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, untimed(member)]));
}
const INSTANT = /^\d{4}-\d\d-\d\dT[\d:.]+Z$/;

export const isSame = (one: unknown, other: unknown): boolean =>
  one === other || (one !== undefined && other !== undefined && canonicalJson(one) === canonicalJson(other));
