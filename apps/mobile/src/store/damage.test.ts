import { join } from 'node:path';
import { isTimeZone, type SetEvent } from '@velmo/contracts';
import fc from 'fast-check';
import sqlite from 'node-sqlite3-wasm';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openDatabase } from '../device/database';
import { databaseFolder, removeDatabases } from '../device/database.testing';
import type { AppState } from '../state/app-state';
import { sampleFood, sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { damagePages, INDEX, ROWS } from './damaged-pages.testing';
import { closeStorage, loadTelemetry, saveState, saveTelemetry } from './storage';
import { createStore, type Store } from './store';

let store: Store;
const state = () => store.view().state;

beforeEach(async () => {
  await restart();
  await store.update(full);
});
afterEach(async () => {
  await closeStorage();
  removeDatabases();
});

/** The app's next start on the same phone. */
async function restart(): Promise<void> {
  await closeStorage();
  store = createStore();
  await store.load();
  expect(store.view()).toMatchObject({ ready: true, error: null });
}

const numbers = [1, 2, 3];
const full = (before: AppState): AppState => ({
  ...before,
  sessions: numbers.map((number) => sampleSession(number)),
  sets: numbers.map((number) => sampleSet(number)),
  meals: numbers.map((number) => sampleMeal(number)),
  cloudRecords: numbers.map((number) => ({
    entityId: sampleId(1, number),
    revision: 1,
    acknowledgedRevision: 1,
    hash: 'a',
    entityType: 'set',
  })),
  customFoods: [sampleFood, { ...sampleFood, id: 'foul' }],
  physiqueChecks: [],
  seenTips: ['home', 'food'],
});

/** Works on the file while the app isn't running. */
async function onDisk<Result>(work: (file: InstanceType<typeof sqlite.Database>) => Result): Promise<Result> {
  await closeStorage();
  const file = new sqlite.Database(join(databaseFolder, 'velmo-v1.db'));
  try {
    file.exec('PRAGMA locking_mode = EXCLUSIVE');
    return work(file);
  } finally {
    file.close();
  }
}

type Stored = { readonly kind: string; readonly key: string; readonly payload: string };
const recordsOnDisk = () =>
  onDisk(
    (file) =>
      file.all(`
        SELECT kind, key, payload FROM state_rows UNION ALL
        SELECT '', key, payload FROM state_slices WHERE key <> 'core' UNION ALL
        SELECT kind, key, payload FROM unreadable ORDER BY kind, key
      `) as Stored[],
  );
const write = ({ kind, key, payload }: Stored) =>
  onDisk((file) => {
    file.exec('DELETE FROM unreadable');
    if (kind) file.run('UPDATE state_rows SET payload = ? WHERE kind = ? AND key = ?', [payload, kind, key]);
    else file.run('INSERT OR REPLACE INTO state_slices(key, payload) VALUES (?, ?)', [key, payload]);
  });

const isJson = (text: string): boolean => {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
};

it('loses nothing else, and not even its text, when one letter of a record is damaged', async () => {
  const before = state();
  const records = await recordsOnDisk();
  const damage = fc.tuple(fc.constantFrom(...records), fc.nat(), fc.constantFrom(...' 0{}[]",:x'));
  await fc.assert(
    fc.asyncProperty(damage, async ([sound, place, letter]) => {
      const { kind, key, payload } = sound;
      const at = place % payload.length;
      const damaged = payload.slice(0, at) + letter + payload.slice(at + 1);
      await write({ ...sound, payload: damaged });
      const { [(kind || key) as keyof AppState]: list, ...others } = before;
      const isOther = (item: object) => !Object.values(item).includes(key);
      const left = kind ? (list as readonly object[]).filter(isOther) : [];
      for (const allergies of [['milk'], ['egg']] as const) {
        await restart();
        expect(state()).toMatchObject({ ...others, allergies: state().allergies });
        if (kind) expect(state()[kind as 'sets']).toEqual(expect.arrayContaining(left));
        await store.update((now) => ({ ...now, allergies }));
      }
      const texts = (await recordsOnDisk()).map((record) => record.payload);
      if (!isJson(damaged)) expect(texts).toContain(damaged);
      await write(sound);
      await restart();
      await store.update(() => before);
    }),
    { numRuns: 50 },
  );
});

it.each([
  ['that is cut off', '[{"id":"fo'],
  ['of another kind', '{"id":"foul"}'],
])('leaves a list %s as it is until the user changes it, and keeps its text then', async (_case, payload) => {
  await write({ kind: '', key: 'customFoods', payload });
  await restart();
  expect(state().customFoods).toEqual([]);
  await store.update((before) => ({ ...before, allergies: ['milk'] }));
  const stored = async () =>
    (await recordsOnDisk()).filter(({ key }) => key === 'customFoods').map((record) => record.payload);
  expect(await stored()).toEqual([payload]);

  await restart();
  await store.update((before) => ({ ...before, customFoods: [sampleFood] }));
  expect((await stored()).sort()).toEqual([payload, JSON.stringify([sampleFood])].sort());
  await restart();
  expect(state().customFoods).toEqual([sampleFood]);
});

const FILE = join(databaseFolder, 'velmo-v1.db');
const twoThousand = Array.from({ length: 2000 }, (_, number) => sampleSet(number));
/** The other index holds the ids, too. */
const isOfSets = (type: number) => (page: Buffer) =>
  page[0] === type && page.includes('sets') && (type === ROWS || !page.includes('-3d1a-'));

it.each([
  ['rows', ROWS, 80],
  ['the index of their order', INDEX, 0],
])('opens with what is left when two pages of %s are damaged, and goes on', async (_case, type, most) => {
  await store.update((before) => ({ ...before, sets: twoThousand }));
  await onDisk((file) => file.exec('PRAGMA wal_checkpoint(TRUNCATE)'));
  damagePages(FILE, isOfSets(type), [0.25, 0.75]);
  const inOrder = "SELECT payload FROM state_rows WHERE kind = 'sets' ORDER BY ord";
  await onDisk((file) => expect(() => file.all(inOrder)).toThrow('malformed'));

  await restart();
  const left = state().sets;
  expect(left.length).toBeGreaterThanOrEqual(twoThousand.length - most);
  expect(left).toEqual(twoThousand.filter(({ id }) => left.some((set) => set.id === id)));
  expect(state().meals).toHaveLength(numbers.length);

  // Some of these belong on the damaged pages.
  const more = Array.from({ length: 200 }, (_, number) => sampleSet(number * 10 + 3, 0, { reps: 3 }));
  const ids = new Set(more.map(({ id }) => id));
  await store.update((before) => ({
    ...before,
    sets: [...before.sets.filter(({ id }) => !ids.has(id)), ...more],
  }));
  const shown = state().sets;
  await restart();
  expect(state().sets).toEqual(shown);
  await onDisk((file) => expect(file.all('PRAGMA integrity_check')).toEqual([{ integrity_check: 'ok' }]));
});

it('loses nothing when pages are damaged while it runs', async () => {
  await store.update((before) => ({ ...before, sets: twoThousand }));
  const database = await openDatabase('velmo-v1.db');
  await database.script('PRAGMA wal_checkpoint(TRUNCATE); PRAGMA shrink_memory');
  damagePages(FILE, isOfSets(ROWS), [0.25, 0.75]);
  // One in fifty is deleted, and as many change.
  const change = (set: SetEvent, at: number) =>
    at % 50 === 0 ? [] : at % 50 === 1 ? [{ ...set, reps: 3 }] : [set];
  await store.update(({ physiqueChecks: _removed, ...before }) => ({
    ...before,
    sets: before.sets.flatMap(change),
  }));
  const shown = state();
  await restart();
  expect(state()).toEqual(shown);
});

it('loses nothing when a change is saved while damaged pages are being mended', async () => {
  await store.update((before) => ({ ...before, sets: twoThousand }));
  await saveTelemetry({ events: [] });
  const database = await openDatabase('velmo-v1.db');
  await database.script('PRAGMA wal_checkpoint(TRUNCATE); PRAGMA shrink_memory');
  damagePages(FILE, isOfSets(ROWS), [0.25, 0.75]);
  damagePages(FILE, (page) => page[0] === ROWS && page.includes('{"events":[]}'), [0]);
  const { script } = database;
  const change = (allergy: 'milk' | 'egg') => store.update((before) => ({ ...before, allergies: [allergy] }));
  let saved: Promise<void> | undefined;
  vi.spyOn(database, 'script').mockImplementation((sql) => {
    if (sql === 'VACUUM') saved = change('milk');
    return script(sql);
  });
  await loadTelemetry();
  await saved;
  await change('egg');
  const shown = state();
  await restart();
  expect(state()).toEqual(shown);
});

it('opens with values that make no sense, and goes on without them', async () => {
  const odd = (before: AppState) => {
    const { goal: _goal, ...profile } = before.profile;
    const [session, ...sessions] = before.sessions;
    const [meal, ...meals] = before.meals;
    return {
      ...before,
      profile,
      timezone: 'Mars/Olympus',
      theme: 'sepia',
      feedbackReportedAtUtc: 'this morning',
      sessions: [{ ...session, plan: { ...session?.plan, title: null } }, ...sessions],
      meals: [{ ...meal, components: [{ ...meal?.components[0], nutrientSnapshot: {} }] }, ...meals],
    } as unknown as AppState;
  };
  const { sessions, meals, profile } = state();
  await saveState(odd(state()));
  await restart();
  expect(state()).toMatchObject({ profile, sessions: sessions.slice(1), meals: meals.slice(1) });
  expect(isTimeZone(state().timezone)).toBe(true);
  expect(state()).not.toHaveProperty('theme');
  expect(state()).not.toHaveProperty('feedbackReportedAtUtc');
});

it('does not take rows that cannot be read for a moment for damaged ones', async () => {
  await closeStorage();
  const { all } = sqlite.Database.prototype;
  const spy = vi.spyOn(sqlite.Database.prototype, 'all').mockImplementation(function (
    this: InstanceType<typeof sqlite.Database>,
    sql: string,
    values,
  ) {
    if (/payload.*FROM state_rows/s.test(sql)) throw new Error('disk I/O error');
    return all.call(this, sql, values);
  } as typeof all);
  store = createStore();
  await store.load();
  expect(store.view()).toMatchObject({ ready: false, error: expect.stringContaining('Try again') });
  spy.mockRestore();
  await store.load();
  expect(state().sets).toHaveLength(numbers.length);
});
