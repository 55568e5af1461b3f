import * as z from 'zod/mini';
import { groupBy } from './group-by';
import { isRecord } from './is-record';

/** What only a newer version knows of a record: members of its own, and those of its parts. */
export type Newer = {
  readonly members?: Readonly<Record<string, unknown>>;
  /** By member or, in a list, by what the item is about, since items move. */
  readonly parts?: Readonly<Record<string, Newer>>;
};

/**
 * Reads a record that a newer version may have made: members that this one doesn't declare, at any depth, are told apart.
 * Undefined for what can't be read.
 */
export function readNewer<Schema extends z.core.$ZodType>(
  schema: Schema,
  value: unknown,
): { readonly data: z.output<Schema>; readonly newer?: Newer } | undefined {
  const strict = z.safeParse(schema, value);
  if (strict.success) return { data: strict.data };
  const undeclared = strict.error.issues.filter((issue) => issue.code === 'unrecognized_keys');
  if (undeclared.length === 0) return undefined;
  const { known, newer } = divided(value, undeclared);
  const read = z.safeParse(schema, known);
  return read.success ? { data: read.data, newer } : undefined;
}

/** The value with what was told apart of it, wherever the place for it is still there. */
export const withNewer = <Value>(value: Value, newer: Newer | undefined): Value =>
  newer ? (united(value, newer) as Value) : value;

function united(value: unknown, { members, parts = {} }: Newer): unknown {
  if (Array.isArray(value)) {
    const names = namesOf(value);
    return value.map((item, place) => withNewer(item, parts[names[place] ?? '']));
  }
  if (!isRecord(value)) return value;
  const known = Object.entries(value).map(([key, part]) => [
    key,
    Object.hasOwn(parts, key) ? withNewer(part, parts[key]) : part,
  ]);
  return { ...members, ...Object.fromEntries(known) };
}

type Undeclared = { readonly path: readonly PropertyKey[]; readonly keys: readonly string[] };

/** A record or list without its undeclared members, and these. Only what lies on the way to them is copied. */
function divided(
  value: unknown,
  undeclared: readonly Undeclared[],
): { readonly known: unknown; readonly newer: Newer } {
  const own = new Set(undeclared.flatMap(({ path, keys }) => (path.length === 0 ? keys : [])));
  const inside = groupBy(
    undeclared.filter(({ path }) => path.length > 0),
    ({ path }) => String(path[0]),
  );
  const names = Array.isArray(value) ? namesOf(value) : undefined;
  const members: [string, unknown][] = [];
  const parts: [string, Newer][] = [];
  const known = Object.entries(value as object).flatMap(([key, part]): [string, unknown][] => {
    if (own.has(key)) members.push([key, part]);
    const rest = inside.get(key)?.map(({ path, keys }) => ({ path: path.slice(1), keys }));
    const found = rest && divided(part, rest);
    if (found) parts.push([names?.[Number(key)] ?? key, found.newer]);
    return own.has(key) ? [] : [[key, found ? found.known : part]];
  });
  return {
    known: names ? known.map(([, item]) => item) : Object.fromEntries(known),
    newer: {
      ...(members.length > 0 && { members: Object.fromEntries(members) }),
      ...(parts.length > 0 && { parts: Object.fromEntries(parts) }),
    },
  };
}

/** Items without an id are about an exercise or a food. The same one may come again. */
function namesOf(items: readonly unknown[]): readonly string[] {
  const counts = new Map<unknown, number>();
  return items.map((item) => {
    const { id, exerciseId, foodId } = isRecord(item) ? item : {};
    const subject = [id, exerciseId, foodId].find((each) => typeof each === 'string') ?? '';
    const count = (counts.get(subject) ?? 0) + 1;
    counts.set(subject, count);
    return `${subject}#${count}`;
  });
}
