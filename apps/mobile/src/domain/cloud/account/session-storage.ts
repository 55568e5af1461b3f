import type { SecureStore } from '../../../device/secure-store';

/** Names the pieces of a value that hold. A value is replaced by writing all pieces anew, then this. */
type Manifest = { readonly generation: string; readonly count: number };

export type SessionStorage = {
  readonly getItem: (key: string) => Promise<string | null>;
  readonly setItem: (key: string, value: string) => Promise<void>;
  readonly removeItem: (key: string) => Promise<void>;
};

const MAX_LENGTH = 200_000;
/** In code points, so that no character is cut. */
const PIECE_LENGTH = 500;
const MAX_PIECES = 400;

/** Keeps long values in a store for short ones. Whatever happens halfway, the value before stays readable. */
export function sessionStorage(store: SecureStore): SessionStorage {
  async function readManifest(key: string): Promise<Manifest | null> {
    const text = await store.get(manifestKey(key));
    return text ? parseManifest(text) : null;
  }

  return {
    async getItem(key) {
      const manifest = await readManifest(key);
      if (!manifest) return null;
      const pieces = await Promise.all(pieceKeys(key, manifest).map(store.get));
      return pieces.includes(null) ? null : pieces.join('');
    },

    async setItem(key, value) {
      if (value.length > MAX_LENGTH) throw new Error('Authentication session is unexpectedly large');
      const before = await readManifest(key);
      const pieces = piecesOf(value);
      const manifest = { generation: newGeneration(), count: pieces.length };
      for (const [index, pieceKey] of pieceKeys(key, manifest).entries()) {
        await store.set(pieceKey, pieces[index] ?? '');
      }
      await store.set(manifestKey(key), JSON.stringify(manifest));
      // Nothing points to the old pieces any more: one that stays does no harm.
      if (before) await Promise.allSettled(pieceKeys(key, before).map(store.remove));
    },

    async removeItem(key) {
      const manifest = await readManifest(key);
      await store.remove(manifestKey(key));
      if (manifest) await Promise.all(pieceKeys(key, manifest).map(store.remove));
    },
  };
}

const manifestKey = (key: string): string => `velmo.auth.${key.replace(/[^A-Za-z0-9._-]/g, '_')}`;

const pieceKeys = (key: string, { generation, count }: Manifest): string[] =>
  Array.from({ length: count }, (_, index) => `${manifestKey(key)}.${generation}.${index}`);

const newGeneration = (): string => `${Date.now()}.${Math.random().toString(36).slice(2)}`;

function piecesOf(value: string): string[] {
  const points = Array.from(value);
  const count = Math.max(1, Math.ceil(points.length / PIECE_LENGTH));
  return Array.from({ length: count }, (_, index) =>
    points.slice(index * PIECE_LENGTH, (index + 1) * PIECE_LENGTH).join(''),
  );
}

function parseManifest(text: string): Manifest | null {
  try {
    const { generation, count } = JSON.parse(text);
    const isNamed = typeof generation === 'string' && /^[A-Za-z0-9_.-]+$/.test(generation);
    return isNamed && Number.isInteger(count) && count >= 1 && count <= MAX_PIECES
      ? { generation, count }
      : null;
  } catch {
    return null;
  }
}
