import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import fc from 'fast-check';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { openDatabase } from '../device/database';
import { databaseFolder, removeDatabases } from '../device/database.testing';
import { mediaFiles } from '../device/media-files';
import type { AppState } from '../state/app-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { services } from './services';
import { closeStorage, loadState, pendingOperations } from './storage';
import { createStore, type Store } from './store';

const FILE = 'velmo-v1.db';
const OWNER = sampleId(7, 1);
let store: Store;

beforeEach(async () => {
  store = createStore();
  await store.load();
});
afterEach(async () => {
  vi.useRealTimers();
  await closeStorage();
  removeDatabases();
});

const state = () => store.view().state;
const settled = async (changes: readonly Promise<void>[]) =>
  (await Promise.allSettled(changes)).map(({ status }) => status === 'fulfilled');

async function stateOnDisk(): Promise<AppState | null> {
  await closeStorage();
  return loadState();
}

/** Lets the database refuse what is written into a table until it is told otherwise. */
async function refuseWrites(table = 'state_slices') {
  const database = await openDatabase(FILE);
  await database.script(
    `CREATE TRIGGER refuse BEFORE INSERT ON ${table} BEGIN SELECT RAISE(ABORT, 'the disk is full'); END`,
  );
  return async () => (await openDatabase(FILE)).script('DROP TRIGGER refuse');
}

it('tells of missing space, at the start and with a change, and goes on once there is some', async () => {
  const limit = async (pages: number) =>
    (await openDatabase(FILE)).script(`PRAGMA max_page_count = ${pages}`);
  await limit(1);
  const seenTips = Array.from({ length: 50_000 }, (_, place) => `tip ${place}`);
  await expect(store.update((before) => ({ ...before, seenTips }))).rejects.toThrow('full');
  expect(store.view().error).toMatch('your phone is full');

  await closeStorage();
  removeDatabases();
  await limit(1);
  store = createStore();
  await store.load();
  expect(store.view()).toMatchObject({ ready: false, error: expect.stringContaining('phone is too full') });
  await limit(100_000);
  await store.load();
  expect(store.view()).toMatchObject({ ready: true, error: null });

  // Most often the file can't even be opened.
  await closeStorage();
  removeDatabases();
  mkdirSync(join(databaseFolder, FILE), { recursive: true });
  store = createStore();
  await store.load();
  expect(store.view().error).toMatch("couldn't open");
  const freeSpace = vi.spyOn(mediaFiles, 'freeSpace').mockReturnValue(0);
  await store.load();
  expect(store.view().error).toMatch('phone is too full');
  freeSpace.mockRestore();
});

it('a phone that is full opens with all that is on it, and saves what was mended once there is room', async () => {
  const forgotten = sampleSession(0, { status: 'active', finishedAt: null });
  await store.update((before) => ({
    ...before,
    cloudOwnerId: OWNER,
    sessions: [forgotten],
    sets: [sampleSet(0, 0)],
  }));
  const allowWrites = await refuseWrites('state_rows');
  await closeStorage();
  store = createStore();
  const reportError = vi.spyOn(services, 'reportError').mockReturnValueOnce();
  await store.load();
  expect(reportError).toHaveBeenCalledExactlyOnceWith(expect.any(Error), 'save_mended');
  expect(store.view()).toMatchObject({ ready: true, error: null });
  expect(state()).toMatchObject({ sessions: [forgotten], sets: [sampleSet(0, 0)] });
  await allowWrites();
  await closeStorage();
  store = createStore();
  await store.load();
  const queued = (await pendingOperations()).filter(({ entityId }) => entityId === forgotten.id);
  expect(queued.at(-1)?.payload).toMatchObject({ status: 'completed' });
  expect((await stateOnDisk())?.sessions).toEqual(state().sessions);
});

