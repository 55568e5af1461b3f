import { PASSWORD, type TestServer } from '@velmo/server/testing';
import { vi } from 'vitest';
import type { AppState } from '../state/app-state';
import type { Mutator } from './apply-job';

// Each phone reads the whole app anew, and a busy computer takes its time for that.
vi.setConfig({ hookTimeout: 60_000, testTimeout: 30_000 });

export type Phone = Awaited<ReturnType<typeof startPhone>>;

/** A phone of its own, with the whole app behind its screens: database, store, account and sync. */
export async function startPhone({ url }: Pick<TestServer, 'url'>, planKey = '') {
  vi.resetModules();
  vi.stubEnv('EXPO_PUBLIC_API_BASE_URL', url);
  vi.stubEnv('EXPO_PUBLIC_PLAN_PUBLIC_KEYS', planKey);
  const cloud = await import('./cloud');
  const { createStore } = await import('./store');
  const { closeStorage, pendingOperations } = await import('./storage');
  const { removeDatabases } = await import('../device/database.testing');
  const store = createStore();
  await store.load();
  const state = (): AppState => store.view().state;

  return {
    ...cloud,
    store,
    state,
    pendingOperations,
    change: (mutator: Mutator) => store.update(mutator),
    sync: () => cloud.syncAccount(state(), store.update),
    restore: () => cloud.restoreAccount(state(), store.update),
    accept: (conflict: NonNullable<AppState['syncConflicts']>[number]) =>
      cloud.acceptCloudConflict(conflict, store.update),
    keep: (conflict: NonNullable<AppState['syncConflicts']>[number]) =>
      cloud.keepLocalConflict(conflict, store.update),

    async stop(): Promise<void> {
      await closeStorage();
      removeDatabases();
    },

    /** Forgets everything, and signs in to an account. */
    async join(email: string): Promise<void> {
      await store.reset(async () => undefined);
      await cloud.account.signOut();
      const { user } = await cloud.account.signIn(email, PASSWORD);
      await store.update((before) => ({ ...before, cloudOwnerId: user.id }));
    },
  };
}
