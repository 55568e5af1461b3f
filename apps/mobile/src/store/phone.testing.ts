import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PASSWORD, type TestServer } from '@velmo/server/testing';
import { vi } from 'vitest';
import type { AppState } from '../state/app-state';
import type { Mutator } from './apply-job';
import type { Update } from './update-queue';

/** What a phone keeps while the app isn't running. */
type Device = {
  readonly url: string;
  readonly planKey: string;
  readonly folder: string;
  readonly secrets: ReadonlyMap<string, string>;
  /** Of the app; another one is an update. */
  readonly version?: string;
};

export type Phone = Awaited<ReturnType<typeof openApp>>;

/** A phone of its own, with the whole app behind its screens: database, store, account and sync. */
export const startPhone = ({ url }: Pick<TestServer, 'url'>, planKey = ''): Promise<Phone> =>
  openApp({ url, planKey, folder: mkdtempSync(join(tmpdir(), 'velmo-phone-')), secrets: new Map() });

/** Ends the app in the middle of whatever it does, and opens it again on the same phone. */
export async function restarted({ end, device }: Phone, change: Partial<Device> = {}): Promise<Phone> {
  await end();
  return openApp({ ...device, ...change });
}

async function openApp(before: Device) {
  vi.resetModules();
  vi.stubEnv('EXPO_PUBLIC_API_BASE_URL', before.url);
  vi.stubEnv('EXPO_PUBLIC_PLAN_PUBLIC_KEYS', before.planKey);
  vi.stubEnv('PHONE_FOLDER', before.folder);
  vi.stubEnv('APP_VERSION', before.version ?? '1.0');
  const { secrets } = await import('../device/secure-store.testing');
  for (const [key, value] of before.secrets) secrets.set(key, value);
  const cloud = await import('./cloud');
  const { createStore } = await import('./store');
  const { storeActions } = await import('./actions');
  const { pendingOperations } = await import('./storage');
  const { closeDatabases } = await import('../device/database.testing');
  const store = createStore();
  const actions = storeActions(store);
  await store.load();
  const state = (): AppState => store.view().state;

  let hasEnded = false;
  /** An app that has ended changes nothing any more, whatever still runs of it here. */
  const update: Update = (...change) =>
    hasEnded ? Promise.reject(new Error('The app has ended')) : store.update(...change);
  const end = (): Promise<void> => {
    hasEnded = true;
    return closeDatabases();
  };

  return {
    ...cloud,
    ...actions,
    device: { ...before, secrets },
    store,
    state,
    end,
    pendingOperations,
    change: (mutator: Mutator) => update(mutator),
    sync: () => cloud.syncAccount(state(), update),
    restore: () => cloud.restoreAccount(state(), update),
    accept: (conflict: NonNullable<AppState['syncConflicts']>[number]) =>
      cloud.acceptCloudConflict(conflict, update),
    keep: (conflict: NonNullable<AppState['syncConflicts']>[number]) =>
      cloud.keepLocalConflict(conflict, update),

    async stop(): Promise<void> {
      await end();
      rmSync(before.folder, { recursive: true });
    },

    /** Forgets everything, and signs in to an account. */
    async join(email: string): Promise<void> {
      await cloud.account.signOut();
      await actions.reset();
      const { user } = await cloud.account.signIn(email, PASSWORD);
      await store.update((current) => ({ ...current, cloudOwnerId: user.id }));
    },
  };
}
