import type { SyncOperation } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { sampleId } from '../../../state/samples';
import { batches } from './batches';

let count = 0;
const change = (entity: number, baseRevision: number | null = null, text = ''): SyncOperation => ({
  operationId: sampleId(8, ++count),
  deviceId: sampleId(9, 1),
  entityId: sampleId(1, entity),
  entityType: 'set',
  action: baseRevision === null ? 'create' : 'update',
  baseRevision,
  clientOccurredAt: '2026-03-01T10:00:00.000Z',
  schemaVersion: 1,
  payload: { text },
});
const sizes = (operations: readonly SyncOperation[]) => batches(operations).map(({ length }) => length);

it('cuts the queue by number and size', () => {
  expect(sizes(Array.from({ length: 250 }, (_, entity) => change(entity)))).toEqual([100, 100, 50]);
  const long = 'x'.repeat(300_000);
  expect(sizes([change(1, null, long), change(2, null, long), change(3, null, long)])).toEqual([2, 1]);
  expect(() => batches([change(1, null, 'x'.repeat(700_000))])).toThrow('too big');
});

it('sends a change apart from the one that it was made on, unless that creates the record', () => {
  expect(sizes([change(1), change(1, 1), change(1, 2), change(2, 5), change(3)])).toEqual([5]);
  expect(sizes([change(1, 4), change(2), change(1, 5), change(2, 1), change(1, 6)])).toEqual([2, 2, 1]);
});
