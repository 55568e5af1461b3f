import type { Database } from '../database';
import type { CloudEntity } from './records';

const MAX_EVENTS = 500;
/** Records may be half a megabyte each; a phone on a slow line wants its answer within seconds. */
const MAX_PAGE_CHARACTERS = 2_000_000;

type Row = { readonly place: number | string; readonly entity: string };

export type PullPage = {
  readonly schemaVersion: 1;
  readonly events: readonly CloudEntity[];
  readonly serverCursor: string;
  readonly hasMore: boolean;
};

export type SnapshotPage = {
  readonly schemaVersion: 1;
  readonly events: readonly CloudEntity[];
  readonly watermark: string;
  readonly nextEntityId: string | null;
  readonly hasMore: boolean;
};

/** The account's changes behind a cursor, in the order in which they were made. */
export function pullPage(database: Database, accountId: string, cursor: string): PullPage {
  const rows = database.all<Row>(
    'SELECT sequence AS place, entity FROM events WHERE account_id = ? AND sequence > ? ORDER BY sequence LIMIT ?',
    [accountId, Number(cursor), MAX_EVENTS + 1],
  );
  const page = firstOf(rows, MAX_EVENTS);
  return {
    schemaVersion: 1,
    events: entitiesOf(page),
    serverCursor: String(page.at(-1)?.place ?? cursor),
    hasMore: page.length < rows.length,
  };
}

/**
 * All records of the account in the order of their ids. The watermark is the place in the log at the first page:
 * what changes meanwhile comes again with the pulls that go on from there.
 */
export function snapshotPage(
  database: Database,
  accountId: string,
  {
    limit,
    watermark,
    afterId,
  }: { readonly limit: number; readonly watermark: string; readonly afterId: string },
): SnapshotPage {
  const rows = database.all<Row>(
    'SELECT entity_id AS place, entity FROM entities WHERE account_id = ? AND entity_id > ? ORDER BY entity_id LIMIT ?',
    [accountId, afterId, Math.min(limit, MAX_EVENTS) + 1],
  );
  const page = firstOf(rows, Math.min(limit, MAX_EVENTS));
  return {
    schemaVersion: 1,
    events: entitiesOf(page),
    watermark: watermark || String(lastPlace(database, accountId)),
    nextEntityId: page.length === 0 ? null : String(page.at(-1)?.place),
    hasMore: page.length < rows.length,
  };
}

function lastPlace(database: Database, accountId: string): number {
  const last = database.get<{ place: number | null }>(
    'SELECT max(sequence) AS place FROM events WHERE account_id = ?',
    [accountId],
  );
  return last?.place ?? 0;
}

/** As many rows as fit into one answer, but one at least. */
function firstOf(rows: readonly Row[], most: number): readonly Row[] {
  let characters = 0;
  const end = rows.findIndex(({ entity }, index) => {
    characters += entity.length;
    return index === most || (index > 0 && characters > MAX_PAGE_CHARACTERS);
  });
  return end < 0 ? rows : rows.slice(0, end);
}

const entitiesOf = (rows: readonly Row[]): readonly CloudEntity[] =>
  rows.map(({ entity }) => JSON.parse(entity));