describe('a tap on Home while the years behind it are being read', () => {
  const removeFirst = (before: AppState) => ({ ...before, sets: before.sets.slice(1) });
  let saved: AppState;

  beforeEach(async () => {
    await store.update((before) => ({
      ...before,
      cloudOwnerId: OWNER,
      sessions: [sampleSession(0)],
      sets: Array.from({ length: 1003 }, (_, number) => sampleSet(number)),
    }));
    saved = state();
    await closeStorage();
    store = createStore();
  });

  /** Runs a task as soon as Home is there. */
  const onceOpen = <Result>(task: () => Result) =>
    new Promise<Awaited<Result>>((resolve, reject) => {
      const stop = store.subscribe(() => {
        stop();
        Promise.resolve(task()).then(resolve, reject);
      });
    });

  it('changes all that is saved', async () => {
    const first = onceOpen(() => ({ ...store.view() }));
    const tapped = onceOpen(() => store.update(removeFirst));
    await store.load();
    expect(state()).toEqual(saved);
    await tapped;
    const { isOpen, ready, state: shown } = await first;
    expect([isOpen, ready, shown.sets, shown.cloudRecords]).toEqual([true, false, saved.sets.slice(3), []]);
    expect(state().sets).toEqual(saved.sets.slice(1));
    expect(await stateOnDisk()).toEqual(state());
    // What was queued before counts.
    const deletion = (await pendingOperations()).find(({ action }) => action === 'delete');
    expect(deletion).toMatchObject({ entityId: saved.sets[0]?.id, baseRevision: 1 });
  });

  it('is refused where they can’t be read, and leaves them as they are', async () => {
    const tapped = onceOpen(async () => {
      const update = store.update(removeFirst);
      await closeStorage();
      return settled([update]);
    });
    await store.load();
    expect(await tapped).toEqual([false]);
    expect(store.view()).toMatchObject({ isOpen: false, ready: false, error: expect.any(String) });
    await store.load();
    expect(state()).toEqual(saved);
  });
});

describe('a change', () => {
  const speaking = (locale: AppState['locale']) => (before: AppState) => ({ ...before, locale });
  const tip = (id: string) => (before: AppState) => ({
    ...before,
    seenTips: [...(before.seenTips ?? []), id],
  });

  it('is shown once it is saved, together with those asked for in the same go', async () => {
    const shown: (readonly string[] | undefined)[] = [];
    store.subscribe(() => shown.push(state().seenTips));
    expect(await settled([store.update(tip('a')), store.update(tip('b'))])).toEqual([true, true]);
    expect(shown).toEqual([['a', 'b']]);
    expect(await stateOnDisk()).toEqual(state());
  });

  it('that is refused takes no other with it', async () => {
    await store.update(speaking('en'));
    const refuse = () => {
      throw new Error('SESSION_HAS_SETS');
    };
    const changes = [store.update(tip('a')), store.update(refuse), store.update(tip('b'))];
    await expect(changes[1]).rejects.toThrow('SESSION_HAS_SETS');
    expect(await settled(changes)).toEqual([true, false, true]);
    expect(state().seenTips).toEqual(['a', 'b']);
    expect(store.view().error).toBe("Couldn't save the change. Try again.");
    store.clearError();
    expect(store.view().error).toBeNull();
  });

  it('that cannot be saved is not shown, and the next one works', async () => {
    await store.update(speaking('ar-EG'));
    const before = state();
    const allowWrites = await refuseWrites();
    await expect(store.update(speaking('en'))).rejects.toThrow('the disk is full');
    expect(state()).toBe(before);
    expect(store.view().error).toBe('التعديل ما اتحفظش. جرّب تاني.');
    await allowWrites();
    await store.update(tip('a'));
    expect(await stateOnDisk()).toEqual({ ...before, seenTips: ['a'] });
  });

  it('raises the version of the training settings, unless it did so itself or changed nothing', async () => {
    const { preferenceVersion } = state().profile;
    const profile = (change: Partial<AppState['profile']>) => (before: AppState) => ({
      ...before,
      profile: { ...before.profile, ...change },
    });
    await store.update(profile({}));
    expect(state().profile.preferenceVersion).toBe(preferenceVersion);
    await store.update(profile({ daysPerWeek: 5 }));
    expect(state().profile.preferenceVersion).toBe(preferenceVersion + 1);
    await store.update(profile({ daysPerWeek: 2, preferenceVersion: 40 }));
    expect(state().profile.preferenceVersion).toBe(40);
  });

  it('of the account goes alone or first, and switches the watch off', async () => {
    await store.update((before) => ({ ...before, watchCompanionEnabled: true, liveRestTimer: true }));
    const bind = (before: AppState) => ({ ...before, cloudOwnerId: OWNER });
    await Promise.all([store.update(tip('a')), store.update(bind), store.update(tip('b'))]);
    expect(state()).toMatchObject({
      cloudOwnerId: OWNER,
      watchCompanionEnabled: false,
      liveRestTimer: false,
    });
    expect(await pendingOperations()).toHaveLength(2);
    await expect(store.update((before) => ({ ...before, cloudOwnerId: sampleId(7, 2) }))).rejects.toThrow(
      'Cloud owner cannot change',
    );
  });
});

