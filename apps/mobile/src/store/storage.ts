import type { SyncOperation } from '@velmo/contracts';
import { emptyDatabase, openDatabase } from '../device/database';
import { type Database, isDamaged, type Statements } from '../device/sqlite';
import type { Outbox, OutboxEffects } from '../domain/cloud/outbox';
import { type AppState, STATE_KEYS } from '../state/app-state';
import { migrate } from './migrations';
import { rebuildDamaged } from './rebuild-damaged';
import {
  assembleState,
  emptyPersisted,
  hasWrites,
  type PersistedSnapshot,
  type ReadList,
  type RowPlace,
  readList,
  readRows,
  type StoredKind,
  sliceWrites,
  toWriteAnew,
  type Unread,
} from './state-slices';
import { inParts, KEEP_ASIDE, listed, writeSlices } from './write-slices';

const FILE = 'velmo-v1.db';
const OPERATIONS_A_PART = 500;
const UNSETTLED_CONSENTS = 'unsettled_consents';
const TABLES = ['state_slices', 'state_rows', 'unreadable', 'outbox', 'conflicts', 'sync_entities'];

/** What is read of a list at a time: it must not hold up the screen, and each question takes a phone a moment. */
const ROWS_A_PART = 500;
/** The rows of a kind between two places, the last one included. */
const BETWEEN = 'kind = ? AND (ord, rowid) > (?, ?) AND (ord, rowid) <= (?, ?)';
/** A part of them in one row: thousands of them would each take their way from the database. */
const PART = `
  SELECT kind, '[' || group_concat(payload) || ']' AS items,
    json_group_array(key) AS keys, json_group_array(ord) AS ords,
    max(ord) AS lastOrd, json_extract(json_group_array(place), '$[#-1]') AS lastPlace
  FROM (
    SELECT rowid AS place, kind, key, ord, payload FROM state_rows
    WHERE ${BETWEEN} ORDER BY ord, rowid LIMIT ${ROWS_A_PART}
  ) GROUP BY kind
`;
type StoredPart = StoredKind & { readonly lastOrd: number; readonly lastPlace: number };

/** Where a row stands among those of its kind. */
type Place = readonly [ord: number, rowid: number];
const START: Place = [Number.MIN_SAFE_INTEGER, 0];
const END: Place = [Number.MAX_SAFE_INTEGER, 0];

let opening: Promise<Database> | undefined;
/** What the database holds; undefined until this run has loaded or saved. */
let persisted: PersistedSnapshot | undefined;

/**
 * The state that was saved last, or null when nothing was. Where that takes years to read, `open` gets ahead what is read
 * at first, and is waited for.
 */
export const loadState = (open?: (first: AppState) => Promise<void>): Promise<AppState | null> =>
  inFile(async (database) => {
    const slices = await database.rows<{ key: string; payload: string }>(
      'SELECT key, payload FROM state_slices',
    );
    let assemble: ReturnType<typeof assembleState> | undefined;
    const assembled = (lists: ReadLists) => {
      assemble ??= readSlices(slices);
      return assemble(lists);
    };
    const lists = await loadLists(database, open && ((first) => open(assembled(first).state)));
    if (slices.length + Object.keys(lists).length === 0) {
      persisted = emptyPersisted();
      return null;
    }
    const whole = assembled(lists);
    persisted = whole.persisted;
    return whole.state;
  });

function readSlices(slices: readonly { readonly key: string; readonly payload: string }[]) {
  const stored = slices.find(({ key }) => key === 'core');
  const core = stored && JSON.parse(stored.payload);
  // Without it the app would open as new, and write over everything else that is still there.
  if (typeof core?.id !== 'string') throw new Error('The core of the saved state is missing');
  return assembleState(
    core,
    slices.filter((slice) => slice !== stored),
  );
}

type ReadLists = Readonly<Record<string, ReadList>>;

type OpenLists = (first: ReadLists) => Promise<void>;

async function loadLists(database: Database, open?: OpenLists): Promise<ReadLists> {
  const lists = await readLists(database, open);
  // A damaged index may leave rows out without a word: the other one, which alone has the keys, tells how many there are.
  const [stored] = await database.rows<{ rows: number }>(
    'SELECT count(key) AS rows FROM state_rows INDEXED BY sqlite_autoindex_state_rows_1',
  );
  const counts = Object.values(lists).map(({ places, unread }) => places.length + unread.length);
  if (stored?.rows === counts.reduce((sum, count) => sum + count, 0)) return lists;
  await mend(database);
  return readLists(database);
}

