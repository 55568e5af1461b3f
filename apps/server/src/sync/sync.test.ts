import { randomUUID } from 'node:crypto';
import type { Profile, SyncOperation } from '@velmo/contracts';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import type { SessionAnswer } from '../accounts/sessions';
import { startTestServer, type TestServer } from '../test-server.testing';
import type { PullPage, SnapshotPage } from './pages';
import type { Receipt } from './records';

let server: TestServer;
let session: SessionAnswer;
beforeEach(async () => {
  server = await startTestServer();
  session = await server.newAccount();
});
afterEach(() => {
  server.stop();
  server.remove();
});

const profile = (displayName: string): Profile => ({
  locale: 'ar-EG',
  country: 'EG',
  timezone: 'Africa/Cairo',
  adultConfirmed: true,
  heightCm: null,
  bodyMassKg: null,
  displayName,
});

const change = (fields: Partial<SyncOperation> = {}): SyncOperation => ({
  operationId: randomUUID(),
  deviceId: randomUUID(),
  entityId: randomUUID(),
  entityType: 'profile',
  action: 'create',
  baseRevision: null,
  clientOccurredAt: '2026-12-01T08:00:00.000Z',
  schemaVersion: 1,
  payload: profile('Mona'),
  ...fields,
});

async function push(...operations: readonly unknown[]): Promise<readonly Receipt[]> {
  const answer = await server.call('POST', '/v1/sync/push', { operations }, session.accessToken);
  return (answer.body as { replies: readonly Receipt[] }).replies;
}

const get = async <Page>(path: string): Promise<Page> =>
  (await server.call('GET', path, undefined, session.accessToken)).body;

describe('a push', () => {
  it('applies changes of one record in their order, and each of them once', async () => {
    const created = change();
    const updated = change({
      entityId: created.entityId,
      action: 'update',
      baseRevision: 1,
      payload: profile('Mona Ali'),
    });
    const replies = await push(created, updated);
    expect(replies.map(({ result, revision }) => [result, revision])).toEqual([
      ['applied', 1],
      ['applied', 2],
    ]);
    expect(await push(updated)).toEqual([
      { operationId: updated.operationId, result: 'duplicate', revision: 2 },
    ]);
    expect(await get('/v1/profile')).toMatchObject({ revision: 2, payload: { displayName: 'Mona Ali' } });
  });

  it('gives back what stands when a change was made on another revision, also when that is deleted', async () => {
    const created = change();
    const { entityId } = created;
    await push(created, change({ entityId, action: 'delete', baseRevision: 1, payload: null }));
    const [late, again, back] = await push(
      change({ entityId, action: 'update', baseRevision: 1 }),
      change({ entityId }),
      change({ entityId, action: 'update', baseRevision: 2 }),
    );
    const authoritativeEntity = { entityId, revision: 2, deleted: true, payload: null };
    expect(late).toMatchObject({ result: 'conflict', authoritativeEntity });
    expect(again).toMatchObject({ result: 'conflict', authoritativeEntity });
    expect(back).toMatchObject({ result: 'applied', revision: 3 });
  });

  it('refuses a bad record alone, and applies the others', async () => {
    const replies = await push(
      change({ payload: { ...profile('Mona'), heightCm: 9000 } }),
      { operationId: randomUUID(), nonsense: true },
      change(),
    );
    expect(replies.map(({ result, errorCode }) => errorCode ?? result)).toEqual([
      'INVALID_PAYLOAD',
      'INVALID_OPERATION',
      'applied',
    ]);
  });

  it('keeps what a newer phone has added to its records, up to the length of a snapshot', async () => {
    const grown = (addedTomorrow: unknown) =>
      change({ payload: { ...profile('Mona'), addedTomorrow, sourceSnapshot: { alsoAdded: [1] } } });
    const kept = grown({ by: 'a newer version' });
    const replies = await push({ ...kept, sentBy: 2 }, grown('x'.repeat(600_000)));
    expect(replies.map(({ result, errorCode }) => errorCode ?? result)).toEqual([
      'applied',
      'INVALID_PAYLOAD',
    ]);
    expect((await get<PullPage>('/v1/sync/pull')).events).toMatchObject([{ payload: kept.payload }]);
  });
});

