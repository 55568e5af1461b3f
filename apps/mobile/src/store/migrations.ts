import type { Database, Statements } from '../device/sqlite';
import { emptyPersisted, sliceWrites } from './state-slices';
import { writeSlices } from './write-slices';

const TABLES = `
  PRAGMA journal_mode = WAL;
  PRAGMA foreign_keys = ON;
  CREATE TABLE IF NOT EXISTS app_state (id TEXT PRIMARY KEY, payload TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS state_slices (key TEXT PRIMARY KEY, payload TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS state_rows (
    kind TEXT NOT NULL, key TEXT NOT NULL, ord INTEGER NOT NULL, payload TEXT NOT NULL, PRIMARY KEY (kind, key)
  );
  CREATE INDEX IF NOT EXISTS state_rows_order ON state_rows (kind, ord);
  CREATE TABLE IF NOT EXISTS sync_entities (id TEXT PRIMARY KEY, payload TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS conflicts (id TEXT PRIMARY KEY, payload TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS unreadable (kind TEXT NOT NULL, key TEXT NOT NULL, payload TEXT NOT NULL);
`;

const OUTBOX = `
  CREATE TABLE IF NOT EXISTS outbox (
    sequence INTEGER PRIMARY KEY AUTOINCREMENT,
    id TEXT NOT NULL UNIQUE,
    owner_id TEXT NOT NULL,
    payload TEXT NOT NULL,
    created_at TEXT NOT NULL
  );
`;

/** The owner of operations that nobody's account is known for. No account has this id, so they are never sent. */
const NOBODY = '__unassigned__';

/** Makes the tables, and brings a file of an earlier version into their form. */
export async function migrate(database: Database): Promise<void> {
  await database.script(TABLES);
  const columns = await database.rows<{ name: string }>('PRAGMA table_info(outbox)');
  const isFromBefore = columns.length > 0 && !columns.some(({ name }) => name === 'sequence');
  if (isFromBefore) await database.transaction(moveOutbox);
  else await database.script(OUTBOX);

  const [whole] = await database.rows("SELECT 1 FROM app_state WHERE id = 'current'");
  if (whole) await database.transaction(cutWholeState);
}

/** Earlier, the outbox had neither an order of its own nor owners. */
async function moveOutbox(statements: Statements): Promise<void> {
  await statements.script(`ALTER TABLE outbox RENAME TO outbox_legacy_readonly; ${OUTBOX}`);
  await statements.run(
    `INSERT INTO outbox (id, owner_id, payload, created_at)
     SELECT id, ?, payload, created_at FROM outbox_legacy_readonly ORDER BY rowid`,
    [(await ownerBefore(statements)) ?? NOBODY],
  );
  await statements.script('DROP TABLE outbox_legacy_readonly');
}

async function ownerBefore(statements: Statements): Promise<string | null> {
  const [saved] = await statements.rows<{ owner: string | null }>(
    `SELECT json_extract(payload, '$.cloudOwnerId') AS owner FROM state_slices WHERE key = 'core'
     UNION ALL
     SELECT json_extract(payload, '$.cloudOwnerId') FROM app_state WHERE id = 'current'`,
  );
  return saved?.owner || null;
}

/** Earlier, the whole state was one row. */
async function cutWholeState(statements: Statements): Promise<void> {
  const [core] = await statements.rows("SELECT 1 FROM state_slices WHERE key = 'core'");
  const [whole] = await statements.rows<{ payload: string }>(
    "SELECT payload FROM app_state WHERE id = 'current'",
  );
  if (!core && whole) {
    await writeSlices(statements, sliceWrites(JSON.parse(whole.payload), emptyPersisted()));
  }
  await statements.script("DELETE FROM app_state WHERE id = 'current'");
}
