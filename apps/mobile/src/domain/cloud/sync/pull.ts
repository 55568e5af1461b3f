import { answerAs } from '../api/answer-as';
import type { Outbox } from '../outbox';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { mergePulled } from './merge-pulled';
import { readNews } from './read-news';
import { syncPullPageSchema } from './sync-answers';
import { SyncError } from './sync-error';
import { READ_BY, withUnread } from './unread';

const MAX_PAGES = 100;

/** Brings the changes of the user's other phones. Gives how many there were. */
export async function pullChanges(
  { ownerId, request }: Connection,
  outbox: Outbox,
  commit: Commit,
): Promise<number> {
  let received = 0;
  let cursor = (await currentState(commit)).syncCursor;
  for (let count = 0; count < MAX_PAGES; count++) {
    const answer = await request(`/v1/sync/pull?types=all&cursor=${encodeURIComponent(cursor)}`);
    const { events, serverCursor, hasMore } = answerAs(syncPullPageSchema, answer);
    const { entities, unread } = await readNews(events, await currentState(commit));
    const pending = await outbox.pending(ownerId);
    await commit((before) => {
      const pulled = mergePulled(ownerState(before, ownerId), entities, pending);
      received += pulled.received;
      const read = entities.map(({ entity }) => entity.entityId);
      return {
        ...withUnread(pulled.state, read, unread),
        ...(before.syncCursor === '' && READ_BY),
        syncCursor: serverCursor,
      };
    }, false);
    if (!hasMore) return received;
    cursor = serverCursor;
  }
  throw new SyncError('MORE_HISTORY');
}