it('goes on saving when someone who is told of a change fails', async () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  const told = vi.fn();
  const faulty = () => {
    throw new Error('not my day');
  };
  store.subscribe(faulty);
  store.subscribe(told);
  const { setAuthOwnerConstraint } = services;
  Object.assign(services, { setAuthOwnerConstraint: faulty });
  await store.update((before) => ({ ...before, seenTips: ['a'] }));
  await store.update((before) => ({ ...before, seenTips: ['b'] }));
  Object.assign(services, { setAuthOwnerConstraint });
  expect(told).toHaveBeenCalled();
  expect(reported).toHaveBeenCalledWith(new Error('not my day'));
  reported.mockRestore();
  expect((await stateOnDisk())?.seenTips).toEqual(['b']);
});

describe('a reset', () => {
  const changes = () => store.update((before) => ({ ...before, sets: [...before.sets, sampleSet(2)] }));

  it('forgets everything, and refuses what was meant for it until it is done', async () => {
    await store.update((before) => ({ ...before, sets: [sampleSet(1)], cloudOwnerId: OWNER }));
    const { id } = state();
    const duringIt: Promise<void>[] = [];
    const asked = [changes(), store.reset(async () => void duringIt.push(changes())), changes()];
    expect(await settled(asked)).toEqual([false, true, false]);
    expect(await settled(duringIt)).toEqual([false]);
    expect(state()).toMatchObject({ sets: [], cloudOwnerId: null });
    expect(state().id).not.toBe(id);
    expect(store.view()).toMatchObject({ ready: true, error: null });
    expect(await pendingOperations(OWNER)).toEqual([]);
    await changes();
    expect(await stateOnDisk()).toEqual(state());
  });

  it('waits no longer than seconds for what lies outside of the database', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const { id } = state();
    const reset = store.reset(() => new Promise(() => {}));
    await vi.advanceTimersByTimeAsync(10_000);
    await reset;
    expect(state().id).not.toBe(id);
  });

  it('that fails at its first steps leaves everything, and the next change works', async () => {
    await store.update((before) => ({ ...before, sets: [sampleSet(1)] }));
    await expect(store.reset(() => Promise.reject(new Error('no permission')))).rejects.toThrow('permission');
    await changes();
    expect((await stateOnDisk())?.sets).toHaveLength(2);
  });
});

const { components, ...meal } = sampleMeal(1);
const fat = { energyKcal: null, proteinG: 0, carbG: 0, fatG: 2500, fiberG: null, sodiumMg: null };
const oil = { ...meal, components: components.map((part) => ({ ...part, nutrientSnapshot: fat })) };

