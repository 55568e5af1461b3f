import { isRecord } from '@velmo/contracts';
import { type AppState, STATE_KEYS, stateKeysWith } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { type ListChange, listChange } from '../state/list-change';
import { soundPart, soundRowOf, upgradedPart } from '../state/sound-state';
import { ROW_FORMS } from './row-forms';
import { lengthened, type RowForms, shortened, UnknownFormError } from './short-rows';

/** Lists that are stored one row an item. */
export const ROW_SLICES = stateKeysWith(({ stored }) => stored === 'rows');

/** Records that are stored by themselves. What is in no list here is the core. */
export const BLOB_SLICES = stateKeysWith(({ stored }) => stored === 'record');

type Values = Readonly<Record<string, unknown>>;

/** Where an item of a list is stored: under a key of its own, in the order of `ord`, which may have gaps. */
export type RowPlace = { readonly key: string; readonly ord: number };
type StoredList = { readonly items: readonly unknown[]; readonly places: readonly RowPlace[] };

/** A list as it was read, and the keys of rows that hold no item which this version can read. */
export type ReadList = StoredList & { readonly unread: readonly string[] };

/** Something that is stored and can't be read. A record that is stored by itself has no kind. */
export type Unread = { readonly kind?: string; readonly key: string };

/** What the database holds, remembered by identity: a save writes what differs from it. */
export type PersistedSnapshot = {
  readonly core: Values;
  readonly blobs: Values;
  readonly lists: Readonly<Record<string, StoredList>>;
  readonly unread: readonly Unread[];
};

export type StoredRow = {
  readonly kind: string;
  readonly key: string;
  readonly ord: number;
  readonly payload: string;
};

/** The writes that bring the database up to date with a state. */
export type SliceWrites = {
  /** The core's JSON; null when it didn't change. */
  readonly core: string | null;
  /** A payload of null deletes the record. */
  readonly blobs: readonly { readonly key: string; readonly payload: string | null }[];
  readonly upserts: readonly StoredRow[];
  /** Rows whose place changed and whose item didn't. */
  readonly moves: readonly Omit<StoredRow, 'payload'>[];
  readonly deletes: readonly Pick<StoredRow, 'kind' | 'key'>[];
  /** What can't be read and gives its place to something new. */
  readonly replaced: readonly Unread[];
  /** What the database holds once all of this is written. */
  readonly next: PersistedSnapshot;
};

const NO_LIST: StoredList = { items: [], places: [] };

export const emptyPersisted = (): PersistedSnapshot => ({ core: {}, blobs: {}, lists: {}, unread: [] });

/** The same places with nothing known of what they hold: the next save writes all of it. */
export const toWriteAnew = ({ core, blobs, lists, unread }: PersistedSnapshot): PersistedSnapshot => ({
  core: { cloudOwnerId: core.cloudOwnerId },
  blobs: Object.fromEntries(Object.keys(blobs).map((key) => [key, null])),
  lists: Object.fromEntries(
    Object.entries(lists).map(([kind, { places }]) => [kind, { items: places.map(() => null), places }]),
  ),
  unread,
});

const OUTSIDE_CORE: ReadonlySet<string> = new Set([...ROW_SLICES, ...BLOB_SLICES]);

/** JSON leaves out what is undefined, so the core does too: a removed key must not count as one that is there. */
export const coreOf = (state: AppState): Values =>
  Object.fromEntries(
    Object.entries(state).filter(([key, value]) => value !== undefined && !OUTSIDE_CORE.has(key)),
  );

/** What differs between a state and what the database holds. The cost follows the change, not the history. */
export function sliceWrites(state: AppState, persisted: PersistedSnapshot): SliceWrites {
  const rows: RowWrites = { upserts: [], moves: [], deletes: [] };
  const core = coreOf(state);
  const isCoreSame = hasSameValues(core, persisted.core);
  const blobs = blobsOf(state);
  const changedBlobs = allKeys(blobs, persisted.blobs).filter((key) => blobs[key] !== persisted.blobs[key]);
  const items = listsOf(state);
  const lists = Object.fromEntries(
    allKeys(items, persisted.lists).map((kind) => [
      kind,
      writeList(kind, persisted.lists[kind] ?? NO_LIST, items[kind] ?? NO_LIST.items, rows),
    ]),
  );
  const isReplaced = replacedBy([...changedBlobs.map((key) => ({ key })), ...rows.upserts], persisted.unread);
  return {
    core: isCoreSame ? null : JSON.stringify(core),
    blobs: changedBlobs.map((key) => ({
      key,
      payload: blobs[key] === undefined ? null : JSON.stringify(blobs[key]),
    })),
    ...rows,
    replaced: persisted.unread.filter(isReplaced),
    next: {
      core: isCoreSame ? persisted.core : core,
      blobs,
      lists,
      unread: persisted.unread.filter((each) => !isReplaced(each)),
    },
  };
}

