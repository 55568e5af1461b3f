import { type Database, isDamaged, type SqlValue, type Statements } from '../device/sqlite';
import { inParts, listed } from './write-slices';

type Row = Readonly<Record<string, SqlValue>> & { readonly place: number };

/**
 * A damaged page refuses for good whatever is to stand on it, or takes it and loses it. Makes tables with such pages
 * anew, with all that can still be read of them. Gives whether there were any.
 */
export async function rebuildDamaged(database: Database): Promise<boolean> {
  const tables = await database.rows<{ name: string }>(
    "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
  );
  // All of it is read ahead: after a read that fails, SQLite refuses to change the tables in the same transaction.
  const damaged = new Map<string, readonly Row[]>();
  for (const { name } of tables) {
    if (!(await isWhole(database, name))) damaged.set(name, await readableIn(database, name));
  }
  if (damaged.size === 0) return false;
  await database.transaction(async (statements) => {
    for (const [name, rows] of damaged) await rebuild(statements, name, rows);
  });
  // Gives the abandoned pages back; where that fails, they only take up room.
  await database.script('VACUUM').catch(() => undefined);
  return true;
}

async function isWhole(statements: Statements, table: string): Promise<boolean> {
  try {
    const [found] = await statements.rows<{ quick_check: string }>(`PRAGMA quick_check(${table})`);
    return found?.quick_check === 'ok';
  } catch (error) {
    requireDamage(error);
    return false;
  }
}

/** Whatever else fails may work with the next try, and no row must be given up for it. */
function requireDamage(error: unknown): void {
  if (!isDamaged(error)) throw error;
}

async function rebuild(statements: Statements, table: string, rows: readonly Row[]): Promise<void> {
  const parts = await statements.rows<{ sql: string }>(
    'SELECT sql FROM sqlite_schema WHERE tbl_name = ? AND sql IS NOT NULL ORDER BY type DESC',
    [table],
  );
  // To drop the table would be to go through its damaged pages.
  await statements.script('PRAGMA writable_schema = ON');
  await statements.run('DELETE FROM sqlite_schema WHERE tbl_name = ?', [table]);
  await statements.script('PRAGMA writable_schema = RESET');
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

/** All rows before the first damaged page, and all behind the last one. */
async function readableIn(statements: Statements, table: string): Promise<readonly Row[]> {
  const first = await readableFrom(statements, table, 'ASC');
  const last = first.isAll ? [] : (await readableFrom(statements, table, 'DESC')).rows;
  const known = new Map([...last, ...first.rows].map((row) => [row.place, row]));
  return [...known.values()].sort((one, other) => one.place - other.place);
}

async function readableFrom(
  statements: Statements,
  table: string,
  order: 'ASC' | 'DESC',
): Promise<{ readonly rows: readonly Row[]; readonly isAll: boolean }> {
  const read = (count: number) =>
    statements.rows<Row>(
      `SELECT rowid AS place, * FROM ${table} NOT INDEXED ORDER BY rowid ${order} LIMIT ?`,
      [count],
    );
  let rows: readonly Row[] = [];
  let step = 1 << 20;
  for (let count = step; step >= 1; count = rows.length + step) {
    try {
      rows = await read(count);
      if (rows.length < count) return { rows, isAll: true };
    } catch (error) {
      requireDamage(error);
    }
    step >>= 1;
  }
  return { rows, isAll: false };
}
