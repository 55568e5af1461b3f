/** The app's databases, the same on the phone, in a browser and in tests: each file beside this one opens a kind. */

export type SqlValue = string | number | null;

export interface Statements {
  /** Runs one or several statements that take no values. */
  script(sql: string): Promise<void>;
  /** Runs one statement that writes. */
  run(sql: string, values?: readonly SqlValue[]): Promise<void>;
  /** Runs one statement and gives all its rows. */
  rows<Row>(sql: string, values?: readonly SqlValue[]): Promise<Row[]>;
}

/** One statement or transaction runs at a time, in the order in which they were asked for. */
export interface Database extends Statements {
  /**
   * Does all of the task's work or, when it fails, none of it. Inside, use only the statements that it is given:
   * the database itself would wait for the transaction to end.
   */
  transaction<Result>(task: (statements: Statements) => Promise<Result>): Promise<Result>;
  close(): Promise<void>;
}

/** The part of an SQLite library that a database needs. */
export interface Connection {
  execAsync(sql: string): Promise<void>;
  runAsync(sql: string, values: SqlValue[]): Promise<unknown>;
  getAllAsync<Row>(sql: string, values: SqlValue[]): Promise<Row[]>;
  closeAsync(): Promise<void>;
}

/** The browser lends the app's files to one tab at a time, and another has them. */
export class OpenElsewhereError extends Error {}

/** Makes `openDatabase`: one connection a file, however often it is asked for, and a failed opening isn't kept. */
export function openingOnce(connect: (name: string) => Promise<Connection>) {
  const opened = new Map<string, Promise<Database>>();
  return function openDatabase(name: string): Promise<Database> {
    const known = opened.get(name);
    if (known) return known;
    const forget = () => opened.delete(name);
    const opening = connect(name).then((connection) => database(connection, forget));
    opened.set(name, opening);
    opening.catch(forget);
    return opening;
  };
}

/**
 * Makes `emptyDatabase`, which leaves nothing of what was deleted in the file, and deletes one that is damaged too badly
 * to be emptied.
 */
export const emptyingWith =
  (openDatabase: (name: string) => Promise<Database>, remove: (name: string) => Promise<void>) =>
  async (name: string, empty: () => Promise<void>): Promise<void> => {
    try {
      await empty();
    } catch (error) {
      if (!isDamaged(error)) throw error;
      // Where the damage shows at once, nothing has been opened.
      const opened = await openDatabase(name).catch(() => undefined);
      await opened?.close();
      await remove(name);
      await empty();
    }
    const emptied = await openDatabase(name);
    // SQLite only marks deleted rows as free. They are gone for the app without this too.
    await emptied.script('VACUUM; PRAGMA wal_checkpoint(TRUNCATE)').catch(() => undefined);
  };

/** What SQLite says of a file that no further try will read. */
export const isDamaged = (error: unknown): boolean =>
  /disk image is malformed|malformed database schema|not a database|unsupported file format/.test(
    String(error),
  );

/** What SQLite says where there is no room for a change. */
export const isFull = (error: unknown): boolean => /database or disk is full/.test(String(error));

function database(connection: Connection, onClose: () => void): Database {
  const waiting = queue();
  const inTurn = outsideOfTransactions(connection, waiting);
  return {
    ...statements(connection, inTurn),
    transaction: (task) => inTurn(() => transaction(connection, task)),
    close: () => {
      onClose();
      return waiting(() => connection.closeAsync());
    },
  };
}

/**
 * When the end of a transaction fails, that may stay open: what came next would seem saved, and be lost with it. So
 * the task after a failed one first sees to it that none is open.
 */
function outsideOfTransactions(connection: Connection, inTurn: Queue): Queue {
  let mayBeOpen = false;
  return (task) =>
    inTurn(async () => {
      if (mayBeOpen) {
        await connection.execAsync('ROLLBACK').catch(() => undefined);
        // This fails as long as one is open.
        await connection.execAsync('BEGIN; ROLLBACK');
      }
      mayBeOpen = true;
      const result = await task();
      mayBeOpen = false;
      return result;
    });
}

/**
 * The end of a transaction waits in the same queue as its statements, so that a task which fails, or forgets to
 * wait, leaves none behind to run outside of it.
 */
async function transaction<Result>(
  connection: Connection,
  task: (statements: Statements) => Promise<Result>,
): Promise<Result> {
  const inTurn = queue();
  let hasEnded = false;
  const whileOpen: Queue = (statement) =>
    hasEnded ? Promise.reject(new Error('This transaction has ended')) : inTurn(statement);
  const end = (sql: string) => {
    hasEnded = true;
    return inTurn(() => connection.execAsync(sql));
  };

  await connection.execAsync('BEGIN IMMEDIATE');
  try {
    const result = await task(statements(connection, whileOpen));
    await end('COMMIT');
    return result;
  } catch (error) {
    // Some failures, such as a full disk, have ended the transaction already; the first error is the one to tell.
    await end('ROLLBACK').catch(() => undefined);
    throw error;
  }
}

function statements(connection: Connection, inTurn: Queue): Statements {
  return {
    script: (sql) => inTurn(() => connection.execAsync(sql)),
    run: (sql, values = []) =>
      inTurn(async () => {
        await connection.runAsync(sql, [...values]);
      }),
    rows: (sql, values = []) => inTurn(() => connection.getAllAsync(sql, [...values])),
  };
}

/** Runs one task at a time, in the order in which they came, whether or not the one before succeeds. */
export type Queue = <Result>(task: () => Promise<Result>) => Promise<Result>;

export function queue(): Queue {
  let last: Promise<unknown> = Promise.resolve();
  return (task) => {
    const result = last.then(task);
    last = result.catch(() => undefined);
    return result;
  };
}
