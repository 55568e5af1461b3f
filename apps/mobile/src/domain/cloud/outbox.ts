import type { SyncOperation } from '@velmo/contracts';

/** What a change does to the queue of operations for the cloud, in the same transaction. */
export type OutboxEffects = {
  /** Forgets every operation of this owner. */
  clearOutboxOwnerId?: string;
  /** Operations that the server has. */
  acknowledgeOperationIds?: readonly string[];
  /** Entities whose operations needn't be sent any more. */
  acknowledgeEntityIds?: readonly string[];
  /** Workouts whose sets needn't be sent any more. */
  acknowledgeParentIds?: readonly string[];
};

/** What an operation that waits is about, without the record that it carries. */
export type PendingOperation = Pick<SyncOperation, 'operationId' | 'entityId'>;

/** The queue as a sync reads it: a part at a time, since a new account's may hold years. */
export type Outbox = {
  /** The operations behind a place, the oldest first, and where the next ones begin; undefined at the end. */
  readonly operationsAfter: (
    ownerId: string,
    place: number,
  ) => Promise<{ readonly operations: readonly SyncOperation[]; readonly place: number } | undefined>;
  readonly pending: (ownerId: string) => Promise<readonly PendingOperation[]>;
};
