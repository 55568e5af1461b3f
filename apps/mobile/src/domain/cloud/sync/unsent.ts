import type { AppState } from '../../../state/app-state';
import type { CloudRecord } from '../../../state/records/cloud';
import { cloudRecordOf, FORCE_LOCAL, NO_RECORDS } from '../cloud-records';
import { refusedBefore } from '../derive-operations';
import type { PendingOperation } from '../outbox';

export type Unsent = ReturnType<typeof unsentIn>;

/** What of a state the account doesn't have yet. */
export function unsentIn(state: AppState, pending: readonly PendingOperation[]) {
  const { cloudRecords = NO_RECORDS, sets } = state;
  const queued = new Set(pending.map(({ entityId }) => entityId));
  const refused = refusedBefore(state);
  const has = (entityId: string): boolean =>
    queued.has(entityId) || hasUnsentChanges(cloudRecordOf(cloudRecords, entityId));
  let workouts: ReadonlySet<string> | undefined;

  return {
    has,
    /** The account can't take the entity as it is here. */
    isUnsendable: (entityId: string): boolean => refused.has(entityId),
    /** Some sets of the workout wait, so that nobody else knows of them. */
    hasSetsOf: (workoutId: string): boolean => {
      workouts ??= new Set([
        ...pending.flatMap((operation) => operation.workoutId ?? []),
        ...sets.flatMap(({ id, sessionId }) => (has(id) || refused.has(id) ? [sessionId] : [])),
      ]);
      return workouts.has(workoutId);
    },
  };
}

const hasUnsentChanges = (record: CloudRecord | undefined): boolean =>
  record !== undefined &&
  (record.revision > (record.acknowledgedRevision ?? 0) || record.hash === FORCE_LOCAL);