function replacedBy(written: readonly Unread[], unread: readonly Unread[]): (each: Unread) => boolean {
  if (unread.length === 0) return () => false;
  const nameOf = ({ kind = '', key }: Unread) => `${kind} ${key}`;
  const names = new Set(written.map(nameOf));
  return (each) => names.has(nameOf(each));
}

export const hasWrites = ({ core, blobs, upserts, moves, deletes }: SliceWrites): boolean =>
  core !== null || [blobs, upserts, moves, deletes].some((writes) => writes.length > 0);

/** Rows of a kind, in their order: three lists in JSON, of one length. */
export type StoredKind = {
  readonly kind: string;
  readonly items: string;
  readonly keys: string;
  readonly ords: string;
};

type Assembled = { readonly state: AppState; readonly persisted: PersistedSnapshot };

/** Reads the stored core and records. What it gives makes the state of them and of lists: of all, or of the first ones. */
export function assembleState(
  core: Values,
  slices: readonly { readonly key: string; readonly payload: string }[],
): (lists: Readonly<Record<string, ReadList>>) => Assembled {
  const unreadBlobs: Unread[] = [];
  const blobs: Record<string, unknown> = {};
  for (const { key, payload } of slices) {
    const stored = upgradedPart(key, parsed(payload));
    const value = soundPart(key, stored);
    if (value !== stored || stored === undefined) unreadBlobs.push({ key });
    // Remembered as what is stored, a fresh value replaces nothing before the user changes it.
    const known = value ?? initialState()[key as keyof AppState];
    if (known !== undefined) blobs[key] = known;
  }
  const settings = Object.entries(core).map(([key, stored]) => [key, upgradedPart(key, stored)]);
  const others = { ...Object.fromEntries(settings), ...blobs };
  return (lists) => {
    const items = Object.entries(lists).map(([kind, list]) => [kind, list.items]);
    const unreadRows = Object.entries(lists).flatMap(([kind, list]) =>
      list.unread.map((key) => ({ kind, key })),
    );
    return {
      state: { ...NO_ROWS, ...Object.fromEntries(items), ...others } as unknown as AppState,
      persisted: { core, blobs, lists, unread: [...unreadRows, ...unreadBlobs] },
    };
  };
}

/** Undefined for what is no JSON. */
function parsed(payload: string): unknown {
  try {
    return JSON.parse(payload);
  } catch {
    return undefined;
  }
}

/** A list without items has no rows to tell of it. */
const NO_ROWS = Object.fromEntries(
  ROW_SLICES.filter((key) => !STATE_KEYS[key].kind.endsWith('?')).map((key) => [key, []]),
);

/** The list that a kind's rows make. Throws when one of them is damaged: `readRows` reads the others. */
export function readList({ kind, ...stored }: StoredKind): ReadList {
  const rows: readonly unknown[] = JSON.parse(stored.items);
  const keys: readonly string[] = JSON.parse(stored.keys);
  const ords: readonly number[] = JSON.parse(stored.ords);
  if (rows.length !== keys.length) throw new Error(`Some of the stored ${kind} are missing`);
  return listOf(
    kind,
    rows,
    keys.map((key, at) => ({ key, ord: ords[at] ?? at })),
  );
}

/** The same from single rows, in their order, which takes longer. */
export const readRows = (kind: string, rows: readonly Omit<StoredRow, 'kind'>[]): ReadList =>
  listOf(
    kind,
    rows.map(({ payload }) => parsed(payload)),
    rows.map(({ key, ord }) => ({ key, ord })),
  );

/** What can't be read is no item. It stays where it is stored, and the app goes on without it. */
function listOf(kind: string, rows: readonly unknown[], places: readonly RowPlace[]): ReadList {
  const forms = formsOf(kind);
  const stored = forms ? itemsOf(forms, rows, places) : rows;
  const items = upgradedPart(kind, stored) as readonly unknown[];
  const isSound = soundRowOf(kind);
  const isWhole = (item: unknown) => isSound(item) && idOf(item) !== '';
  if (items.every(isWhole)) return { items, places, unread: [] };
  return {
    items: items.filter(isWhole),
    places: places.filter((_place, at) => isWhole(items[at])),
    unread: places.flatMap(({ key }, at) => (isWhole(items[at]) ? [] : [key])),
  };
}

/** Undefined for a row that only a newer version can read: one of thousands must not keep the app shut. */
function itemsOf(forms: RowForms, rows: readonly unknown[], places: readonly RowPlace[]): readonly unknown[] {
  // It runs for every row of years, and each call of an imported function costs a phone twice as much.
  const recordOf = lengthened;
  return rows.map((row, at) => {
    try {
      return recordOf(forms, row, places[at]?.key);
    } catch (error) {
      if (error instanceof UnknownFormError) return undefined;
      throw error;
    }
  });
}

type RowWrites = {
  readonly upserts: StoredRow[];
  readonly moves: Omit<StoredRow, 'payload'>[];
  readonly deletes: Pick<StoredRow, 'kind' | 'key'>[];
};

const blobsOf = (state: AppState): Values =>
  Object.fromEntries(BLOB_SLICES.flatMap((key) => (state[key] === undefined ? [] : [[key, state[key]]])));

