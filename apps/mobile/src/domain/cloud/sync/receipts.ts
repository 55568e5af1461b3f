import type { SyncOperation } from '@velmo/contracts';
import type { CloudEntity } from '../../../state/records/cloud';
import { answerAs } from '../api/answer-as';
import { parseCloudEntity } from '../entities';
import { type SyncReceipt, syncPushReplySchema } from './sync-answers';
import { SyncError } from './sync-error';

/** What the server said of a batch. */
export type Receipts = {
  readonly accepted: readonly { readonly operation: SyncOperation; readonly revision: number }[];
  /** The account's versions of records that were changed elsewhere too. */
  readonly conflicts: readonly CloudEntity[];
  readonly rejected: readonly { readonly operation: SyncOperation; readonly code: string }[];
};

/** Reads the answer to a batch. Throws unless it has one receipt for each operation. */
export function readReceipts(batch: readonly SyncOperation[], answer: unknown): Receipts {
  const waiting = new Map(batch.map((operation) => [operation.operationId, operation]));
  const accepted: Receipts['accepted'][number][] = [];
  const conflicts = new Map<string, CloudEntity>();
  const rejected: Receipts['rejected'][number][] = [];
  for (const receipt of answerAs(syncPushReplySchema, answer).replies) {
    const operation = waiting.get(receipt.operationId);
    if (!operation) throw new SyncError('UNEXPECTED_RECEIPT');
    waiting.delete(receipt.operationId);
    const entity = authoritativeEntity(receipt, operation);
    if (receipt.result === 'applied' || receipt.result === 'duplicate') {
      const revision = receipt.revision ?? entity?.revision;
      if (revision === undefined) throw new SyncError('MISSING_REVISION');
      accepted.push({ operation, revision });
    } else if (receipt.result === 'conflict' && entity) conflicts.set(entity.entityId, entity);
    else rejected.push({ operation, code: receipt.errorCode ?? 'CONFLICT' });
  }
  if (waiting.size > 0) throw new SyncError('MISSING_RECEIPTS');
  return { accepted, conflicts: [...conflicts.values()], rejected };
}

function authoritativeEntity(
  { authoritativeEntity: sent }: SyncReceipt,
  { entityId, entityType }: SyncOperation,
): CloudEntity | undefined {
  if (sent === undefined) return undefined;
  const entity = parseCloudEntity(sent);
  if (entity.entityId !== entityId || entity.entityType !== entityType) {
    throw new SyncError('MISMATCHED_ENTITY');
  }
  return entity;
}
