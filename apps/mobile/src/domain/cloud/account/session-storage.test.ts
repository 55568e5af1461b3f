/*
 * Checks that values split into pieces read back whole, that an interrupted replacement leaves the
 * old or the new value, and that oversized or damaged data is refused. The tests hold the map
 * behind the store, so they can count its keys, spoil the manifest or reopen the same contents
 * through a fresh storage, as after a restart.
 */
import { describe, expect, it } from 'vitest';
import { memorySecureStore } from '../../../device/secure-store.testing';
import { sessionStorage } from './session-storage';

/**
 * The space and the slash become underscores in the store's keys, which the prefix check below
 * expects.
 */
const KEY = 'a session/1';

/** A store whose n-th call that changes something fails, as do all after it. */
function failingAt(values: Map<string, string>, failing: number) {
  let changes = 0;
  const store = memorySecureStore(values);
  const unlessOver = <Words extends readonly unknown[]>(change: (...words: Words) => Promise<void>) => {
    return async (...words: Words) => {
      // Writes and removals share this count. With failing = 4, four changes pass and the fifth
      // throws before it reaches the store.
      if (changes++ >= failing) throw new Error('The phone went off');
      await change(...words);
    };
  };
  return { ...store, set: unlessOver(store.set), remove: unlessOver(store.remove) };
}

describe('sessionStorage', () => {
  it.each([
    ['nothing', ''],
    ['characters of two units at the cuts', '🏋️'.repeat(700)],
    ['the longest', 'x'.repeat(200_000)],
  ])('reads back %s, and leaves nothing of the value before', async (_, value) => {
    const values = new Map<string, string>();
    const storage = sessionStorage(memorySecureStore(values));
    await storage.setItem(KEY, 'before '.repeat(300));
    await storage.setItem(KEY, value);
    expect(await storage.getItem(KEY)).toBe(value);
    // One manifest plus the pieces: 2 keys for the empty value, 401 for the longest. A leftover
    // piece of the earlier value would raise the count.
    expect(values.size).toBe(1 + Math.max(1, Math.ceil(Array.from(value).length / 500)));
    expect([...values.keys()].every((key) => key.startsWith('velmo.auth.a_session_1'))).toBe(true);

    await storage.removeItem(KEY);
    expect([await storage.getItem(KEY), values.size]).toEqual([null, 0]);
  });

  it('has the old or the new value, wherever the phone goes off', async () => {
    const old = 'old '.repeat(400);
    const next = 'next '.repeat(400);
    const found: (string | null)[] = [];
    // Both values take four pieces, so a replacement makes nine changes: four pieces, the
    // manifest, four removals. Limits 0 to 8 stop at each of them, and 9 lets all through.
    for (let failing = 0; failing < 10; failing++) {
      const values = new Map<string, string>();
      await sessionStorage(memorySecureStore(values)).setItem(KEY, old);
      await sessionStorage(failingAt(values, failing))
        .setItem(KEY, next)
        .catch(() => undefined);
      found.push(await sessionStorage(memorySecureStore(values)).getItem(KEY));
    }
    // Four pieces and the manifest that names them; what comes after only clears up.
    expect(found).toEqual([...Array(5).fill(old), ...Array(5).fill(next)]);
  });

  it('refuses what is far too long, and reads nothing from damaged values', async () => {
    const values = new Map<string, string>();
    const storage = sessionStorage(memorySecureStore(values));
    await storage.setItem(KEY, 'whole');
    await expect(storage.setItem(KEY, 'x'.repeat(200_001))).rejects.toThrow('unexpectedly large');
    expect(await storage.getItem(KEY)).toBe('whole');

    const manifestKey = 'velmo.auth.a_session_1';
    // In turn: broken JSON, a slash in the generation, and one piece more than the 400 allowed.
    for (const manifest of ['{', '{"generation":"a/b","count":1}', '{"generation":"a","count":401}']) {
      values.set(manifestKey, manifest);
      expect(await storage.getItem(KEY)).toBeNull();
    }
  });
});
