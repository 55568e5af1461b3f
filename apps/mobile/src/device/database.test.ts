import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sqlite from 'node-sqlite3-wasm';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { emptyDatabase, openDatabase } from './database';
import { databaseFolder, removeDatabases } from './database.testing';
import type { Database, Statements } from './sqlite';

let database: Database;

beforeEach(async () => {
  database = await openDatabase('test.db');
  await database.script(
    'PRAGMA journal_mode=WAL; CREATE TABLE log (at INTEGER PRIMARY KEY, word TEXT UNIQUE)',
  );
});

afterEach(async () => {
  await database.close();
  removeDatabases();
});

const add = (to: Statements, word: string) => to.run('INSERT INTO log (word) VALUES (?)', [word]);
const words = async () =>
  (await database.rows<{ word: string }>('SELECT word FROM log ORDER BY at')).map((row) => row.word);
const soon = () => new Promise((resolve) => setTimeout(resolve, 5));

describe('a database', () => {
  test('leaves nothing in its files of what it was emptied of', async () => {
    const contents = () =>
      ['test.db', 'test.db-wal'].map((name) => readFileSync(join(databaseFolder, name), 'latin1')).join();
    await add(database, 'a word for nobody');
    expect(contents()).toContain('for nobody');
    await emptyDatabase('test.db', () => database.script('DELETE FROM log'));
    expect(contents()).not.toContain('for nobody');
  });

  test('runs what is asked at once one by one, and keeps others out of a transaction', async () => {
    const transaction = database.transaction(async (statements) => {
      await add(statements, 'one');
      await soon();
      await Promise.all([add(statements, 'two'), add(statements, 'three')]);
      return 'done';
    });
    const second = database.transaction((statements) => add(statements, 'four'));
    const alone = add(database, 'five');
    expect(await Promise.all([transaction, second, alone])).toEqual(['done', undefined, undefined]);
    expect(await words()).toEqual(['one', 'two', 'three', 'four', 'five']);
  });

  test('keeps nothing of a transaction that fails, and goes on', async () => {
    await add(database, 'kept');
    const failing = database.transaction(async (statements) => {
      await add(statements, 'lost');
      // The first of these fails, while the second is still waiting for its turn.
      await Promise.all([add(statements, 'kept'), add(statements, 'late')]);
    });
    const next = add(database, 'next');
    await expect(failing).rejects.toThrow(/UNIQUE/);
    await next;
    expect(await words()).toEqual(['kept', 'next']);
  });

  test('loses nothing of what follows a transaction whose end failed', async () => {
    const { exec } = sqlite.Database.prototype;
    const spy = vi.spyOn(sqlite.Database.prototype, 'exec').mockImplementation(function (
      this: InstanceType<typeof sqlite.Database>,
      sql: string,
    ) {
      if (sql !== 'ROLLBACK') return exec.call(this, sql);
      spy.mockRestore();
      throw new Error('the disk is gone for a moment');
    });
    const failing = database.transaction(async (statements) => {
      await add(statements, 'lost');
      throw new Error('refused');
    });
    await expect(failing).rejects.toThrow('refused');
    await add(database, 'alone');
    await database.transaction((statements) => add(statements, 'kept'));
    expect(await words()).toEqual(['alone', 'kept']);
  });

  test('refuses a statement that comes after its transaction', async () => {
    let kept: Statements | undefined;
    await database.transaction(async (statements) => {
      kept = statements;
    });
    await expect(kept && add(kept, 'stray')).rejects.toThrow('ended');
  });

  test('is one for all who open it, and lasts when it is closed', async () => {
    await add(database, 'lasting');
    expect(await openDatabase('test.db')).toBe(database);
    await database.close();
    database = await openDatabase('test.db');
    expect(await words()).toEqual(['lasting']);
  });

  test('that fails to open is opened afresh the next time', async () => {
    await expect(openDatabase('folder/test.db')).rejects.toThrow();
    mkdirSync(join(databaseFolder, 'folder'));
    await (await openDatabase('folder/test.db')).close();
  });
});
