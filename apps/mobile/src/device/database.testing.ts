import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import sqlite from 'node-sqlite3-wasm';
import { phoneFolder } from './phone-folder.testing';
import { type Connection, emptyingWith, openingOnce } from './sqlite';

/** Where tests find the databases of their phone, to prepare or to spoil one. */
export const databaseFolder = join(phoneFolder, 'databases');

const names = new Set<string>();

/** Stands for `database.ts` in tests: real files, which last until the test removes them. */
export const openDatabase = openingOnce(async (name): Promise<Connection> => {
  mkdirSync(databaseFolder, { recursive: true });
  const file = new sqlite.Database(join(databaseFolder, name));
  names.add(name);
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

export const emptyDatabase = emptyingWith(openDatabase, async (name) => {
  for (const end of ['', '-wal']) rmSync(join(databaseFolder, name + end), { force: true });
});

/** Lets go of all databases, as the end of the app does. */
export async function closeDatabases(): Promise<void> {
  for (const name of names) await (await openDatabase(name)).close();
  names.clear();
}

/** Close the databases first. */
export function removeDatabases(): void {
  rmSync(databaseFolder, { recursive: true, force: true });
}
