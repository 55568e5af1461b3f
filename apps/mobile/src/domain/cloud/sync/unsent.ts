import type { AppState } from '../../../state/app-state';
import type { CloudRecord } from '../../../state/records/cloud';
import { cloudRecordOf, FORCE_LOCAL, NO_RECORDS } from '../cloud-records';
import { refusedBefore } from '../derive-operations';
import type { PendingOperation } from '../outbox';

/** What of a state the account doesn't have yet. */
export function unsentIn(state: AppState, pending: readonly PendingOperation[]) {
  const { cloudRecords = NO_RECORDS } = state;
  const queued = new Set(pending.map(({ entityId }) => entityId));
  const refused = refusedBefore(state);
  return {
    has: (entityId: string): boolean =>
      queued.has(entityId) || isUnsent(cloudRecordOf(cloudRecords, entityId)),
    /** The account can't take the entity as it is here. */
    isUnsendable: (entityId: string): boolean => refused.has(entityId),
  };
}

/** Whether a record has changed here since the account confirmed it. */
export const isUnsent = (record: CloudRecord | undefined): boolean =>
  record !== undefined &&
  (record.revision > (record.acknowledgedRevision ?? 0) || record.hash === FORCE_LOCAL);
