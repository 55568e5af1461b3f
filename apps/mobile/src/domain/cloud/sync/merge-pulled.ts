import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { cloudRecordOf, NO_RECORDS } from '../cloud-records';
import type { PendingOperation } from '../outbox';
import { type CheckedEntity, newestOf } from './check-entity';
import { withConflicts } from './conflicts';
import { isDeletedWorkout, withoutDeletedWorkouts } from './deleted-workouts';
import { mergeEntities } from './merge-entities';
import { unsentIn } from './unsent';

/** The account's log also brings back this phone's own changes. */
export const isNews = (
  { cloudRecords = NO_RECORDS }: AppState,
  { entityId, revision }: CloudEntity,
): boolean => revision > (cloudRecordOf(cloudRecords, entityId)?.acknowledgedRevision ?? 0);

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
  for (const checked of newestOf(entities)) {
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