describe('reading', () => {
  it('gives each change once, in pages that stay the same', async () => {
    const changes = Array.from({ length: 620 }, () => change());
    for (let start = 0; start < changes.length; start += 100)
      await push(...changes.slice(start, start + 100));

    const first = await get<PullPage>('/v1/sync/pull?cursor=');
    const second = await get<PullPage>(`/v1/sync/pull?cursor=${first.serverCursor}`);
    expect([first.events.length, first.hasMore, second.events.length, second.hasMore]).toEqual([
      500,
      true,
      120,
      false,
    ]);
    expect([...first.events, ...second.events].map(({ entityId }) => entityId)).toEqual(
      changes.map(({ entityId }) => entityId),
    );
    expect(await get('/v1/sync/pull?cursor=')).toEqual(first);
    expect(await get(`/v1/sync/pull?cursor=${second.serverCursor}`)).toEqual({ ...second, events: [] });
  });

  it('tells only the newest of a record that changed again and again, where it came first', async () => {
    const created = change({ payload: { ...profile('0'), addedTomorrow: 'x'.repeat(400_000) } });
    const other = change();
    await push(created, other);
    const changed = (name: string, baseRevision: number) =>
      change({
        ...created,
        operationId: randomUUID(),
        action: 'update',
        baseRevision,
        payload: { ...(created.payload as object), ...profile(name) },
      });
    for (let revision = 1; revision < 12; revision += 1) await push(changed(String(revision), revision));
    const { events, hasMore, serverCursor } = await get<PullPage>('/v1/sync/pull?cursor=');
    expect(events.map(({ entityId, revision }) => [entityId, revision])).toEqual([
      [created.entityId, 12],
      [other.entityId, 1],
    ]);
    expect(hasMore).toBe(false);

    await push(changed('after', 12));
    const next = await get<PullPage>(`/v1/sync/pull?cursor=${serverCursor}`);
    expect(next.events).toMatchObject([{ revision: 13, payload: { displayName: 'after' } }]);
  });

  it('tells phones with the first versions nothing that they would refuse', async () => {
    const sourceSnapshot = { unit: 'kg', nutritionPlan: { id: 'week' } };
    const created = change({ payload: { ...profile('Mona'), sourceSnapshot } });
    await push(created);
    const told = async (query: string) => {
      const { events } = await get<PullPage>(`/v1/sync/pull?cursor=&${query}`);
      return (events[0]?.payload as Profile | undefined)?.sourceSnapshot;
    };
    expect([await told(''), await told('types=all')]).toEqual([{ unit: 'kg' }, sourceSnapshot]);
    const [late] = await push(change({ entityId: created.entityId }));
    expect(late?.authoritativeEntity?.payload).toMatchObject({ sourceSnapshot: { unit: 'kg' } });
    expect(late?.authoritativeEntity?.payload).not.toHaveProperty('sourceSnapshot.nutritionPlan');
  });

  it('restores all records, and pulls go on from the watermark with what changed meanwhile', async () => {
    const changes = Array.from({ length: 5 }, () => change());
    await push(...changes);
    const first = await get<SnapshotPage>('/v1/sync/snapshot?limit=3');
    const [late] = changes as [SyncOperation];
    await push(
      change({ entityId: late.entityId, action: 'update', baseRevision: 1, payload: profile('Late') }),
    );
    const second = await get<SnapshotPage>(
      `/v1/sync/snapshot?limit=3&watermark=${first.watermark}&afterId=${first.nextEntityId}`,
    );
    const ids = [...first.events, ...second.events].map(({ entityId }) => entityId);
    expect(ids).toEqual(changes.map(({ entityId }) => entityId).sort());
    expect([first.hasMore, second.hasMore, second.watermark]).toEqual([true, false, first.watermark]);

    const pulled = await get<PullPage>(`/v1/sync/pull?cursor=${first.watermark}`);
    expect(pulled.events).toMatchObject([{ entityId: late.entityId, revision: 2 }]);
  });

  it('keeps accounts apart, also when both have a record of the same id', async () => {
    const first = session;
    const created = change();
    const { entityId } = created;
    await push(created);
    session = await server.newAccount();
    expect((await get<PullPage>('/v1/sync/pull?cursor=')).events).toEqual([]);
    expect((await get<SnapshotPage>('/v1/sync/snapshot')).events).toEqual([]);
    expect(await get('/v1/profile')).toMatchObject({ error: { code: 'NOT_FOUND' } });

    const [foreign, own] = await push(
      change({ entityId, action: 'update', baseRevision: 1, payload: profile('Omar') }),
      change({ entityId, payload: profile('Omar') }),
    );
    expect([foreign, own]).toMatchObject([
      { result: 'rejected', errorCode: 'UNKNOWN_REVISION' },
      { result: 'applied', revision: 1 },
    ]);
    session = first;
    expect(await get('/v1/profile')).toMatchObject({ revision: 1, payload: { displayName: 'Mona' } });
  });
});
