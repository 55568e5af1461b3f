import * as phoneStore from 'expo-secure-store';

/** Readable only while the phone is unlocked, and never carried to another one. */
const OPTIONS = { keychainAccessible: phoneStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** A few short secrets, which the phone encrypts. What is missing is null. */
export const secureStore = {
  get: (key: string): Promise<string | null> => phoneStore.getItemAsync(key, OPTIONS),
  set: (key: string, value: string): Promise<void> => phoneStore.setItemAsync(key, value, OPTIONS),
  remove: (key: string): Promise<void> => phoneStore.deleteItemAsync(key, OPTIONS),
};

export type SecureStore = typeof secureStore;
