import { createHash } from 'node:crypto';
import { type EntityType, isRecord } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { CloudEntity } from './records';

const MAX_EVENTS = 500;
/** Records may be half a megabyte each; a phone on a slow line wants its answer within seconds. */
const MAX_PAGE_CHARACTERS = 2_000_000;

type Row = { readonly place: number | string; readonly id: string; readonly entity: string };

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

/**
 * The account's changes behind a cursor, in the order in which they were made. Of a record that changed more than once
 * only the newest is told, at the place of the first: a workout comes before its sets.
 */
export function pullPage(
  database: Database,
  accountId: string,
  { cursor, types }: { readonly cursor: string; readonly types: Types },
): PullPage {
  requireSameLog(database, accountId, cursor);
  const rows = database.all<Row>(
    `SELECT sequence AS place, json_extract(entity, '$.entityId') AS id, entity
     FROM events WHERE account_id = ? AND sequence > ? ORDER BY sequence LIMIT ?`,
    [accountId, Number.parseInt(cursor || '0', 10), MAX_EVENTS + 1],
  );
  const page = firstOf(rows, MAX_EVENTS);
  return {
    schemaVersion: 1,
    events: entitiesOf([...newestById(page).values()], types),
    serverCursor: placeOf(page.at(-1)) || cursor,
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
    types,
    limit,
    watermark,
    afterId,
  }: {
    readonly types: Types;
    readonly limit: number;
    readonly watermark: string;
    readonly afterId: string;
  },
): SnapshotPage {
  const rows = database.all<Row>(
    `SELECT entity_id AS place, entity_id AS id, entity
     FROM entities WHERE account_id = ? AND entity_id > ? ORDER BY entity_id LIMIT ?`,
    [accountId, afterId, Math.min(limit, MAX_EVENTS) + 1],
  );
  const page = firstOf(rows, Math.min(limit, MAX_EVENTS));
  return {
    schemaVersion: 1,
    events: entitiesOf(page, types),
    watermark: watermark || lastPlace(database, accountId),
    nextEntityId: page.length === 0 ? null : String(page.at(-1)?.place),
    hasMore: page.length < rows.length,
  };
}

const lastPlace = (database: Database, accountId: string): string =>
  placeOf(
    database.get<Omit<Row, 'id'>>(
      'SELECT sequence AS place, entity FROM events WHERE account_id = ? ORDER BY sequence DESC LIMIT 1',
      [accountId],
    ),
  );

/** A place in the log tells what stands there, too: after a backup was put back, that is something else or nothing. */
const placeOf = (row: Omit<Row, 'id'> | undefined): string =>
  row ? `${row.place}-${createHash('sha256').update(row.entity).digest('hex').slice(0, 8)}` : '';

/** A phone that has heard more than this log tells would take the rest for deleted, and never send it again. */
export function requireSameLog(database: Database, accountId: string, cursor: string): void {
  // Cursors of an earlier version tell the place alone.
  if (!cursor.includes('-')) return;
  const row = database.get<Omit<Row, 'id'>>(
    'SELECT sequence AS place, entity FROM events WHERE account_id = ? AND sequence = ?',
    [accountId, Number.parseInt(cursor, 10)],
  );
  if (placeOf(row) !== cursor) throw new Refusal(409, 'LOG_REPLACED');
}

/** As many rows as fit into one answer, but one at least. */
function firstOf(rows: readonly Row[], most: number): readonly Row[] {
  let characters = 0;
  const newest = new Map<string, number>();
  const end = rows.findIndex(({ id, entity }, index) => {
    characters += entity.length - (newest.get(id) ?? 0);
    newest.set(id, entity.length);
    return index === most || (index > 0 && characters > MAX_PAGE_CHARACTERS);
  });
  return end < 0 ? rows : rows.slice(0, end);
}

/** A map keeps each id at the place where it came first. */
const newestById = (rows: readonly Row[]): ReadonlyMap<string, Row> =>
  new Map(rows.map((row) => [row.id, row]));

/** Phones with the first versions end their syncs at any other type. They ask for the rest once they are updated. */
export type Types = 'first' | 'all';

const FIRST_TYPES: ReadonlySet<EntityType> = new Set([
  'workout',
  'set',
  'food_log',
  'preferences',
  'gym_equipment',
  'profile',
]);

function entitiesOf(rows: readonly Row[], types: Types): readonly CloudEntity[] {
  const entities: readonly CloudEntity[] = rows.map(({ entity }) => JSON.parse(entity));
  if (types === 'all') return entities;
  return entities.filter(({ entityType }) => FIRST_TYPES.has(entityType)).map(forFirst);
}

/** They refuse a profile with any member that they don't know, too. What is missing there stays with the other phones. */
export function forFirst(entity: CloudEntity): CloudEntity {
  const { entityType, payload } = entity;
  if (entityType !== 'profile' || !isRecord(payload) || !isRecord(payload.sourceSnapshot)) return entity;
  const { nutritionPlan: _later, ...sourceSnapshot } = payload.sourceSnapshot;
  return { ...entity, payload: { ...payload, sourceSnapshot } };
}
