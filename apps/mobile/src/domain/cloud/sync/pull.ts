import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { cloudRecordOf, NO_RECORDS } from '../cloud-records';
import { parseCloudEntity } from '../entities';
import type { Outbox, PendingOperation } from '../outbox';
import { type CheckedEntity, checkEntity } from './check-entity';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { withConflicts } from './conflicts';
import { inSlices } from './in-slices';
import { mergeEntities } from './merge-entities';
import { syncPullPageSchema } from './sync-answers';
import { SyncError } from './sync-error';
import { unsentIn } from './unsent';

const MAX_PAGES = 100;

/** Brings the changes of the user's other phones. Gives how many there were. */
export async function pullChanges(connection: Connection, outbox: Outbox, commit: Commit): Promise<number> {
  const { ownerId, request } = connection;
  let received = 0;
  let cursor = (await currentState(commit)).syncCursor;
  for (let count = 0; count < MAX_PAGES; count++) {
    const answer = await request(`/v1/sync/pull?cursor=${encodeURIComponent(cursor)}`);
    const { events, serverCursor, hasMore } = syncPullPageSchema.parse(answer);
    const entities = await newsIn(events, await currentState(commit));
    const pending = await outbox.pending(ownerId);
    await commit((before) => {
      const { merged, conflicts } = sorted(ownerState(before, ownerId), entities, pending);
      received += merged.length;
      return { ...withConflicts(mergeEntities(before, merged, true), conflicts), syncCursor: serverCursor };
    }, false);
    if (!hasMore) return received;
    cursor = serverCursor;
  }
  throw new SyncError('MORE_HISTORY');
}

/** The log also brings back this phone's own changes, and checking an entity takes long. */
async function newsIn(events: readonly unknown[], state: AppState): Promise<readonly CheckedEntity[]> {
  const entities = await inSlices(events, (event) => {
    const entity = parseCloudEntity(event);
    return isNews(state, entity) ? [checkEntity(entity)] : [];
  });
  return entities.flat();
}

const isNews = ({ cloudRecords = NO_RECORDS }: AppState, { entityId, revision }: CloudEntity): boolean =>
  revision > (cloudRecordOf(cloudRecords, entityId)?.acknowledgedRevision ?? 0);

/** Which entities can be merged, and which ones the user has to decide on. */
function sorted(
  state: AppState,
  entities: readonly CheckedEntity[],
  pending: readonly PendingOperation[],
): { readonly merged: readonly CheckedEntity[]; readonly conflicts: readonly CloudEntity[] } {
  const unsent = unsentIn(state, pending);
  const merged: CheckedEntity[] = [];
  const conflicts = new Map<string, CloudEntity>();
  const open = new Set(state.syncConflicts?.map(({ entityId }) => entityId));
  for (const checked of entities) {
    const { entity } = checked;
    const { entityId, entityType, deleted } = entity;
    if (!isNews(state, entity)) continue;
    const isDecision =
      open.has(entityId) ||
      unsent.isUnsendable(entityId) ||
      (entityType === 'workout' && deleted && unsent.hasSetsOf(entityId));
    if (isDecision) conflicts.set(entityId, entity);
    // Its own change goes out with the next push, and the server's answer brings the other version.
    else if (!unsent.has(entityId)) merged.push(checked);
  }
  return { merged, conflicts: [...conflicts.values()] };
}
