import type { SetEvent } from '@velmo/contracts';
import { openDatabase } from '../device/database';
import { hasCloudBacklog, makeBacklogAhead } from '../domain/cloud/derive-operations';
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

await database.script('CREATE TABLE by_hand (ord INTEGER PRIMARY KEY, payload TEXT)');

/** The least that a set costs: copies of the lists that it changes, and a row for each of its records. */
const writeByHand = (lists: readonly (readonly object[])[]) => () => {
  const changed = lists.map((list) => list.concat().at(-1));
  return database.transaction(async (statements) => {
    for (const [ord, record] of changed.entries()) {
      await statements.run('INSERT OR REPLACE INTO by_hand VALUES (?, ?)', [ord, JSON.stringify(record)]);
    }
  });
};

/** As many as the account has, and as long as what is queued. */
const records = [...state.sets, ...state.sessions, ...state.meals];
const operations = [records, state.sessions, state.sets].map((list) => list.slice(-1));
let account: Promise<void> | undefined;
async function withAccount(): Promise<void> {
  await store.update((before) => ({ ...before, cloudOwnerId: sampleId(7, 1) }));
  while (hasCloudBacklog(store.view().state)) {
    await makeBacklogAhead(store.view().state);
    await store.update((before) => ({ ...before }), true);
  }
}

export default [
  {
    name: 'logging a set after five years',
    run: logLastSet,
    yardstick: writeByHand([state.sets, state.sessions]),
    limit: 2.5,
  },
  {
    name: 'loading five years',
    run: loadState,
    // One text a kind: thousands of rows would each take their way from the database. It makes no records of them.
    yardstick: async () => {
      const slices = await database.rows<{ payload: string }>('SELECT payload FROM state_slices');
      const kinds = await database.rows<{ payload: string }>(
        "SELECT '[' || group_concat(payload) || ']' AS payload FROM state_rows GROUP BY kind",
      );
      return [...slices, ...kinds].map(({ payload }) => JSON.parse(payload));
    },
    limit: 2.2,
  },
  {
    name: 'logging a set with an account, which keeps a record of each and queues both',
    run: async () => {
      account ??= withAccount();
      await account;
      await logLastSet();
    },
    yardstick: writeByHand([state.sets, state.sessions, records, ...operations]),
    limit: 2.5,
  },
];
