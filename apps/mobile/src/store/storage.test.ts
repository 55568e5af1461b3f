/*
 * Saves, closes and loads the app's storage on a database file, and checks what comes back, what
 * is refused and what outlives damage. Where a test needs a file that the storage functions
 * wouldn't write themselves, it opens the same file directly and changes it with SQL. `state` is
 * made afresh before each test, and the outbox tests then bind it to an account. Afterwards the
 * storage is closed before the files are removed.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { SyncOperation } from '@velmo/contracts';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { openDatabase } from '../device/database';
import { databaseFolder, removeDatabases } from '../device/database.testing';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import {
  closeStorage,
  loadPlanBundles,
  loadState,
  loadTelemetry,
  loadUnsettledConsents,
  pendingOperations,
  resetStorage,
  savePlanBundles,
  saveState,
  saveTelemetry,
  saveUnsettledConsents,
} from './storage';

const FILE = 'velmo-v1.db';
/**
 * `operation` reads this when it is called, so it can't be called before the first `beforeEach`
 * has run.
 */
let state: AppState;

beforeEach(() => {
  state = initialState();
});
afterEach(async () => {
  await closeStorage();
  removeDatabases();
});

/**
 * The number fixes both ids, so calling it twice with one number gives the same operation again.
 * Without a payload it is a deletion.
 */
const operation = (number: number, payload: object | null = null): SyncOperation => ({
  operationId: sampleId(9, number),
  deviceId: state.deviceId,
  entityId: sampleId(1, number),
  entityType: 'set',
  action: payload ? 'create' : 'delete',
  baseRevision: null,
  clientOccurredAt: '2026-03-01T10:00:00.000Z',
  schemaVersion: 1,
  payload,
});

const pendingIds = async (owner?: string) => (await pendingOperations(owner)).map(({ entityId }) => entityId);

/** Closes the file and reads it as the next start of the app does. */
async function reload(): Promise<AppState | null> {
  await closeStorage();
  return loadState();
}

// The first save needs no load, since the file holds no state yet. After closing, the file does
// hold one, and a save that hasn't read it would replace the user's data with a fresh state.
it('puts no state in the place of one that was never read', async () => {
  const full: AppState = { ...state, sets: [sampleSet(1)] };
  await saveState(full);
  await closeStorage();
  await expect(saveState(initialState())).rejects.toThrow('has to be loaded');
  expect(await loadState()).toEqual(full);
});

it('gives back what was saved, and nothing before', async () => {
  expect(await loadState()).toBeNull();
  // The third set repeats the first one's id with other reps. Storage that went by id alone would
  // lose one of the two.
  const full: AppState = {
    ...state,
    sets: [sampleSet(1), sampleSet(2), { ...sampleSet(1), reps: 3 }],
    sessions: [sampleSession(1)],
    meals: [sampleMeal(1)],
    seenTips: ['home'],
    cloudRecords: [{ entityId: sampleId(1, 1), revision: 1, hash: 'a', entityType: 'set' }],
  };
  await saveState(full);
  expect(await reload()).toEqual(full);

  // Leaves out a whole record and the first of the two sets with one id. Neither may come back
  // from what the earlier save stored.
  const { seenTips: _seen, ...fewer } = { ...full, sets: full.sets.slice(1) };
  await saveState(fewer);
  expect(await reload()).toEqual(fewer);
  await saveTelemetry({ events: [] });
  await savePlanBundles({ schemaVersion: 1, bundles: [] });
  expect([await loadTelemetry(), await loadPlanBundles()]).toEqual([
    { events: [] },
    { schemaVersion: 1, bundles: [] },
  ]);

  // A reset clears the state, telemetry and plan bundles, but unsettled consents have to outlast
  // it.
  await saveUnsettledConsents(['a withdrawal']);
  await resetStorage();
  expect(await loadUnsettledConsents()).toEqual(['a withdrawal']);
  expect([await loadState(), await loadTelemetry(), await loadPlanBundles()]).toEqual([null, null, null]);
});

