import type { AppState } from '../state/app-state';
import { listChange } from '../state/list-change';

/** Lists that are stored one row an item, since they grow for years and change in a place or two. */
export const ROW_SLICES = Object.freeze(['sets', 'sessions', 'meals', 'cloudRecords'] as const);
export type RowSlice = (typeof ROW_SLICES)[number];

/** Records that change seldom or on their own; each is stored by itself. What is in no list here is the core. */
export const BLOB_SLICES = Object.freeze([
  'pelvicFloorSessions',
  'nutritionPlan',
  'nextWorkoutPreview',
  'scanHistory',
  'setCorrections',
  'healthImports',
  'supplementLogs',
  'customFoods',
  'bodyMeasurements',
  'physiqueChecks',
  'gameSaves',
  'syncConflicts',
  'userRecipes',
  'groceryItems',
  'savedMeals',
  'careCheckIns',
  'nudgeLog',
  'trainingNoticeReceipts',
  'exerciseFeedbackLog',
  'noticeEngagement',
  'tourProgress',
  'seenTips',
] as const satisfies readonly (keyof AppState)[]);
type BlobSlice = (typeof BLOB_SLICES)[number];

type Values = Readonly<Record<string, unknown>>;

/** Where an item of a list is stored: under a key of its own, in the order of `ord`, which may have gaps. */
type RowPlace = { readonly key: string; readonly ord: number };
type StoredList = { readonly items: readonly unknown[]; readonly places: readonly RowPlace[] };

/** What the database holds, remembered by identity: a save writes what differs from it. */
export type PersistedSnapshot = {
  readonly core: Values;
  readonly blobs: Values;
  readonly lists: Readonly<Record<RowSlice, StoredList>>;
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
  readonly blobs: readonly { readonly key: BlobSlice; readonly payload: string | null }[];
  readonly upserts: readonly StoredRow[];
  /** Rows whose place changed and whose item didn't. */
  readonly moves: readonly Omit<StoredRow, 'payload'>[];
  readonly deletes: readonly Pick<StoredRow, 'kind' | 'key'>[];
  /** What the database holds once all of this is written. */
  readonly next: PersistedSnapshot;
};

const NO_LIST: StoredList = { items: [], places: [] };

export const emptyPersisted = (): PersistedSnapshot => ({
  core: {},
  blobs: {},
  lists: { sets: NO_LIST, sessions: NO_LIST, meals: NO_LIST, cloudRecords: NO_LIST },
});

const OUTSIDE_CORE: ReadonlySet<string> = new Set([...ROW_SLICES, ...BLOB_SLICES]);

export const coreOf = (state: AppState): Values =>
  Object.fromEntries(Object.entries(state).filter(([key]) => !OUTSIDE_CORE.has(key)));

/** What differs between a state and what the database holds. The cost follows the change, not the history. */
export function sliceWrites(state: AppState, persisted: PersistedSnapshot): SliceWrites {
  const rows: RowWrites = { upserts: [], moves: [], deletes: [] };
  const core = coreOf(state);
  const isCoreSame = hasSameValues(core, persisted.core);
  const blobs = BLOB_SLICES.filter((key) => state[key] !== persisted.blobs[key]);
  const listOf = (kind: RowSlice) =>
    writeList(kind, persisted.lists[kind], state[kind] ?? NO_LIST.items, rows);
  const lists = {
    sets: listOf('sets'),
    sessions: listOf('sessions'),
    meals: listOf('meals'),
    cloudRecords: listOf('cloudRecords'),
  };
  return {
    core: isCoreSame ? null : JSON.stringify(core),
    blobs: blobs.map((key) => ({
      key,
      payload: state[key] === undefined ? null : JSON.stringify(state[key]),
    })),
    ...rows,
    next: {
      core: isCoreSame ? persisted.core : core,
      blobs: blobs.length === 0 ? persisted.blobs : blobsOf(state),
      lists,
    },
  };
}

export const hasWrites = ({ core, blobs, upserts, moves, deletes }: SliceWrites): boolean =>
  core !== null || [blobs, upserts, moves, deletes].some((writes) => writes.length > 0);

/** All rows of a kind, in their order: three lists in JSON, of one length. */
export type StoredKind = {
  readonly kind: string;
  readonly items: string;
  readonly keys: string;
  readonly ords: string;
};

