/*
 * Brings the stored state up to date with one batch of writes. Single values live in
 * `state_slices` under a key, list entries in `state_rows` under a kind and key with their order.
 * Each statement is awaited before the next, and no transaction is begun here: that is up to the
 * caller.
 */
import type { Statements } from '../device/sqlite';
import type { SliceWrites } from './state-slices';

/**
 * Bounds the placeholders too: a row binds at most four values, so a statement holds up to 400.
 */
const MAX_ROWS_A_STATEMENT = 100;

/** Begins the statement that keeps the text of what can't be read: `kind, key, payload FROM …` follows. */
export const KEEP_ASIDE = 'INSERT INTO unreadable(kind, key, payload) SELECT';

/** Writes in a few long statements, since each costs a phone a crossing to its native side. */
export async function writeSlices(statements: Statements, writes: SliceWrites): Promise<void> {
  const { core, blobs, upserts, moves, deletes, replaced } = writes;
  // Has to come first: the writes below may overwrite or delete the very text that is copied here.
  for (const { kind, key } of replaced) {
    if (kind === undefined)
      await statements.run(`${KEEP_ASIDE} '', key, payload FROM state_slices WHERE key = ?`, [key]);
    else {
      await statements.run(`${KEEP_ASIDE} kind, key, payload FROM state_rows WHERE kind = ? AND key = ?`, [
        kind,
        key,
      ]);
    }
  }
  // A null payload means that the slice is to be deleted, which happens further down.
  const kept = blobs.flatMap(({ key, payload }) => (payload === null ? [] : [{ key, payload }]));
  // A null core, unlike a null blob, deletes nothing: the stored one stays.
  const slices = core === null ? kept : [{ key: 'core', payload: core }, ...kept];
  for (const some of inParts(slices)) {
    await statements.run(
      `INSERT OR REPLACE INTO state_slices(key, payload) VALUES ${listed(some, '(?, ?)')}`,
      some.flatMap(({ key, payload }) => [key, payload]),
    );
  }
  for (const some of inParts(blobs.filter(({ payload }) => payload === null))) {
    await statements.run(
      `DELETE FROM state_slices WHERE key IN (${listed(some, '?')})`,
      some.map(({ key }) => key),
    );
  }
  for (const some of inParts(upserts)) {
    await statements.run(
      `INSERT OR REPLACE INTO state_rows(kind, key, ord, payload) VALUES ${listed(some, '(?, ?, ?, ?)')}`,
      some.flatMap(({ kind, key, ord, payload }) => [kind, key, ord, payload]),
    );
  }
  // Only the order changes, so the payload isn't written again.
  for (const { kind, key, ord } of moves) {
    await statements.run('UPDATE state_rows SET ord = ? WHERE kind = ? AND key = ?', [ord, kind, key]);
  }
  for (const some of inParts(deletes)) {
    await statements.run(
      `DELETE FROM state_rows WHERE ${listed(some, '(kind = ? AND key = ?)', ' OR ')}`,
      some.flatMap(({ kind, key }) => [kind, key]),
    );
  }
}

/**
 * Repeats the placeholder and never puts a value into the SQL: two values with `?` give `?, ?`.
 */
export const listed = (values: readonly unknown[], each: string, separator = ', '): string =>
  values.map(() => each).join(separator);

/**
 * 250 values give parts of 100, 100 and 50. No values give no parts, so no statement with an empty
 * list is run.
 */
export function inParts<Value>(values: readonly Value[]): Value[][] {
  const count = Math.ceil(values.length / MAX_ROWS_A_STATEMENT);
  return Array.from({ length: count }, (_, part) =>
    values.slice(part * MAX_ROWS_A_STATEMENT, (part + 1) * MAX_ROWS_A_STATEMENT),
  );
}
