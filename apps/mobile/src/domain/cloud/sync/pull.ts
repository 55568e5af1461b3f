import type { AppState } from '../../../state/app-state';
import { inSlices } from '../../in-slices';
import { parseCloudEntity } from '../entities';
import type { Outbox } from '../outbox';
import { type CheckedEntity, checkEntity } from './check-entity';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { isNews, mergePulled } from './merge-pulled';
import { syncPullPageSchema } from './sync-answers';
import { SyncError } from './sync-error';

const MAX_PAGES = 100;

export const pullPath = (cursor: string): string => `/v1/sync/pull?cursor=${encodeURIComponent(cursor)}`;

/** Brings the changes of the user's other phones. Gives how many there were. */
export async function pullChanges(
  { ownerId, request }: Connection,
  outbox: Outbox,
  commit: Commit,
): Promise<number> {
  let received = 0;
  let cursor = (await currentState(commit)).syncCursor;
  for (let count = 0; count < MAX_PAGES; count++) {
    const answer = await request(pullPath(cursor));
    const { events, serverCursor, hasMore } = syncPullPageSchema.parse(answer);
    const entities = await checkedNews(events, await currentState(commit));
    const pending = await outbox.pending(ownerId);
    await commit((before) => {
      const pulled = mergePulled(ownerState(before, ownerId), entities, pending);
      received += pulled.received;
      return { ...pulled.state, syncCursor: serverCursor };
    }, false);
    if (!hasMore) return received;
    cursor = serverCursor;
  }
  throw new SyncError('MORE_HISTORY');
}

/** The entities that the phone doesn't have yet: checking one takes long. */
export async function checkedNews(
  events: readonly unknown[],
  state: AppState,
): Promise<readonly CheckedEntity[]> {
  const entities = await inSlices(events, (event) => {
    const entity = parseCloudEntity(event);
    return isNews(state, entity) ? [checkEntity(entity)] : [];
  });
  return entities.flat();
}