it.each([
  ['repetitions', { sets: [sampleSet(1), sampleSet(2, 0, { reps: Number.NaN })] }],
  [
    'a load',
    { sets: [{ ...sampleSet(1), load: { ...sampleSet(1).load, value: Number.POSITIVE_INFINITY } }] },
  ],
  ['a distance', { sets: [sampleSet(1, 0, { distanceMeters: Number.NaN })] }],
  ['grams', { meals: [sampleMeal(1, 1e308)] }],
  ['kilos of oil', { meals: [oil] }],
  ['a weight', { bodyweights: [{ id: 'a', date: '2026-03-01T10:00:00.000Z', kg: Number.NaN }] }],
])('refuses %s that cannot be', async (_what, change) => {
  await expect(store.update((before) => ({ ...before, ...change }))).rejects.toThrow(RangeError);
  expect(state()).toMatchObject({ sets: [], meals: [], bodyweights: [] });
  expect(store.view().error).toBe('That number is too big. Check it.');
});

describe('a start', () => {
  it('takes no change before it has found what is saved', async () => {
    await store.update((before) => ({ ...before, sets: [sampleSet(1)] }));
    await closeStorage();
    store = createStore();
    const early = store.update((before) => ({ ...before, seenTips: ['early'] }));
    await expect(early).rejects.toThrow('not loaded');
    await store.load();
    expect(state().sets).toHaveLength(1);
  });

  it('finds its way around damaged records, and logs sets with an account all the same', async () => {
    const bound = {
      cloudOwnerId: OWNER,
      sessions: [sampleSession(1)],
      meals: [sampleMeal(1), sampleMeal(2)],
    };
    await store.update((before) => ({ ...before, ...bound }));
    await closeStorage();
    const database = await openDatabase(FILE);
    await database.script(`
      UPDATE state_rows SET payload = '{}' WHERE kind = 'meals' AND ord = 0;
      UPDATE state_rows SET payload = '{"id":"${sampleMeal(2).id}","components":[]}' WHERE kind = 'meals' AND ord = 1;
      UPDATE state_slices SET payload = json_set(payload,
        '$.bodyweights', 'heavy', '$.syncWarnings', 7, '$.identity', json('{"firstName":5}')
      ) WHERE key = 'core';
      INSERT OR REPLACE INTO state_slices VALUES ('customFoods', '[null, {}]'), ('setCorrections', '[{}]');
    `);
    await closeStorage();
    store = createStore();
    await store.load();
    const meals = (before: AppState) => before.meals.map((meal) => ({ ...meal }));
    await store.update((before) => ({ ...before, sets: [sampleSet(1, 1)], meals: meals(before) }));
    expect(state()).toMatchObject({ bodyweights: [], sets: [{ reps: 8 }] });
    expect(state().syncWarnings).toEqual(
      expect.arrayContaining([
        expect.stringContaining(state().id),
        expect.stringContaining(sampleMeal(2).id),
      ]),
    );
    expect((await pendingOperations()).at(-1)).toMatchObject({ entityId: sampleSet(1).id });
    await closeStorage();
    const reopened = await openDatabase(FILE);
    await reopened.script("UPDATE state_slices SET payload = json_set(payload, '$.cloudOwnerId', 5)");
    await closeStorage();
    store = createStore();
    await store.load();
    await store.update((before) => ({ ...before, cloudOwnerId: OWNER }));
    expect(state().cloudOwnerId).toBe(OWNER);
  });

  it('that fails changes nothing on the disk, and works once the cause is gone', async () => {
    await store.update((before) => ({ ...before, sets: [sampleSet(1)] }));
    const before = state();
    const database = await openDatabase(FILE);
    await database.script("UPDATE state_slices SET payload = 'x' || payload WHERE key = 'core'");
    await closeStorage();

    store = createStore();
    await Promise.all([store.load(), store.load()]);
    expect(store.view()).toMatchObject({ ready: false, error: expect.stringContaining("couldn't open") });
    const reopened = await openDatabase(FILE);
    expect(await reopened.rows('SELECT count(*) AS count FROM state_rows')).toEqual([{ count: 1 }]);
    await reopened.script("UPDATE state_slices SET payload = substr(payload, 2) WHERE key = 'core'");
    await store.load();
    expect(store.view()).toMatchObject({ ready: true, error: null, state: before });
    await store.load();
    expect(state()).toEqual(before);
  });

  it('that cannot open the file can be tried again', async () => {
    await closeStorage();
    removeDatabases();
    mkdirSync(join(databaseFolder, FILE), { recursive: true });
    store = createStore();
    await store.load();
    expect(store.view().ready).toBe(false);
    removeDatabases();
    await store.load();
    expect(store.view()).toMatchObject({ ready: true, error: null });
  });

  it('brings a state of an earlier version up to date and saves that', async () => {
    await store.update((before) => ({
      ...before,
      nutritionBody: { sex: 'female', birthYear: 1991, heightCm: 165, activity: 'light' } as never,
      profile: { ...before.profile, timezone: 'Asia/Tokyo' },
    }));
    const { bodyFacts: _facts, tourProgress: _tour, ...older } = state();
    await store.update(() => older as AppState);
    await closeStorage();
    store = createStore();
    await store.load();
    expect(state()).toMatchObject({
      bodyFacts: { sex: 'female', heightCm: 165 },
      profile: { birthYear: 1991, timezone: state().timezone },
      tourProgress: { version: 1, status: 'notStarted', audience: 'new' },
    });
    expect(await stateOnDisk()).toEqual(state());
  });
});

