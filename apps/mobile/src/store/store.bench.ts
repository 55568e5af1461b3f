import type { SetEvent } from '@velmo/contracts';
import { openDatabase } from '../device/database';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../state/samples';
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

export default [
  {
    name: 'logging a set after five years',
    run: () => {
      count += 1;
      const last = store.view().state.sets.at(-1) as SetEvent;
      return logSet(
        { ...last, revision: last.revision + 1, reps: count % 20, recordedAtUtc: new Date().toISOString() },
        90,
      );
    },
    yardstick: () =>
      database.transaction(async (statements) => {
        const write = 'INSERT OR REPLACE INTO state_rows VALUES (?, ?, ?, ?)';
        const [set, session] = [state.sets.at(-1), state.sessions.at(-1)];
        await statements.run(write, ['sets', set?.id ?? '', SETS - 1, JSON.stringify(set)]);
        await statements.run(write, ['sessions', session?.id ?? '', SESSIONS - 1, JSON.stringify(session)]);
      }),
    limit: 3,
  },
  {
    name: 'loading five years',
    run: loadState,
    yardstick: async () => {
      const slices = await database.rows<{ payload: string }>('SELECT key, payload FROM state_slices');
      const rows = await database.rows<{ payload: string }>(
        'SELECT kind, key, ord, payload FROM state_rows ORDER BY kind, ord',
      );
      return [...slices, ...rows].map(({ payload }) => JSON.parse(payload));
    },
    limit: 1.5,
  },
];
