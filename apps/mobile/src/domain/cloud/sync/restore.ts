import type { EntityType } from '@velmo/contracts';
import type { Outbox, OutboxEffects } from '../outbox';
import type { CheckedEntity } from './check-entity';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { checkedNews } from './pull';
import { RESTORE_ORDER, restoreCloudRecords } from './restore-records';
import { syncSnapshotPageSchema } from './sync-answers';
import { SyncError } from './sync-error';

const MAX_PAGES = 500;
/** Years at once would hold up the screen for seconds while they are put together and saved. */
const ENTITIES_A_CHANGE = 500;

/**
 * Brings everything that the account has and this phone hasn't. Nothing changes before all of it is here and checked.
 * Pulls go on from the account's present state only at the end: whatever ends a restore halfway, they bring the rest.
 */
export async function restoreRecords(connection: Connection, outbox: Outbox, commit: Commit): Promise<void> {
  const { ownerId } = connection;
  const { waiting, watermark } = await readSnapshot(connection, commit);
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
  await commit((before) => ({ ...ownerState(before, ownerId), syncCursor: watermark }), false);
}

/** All that the phone lacks, in `RESTORE_ORDER`. */
async function readSnapshot(
  { request }: Connection,
  commit: Commit,
): Promise<{ readonly waiting: CheckedEntity[]; readonly watermark: string }> {
  const entities = new Map<EntityType, CheckedEntity[]>(RESTORE_ORDER.map((type) => [type, []]));
  let watermark: string | undefined;
  let afterId: string | null = null;
  for (let count = 0; count < MAX_PAGES; count++) {
    const query = [
      'limit=200',
      ...(watermark === undefined ? [] : [`watermark=${encodeURIComponent(watermark)}`]),
      ...(afterId === null ? [] : [`afterId=${afterId}`]),
    ];
    const page = syncSnapshotPageSchema.parse(await request(`/v1/sync/snapshot?${query.join('&')}`));
    if (watermark !== undefined && page.watermark !== watermark) throw new SyncError('WATERMARK_CHANGED');
    watermark = page.watermark;
    for (const checked of await checkedNews(page.events, await currentState(commit))) {
      entities.get(checked.entity.entityType)?.push(checked);
    }
    if (!page.hasMore) return { waiting: [...entities.values()].flat(), watermark };
    afterId = page.nextEntityId;
    if (afterId === null) throw new SyncError('INVALID_PAGES');
  }
  throw new SyncError('SNAPSHOT_TOO_LONG');
}
