import { type Database, isDamaged, type SqlValue, type Statements } from '../device/sqlite';
import { inParts, listed } from './write-slices';

type Row = Readonly<Record<string, SqlValue>> & { readonly place: number };

/**
 * A damaged page gives nothing back, and refuses or loses whatever is to stand on it. Makes the tables with such pages
 * anew, with all that can still be read of them. `onRebuilt` is called before anybody else comes to the database.
 */
export async function rebuildDamaged(database: Database, onRebuilt: () => void): Promise<void> {
  const tables = await database.rows<{ name: string }>(
    "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
  );
  // All of it is read ahead: after a read that fails, SQLite takes no changes in the same transaction.
  const before = await changesOf(database);
  const damaged = new Map<string, readonly Row[]>();
  for (const { name } of tables) {
    if (await isWhole(database, name)) continue;
    const rows = await readableIn(database, name);
    damaged.set(name, [...rows, ...(await lostIn(database, name, rows))]);
  }
  const isRebuilt = await database
    .transaction(async (statements) => {
      if ((await changesOf(statements)) !== before) return false;
      for (const [name, rows] of damaged) await rebuild(statements, name, rows);
      onRebuilt();
      return true;
    })
    // After a failure SQLite would still miss the tables that it was to make anew.
    .finally(() => database.script(KNOW_TABLES));
  // Something was saved meanwhile, which must not be lost with the damage.
  if (!isRebuilt) return rebuildDamaged(database, onRebuilt);
  // Gives the abandoned pages back, and lists the free ones anew. Where it fails, the rebuilt tables are sound without it.
  await database.script('VACUUM').catch(() => undefined);
}

async function changesOf(statements: Statements): Promise<number | undefined> {
  const [found] = await statements.rows<{ count: number }>('SELECT total_changes() AS count');
  return found?.count;
}

async function isWhole(statements: Statements, table: string): Promise<boolean> {
  const found = await readable(
    statements.rows<{ integrity_check: string }>(`PRAGMA integrity_check(${table})`),
  );
  return found?.[0]?.integrity_check === 'ok';
}

/** Undefined for what stands on a damaged page. Whatever else fails may work with the next try. */
const readable = <Value>(reading: Promise<Value>): Promise<Value | undefined> =>
  reading.catch((error) => {
    if (!isDamaged(error)) throw error;
    return undefined;
  });

/** More than any table has: one that is only out of order is read in one go. */
const ALL_ROWS = 2 ** 20;

/** All rows of a table but those on damaged pages. */
async function readableIn(statements: Statements, table: string): Promise<readonly Row[]> {
  const read = async (after: number, count: number) => {
    const rows = await readable(
      statements.rows<Row>(
        `SELECT rowid AS place, * FROM ${table} NOT INDEXED WHERE rowid > ? ORDER BY rowid LIMIT ?`,
        [after, count],
      ),
    );
    // A page in the wrong place may lead back to where the reading began.
    return rows?.some(({ place }) => place <= after) ? undefined : rows;
  };
  const rows: Row[] = [];
  let after: number | undefined = 0;
  let count = ALL_ROWS;
  while (after !== undefined) {
    const some: readonly Row[] | undefined = await read(after, count);
    for (const row of some ?? []) rows.push(row);
    if (some && some.length < count) return rows;
    after = some?.at(-1)?.place ?? after;
    if (some) count *= 2;
    else if (count > 1) count /= 2;
    else after = await behindDamage(after, async (place) => (await read(place, 1)) !== undefined);
  }
  return rows;
}

/** No table has had so many rows. */
const LAST_PLACE = 2 ** 40;

/** From where rows can be read again; undefined where the damage reaches to the end of the table. */
async function behindDamage(
  from: number,
  canRead: (after: number) => Promise<boolean>,
): Promise<number | undefined> {
  let step = 1;
  while (!(await canRead(from + step))) {
    step *= 2;
    if (step > LAST_PLACE) return undefined;
  }
  let damaged = from;
  let sound = from + step;
  while (sound - damaged > 1) {
    const between = Math.floor((damaged + sound) / 2);
    if (await canRead(between)) sound = between;
    else damaged = between;
  }
  return sound;
}

/** How a part of the state is stored that can't be read: the start knows then what to ask the user's account for. */
const UNREADABLE: { readonly [table: string]: string } = {
  state_slices: "key, 'null' AS payload",
  state_rows: "kind, key, 0 AS ord, 'null' AS payload",
};

/** The lost rows that an index still knows of. */
async function lostIn(statements: Statements, table: string, rows: readonly Row[]): Promise<readonly Row[]> {
  const columns = UNREADABLE[table];
  if (!columns) return [];
  const indexed = await readable(
    statements.rows<Row>(
      `SELECT rowid AS place, ${columns} FROM ${table} INDEXED BY sqlite_autoindex_${table}_1`,
    ),
  );
  const known = new Set(rows.map(({ place }) => place));
  return (indexed ?? []).filter(({ place }) => !known.has(place));
}

/** SQLite reads anew which tables there are. */
const KNOW_TABLES = 'PRAGMA writable_schema = RESET';

async function rebuild(statements: Statements, table: string, rows: readonly Row[]): Promise<void> {
  const parts = await statements.rows<{ sql: string }>(
    'SELECT sql FROM sqlite_schema WHERE tbl_name = ? AND sql IS NOT NULL ORDER BY type DESC',
    [table],
  );
  // To drop the table would be to go through its damaged pages.
  await statements.script('PRAGMA writable_schema = ON');
  await statements.run('DELETE FROM sqlite_schema WHERE tbl_name = ?', [table]);
  await statements.script(KNOW_TABLES);
  for (const { sql } of parts) await statements.script(sql);
  for (const some of inParts(rows)) {
    const columns = Object.keys(some[0] ?? {}).filter((name) => name !== 'place');
    const values = `(${columns.map(() => '?')})`;
    await statements.run(
      `INSERT OR IGNORE INTO ${table}(${columns}) VALUES ${listed(some, values)}`,
      some.flatMap((row) => columns.map((name) => row[name] ?? null)),
    );
  }
}
