import type { Statements } from '../device/sqlite';
import type { StoredRow } from './state-slices';

type Row = Omit<StoredRow, 'kind'>;

/**
 * The rows of a kind, in their order. Where a part of the file is damaged, SQLite gives none of what is asked for together
 * with it: then they are asked for in ever smaller parts, and what is in the damaged one is left out.
 */
export async function readableRows(statements: Statements, kind: string): Promise<readonly Row[]> {
  try {
    // The index may be what is damaged.
    return await statements.rows<Row>(
      'SELECT key, ord, payload FROM state_rows NOT INDEXED WHERE kind = ? ORDER BY ord',
      [kind],
    );
  } catch (error) {
    // Whatever else went wrong may be over with the next try, and must not look like an empty list.
    const [found] = await statements.rows<{ quick_check: string }>('PRAGMA quick_check(1)');
    if (found?.quick_check === 'ok') throw error;
    const places = await statements.rows<{ id: number }>(
      'SELECT rowid AS id FROM state_rows INDEXED BY state_rows_order WHERE kind = ? ORDER BY ord',
      [kind],
    );
    return readableAmong(
      statements,
      places.map(({ id }) => id),
    );
  }
}

async function readableAmong(statements: Statements, ids: readonly number[]): Promise<readonly Row[]> {
  try {
    return await statements.rows<Row>(
      'SELECT key, ord, payload FROM state_rows WHERE rowid IN (SELECT value FROM json_each(?)) ORDER BY +ord',
      [JSON.stringify(ids)],
    );
  } catch {
    if (ids.length <= 1) return [];
    const half = ids.length >> 1;
    const first = await readableAmong(statements, ids.slice(0, half));
    return [...first, ...(await readableAmong(statements, ids.slice(half)))];
  }
}