describe('the outbox', () => {
  const A = sampleId(7, 1);
  const B = sampleId(7, 2);
  const set = { workoutId: sampleId(2, 5) };

  // Runs after the outer `beforeEach`. The save binds the account and queues three operations, of
  // which only the first has a payload with a parent. `state` then takes the owner too, or later
  // saves that spread it would seem to drop the account.
  beforeEach(async () => {
    await saveState({ ...state, cloudOwnerId: A }, [operation(1, set), operation(2), operation(3)]);
    state = { ...state, cloudOwnerId: A };
  });

  it('keeps the order of its operations, each once, and drops what is settled', async () => {
    // Operation 2 is queued a second time and keeps its place: the order is 1, 2, 3, 4, 5, not 1,
    // 3, 4, 2, 5.
    await saveState({ ...state, allergies: ['egg'] }, [operation(4), operation(2), operation(5, set)]);
    expect(await pendingIds()).toEqual([1, 2, 3, 4, 5].map((number) => sampleId(1, number)));
    // Operations 1 and 5 carry this `workoutId` in their payloads, so settling the parent drops
    // both and leaves 2, 3 and 4.
    await saveState(state, [], { acknowledgeParentIds: [set.workoutId] });
    expect(await pendingIds(A)).toEqual([2, 3, 4].map((number) => sampleId(1, number)));
    // Operation 2 is settled by its own id and 4 by the id of its entity, which leaves 3.
    const settled = {
      acknowledgeOperationIds: [operation(2).operationId],
      acknowledgeEntityIds: [sampleId(1, 4)],
    };
    await saveState(state, [], settled);
    expect(await pendingIds(A)).toEqual([sampleId(1, 3)]);
    expect(await pendingIds(B)).toEqual([]);
  });

  // The first row holds the function `operation`, not a finished operation: the table is built
  // before any `beforeEach` has run, when `state` is still undefined.
  it.each([
    [
      'without an account',
      { cloudOwnerId: null },
      [operation],
      {},
      'Cloud operation must have a bound owner',
    ],
    [
      'to another account',
      { cloudOwnerId: B },
      [],
      {},
      'Separate the previous cloud account before rebinding local records',
    ],
    [
      'clearing for a stranger',
      { allergies: ['egg'] },
      [],
      { clearOutboxOwnerId: B },
      'Outbox owner mismatch',
    ],
  ] as const)(
    'refuses a save %s, and changes nothing',
    async (_case, change, operations, effects, message) => {
      const saving = saveState(
        { ...state, ...change },
        operations.map((make) => make(9)),
        effects,
      );
      await expect(saving).rejects.toThrow(message);
      // Operations and state are saved together or not at all: the three queued before are still
      // there, and the state read from the file has none of the change.
      expect(await pendingIds(A)).toHaveLength(3);
      expect(await reload()).toEqual(state);
    },
  );

  it('goes on past a damaged operation', async () => {
    const database = await openDatabase(FILE);
    // The first payload loses its first eight characters and is no JSON any more. The second is
    // valid JSON but no operation, so parsing alone wouldn't find it out.
    await database.script(`
      UPDATE outbox SET payload = substr(payload, 9) WHERE sequence = 1;
      UPDATE outbox SET payload = 'null' WHERE sequence = 2;
    `);
    expect(await pendingIds(A)).toEqual([sampleId(1, 3)]);
    await saveState(state, [operation(4, set)], { acknowledgeEntityIds: [sampleId(1, 3)] });
    // The parent's id stands only in the payload, so operation 4 has to be found by its contents,
    // with damaged payloads queued before it.
    await saveState(state, [], { acknowledgeParentIds: [set.workoutId] });
    expect(await pendingIds(A)).toEqual([]);
  });

  it('is emptied when the account goes', async () => {
    // Clearing the outbox and letting go of the account happen in one save. After that another
    // account can be bound, which is refused while A still owns the records.
    await saveState({ ...state, cloudOwnerId: null }, [], { clearOutboxOwnerId: A });
    expect(await pendingIds(A)).toEqual([]);
    expect(await pendingIds()).toEqual([]);
    await saveState({ ...state, cloudOwnerId: B }, [operation(6)]);
    expect(await pendingIds()).toEqual([sampleId(1, 6)]);
  });
});

