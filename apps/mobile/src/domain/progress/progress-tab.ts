import { openDatabase } from '../../device/database';

/** The parts of the Progress tab, in the order in which they are shown. */
export const PROGRESS_TABS = Object.freeze(['summary', 'strength', 'body', 'history'] as const);
export type ProgressTab = (typeof PROGRESS_TABS)[number];

/** A part that a link or an earlier run names; null for anything else. */
export const asProgressTab = (value: unknown): ProgressTab | null =>
  PROGRESS_TABS.find((tab) => tab === value) ?? null;

const KEY = 'velmo-progress-tab';

/** Where the user was last, in an earlier run of the app. */
export async function loadProgressTab(): Promise<ProgressTab | null> {
  try {
    const [row] = await (await preferences()).rows<{ value: string }>('SELECT value FROM prefs WHERE id=?', [
      KEY,
    ]);
    return asProgressTab(row?.value);
  } catch {
    // It only saves a tap.
    return null;
  }
}

export async function saveProgressTab(tab: ProgressTab): Promise<void> {
  try {
    await (await preferences()).run('INSERT OR REPLACE INTO prefs(id,value) VALUES(?,?)', [KEY, tab]);
  } catch {
    // The next run begins with the summary.
  }
}

/** How the user likes to see the app; it says nothing about them, and is never sent. */
async function preferences() {
  const database = await openDatabase('velmo-ui-prefs.db');
  await database.script(
    'CREATE TABLE IF NOT EXISTS prefs(id TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL)',
  );
  return database;
}
