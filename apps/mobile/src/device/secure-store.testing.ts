import type { SecureStore } from './secure-store';

/** Holds its values in memory. A test may look into `values`, or let the store fail. */
export function memorySecureStore(values = new Map<string, string>()): SecureStore {
  return {
    get: async (key) => values.get(key) ?? null,
    set: async (key, value) => {
      values.set(key, value);
    },
    remove: async (key) => {
      values.delete(key);
    },
  };
}

/** What the phone's store holds, for its next start to find. */
export const secrets = new Map<string, string>();
export const secureStore: SecureStore = memorySecureStore(secrets);