const listsOf = (state: AppState): Readonly<Record<string, readonly unknown[]>> =>
  Object.fromEntries(ROW_SLICES.map((key) => [key, (state[key] ?? NO_LIST.items) as readonly unknown[]]));

const formsOf = (kind: string): RowForms | undefined => ROW_FORMS[kind as keyof AppState];

/** Those of the database too: a key that is stored in another way than before leaves its old place. */
const allKeys = (one: object, other: object): string[] => Object.keys({ ...one, ...other });

function hasSameValues(one: Values, other: Values): boolean {
  const keys = Object.keys(one);
  return keys.length === Object.keys(other).length && keys.every((key) => one[key] === other[key]);
}

/**
 * Writes what changed of a list. Items that stand unchanged at both ends are passed over, so that a logged set
 * costs one row however long the history is.
 */
function writeList(
  kind: string,
  stored: StoredList,
  items: readonly unknown[],
  writes: RowWrites,
): StoredList {
  if (items === stored.items) return stored;
  const change = listChange(stored.items, items);
  const replacements = change.replaced ?? replacedInPlace(stored.items, items, change);
  if (replacements) {
    for (const index of replacements) {
      const place = stored.places[index];
      if (place) writes.upserts.push(rowOf(kind, place, items[index]));
    }
    return { items, places: stored.places };
  }
  const { start, beforeEnd, afterEnd } = change;
  let ord = stored.places[start - 1]?.ord ?? -1;

  const replaced = new Map<string, { readonly item: unknown; readonly place: RowPlace }>();
  for (const [index, place] of stored.places.slice(start, beforeEnd).entries()) {
    replaced.set(place.key, { item: stored.items[start + index], place });
  }
  const changedItems = items.slice(start, afterEnd);
  const freeKey = keysFor(stored.places, replaced, changedItems);
  const changed = changedItems.map((item): RowPlace => {
    const key = freeKey(idOf(item));
    const before = replaced.get(key);
    replaced.delete(key);
    ord = before && before.place.ord > ord ? before.place.ord : ord + 1;
    if (!before || before.item !== item) {
      writes.upserts.push(rowOf(kind, { key, ord }, item));
    } else if (before.place.ord !== ord) writes.moves.push({ kind, key, ord });
    return before?.place.ord === ord ? before.place : { key, ord };
  });
  for (const key of replaced.keys()) writes.deletes.push({ kind, key });

  const after = stored.places.slice(beforeEnd).map((place): RowPlace => {
    const isInOrder = place.ord > ord;
    ord = isInOrder ? place.ord : ord + 1;
    if (!isInOrder) writes.moves.push({ kind, key: place.key, ord });
    return isInOrder ? place : { key: place.key, ord };
  });
  // The phone's engine copies a list five times faster this way than by spreading it.
  return { items, places: stored.places.slice(0, start).concat(changed, after) };
}

function rowOf(kind: string, place: RowPlace, item: unknown): StoredRow {
  const forms = formsOf(kind);
  const row = forms && isRecord(item) ? shortened(forms, item, place.key) : item;
  return { kind, ...place, payload: JSON.stringify(row) };
}

/** Which items were replaced, when nothing else happened to the list: the usual change, and the cheapest to write. */
function replacedInPlace(
  before: readonly unknown[],
  after: readonly unknown[],
  { start, afterEnd }: ListChange,
): readonly number[] | undefined {
  if (before.length !== after.length) return undefined;
  const indexes: number[] = [];
  for (let index = start; index < afterEnd; index++) {
    if (before[index] === after[index]) continue;
    if (idOf(before[index]) !== idOf(after[index])) return undefined;
    indexes.push(index);
  }
  return indexes;
}

/** Empty when it has none. */
function idOf(item: unknown): string {
  const { id, entityId } = (item ?? {}) as { readonly id?: unknown; readonly entityId?: unknown };
  return String(id ?? entityId ?? '');
}

/** Gives each item's key: its id or, where another item has that already, the id with a number. */
function keysFor(
  places: readonly RowPlace[],
  replaced: ReadonlyMap<string, unknown>,
  items: readonly unknown[],
) {
  let taken: Set<string> | undefined;
  const take = (key: string): boolean => {
    if (replaced.has(key)) return true;
    taken ??= keysAmong(new Set(items.map(idOf)), places);
    if (taken.has(key)) return false;
    taken.add(key);
    return true;
  };
  return (id: string): string => {
    let key = id;
    for (let count = 1; !take(key); count++) {
      key = `${id}#${count}`;
      if (places.some((place) => place.key === key)) taken?.add(key);
    }
    return key;
  };
}

/** Which ids are keys already. A set of all keys would take a phone far longer to make, with each new row. */
function keysAmong(ids: ReadonlySet<string>, places: readonly RowPlace[]): Set<string> {
  const found = new Set<string>();
  for (let place = 0; place < places.length; place++) {
    const key = places[place]?.key;
    if (key !== undefined && ids.has(key)) found.add(key);
  }
  return found;
}
