import {
  entityPayloadSchemas,
  isSourceSnapshot,
  readNewer,
  type SyncOperation,
  syncOperationSchema,
} from '@velmo/contracts';
import type { Database } from '../database';
import { forFirst, type Types } from './pages';
import type { CloudEntity, Receipt } from './records';

/** A device may send anything under an operation's id. Each operation is judged by itself, so that none holds up the others. */
export type SentOperation = { readonly operationId: string };

/** Applies a device's changes in their order, each on the revision that it was made on. */
export function pushOperations(
  database: Database,
  accountId: string,
  operations: readonly SentOperation[],
  types: Types,
): readonly Receipt[] {
  const receipts = database.transaction(() => operations.map((sent) => apply(database, accountId, sent)));
  return types === 'all' ? receipts : receipts.map(receiptForFirst);
}

const receiptForFirst = (receipt: Receipt): Receipt =>
  receipt.authoritativeEntity
    ? { ...receipt, authoritativeEntity: forFirst(receipt.authoritativeEntity) }
    : receipt;

function apply(database: Database, accountId: string, sent: SentOperation): Receipt {
  const { operationId } = sent;
  const before = database.get<{ revision: number }>(
    'SELECT revision FROM operations WHERE account_id = ? AND id = ?',
    [accountId, operationId],
  );
  if (before) return { operationId, result: 'duplicate', revision: before.revision };

  const operation = readNewer(syncOperationSchema, sent)?.data;
  if (!operation) return rejected(operationId, 'INVALID_OPERATION');
  if (!hasFittingPayload(operation)) return rejected(operationId, 'INVALID_PAYLOAD');

  const stored = database.get<{ type: string; entity: string }>(
    'SELECT type, entity FROM entities WHERE account_id = ? AND entity_id = ?',
    [accountId, operation.entityId],
  );
  if (stored && stored.type !== operation.entityType) return rejected(operationId, 'TYPE_CHANGED');
  const current: CloudEntity | undefined = stored && JSON.parse(stored.entity);

  const revision = operation.baseRevision ?? 0;
  if (revision !== (current?.revision ?? 0)) {
    if (!current) return rejected(operationId, 'UNKNOWN_REVISION');
    return { operationId, result: 'conflict', authoritativeEntity: current };
  }
  const entity = entityAfter(operation, revision + 1);
  store(database, accountId, operationId, entity);
  return { operationId, result: 'applied', revision: entity.revision };
}

const rejected = (operationId: string, errorCode: string): Receipt => ({
  operationId,
  result: 'rejected',
  errorCode,
});

/** A newer phone's payload may have members that aren't known here. They are kept too, within the limits of a snapshot. */
function hasFittingPayload({ action, entityType, payload }: SyncOperation): boolean {
  if (action === 'delete') return payload === null || payload === undefined;
  const read = readNewer(entityPayloadSchemas[entityType], payload);
  return read !== undefined && isSourceSnapshot(read.newer ?? {});
}

function entityAfter(operation: SyncOperation, revision: number): CloudEntity {
  const { entityId, entityType, action, payload } = operation;
  const deleted = action === 'delete';
  return {
    entityId,
    entityType,
    revision,
    updatedAt: new Date().toISOString(),
    deleted,
    payload: deleted ? null : payload,
  };
}

/** The record as it is now, and the change as one more event of the account. */
function store(database: Database, accountId: string, operationId: string, entity: CloudEntity): void {
  const json = JSON.stringify(entity);
  database.run(
    'INSERT OR REPLACE INTO entities (account_id, entity_id, type, revision, entity) VALUES (?, ?, ?, ?, ?)',
    [accountId, entity.entityId, entity.entityType, entity.revision, json],
  );
  database.run('INSERT INTO events (account_id, entity) VALUES (?, ?)', [accountId, json]);
  database.run('INSERT INTO operations (account_id, id, revision) VALUES (?, ?, ?)', [
    accountId,
    operationId,
    entity.revision,
  ]);
}