it('shows what the database holds, through thousands of changes, failures and new starts', async () => {
  const sets = (change: (sets: AppState['sets'], number: number) => AppState['sets']) => (number: number) => {
    return (before: AppState) => ({ ...before, sets: change(before.sets, number) });
  };
  const changes = [
    sets((all, number) => [...all.filter(({ id }) => id !== sampleId(1, number)), sampleSet(number)]),
    sets((all, number) => all.filter((_set, index) => index % 5 !== number % 5)),
    sets((all, number) => all.map((set, index) => (index === number % 7 ? { ...set, reps: number } : set))),
    sets((all, number) => [...all.slice(number % 4), ...all.slice(0, number % 4)]),
    (number: number) => (before: AppState) => ({ ...before, meals: [...before.meals, sampleMeal(number)] }),
    (number: number) => (before: AppState) => ({ ...before, sessions: [sampleSession(number)] }),
    (number: number) => (before: AppState) => ({ ...before, seenTips: [`${number}`] }),
    (number: number) => (before: AppState) => ({
      ...before,
      cloudOwnerId: number % 2 ? OWNER : before.cloudOwnerId,
    }),
    () => () => {
      throw new Error('refused');
    },
  ];
  const step = fc.oneof(
    { weight: 8, arbitrary: fc.array(fc.tuple(fc.nat(changes.length - 1), fc.nat(60)), { maxLength: 5 }) },
    { weight: 1, arbitrary: fc.constantFrom('fail', 'restart', 'reset') },
  );
  await fc.assert(
    fc.asyncProperty(fc.array(step, { minLength: 10, maxLength: 40 }), async (steps) => {
      for (const each of steps) {
        if (each === 'restart') {
          await closeStorage();
          store = createStore();
          await store.load();
        } else if (each === 'reset') await store.reset(async () => {});
        else if (each === 'fail') {
          const before = state();
          const allowWrites = await refuseWrites('state_rows');
          await settled([store.update((now) => ({ ...now, sets: [...now.sets, sampleSet(99)] }))]);
          await allowWrites();
          expect(state()).toBe(before);
        } else {
          await settled(
            each.map(([kind, number]) => store.update(changes[kind]?.(number) ?? ((now) => now))),
          );
        }
      }
      expect(await stateOnDisk()).toEqual(JSON.parse(JSON.stringify(state())));
      const last = new Map((await pendingOperations(OWNER)).map((each) => [each.entityId, each]));
      for (const set of state().cloudOwnerId ? state().sets : []) {
        expect(last.get(set.id)?.payload).toMatchObject({ reps: set.reps });
      }
    }),
    { numRuns: 60 },
  );
});