/** What a damaged file has lost is still in the state, and comes back with the next save. */
const mend = (database: Database) =>
  rebuildDamaged(database, () => {
    persisted &&= toWriteAnew(persisted);
  });

async function readLists(statements: Statements, open?: OpenLists): Promise<ReadLists> {
  const kinds = await statements.rows<{ kind: string }>('SELECT DISTINCT kind FROM state_rows');
  const lists: Record<string, ReadList> = {};
  const later: { readonly kind: string; readonly until: Place; readonly newest: ReadList }[] = [];
  // One at a time: a browser's page stands still while it takes over an answer, and these hold years.
  for (const { kind } of kinds) {
    const from = open ? await placeBeforeNewest(statements, kind) : START;
    const newest = await readBetween(statements, kind, from, END);
    lists[kind] = newest;
    if (from !== START) later.push({ kind, until: from, newest });
  }
  if (later.length > 0) await open?.({ ...lists });
  for (const { kind, until, newest } of later) {
    lists[kind] = joined(await readBetween(statements, kind, START, until), newest);
  }
  return lists;
}

/** Behind which place those begin that are read at first. */
async function placeBeforeNewest(statements: Statements, kind: string): Promise<Place> {
  const { atFirst } = STATE_KEYS[kind as keyof AppState] ?? {};
  if (atFirst === undefined) return START;
  const [last] = await statements.rows<{ ord: number; place: number }>(
    `SELECT ord, rowid AS place FROM state_rows WHERE kind = ?
     ORDER BY ord DESC, rowid DESC LIMIT 1 OFFSET ${atFirst}`,
    [kind],
  );
  return last ? [last.ord, last.place] : START;
}

const joined = (older: ReadList, newer: ReadList): ReadList => ({
  items: older.items.concat(newer.items),
  places: older.places.concat(newer.places),
  unread: older.unread.concat(newer.unread),
});

async function readBetween(
  statements: Statements,
  kind: string,
  from: Place,
  until: Place,
): Promise<ReadList> {
  const read = { items: [] as unknown[], places: [] as RowPlace[], unread: [] as string[] };
  let isWhole = true;
  const after = (place: Place) => statements.rows<StoredPart>(PART, [kind, ...place, ...until]);
  let next = after(from);
  for (let [part] = await next; part; [part] = await next) {
    // The database looks for the next part while this one is read.
    next = after([part.lastOrd, part.lastPlace]);
    try {
      const { items, places, unread } = readList(part);
      read.items.push(...items);
      read.places.push(...places);
      read.unread.push(...unread);
    } catch {
      isWhole = false;
    }
  }
  if (isWhole) return read;
  // One row is enough to spoil the text of all of them, so each is read by itself.
  const rows = `SELECT key, ord, payload FROM state_rows WHERE ${BETWEEN} ORDER BY ord, rowid`;
  return readRows(kind, await statements.rows(rows, [kind, ...from, ...until]));
}

/** What is stored of the loaded state and couldn't be read. */
export const unreadParts = (): readonly Unread[] => persisted?.unread ?? [];

/** The state's texts as they are stored, for when they can't be read. */
export async function storedData(): Promise<unknown> {
  // Without `open`, which fails where the file can't be brought into today's form.
  const database = await openDatabase(FILE);
  return {
    records: await database.rows(
      "SELECT key, payload FROM state_slices UNION ALL SELECT id, payload FROM app_state WHERE id = 'current'",
    ),
    rows: await database.rows('SELECT kind, key, payload FROM state_rows ORDER BY kind, ord'),
  };
}

/** Saves a state, and with it what happens to the outbox: all of it or nothing. */
export const saveState = (
  state: AppState,
  operations: readonly SyncOperation[] = [],
  effects: OutboxEffects = {},
): Promise<void> => inFile((database) => save(database, state, operations, effects));

