import { isRecord } from '@velmo/contracts';
import { mediaFiles } from '../../../device/media-files';
import { clearFolder } from './media-store-files';
import type { StoredFile } from './media-store-rules';

type Entry = Omit<StoredFile, 'path'>;

const INDEX_FILE = 'index.json';
const SAVE_DELAY_MS = 2000;

/**
 * What is on the phone, by path. It is read when it is first needed and then kept in memory, so that views may ask
 * while they are drawn; the disk follows.
 */
export function createMediaIndex() {
  let loaded: Map<string, Entry> | undefined;
  let isUnsaved = false;
  let savesSoon = false;

  const entries = (): Map<string, Entry> => {
    loaded ??= readIndex();
    return loaded;
  };

  async function save(): Promise<void> {
    if (!loaded || !isUnsaved) return;
    isUnsaved = false;
    try {
      await mediaFiles.writeText(INDEX_FILE, JSON.stringify(Object.fromEntries(loaded)));
    } catch {
      // The next save tries again.
      isUnsaved = true;
    }
  }

  function saveSoon(): void {
    isUnsaved = true;
    if (savesSoon) return;
    savesSoon = true;
    setTimeout(() => {
      savesSoon = false;
      save();
    }, SAVE_DELAY_MS);
  }

  function change(path: string, part: Partial<Entry>): void {
    const entry = entries().get(path);
    if (!entry) return;
    entries().set(path, { ...entry, ...part });
    saveSoon();
  }

  return {
    save,
    has: (path: string): boolean => entries().has(path),
    files: (): readonly StoredFile[] => [...entries()].map(([path, entry]) => ({ path, ...entry })),

    add(path: string, entry: Entry): void {
      entries().set(path, entry);
      saveSoon();
    },
    markUsed: (path: string): void => change(path, { lastUsed: Date.now() }),
    /** Keeps a file until then, or for longer if it is already kept longer. */
    pin(path: string, pinUntil: number): void {
      if ((entries().get(path)?.pinUntil ?? 0) < pinUntil) change(path, { pinUntil });
    },
    remove(path: string): void {
      entries().delete(path);
      saveSoon();
    },
    clear(): Promise<void> {
      loaded = new Map();
      isUnsaved = true;
      return save();
    },
  };
}

function readIndex(): Map<string, Entry> {
  const stored = storedIndex();
  // Files that no index lists would lie there uncounted for ever. All of them can be fetched again.
  if (!stored) clearFolder();
  return new Map(Object.entries(stored ?? {}).filter(([path]) => mediaFiles.size(path) !== null));
}

function storedIndex(): Record<string, Entry> | undefined {
  try {
    const index: unknown = JSON.parse(mediaFiles.readText(INDEX_FILE) ?? 'null');
    return isRecord(index) ? (index as Record<string, Entry>) : undefined;
  } catch {
    return undefined;
  }
}