/** The state that the stored core, records and rows make. */
export function assembleState(
  core: Values,
  slices: readonly { readonly key: string; readonly payload: string }[],
  kinds: readonly StoredKind[],
): { readonly state: AppState; readonly persisted: PersistedSnapshot } {
  const blobs = Object.fromEntries(slices.map(({ key, payload }) => [key, JSON.parse(payload)]));
  const listOf = (kind: RowSlice): StoredList => {
    const stored = kinds.find((each) => each.kind === kind);
    if (!stored) return NO_LIST;
    const ords: readonly number[] = JSON.parse(stored.ords);
    const keys: readonly string[] = JSON.parse(stored.keys);
    return { items: JSON.parse(stored.items), places: keys.map((key, at) => ({ key, ord: ords[at] ?? at })) };
  };
  const lists = {
    sets: listOf('sets'),
    sessions: listOf('sessions'),
    meals: listOf('meals'),
    cloudRecords: listOf('cloudRecords'),
  };
  const { items: cloudRecords } = lists.cloudRecords;
  const state = {
    ...core,
    ...blobs,
    sets: lists.sets.items,
    sessions: lists.sessions.items,
    meals: lists.meals.items,
    ...(cloudRecords.length > 0 && { cloudRecords }),
  };
  return { state: state as unknown as AppState, persisted: { core, blobs, lists } };
}

type RowWrites = {
  readonly upserts: StoredRow[];
  readonly moves: Omit<StoredRow, 'payload'>[];
  readonly deletes: Pick<StoredRow, 'kind' | 'key'>[];
};

const blobsOf = (state: AppState): Values =>
  Object.fromEntries(BLOB_SLICES.flatMap((key) => (state[key] === undefined ? [] : [[key, state[key]]])));

function hasSameValues(one: Values, other: Values): boolean {
  const keys = Object.keys(one);
  return keys.length === Object.keys(other).length && keys.every((key) => one[key] === other[key]);
}

/**
 * Writes what changed of a list. Items that stand unchanged at both ends are passed over, so that a logged set
 * costs one row however long the history is.
 */
function writeList(
  kind: RowSlice,
  stored: StoredList,
  items: readonly unknown[],
  writes: RowWrites,
): StoredList {
  if (items === stored.items) return stored;
  const replacements = replacedInPlace(stored.items, items);
  if (replacements) {
    for (const index of replacements) {
      const place = stored.places[index];
      if (place) writes.upserts.push({ kind, ...place, payload: JSON.stringify(items[index]) });
    }
    return { items, places: stored.places };
  }
  const { start, beforeEnd, afterEnd } = listChange(stored.items, items);
  let ord = stored.places[start - 1]?.ord ?? -1;

  const replaced = new Map<string, { readonly item: unknown; readonly place: RowPlace }>();
  for (const [index, place] of stored.places.slice(start, beforeEnd).entries()) {
    replaced.set(place.key, { item: stored.items[start + index], place });
  }
  const freeKey = keysFor(stored.places, replaced);
  const changed = items.slice(start, afterEnd).map((item): RowPlace => {
    const key = freeKey(idOf(item));
    const before = replaced.get(key);
    replaced.delete(key);
    ord = before && before.place.ord > ord ? before.place.ord : ord + 1;
    if (!before || before.item !== item) {
      writes.upserts.push({ kind, key, ord, payload: JSON.stringify(item) });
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
  return { items, places: [...stored.places.slice(0, start), ...changed, ...after] };
}

/** Which items were replaced, when nothing else happened to the list: the usual change, and the cheapest to write. */
function replacedInPlace(before: readonly unknown[], after: readonly unknown[]): number[] | undefined {
  if (before.length !== after.length) return undefined;
  const indexes: number[] = [];
  for (let index = 0; index < after.length; index++) {
    if (before[index] === after[index]) continue;
    if (idOf(before[index]) !== idOf(after[index])) return undefined;
    indexes.push(index);
  }
  return indexes;
}

function idOf(item: unknown): string {
  const { id, entityId } = (item ?? {}) as { readonly id?: unknown; readonly entityId?: unknown };
  return String(id ?? entityId ?? '');
}

/**
 * Gives each item's key: its id or, where another item has that already, the id with a number. The keys of the
 * whole list are collected only once an item needs a new one.
 */
function keysFor(places: readonly RowPlace[], replaced: ReadonlyMap<string, unknown>) {
  let taken: Set<string> | undefined;
  const take = (key: string): boolean => {
    if (replaced.has(key)) return true;
    taken ??= new Set(places.map((place) => place.key));
    if (taken.has(key)) return false;
    taken.add(key);
    return true;
  };
  return (id: string): string => {
    let key = id;
    for (let count = 1; !take(key); count++) key = `${id}#${count}`;
    return key;
  };
}
