import type { AppState } from '../../../state/app-state';
import { cloudRecordOf, FORCE_LOCAL, NO_RECORDS } from '../cloud-records';
import { refusedBefore } from '../derive-operations';
import type { PendingOperation } from '../outbox';

/** What of a state the account doesn't have yet. */
export function unsentIn(state: AppState, pending: readonly PendingOperation[]) {
  const queued = new Set(pending.map(({ entityId }) => entityId));
  const refused = refusedBefore(state);
  return {
    has: (entityId: string): boolean => queued.has(entityId) || hasUnsentChanges(state, entityId),
    /** The account can't take the entity as it is here. */
    isUnsendable: (entityId: string): boolean => refused.has(entityId),
  };
}

function hasUnsentChanges({ cloudRecords = NO_RECORDS }: AppState, entityId: string): boolean {
  const record = cloudRecordOf(cloudRecords, entityId);
  if (!record) return false;
  return record.revision > (record.acknowledgedRevision ?? 0) || record.hash === FORCE_LOCAL;
}
