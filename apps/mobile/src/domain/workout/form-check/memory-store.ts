import { emptyDatabase, openDatabase } from '../../../device/database';
import { FORM_MEMORY_MAX, type FormMemoryEntry } from './memory';

// Notes on a body stay on this phone: in a file of their own, which no backup and no sync knows.

const FILE = 'velmo-form-memory.db';
const KEY = 'velmo-form-memory';

/** Without it there is only less to keep in mind. */
export async function loadFormCheckMemory(): Promise<readonly FormMemoryEntry[]> {
  try {
    const database = await open();
    const [row] = await database.rows<{ payload: string }>('SELECT payload FROM memory WHERE id=?', [KEY]);
    const stored: unknown = row && JSON.parse(row.payload);
    return Array.isArray(stored) ? stored.slice(0, FORM_MEMORY_MAX) : [];
  } catch {
    return [];
  }
}

export async function saveFormCheckMemory(memory: readonly FormMemoryEntry[]): Promise<void> {
  const payload = JSON.stringify(memory.slice(0, FORM_MEMORY_MAX));
  await (await open()).run('INSERT OR REPLACE INTO memory(id,payload) VALUES(?,?)', [KEY, payload]);
}

export async function clearFormCheckMemory(): Promise<void> {
  await emptyDatabase(FILE, async () => (await open()).script('DELETE FROM memory'));
}

async function open() {
  const database = await openDatabase(FILE);
  await database.script(
    `PRAGMA journal_mode = WAL;
     CREATE TABLE IF NOT EXISTS memory(id TEXT PRIMARY KEY NOT NULL, payload TEXT NOT NULL)`,
  );
  return database;
}
