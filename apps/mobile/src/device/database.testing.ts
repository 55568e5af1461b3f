import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sqlite from 'node-sqlite3-wasm';
import { type Connection, openingOnce } from './sqlite';

/** Where tests find the files of their phone, to prepare or to spoil one. Modules that are loaded anew are another phone. */
export const databaseFolder = mkdtempSync(join(tmpdir(), 'velmo-databases-'));
process.once('exit', removeDatabases);

/** Stands for `database.ts` in tests: real files, which last until the test removes them. */
export const openDatabase = openingOnce(async (name): Promise<Connection> => {
  mkdirSync(databaseFolder, { recursive: true });
  const file = new sqlite.Database(join(databaseFolder, name));
  // Without shared memory, which this build lacks, SQLite keeps a write-ahead log for a lone connection only.
  file.exec('PRAGMA locking_mode = EXCLUSIVE');
  return {
    execAsync: async (sql) => file.exec(sql),
    runAsync: async (sql, values) => file.run(sql, values),
    getAllAsync: async <Row>(sql: string, values: Parameters<typeof file.all>[1]) =>
      file.all(sql, values) as Row[],
    closeAsync: async () => file.close(),
  };
});

/** Close the databases first. */
export function removeDatabases(): void {
  rmSync(databaseFolder, { recursive: true, force: true });
}
