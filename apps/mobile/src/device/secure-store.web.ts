import type { SecureStore } from './secure-store';

type Sealed = { readonly nonce: Uint8Array<ArrayBuffer>; readonly data: ArrayBuffer };

const TABLE = 'secrets';
/** No stored key begins with a blank. */
const KEY_OF_ALL = ' key';

/** The browser keeps the key that seals the values, and never gives it out. */
export const secureStore: SecureStore = {
  async get(key) {
    const sealed = await ask<Sealed | undefined>('readonly', (table) => table.get(key));
    if (!sealed) return null;
    const data = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealed.nonce },
      await sealingKey(),
      sealed.data,
    );
    return new TextDecoder().decode(data);
  },

  async set(key, value) {
    const nonce = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv: nonce }, await sealingKey(), text);
    await ask('readwrite', (table) => table.put({ nonce, data } satisfies Sealed, key));
  },

  remove: (key) => ask('readwrite', (table) => table.delete(key)),
};

let keyOfPage: Promise<CryptoKey> | undefined;

function sealingKey(): Promise<CryptoKey> {
  keyOfPage ??= storedKey().catch((error) => {
    keyOfPage = undefined;
    throw error;
  });
  return keyOfPage;
}

/** Another tab may make one at the same time: what stands in the table in the end holds for both. */
async function storedKey(): Promise<CryptoKey> {
  const read = () => ask<CryptoKey | undefined>('readonly', (table) => table.get(KEY_OF_ALL));
  const stored = await read();
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await ask('readwrite', (table) => table.add(made, KEY_OF_ALL)).catch(() => undefined);
  return (await read()) ?? made;
}

async function ask<Answer = void>(
  mode: IDBTransactionMode,
  question: (table: IDBObjectStore) => IDBRequest,
): Promise<Answer> {
  const database = await openTable();
  try {
    const transaction = database.transaction(TABLE, mode);
    const answer = question(transaction.objectStore(TABLE));
    return await new Promise((resolve, reject) => {
      transaction.oncomplete = () => resolve(answer.result);
      transaction.onabort = () => reject(transaction.error ?? answer.error);
    });
  } finally {
    database.close();
  }
}

const openTable = (): Promise<IDBDatabase> =>
  new Promise((resolve, reject) => {
    const opening = indexedDB.open('velmo-secrets', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE);
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => reject(opening.error);
  });