describe('a file of an earlier version', () => {
  const older = async (sql: string) => {
    const database = await openDatabase(FILE);
    await database.script(sql);
    return database;
  };

  it('is cut into rows, and its outbox gets its owner', async () => {
    const owned = { ...state, cloudOwnerId: sampleId(7, 1), sets: [sampleSet(1)] };
    const database = await older(`
      CREATE TABLE app_state (id TEXT PRIMARY KEY, payload TEXT NOT NULL);
      CREATE TABLE outbox (id TEXT PRIMARY KEY, payload TEXT NOT NULL, created_at TEXT NOT NULL);
    `);
    await database.run("INSERT INTO app_state VALUES ('current', ?)", [JSON.stringify(owned)]);
    // Both operations have the same time, so `created_at` can't order them. They are expected as
    // they were inserted, 2 before 1.
    for (const number of [2, 1]) {
      const { operationId, clientOccurredAt } = operation(number);
      await database.run('INSERT INTO outbox VALUES (?, ?, ?)', [
        operationId,
        JSON.stringify(operation(number)),
        clientOccurredAt,
      ]);
    }
    expect(await loadState()).toEqual(owned);
    expect(await pendingIds()).toEqual([sampleId(1, 2), sampleId(1, 1)]);
    expect(await database.rows("SELECT name FROM sqlite_master WHERE name LIKE '%legacy%'")).toEqual([]);
    // The first load converts the file; this one reads what the conversion wrote.
    expect(await reload()).toEqual(owned);
  });

  // There is no saved state to take an owner from. The operation stays in the table under a
  // placeholder owner, and `pendingOperations` doesn't give it out even when asked without an
  // owner.
  it('never sends operations whose owner nobody knows', async () => {
    const database = await older(`
      CREATE TABLE outbox (id TEXT PRIMARY KEY, payload TEXT NOT NULL, created_at TEXT NOT NULL);
      INSERT INTO outbox VALUES ('a', '{}', '');
    `);
    expect(await loadState()).toBeNull();
    expect(await pendingOperations()).toEqual([]);
    expect(await database.rows('SELECT owner_id FROM outbox')).toEqual([{ owner_id: '__unassigned__' }]);
  });
});

it.each([
  ['without its core', "DELETE FROM state_slices WHERE key = 'core'"],
  ['with an empty core', "UPDATE state_slices SET payload = '{}' WHERE key = 'core'"],
  [
    'with a core that is cut off',
    "UPDATE state_slices SET payload = substr(payload, 1, 99) WHERE key = 'core'",
  ],
])('does not open %s, and keeps the rest', async (_case, damage) => {
  await saveState({ ...state, sets: [sampleSet(1)], seenTips: ['a'] });
  await closeStorage();
  const database = await openDatabase(FILE);
  await database.script(damage);
  // Loading has to throw here. Null is the answer for a file without a state, and the app would
  // take the user's data for a fresh start.
  await expect(loadState()).rejects.toThrow();
  expect(await database.rows('SELECT key FROM state_rows')).toEqual([{ key: sampleSet(1).id }]);
});

// Each payload fails at another step: no id, no JSON, JSON cut short, an id without the other
// members, an unknown form 99, and a known form 0 whose list at place 5 holds a row of form 99.
it.each([
  ['that is none', '{}'],
  ['that has lost its text', ''],
  ['that is cut off', '[0,"a'],
  ['that lacks what every screen reads', '{"id":"a"}'],
  ['that only a newer version can read', '[99,1]'],
  ['with a part that only a newer version can read', '[0,1,2,3,4,[[99,1]],5,6]'],
])('goes on without an item %s, and leaves it where it is', async (_case, payload) => {
  await saveState({ ...state, meals: [sampleMeal(1), sampleMeal(2), sampleMeal(3)] });
  await closeStorage();
  const database = await openDatabase(FILE);
  await database.run('UPDATE state_rows SET payload = ? WHERE ord = 1', [payload]);
  const loaded = await loadState();
  expect(loaded?.meals).toEqual([sampleMeal(1), sampleMeal(3)]);
  // Meal 2 isn't in this list because it couldn't be read, not because the user removed it. The
  // save deletes meal 1 but must leave the row of meal 2 with its key and text.
  await saveState({ ...state, meals: [sampleMeal(3), sampleMeal(4)] });
  expect((await reload())?.meals).toEqual([sampleMeal(3), sampleMeal(4)]);
  const reopened = await openDatabase(FILE);
  const left = await reopened.rows('SELECT key FROM state_rows WHERE payload = ?', [payload]);
  expect(left).toEqual([{ key: sampleMeal(2).id }]);
});

it('begins a damaged record beside the state afresh, and keeps its text', async () => {
  await saveTelemetry({ events: [1] });
  const database = await openDatabase(FILE);
  await database.script('UPDATE app_state SET payload = \'{"events":[1\'');
  // Loading twice shows that the damaged text is set aside once: `unreadable` holds a single row
  // at the end.
  expect([await loadTelemetry(), await loadTelemetry()]).toEqual([null, null]);
  await saveTelemetry({ events: [2] });
  expect(await loadTelemetry()).toEqual({ events: [2] });
  expect(await database.rows('SELECT payload FROM unreadable')).toEqual([{ payload: '{"events":[1' }]);
});

it('opens again once what kept it shut is gone', async () => {
  // A folder in the file's place makes opening fail. The load after its removal succeeds without
  // `closeStorage` in between, so a failed opening must not be remembered.
  mkdirSync(join(databaseFolder, FILE), { recursive: true });
  await expect(loadState()).rejects.toThrow();
  removeDatabases();
  expect(await loadState()).toBeNull();
});
