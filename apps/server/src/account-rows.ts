import type { Database } from './database';

type Row = Readonly<Record<string, unknown>>;

/** Where accounts are named, by the schema: so the rows of a new table are found too. */
const placesOf = (database: Database) =>
  database.all<{ table: string; column: string }>(
    `SELECT tables.name AS "table", columns.name AS "column"
     FROM sqlite_schema AS tables JOIN pragma_table_info(tables.name) AS columns
     WHERE tables.type = 'table' AND columns.name IN ('account_id', 'other_id')`,
  );

export function deleteRowsOf(database: Database, accountId: string): void {
  for (const { table, column } of placesOf(database)) {
    database.run(`DELETE FROM ${table} WHERE ${column} = ?`, [accountId]);
  }
}

/** They hold secrets or the sync's own notes, or the export has what they hold under a name of its own. */
const LEFT_OUT = new Set([
  'links',
  'sessions',
  'deletions',
  'entities',
  'events',
  'operations',
  'leaderboard_profiles',
  'coach_links',
  'coach_suggestions',
  'nutrition_reviews',
]);

/** Whoever is named second knows of these too, but not of who has blocked or reported them. */
const KNOWN_TO_BOTH = new Set(['friend_requests', 'invitations', 'care_links']);

/** Friends, helpers, consents and whatever else there is of an account, by table. People stand there by their names. */
export function exportedRowsOf(
  database: Database,
  accountId: string,
): Readonly<Record<string, readonly Row[]>> {
  const names = new Map(
    database
      .all<{ account_id: string; username: string }>('SELECT account_id, username FROM social_profiles')
      .map((row) => [row.account_id, row.username]),
  );
  const readable = (row: Row): Row =>
    Object.fromEntries(
      Object.entries(row).map(([key, value]) => [key, names.get(String(value)) ?? recordIn(value)]),
    );
  const exported: Record<string, readonly Row[]> = {};
  for (const { table, column } of placesOf(database)) {
    if (LEFT_OUT.has(table) || (column === 'other_id' && !KNOWN_TO_BOTH.has(table))) continue;
    const rows = database.all<Row>(`SELECT * FROM ${table} WHERE ${column} = ?`, [accountId]);
    exported[table] = [...(exported[table] ?? []), ...rows.map(readable)];
  }
  return exported;
}

/** What a column keeps as JSON; anything else as it is. */
function recordIn(value: unknown): unknown {
  if (typeof value !== 'string' || !value.startsWith('{')) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
