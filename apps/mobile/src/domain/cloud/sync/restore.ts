import type { EntityType } from '@velmo/contracts';
import type * as z from 'zod/mini';
import type { AppState } from '../../../state/app-state';
import { answerAs } from '../api/answer-as';
import { ApiClientError } from '../api/api-client-error';
import type { Outbox, OutboxEffects } from '../outbox';
import type { CheckedEntity } from './check-entity';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { type News, readNews } from './read-news';
import { RESTORE_ORDER, restoreCloudRecords } from './restore-records';
import { syncSnapshotPageSchema } from './sync-answers';
import { SyncError } from './sync-error';
import { READ_BY, type Unread, unreadIn, withIdsOf, withUnread } from './unread';

const MAX_PAGES = 500;
/** Years at once would hold up the screen for seconds while they are put together and saved. */
const ENTITIES_A_CHANGE = 500;
/** Before a page is asked for once more. */
const PAUSES_MS = [1000, 2000, 4000];

/**
 * Brings everything that the account has and this phone hasn't. Nothing changes before all of it is here and checked.
 * Pulls go on from the account's present state only at the end: whatever ends a restore halfway, they bring the rest.
 */
export async function restoreRecords(connection: Connection, outbox: Outbox, commit: Commit): Promise<void> {
  const { ownerId } = connection;
  const { waiting, unread, watermark } = await readSnapshot(connection, commit);
  await takeIds(unread, ownerId, commit);
  const pending = await outbox.pending(ownerId);
  while (waiting.length > 0) {
    // What is merged needn't stay in memory beside the state.
    const some = waiting.splice(0, ENTITIES_A_CHANGE);
    const effects: OutboxEffects = {};
    await commit(
      (before) => {
        const { state, ...acknowledged } = restoreCloudRecords(ownerState(before, ownerId), some, pending);
        Object.assign(effects, acknowledged);
        return state;
      },
      false,
      effects,
    );
  }
  await commit((before) => {
    const state = ownerState(before, ownerId);
    return { ...withUnread(state, unreadIn(state), unread), ...READ_BY, syncCursor: watermark };
  }, false);
}

/** Takes the ids of a profile and settings that can't be read: under its own, this phone could never send any. */
async function takeIds(unread: readonly Unread[], ownerId: string, commit: Commit): Promise<void> {
  const effects: OutboxEffects = {};
  const take = (before: AppState): AppState => {
    const state = withIdsOf(ownerState(before, ownerId), unread);
    const ids = [state.id, state.preferencesId];
    effects.acknowledgeEntityIds = [before.id, before.preferencesId].filter((id) => !ids.includes(id));
    return state;
  };
  await commit(take, false, effects);
}

type Snapshot = Pick<News, 'unread'> & { readonly waiting: CheckedEntity[]; readonly watermark: string };

/** All that the phone lacks, in `RESTORE_ORDER`. */
async function readSnapshot({ request }: Connection, commit: Commit): Promise<Snapshot> {
  const entities = new Map<EntityType, CheckedEntity[]>(RESTORE_ORDER.map((type) => [type, []]));
  const unread: Unread[] = [];
  let watermark: string | undefined;
  let afterId: string | null = null;
  for (let count = 0; count < MAX_PAGES; count++) {
    const query = [
      'limit=200&types=all',
      ...(watermark === undefined ? [] : [`watermark=${encodeURIComponent(watermark)}`]),
      ...(afterId === null ? [] : [`afterId=${afterId}`]),
    ];
    // Who has no network at all hears so at once.
    const page = await readPage(request, query.join('&'), count === 0 ? [] : PAUSES_MS);
    if (watermark !== undefined && page.watermark !== watermark) throw new SyncError('WATERMARK_CHANGED');
    watermark = page.watermark;
    const news = await readNews(page.events, await currentState(commit));
    for (const checked of news.entities) entities.get(checked.entity.entityType)?.push(checked);
    unread.push(...news.unread);
    if (!page.hasMore) return { waiting: [...entities.values()].flat(), unread, watermark };
    afterId = page.nextEntityId;
    if (afterId === null) throw new SyncError('INVALID_PAGES');
  }
  throw new SyncError('SNAPSHOT_TOO_LONG');
}

/** Years take many requests, and one that a bad line swallows must not cost all the others. */
async function readPage(
  request: Connection['request'],
  query: string,
  [pauseMs, ...others]: readonly number[],
): Promise<z.infer<typeof syncSnapshotPageSchema>> {
  try {
    return answerAs(syncSnapshotPageSchema, await request(`/v1/sync/snapshot?${query}`));
  } catch (error) {
    const mayPass = error instanceof ApiClientError && (error.status === 0 || error.status >= 500);
    if (pauseMs === undefined || !mayPass) throw error;
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    return readPage(request, query, others);
  }
}