async function save(
  database: Database,
  state: AppState,
  operations: readonly SyncOperation[],
  effects: OutboxEffects,
): Promise<void> {
  const { cloudOwnerId } = state;
  if (operations.length > 0 && !cloudOwnerId) throw new Error('Cloud operation must have a bound owner');
  const hasEffects = Object.values(effects).some((effect) => effect !== undefined);
  persisted = await database.transaction(async (statements) => {
    // Not before its turn: until then the file may be mended, and lack what it had.
    const writes = sliceWrites(state, persisted ?? emptyPersisted());
    if (persisted && !hasWrites(writes) && operations.length === 0 && !hasEffects) return persisted;
    const owner = await savedOwner(statements);
    if (owner && cloudOwnerId && owner !== cloudOwnerId) {
      throw new Error('Separate the previous cloud account before rebinding local records');
    }
    await applyEffects(statements, effects, cloudOwnerId || owner);
    if (!persisted) await refuseUnread(statements);
    await writeSlices(statements, writes);
    for (const some of inParts(operations)) {
      await statements.run(
        `INSERT OR IGNORE INTO outbox(id, owner_id, payload, created_at) VALUES ${listed(some, '(?, ?, ?, ?)')}`,
        some.flatMap((operation) => [
          operation.operationId,
          cloudOwnerId,
          JSON.stringify(operation),
          operation.clientOccurredAt,
        ]),
      );
    }
    return writes.next;
  });
}

/** What this run hasn't read is the user's all the same: no state takes the place of it. */
async function refuseUnread(statements: Statements): Promise<void> {
  const [known] = await statements.rows(
    'SELECT key FROM state_slices UNION ALL SELECT key FROM state_rows LIMIT 1',
  );
  if (known) throw new Error('The saved state has to be loaded before it is changed');
}

/** Forgets everything, and saves a fresh state with it where one is given: no start finds anything between the two. */
export const resetStorage = (fresh?: AppState): Promise<void> => emptyDatabase(FILE, () => empty(fresh));

async function empty(fresh: AppState | undefined): Promise<void> {
  // The file may be a new one.
  opening = undefined;
  const database = await open();
  const writes = fresh && sliceWrites(fresh, emptyPersisted());
  await database.transaction(async (statements) => {
    await statements.script(TABLES.map((table) => `DELETE FROM ${table};`).join('\n'));
    // Else a withdrawal that the server hasn't heard of would be forgotten, and the old consent hold again.
    await statements.run('DELETE FROM app_state WHERE id <> ?', [UNSETTLED_CONSENTS]);
    if (writes) await writeSlices(statements, writes);
  });
  persisted = writes?.next ?? emptyPersisted();
}

/** What waits to be sent for an account, oldest first; without one, for the account that the saved data belongs to. */
export const pendingOperations = (ownerId?: string): Promise<SyncOperation[]> =>
  inFile(async (database) => {
    const owner = ownerId ?? (await savedOwner(database));
    if (!owner) return [];
    const rows = await database.rows<{ payload: string }>(
      'SELECT payload FROM outbox WHERE owner_id = ? ORDER BY sequence',
      [owner],
    );
    return rows.flatMap(({ payload }) => readOperation(payload) ?? []);
  });

/** The same queue for a sync, which reads no more of it at a time than it needs. */
export const outbox: Outbox = {
  async operationsAfter(ownerId, place) {
    const rows = await inFile((database) =>
      database.rows<{ sequence: number; payload: string }>(
        'SELECT sequence, payload FROM outbox WHERE owner_id = ? AND sequence > ? ORDER BY sequence LIMIT ?',
        [ownerId, place, OPERATIONS_A_PART],
      ),
    );
    const last = rows.at(-1);
    if (!last) return undefined;
    return { operations: rows.flatMap(({ payload }) => readOperation(payload) ?? []), place: last.sequence };
  },

  async pending(ownerId) {
    const [found] = await inFile((database) =>
      database.rows<{ ids: string }>(
        `SELECT json_group_array(json_array(id, ${ofPayload('$.entityId')})) AS ids FROM outbox WHERE owner_id = ?`,
        [ownerId],
      ),
    );
    const ids: [string, string | null][] = JSON.parse(found?.ids ?? '[]');
    return ids.flatMap(([operationId, entityId]) => (entityId === null ? [] : [{ operationId, entityId }]));
  },
};

/** One damaged operation must not keep those after it from being sent. */
function readOperation(payload: string): SyncOperation | undefined {
  try {
    const operation = JSON.parse(payload);
    return typeof operation?.operationId === 'string' ? operation : undefined;
  } catch {
    return undefined;
  }
}

