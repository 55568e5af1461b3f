import fs, { cpSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import type { SyncOperation } from '@velmo/contracts';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { closeDatabases } from '../device/database.testing';
import { documentsFolder } from '../device/files.testing';
import { phoneFolder } from '../device/phone-folder.testing';
import { loadCoachThread, saveCoachThread } from '../domain/coach/chat/thread';
import { PHOTO_FOLDER } from '../domain/progress/physique/progress-photos';
import { loadFormCheckMemory, saveFormCheckMemory } from '../domain/workout/form-check/memory-store';
import { type AppState, STATE_KEYS } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { storeActions } from './actions';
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
import { createStore } from './store';

const OWNER = sampleId(7, 1);

beforeEach(forgetPhone);
afterEach(forgetPhone);

async function forgetPhone(): Promise<void> {
  await closeStorage();
  await closeDatabases();
  rmSync(phoneFolder, { recursive: true, force: true });
}

/**
 * What a killed process leaves is what its files held at that moment, so a copy of them stands for a crash. Gives what
 * the next start finds after a crash before, in the middle of and after each write of the work.
 */
async function afterCrashes<Found>(
  work: () => Promise<unknown>,
  find: () => Promise<Found>,
): Promise<Found[]> {
  const copies: string[] = [];
  const copy = () => {
    const folder = `${phoneFolder}-crash-${copies.length}`;
    // The system takes a killed process's locks away; this library's are folders.
    cpSync(phoneFolder, folder, { recursive: true, filter: (path) => !path.endsWith('.lock') });
    copies.push(folder);
  };
  const spies = (['writeSync', 'ftruncateSync', 'unlinkSync'] as const).map((method) => {
    const original = fs[method] as (...values: unknown[]) => unknown;
    return vi.spyOn(fs, method).mockImplementation((...values: unknown[]) => {
      copy();
      return original(...values) as never;
    });
  });
  try {
    await work();
  } finally {
    for (const spy of spies) spy.mockRestore();
  }
  copy();

  const found: Found[] = [];
  for (const folder of copies) {
    await forgetPhone();
    cpSync(folder, phoneFolder, { recursive: true });
    rmSync(folder, { recursive: true });
    found.push(await find());
  }
  return found;
}

/** Each crash leaves what was there before or what was to be there, and both happen. */
function expectOneOf<Found>(found: readonly Found[], before: Found, after: Found): void {
  const isBefore = found.map((each) => isDeepStrictEqual(each, before));
  expect(found).toEqual(isBefore.map((is) => (is ? before : after)));
  expect(new Set(isBefore)).toEqual(new Set([true, false]));
}

const operation = (number: number): SyncOperation => ({
  operationId: sampleId(9, number),
  deviceId: sampleId(6, 1),
  entityId: sampleId(1, number),
  entityType: 'set',
  action: 'delete',
  baseRevision: null,
  clientOccurredAt: '2026-03-01T10:00:00.000Z',
  schemaVersion: 1,
  payload: null,
});

/** Something else under every key for each number, so that no kind of record is left out of the saves. */
function filledState(number: number): AppState {
  const id = sampleId(5, number);
  // Records without these would be taken for damaged.
  const parts = {
    startedAt: '2026-03-01T10:00:00.000Z',
    plan: { title: { ar: '', en: '' }, versions: {}, blocks: [] },
    earlierPlans: [],
    load: {},
    components: [],
    streakWeeks: 0,
    gems: 0,
    level: 0,
  };
  const values: Readonly<Record<string, unknown>> = {
    text: id,
    number,
    switch: number % 2 === 0,
    texts: ['both', id],
    record: { id, numbers: [number, null], ...parts },
    records: [
      { id: sampleId(5, 0), entityId: sampleId(5, 0), number, ...parts },
      { id, entityId: id, ...parts },
    ],
  };
  const filled = Object.entries(STATE_KEYS).map(([key, { kind }]) => [
    key,
    values[kind.split(/\?| /)[0] ?? ''],
  ]);
  return { ...Object.fromEntries(filled), cloudOwnerId: OWNER };
}

describe('whenever the app is killed, it holds the state before or after', () => {
  const fresh = initialState();
  const user: AppState = { ...fresh, cloudOwnerId: OWNER };
  const running = sampleSession(2, { status: 'active', finishedAt: null });
  const sets = [1, 2, 3, 4].map((number) => sampleSet(number));
  const { seenTips: _seen, ...withoutTips } = user;

  it.each<[string, AppState, AppState]>([
    [
      'a logged set',
      { ...user, sessions: [running], sets },
      { ...user, sessions: [running], sets: [...sets, sampleSet(5)] },
    ],
    [
      'the end of a workout',
      { ...user, sessions: [sampleSession(1), running], sets },
      { ...user, sessions: [sampleSession(1), sampleSession(2)], sets: [...sets.slice(1), sampleSet(9)] },
    ],
    [
      'a meal in the place of another',
      { ...user, meals: [sampleMeal(1)] },
      { ...user, meals: [sampleMeal(2)] },
    ],
    [
      'a setting that is taken away',
      { ...user, seenTips: ['home'] },
      { ...withoutTips, allergies: ['milk'] },
    ],
    ['every kind of record', filledState(1), filledState(2)],
  ])('a save of %s, and of what is to be sent', async (_change, before, after) => {
    expect(Object.keys(filledState(1))).toEqual(Object.keys(STATE_KEYS));
    await saveState(before, [operation(1)]);
    const found = await afterCrashes(
      () => saveState(after, [operation(2)], { acknowledgeOperationIds: [operation(1).operationId] }),
      async () => ({ state: await loadState(), pending: await pendingOperations(OWNER) }),
    );
    expectOneOf(found, { state: before, pending: [operation(1)] }, { state: after, pending: [operation(2)] });
  });

  it('a reset', async () => {
    await saveState({ ...user, sets }, [operation(1)]);
    const found = await afterCrashes(() => resetStorage(fresh), loadState);
    expectOneOf(found, { ...user, sets }, fresh);
  });
});

const said = (number: number) => ({
  id: String(number),
  atUtc: '2026-03-01T10:00:00.000Z',
  user: 'تعبان النهارده'.repeat(400),
  reply: `${number}`,
  source: 'local' as const,
});

it.each<[string, (record: never) => Promise<void>, () => Promise<unknown>, unknown, unknown]>([
  ['the talk with the coach', saveCoachThread, loadCoachThread, [said(1)], [said(1), said(2)]],
  ['what form checks found', saveFormCheckMemory, loadFormCheckMemory, [{ id: 1 }], [{ id: 2 }]],
  ['the plans of the week', savePlanBundles, loadPlanBundles, { bundles: [1] }, { bundles: [2] }],
  ['the usage events', saveTelemetry, loadTelemetry, { events: [1] }, { events: [2] }],
  ['consents that are still to be told', saveUnsettledConsents, loadUnsettledConsents, ['a'], ['b']],
])('%s outlasts a crash too', async (_record, save, load, before, after) => {
  await save(before as never);
  expectOneOf(await afterCrashes(() => save(after as never), load), before, after);
});

describe('whenever the app is killed, each photo of the body has its record and its file', () => {
  const openApp = async () => {
    const store = createStore();
    await store.load();
    return { ...storeActions(store), photos: () => store.view().state.progressPhotos ?? [] };
  };
  /** As the next start of the app finds and leaves it. */
  const find = async () => {
    const { photos, clearStrayPhotos } = await openApp();
    await clearStrayPhotos();
    expect(readdirSync(join(documentsFolder, PHOTO_FOLDER))).toEqual(photos().map(({ id }) => `${id}.jpg`));
    return photos().length;
  };
  const picture = { uri: 'data:image/jpeg;base64,AAAA', view: 'front' } as const;

  it('when one is taken, and when it is deleted', async () => {
    const { addProgressPhotos } = await openApp();
    expectOneOf(await afterCrashes(() => addProgressPhotos([picture]), find), 0, 1);
    const { removeProgressPhoto, photos } = await openApp();
    expectOneOf(await afterCrashes(() => removeProgressPhoto(photos()[0]?.id ?? ''), find), 1, 0);
  });
});
