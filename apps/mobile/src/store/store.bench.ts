import type { SetEvent } from '@velmo/contracts';
import { openDatabase } from '../device/database';
import { hasCloudBacklog } from '../domain/cloud/derive-operations';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { storeActions } from './actions';
import { loadState, saveState } from './storage';
import { createStore } from './store';

// Five years of training and eating.
const SESSIONS = 1000;
const SETS = 25_000;
const MEALS = 6000;

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);
const state: AppState = {
  ...initialState(),
  sessions: numbers(SESSIONS).map((number) =>
    sampleSession(number, number === SESSIONS - 1 ? { status: 'active', finishedAt: null } : {}),
  ),
  sets: numbers(SETS).map((number) => sampleSet(number, Math.floor((number * SESSIONS) / SETS))),
  meals: numbers(MEALS).map((number) => sampleMeal(number)),
};
await saveState(state);
const store = createStore();
await store.load();
const { logSet } = storeActions(store);
const database = await openDatabase('velmo-v1.db');

let count = 0;
function logLastSet(): Promise<void> {
  count += 1;
  const last = store.view().state.sets.at(-1) as SetEvent;
  const recordedAtUtc = new Date().toISOString();
  return logSet({ ...last, revision: last.revision + 1, reps: count % 20, recordedAtUtc }, 90);
}

/** The set and its workout, written by hand. */
const writeTwoRows = () =>
  database.transaction(async (statements) => {
    const write = 'INSERT OR REPLACE INTO state_rows VALUES (?, ?, ?, ?)';
    const [set, session] = [state.sets.at(-1), state.sessions.at(-1)];
    await statements.run(write, ['sets', set?.id ?? '', SETS - 1, JSON.stringify(set)]);
    await statements.run(write, ['sessions', session?.id ?? '', SESSIONS - 1, JSON.stringify(session)]);
  });

let account: Promise<void> | undefined;
async function withAccount(): Promise<void> {
  await store.update((before) => ({ ...before, cloudOwnerId: sampleId(7, 1) }));
  while (hasCloudBacklog(store.view().state)) await store.update((before) => ({ ...before }));
}

export default [
  { name: 'logging a set after five years', run: logLastSet, yardstick: writeTwoRows, limit: 3 },
  {
    name: 'loading five years',
    run: loadState,
    // One text a kind: thousands of rows would each take their way from the database.
    yardstick: async () => {
      const slices = await database.rows<{ payload: string }>('SELECT payload FROM state_slices');
      const kinds = await database.rows<{ payload: string }>(
        "SELECT '[' || group_concat(payload) || ']' AS payload FROM state_rows GROUP BY kind",
      );
      return [...slices, ...kinds].map(({ payload }) => JSON.parse(payload));
    },
    limit: 1.5,
  },
  {
    name: 'the same with an account, which takes twice as many rows and two operations',
    run: async () => {
      account ??= withAccount();
      await account;
      await logLastSet();
    },
    yardstick: writeTwoRows,
    limit: 8,
  },
];
