import { existsSync, rmSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import sqlite, { type SQLiteValue } from 'node-sqlite3-wasm';
import { COMMUNITY_TABLES } from './community/tables';

export type Database = {
  readonly all: <Row>(sql: string, values?: readonly SQLiteValue[]) => readonly Row[];
  readonly get: <Row>(sql: string, values?: readonly SQLiteValue[]) => Row | undefined;
  readonly run: (sql: string, values?: readonly SQLiteValue[]) => void;
  /** Does all of the work or, when it throws, nothing of it. */
  readonly transaction: <Result>(work: () => Result) => Result;
  readonly close: () => void;
};

/** Accounts are named in columns called account_id or other_id: by these, whatever a deleted account has left is found. */
const TABLES = `
  CREATE TABLE IF NOT EXISTS accounts (
    id TEXT PRIMARY KEY, email TEXT NOT NULL UNIQUE, password TEXT NOT NULL, verified INTEGER NOT NULL
  );
  CREATE TABLE IF NOT EXISTS links (
    digest TEXT PRIMARY KEY, account_id TEXT NOT NULL, type TEXT NOT NULL, expires_at TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS sessions (
    id TEXT PRIMARY KEY, account_id TEXT NOT NULL, refresh TEXT NOT NULL UNIQUE, last_refresh TEXT,
    used_at TEXT
  );
  CREATE TABLE IF NOT EXISTS deletions (account_id TEXT PRIMARY KEY, receipt TEXT NOT NULL);
  -- Two accounts may hold the same ids: those of a workout history that both imported.
  CREATE TABLE IF NOT EXISTS entities (
    account_id TEXT NOT NULL, entity_id TEXT NOT NULL, type TEXT NOT NULL, revision INTEGER NOT NULL,
    entity TEXT NOT NULL, PRIMARY KEY (account_id, entity_id)
  );
  CREATE INDEX IF NOT EXISTS entities_by_type ON entities (account_id, type);
  CREATE TABLE IF NOT EXISTS events (
    sequence INTEGER PRIMARY KEY AUTOINCREMENT, account_id TEXT NOT NULL, entity TEXT NOT NULL
  );
  CREATE INDEX IF NOT EXISTS events_of_account ON events (account_id, sequence);
  CREATE TABLE IF NOT EXISTS operations (
    account_id TEXT NOT NULL, id TEXT NOT NULL, revision INTEGER NOT NULL, PRIMARY KEY (account_id, id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS consents (
    account_id TEXT NOT NULL, purpose TEXT NOT NULL, provider TEXT NOT NULL, granted INTEGER NOT NULL,
    policy_version TEXT, PRIMARY KEY (account_id, purpose, provider)
  );
  CREATE TABLE IF NOT EXISTS leaderboard_profiles (
    account_id TEXT PRIMARY KEY, opted_in INTEGER NOT NULL, pseudonym TEXT NOT NULL, country TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS coach_links (
    account_id TEXT NOT NULL, coach_id TEXT NOT NULL, link TEXT NOT NULL, PRIMARY KEY (account_id, coach_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS coach_suggestions (
    number INTEGER PRIMARY KEY AUTOINCREMENT, id TEXT NOT NULL UNIQUE, account_id TEXT NOT NULL,
    coach_id TEXT NOT NULL, created_at TEXT NOT NULL, status TEXT NOT NULL, suggestion TEXT NOT NULL
  );
  CREATE INDEX IF NOT EXISTS suggestions_of_account ON coach_suggestions (account_id, number);
  CREATE TABLE IF NOT EXISTS nutrition_reviews (
    number INTEGER PRIMARY KEY AUTOINCREMENT, id TEXT NOT NULL UNIQUE, account_id TEXT NOT NULL,
    coach_id TEXT NOT NULL, sent_at TEXT NOT NULL, review TEXT
  );
  CREATE INDEX IF NOT EXISTS reviews_of_account ON nutrition_reviews (account_id, number);
  CREATE TABLE IF NOT EXISTS usage_events (
    id TEXT PRIMARY KEY, installation_id TEXT NOT NULL, erase_key TEXT NOT NULL, event TEXT NOT NULL
  );
`;

/** The longest that a transaction of this server takes, many times over. */
const LOCK_ENDS_WITHIN_MS = 1000;

export async function openDatabase(file: string): Promise<Database> {
  await removeStaleLock(`${file}.lock`);
  const database = new sqlite.Database(file);
  database.exec(TABLES + COMMUNITY_TABLES);
  addMissingColumn(database, 'sessions', 'last_refresh');
  addMissingColumn(database, 'sessions', 'used_at');
  addMissingColumn(database, 'consents', 'policy_version');
  return {
    all: <Row>(sql: string, values: readonly SQLiteValue[] = []) => database.all(sql, [...values]) as Row[],
    get: <Row>(sql: string, values: readonly SQLiteValue[] = []) =>
      (database.get(sql, [...values]) ?? undefined) as Row | undefined,
    run: (sql, values = []) => {
      database.run(sql, [...values]);
    },
    transaction: (work) => {
      database.exec('BEGIN IMMEDIATE');
      try {
        const result = work();
        database.exec('COMMIT');
        return result;
      } catch (error) {
        if (database.inTransaction) database.exec('ROLLBACK');
        throw error;
      }
    },
    close: () => database.close(),
  };
}

/** Servers of earlier versions began their tables without some. */
function addMissingColumn(
  database: InstanceType<typeof sqlite.Database>,
  table: string,
  column: string,
): void {
  const isThere = database.all(`PRAGMA table_info(${table})`).some(({ name }) => name === column);
  if (!isThere) database.exec(`ALTER TABLE ${table} ADD COLUMN ${column} TEXT`);
}

/** A killed server leaves its lock behind, and nobody else would ever take it away. */
async function removeStaleLock(lock: string): Promise<void> {
  if (!existsSync(lock)) return;
  await setTimeout(LOCK_ENDS_WITHIN_MS);
  rmSync(lock, { recursive: true, force: true });
}
