import type { SyncOperation } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CloudEntity, CloudRecord } from '../../../state/records/cloud';
import { activeWorkout } from '../../workout/active-workout';
import { cloudRecordOf, DELETED, NO_RECORDS, withCloudRecords } from '../cloud-records';
import { digest } from '../digest';
import { parseCloudEntity } from '../entities';
import type { Outbox, OutboxEffects } from '../outbox';
import { batches } from './batches';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { withConflicts } from './conflicts';
import { isSameEntity, localEntity } from './same-entity';
import { type SyncReceipt, syncPushReplySchema } from './sync-answers';
import { SyncError } from './sync-error';

export type Pushed = {
  readonly acknowledged: number;
  readonly conflicts: number;
  /** The server refused some records for good. */
  readonly wasRejected: boolean;
};

type Acknowledged = { readonly operation: SyncOperation; readonly revision: number };
type Judged = {
  readonly acknowledged: readonly Acknowledged[];
  readonly conflicts: readonly CloudEntity[];
  /** Warnings by the entity that they are about. */
  readonly rejected: ReadonlyMap<string, string>;
};

const REJECTED = 'CLOUD_SYNC_REJECTED:';

/** Sends what waits, until there is nothing more or the user has to decide something. */
export async function pushChanges(connection: Connection, outbox: Outbox, commit: Commit): Promise<Pushed> {
  let acknowledged = 0;
  let wasRejected = false;
  let part = await outbox.operationsAfter(connection.ownerId, 0);
  while (part) {
    const { operations, place } = part;
    const isHeldBack = heldBackIn(await currentState(commit));
    for (const batch of batches(operations.filter((operation) => !isHeldBack(operation)))) {
      const judged = judge(batch, await send(connection, batch));
      const conflicts = await keep(judged, connection.ownerId, commit);
      acknowledged += judged.acknowledged.length;
      wasRejected ||= judged.rejected.size > 0;
      if (conflicts > 0) return { acknowledged, conflicts, wasRejected };
    }
    part = await outbox.operationsAfter(connection.ownerId, place);
  }
  return { acknowledged, conflicts: 0, wasRejected };
}

/**
 * A running workout would seem to run on the user's other phones too, and stop what they do by themselves. What is in
 * conflict waits for the user.
 */
function heldBackIn(state: AppState): (operation: SyncOperation) => boolean {
  const running = activeWorkout(state)?.id;
  const conflicts = new Set(state.syncConflicts?.map(({ entityId }) => entityId));
  return ({ entityId, payload }) =>
    conflicts.has(entityId) ||
    (running !== undefined && (entityId === running || workoutOf(payload) === running));
}

const workoutOf = (payload: unknown): unknown =>
  (payload as { readonly workoutId?: unknown } | null | undefined)?.workoutId;

async function send({ request }: Connection, operations: readonly SyncOperation[]) {
  const answer = await request('/v1/sync/push', { method: 'POST', body: { operations } });
  return syncPushReplySchema.parse(answer).replies;
}

function judge(batch: readonly SyncOperation[], receipts: readonly SyncReceipt[]): Judged {
  const waiting = new Map(batch.map((operation) => [operation.operationId, operation]));
  const acknowledged: Acknowledged[] = [];
  const conflicts = new Map<string, CloudEntity>();
  const rejected = new Map<string, string>();
  for (const receipt of receipts) {
    const operation = waiting.get(receipt.operationId);
    if (!operation) throw new SyncError('UNEXPECTED_RECEIPT');
    waiting.delete(receipt.operationId);
    const { entityId } = operation;
    const entity = authoritativeEntity(receipt, operation);
    if (receipt.result === 'applied' || receipt.result === 'duplicate') {
      const revision = receipt.revision ?? entity?.revision;
      if (revision === undefined) throw new SyncError('MISSING_REVISION');
      acknowledged.push({ operation, revision });
    } else if (receipt.result === 'conflict' && entity) {
      conflicts.set(entityId, entity);
    } else {
      rejected.set(entityId, `${REJECTED}${entityId}:${receipt.errorCode ?? 'CONFLICT'}`);
    }
  }
  if (waiting.size > 0) throw new SyncError('MISSING_RECEIPTS');
  return { acknowledged, conflicts: [...conflicts.values()], rejected };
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

/** Keeps what the server said of a batch. Gives the number of records that the user has to decide on. */
async function keep(
  { acknowledged, conflicts, rejected }: Judged,
  ownerId: string,
  commit: Commit,
): Promise<number> {
  let open: readonly CloudEntity[] = [];
  const effects: OutboxEffects = {
    acknowledgeOperationIds: acknowledged.map(({ operation }) => operation.operationId),
  };
  await commit(
    (before) => {
      const state = ownerState(before, ownerId);
      const known = state.cloudRecords ?? NO_RECORDS;
      const records = new Map<string, CloudRecord>();
      for (const { operation, revision } of acknowledged) {
        const { entityId, entityType, payload } = operation;
        const record = records.get(entityId) ?? cloudRecordOf(known, entityId);
        records.set(entityId, {
          entityId,
          entityType,
          revision: Math.max(record?.revision ?? 0, revision),
          acknowledgedRevision: revision,
          hash: record?.hash ?? (payload ? digest(payload) : DELETED),
        });
      }
      // Where two phones have made the same change, there is nothing to decide.
      const same = conflicts.filter((entity) => isSameEntity(localEntity(state, entity), entity));
      for (const { entityId, entityType, revision } of same) {
        const hash = cloudRecordOf(known, entityId)?.hash ?? DELETED;
        records.set(entityId, { entityId, entityType, revision, acknowledgedRevision: revision, hash });
      }
      effects.acknowledgeEntityIds = same.map(({ entityId }) => entityId);
      open = conflicts.filter((entity) => !same.includes(entity));
      const next = { ...state, cloudRecords: withCloudRecords(known, [...records.values()]) };
      return withConflicts(withWarnings(next, records, rejected), open);
    },
    false,
    effects,
  );
  return open.length;
}

/** One warning a record, for as long as the server refuses it. */
function withWarnings(
  state: AppState,
  accepted: ReadonlyMap<string, unknown>,
  rejected: ReadonlyMap<string, string>,
): AppState {
  const { syncWarnings = [] } = state;
  const isSettled = (warning: string) => {
    const entityId = warning.startsWith(REJECTED) ? warning.slice(REJECTED.length).split(':')[0] : undefined;
    return entityId !== undefined && (accepted.has(entityId) || rejected.has(entityId));
  };
  const others = syncWarnings.filter((warning) => !isSettled(warning));
  if (others.length === syncWarnings.length && rejected.size === 0) return state;
  return { ...state, syncWarnings: [...others, ...rejected.values()] };
}