/** Records of their own beside the state: their readers judge what they hold. */
export const loadTelemetry = (): Promise<unknown> => loadRecord('telemetry');
export const saveTelemetry = (record: unknown): Promise<void> => saveRecord('telemetry', record);
export const loadPlanBundles = (): Promise<unknown> => loadRecord('plan_bundles');
export const savePlanBundles = (cache: unknown): Promise<void> => saveRecord('plan_bundles', cache);
export const loadUnsettledConsents = (): Promise<unknown> => loadRecord(UNSETTLED_CONSENTS);
export const saveUnsettledConsents = (keys: unknown): Promise<void> => saveRecord(UNSETTLED_CONSENTS, keys);

/** Closes the file, as the end of the app does: the next call opens it again and knows nothing of before. */
export async function closeStorage(): Promise<void> {
  const database = await opening;
  opening = undefined;
  persisted = undefined;
  await database?.close();
}

/** Begins to open the database ahead of the first operation, which tells of a failure: it opens it again. */
export function openStorage(): void {
  open().catch(() => undefined);
}

const inFile = async <Result>(work: (database: Database) => Promise<Result>): Promise<Result> =>
  mending(await open(), work);

/** Where the work meets a damaged page, what is left of the file is put in order, and the work is done once more. */
async function mending<Result>(
  database: Database,
  work: (database: Database) => Promise<Result>,
): Promise<Result> {
  try {
    return await work(database);
  } catch (error) {
    if (!isDamaged(error)) throw error;
    await mend(database);
    return work(database);
  }
}

/** Every operation shares one opening; one that failed isn't kept, so that the next call tries again. */
function open(): Promise<Database> {
  opening ??= openDatabase(FILE)
    .then(async (database) => {
      await mending(database, migrate);
      return database;
    })
    .catch((error) => {
      opening = undefined;
      throw error;
    });
  return opening;
}

async function savedOwner(statements: Statements): Promise<string | null> {
  if (persisted) return ownerIn(persisted.core.cloudOwnerId);
  const [core] = await statements.rows<{ owner: unknown }>(
    "SELECT json_extract(payload, '$.cloudOwnerId') AS owner FROM state_slices WHERE key = 'core'",
  );
  return ownerIn(core?.owner);
}

const ownerIn = (stored: unknown): string | null => (typeof stored === 'string' ? stored : null);

/** Reads from an operation; one that is damaged holds nothing. */
const ofPayload = (path: string) => `CASE WHEN json_valid(payload) THEN json_extract(payload, '${path}') END`;

async function applyEffects(statements: Statements, effects: OutboxEffects, owner: string | null) {
  const { clearOutboxOwnerId } = effects;
  if (clearOutboxOwnerId) {
    if (clearOutboxOwnerId !== owner) throw new Error('Outbox owner mismatch');
    await statements.run('DELETE FROM outbox WHERE owner_id = ?', [owner]);
  }
  if (!owner) return;
  const forget = async (condition: string, ids: readonly string[] = []) => {
    if (ids.length === 0) return;
    await statements.run(
      `DELETE FROM outbox WHERE owner_id = ? AND ${condition} IN (SELECT value FROM json_each(?))`,
      [owner, JSON.stringify(ids)],
    );
  };
  await forget('id', effects.acknowledgeOperationIds);
  await forget(ofPayload('$.entityId'), effects.acknowledgeEntityIds);
  await forget(ofPayload('$.payload.workoutId'), effects.acknowledgeParentIds);
}

const loadRecord = (id: string): Promise<unknown> =>
  inFile(async (database) => {
    const [row] = await database.rows<{ payload: string }>('SELECT payload FROM app_state WHERE id = ?', [
      id,
    ]);
    if (!row) return null;
    try {
      return JSON.parse(row.payload);
    } catch {
      // What its reader begins afresh takes its place.
      await database.run(
        `${KEEP_ASIDE} 'app_state', id, payload FROM app_state WHERE id = ?
         EXCEPT SELECT kind, key, payload FROM unreadable`,
        [id],
      );
      return null;
    }
  });

const saveRecord = (id: string, record: unknown): Promise<void> =>
  inFile((database) =>
    database.run('INSERT OR REPLACE INTO app_state(id, payload) VALUES (?, ?)', [id, JSON.stringify(record)]),
  );
