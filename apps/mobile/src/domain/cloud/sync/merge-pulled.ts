import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { cloudRecordOf, NO_RECORDS } from '../cloud-records';
import type { PendingOperation } from '../outbox';
import type { CheckedEntity } from './check-entity';
import { withConflicts } from './conflicts';
import { isDeletedWorkout, withoutDeletedWorkouts } from './deleted-workouts';
import { mergeEntities } from './merge-entities';
import { isReadByOther } from './unread';
import { isUnsent, unsentIn } from './unsent';

/**
 * The account's log also brings back this phone's own changes. After an update, what only a newer version knew is news
 * once more.
 */
export function isNews(state: AppState, { entityId, revision }: CloudEntity): boolean {
  const record = cloudRecordOf(state.cloudRecords ?? NO_RECORDS, entityId);
  const known = record?.acknowledgedRevision ?? 0;
  return (
    revision > known ||
    (revision === known && record?.newer !== undefined && !isUnsent(record) && isReadByOther(state))
  );
}

/** The state with what was changed elsewhere, as far as it wasn't changed here too. */
export function mergePulled(
  state: AppState,
  entities: readonly CheckedEntity[],
  pending: readonly PendingOperation[],
): { readonly state: AppState; readonly received: number } {
  const unsent = unsentIn(state, pending);
  const open = new Set(state.syncConflicts?.map(({ entityId }) => entityId));
  const merged: CheckedEntity[] = [];
  const conflicts: CloudEntity[] = [];
  for (const checked of entities) {
    const { entity } = checked;
    if (!isNews(state, entity)) continue;
    if (open.has(entity.entityId) || unsent.isUnsendable(entity.entityId)) conflicts.push(entity);
    // Its own change goes out with the next push, and the server's answer brings the other version.
    else if (!unsent.has(entity.entityId)) merged.push(checked);
  }
  const deletions = merged.filter(({ entity }) => isDeletedWorkout(entity));
  const others = merged.filter(({ entity }) => !isDeletedWorkout(entity));
  const next = withConflicts(mergeEntities(state, others, true), conflicts);
  return { state: withoutDeletedWorkouts(next, deletions, unsent.has), received: merged.length };
}
