import { emptyDatabase, openDatabase } from '../../../device/database';
import type { AppLink } from '../../basics/navigation/paths';
import { createWatchers } from '../../basics/watchers';

/** One thing that the user said, with the last answer to it. */
export type CoachThreadEntry = {
  readonly id: string;
  readonly atUtc: string;
  readonly user: string;
  readonly reply: string;
  /** Who answered: the phone, or the AI. */
  readonly source: 'local' | 'ai';
  /** The page that the answer leads to. */
  readonly place?: AppLink;
  /** What it proposed was neither agreed to nor turned down. */
  readonly isOpen?: boolean;
  /** It said that help has to be called. */
  readonly isEmergency?: boolean;
};

export const COACH_THREAD_MAX = 60;

const FILE = 'velmo-coach-thread.db';
const ROW = 'velmo-coach-thread';
const UNDO_ROW = 'velmo-coach-undo';

const isEntry = (value: unknown): value is CoachThreadEntry => {
  if (typeof value !== 'object' || value === null) return false;
  const { id, atUtc, user, reply, source, place = '/' } = value as Record<string, unknown>;
  return (
    [id, atUtc, user, reply, place].every((text) => typeof text === 'string') &&
    (source === 'local' || source === 'ai')
  );
};

const latest = (thread: readonly CoachThreadEntry[]) => thread.slice(-COACH_THREAD_MAX);

/** A stored talk; an unreadable one is empty. */
export function parseCoachThread(payload: string | undefined): readonly CoachThreadEntry[] {
  if (!payload) return [];
  try {
    const stored: unknown = JSON.parse(payload);
    return Array.isArray(stored) ? latest(stored.filter(isEntry)) : [];
  } catch {
    return [];
  }
}

/** The talk with an entry in the place of its earlier form, or at the end. */
export const upsertCoachEntry = (
  thread: readonly CoachThreadEntry[],
  entry: CoachThreadEntry,
): readonly CoachThreadEntry[] =>
  latest(
    thread.some(({ id }) => id === entry.id)
      ? thread.map((other) => (other.id === entry.id ? entry : other))
      : [...thread, entry],
  );

/** The talk has a file of its own: it is never synced, exported or sent. */
async function threadDatabase() {
  const database = await openDatabase(FILE);
  await database.script(
    `PRAGMA journal_mode = WAL;
     CREATE TABLE IF NOT EXISTS thread(id TEXT PRIMARY KEY NOT NULL, payload TEXT NOT NULL)`,
  );
  return database;
}

export async function loadCoachThread(): Promise<readonly CoachThreadEntry[]> {
  try {
    return parseCoachThread(await payloadOf(ROW));
  } catch {
    // The talk begins anew.
    return [];
  }
}

export async function saveCoachThread(thread: readonly CoachThreadEntry[]): Promise<void> {
  try {
    await savePayload(ROW, latest(thread));
  } catch {
    // It is still on the screen, and the next turn saves it again.
  }
}

/** The way back from the last change, as it was saved; undefined without any. */
export async function loadCoachUndo(): Promise<unknown> {
  try {
    return JSON.parse((await payloadOf(UNDO_ROW)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

export async function saveCoachUndo(undo: unknown): Promise<void> {
  try {
    await savePayload(UNDO_ROW, undo);
  } catch {
    // It holds until the app is closed.
  }
}

async function payloadOf(row: string): Promise<string | undefined> {
  const database = await threadDatabase();
  const [stored] = await database.rows<{ payload: string }>('SELECT payload FROM thread WHERE id=?', [row]);
  return stored?.payload;
}

async function savePayload(row: string, value: unknown): Promise<void> {
  const database = await threadDatabase();
  await database.run('INSERT OR REPLACE INTO thread(id,payload) VALUES(?,?)', [row, JSON.stringify(value)]);
}

const clearing = createWatchers();

/** A chat that is open keeps the talk too, and would save it again. */
export const whenCoachThreadCleared = clearing.subscribe;

/** Throws when the talk is still there: whoever erases their data must know. */
export async function clearCoachThread(): Promise<void> {
  clearing.tell();
  await emptyDatabase(FILE, async () => (await threadDatabase()).run('DELETE FROM thread', []));
}
