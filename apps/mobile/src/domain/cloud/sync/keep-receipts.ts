import { withNewer } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CloudEntity, CloudRecord } from '../../../state/records/cloud';
import { cloudRecordOf, DELETED, FORCE_LOCAL, NO_RECORDS, withCloudRecords } from '../cloud-records';
import { digest } from '../digest';
import type { OutboxEffects } from '../outbox';
import { withAccountCopy } from './account-copy';
import { type CheckedEntity, checkOrNote } from './check-entity';
import { type Commit, ownerState } from './commit';
import { withConflicts } from './conflicts';
import { joinedWith } from './merge-entities';
import type { Receipts } from './receipts';
import { isSameEntity, localEntity } from './same-entity';
import { withUnread } from './unread';

const REJECTED = 'CLOUD_SYNC_REJECTED:';

export type Kept = {
  /** How many records the user has to decide on. */
  readonly undecided: number;
  /** How many became one with what another phone had changed of them, and are to be sent again. */
  readonly joined: number;
};

/** Keeps what the server said of a batch. */
export async function keepReceipts(receipts: Receipts, ownerId: string, commit: Commit): Promise<Kept> {
  let kept: Kept = { undecided: 0, joined: 0 };
  const unread: CloudEntity[] = [];
  const checked = receipts.conflicts.flatMap((entity) => checkOrNote(entity, unread));
  const readIds = checked.map(({ entity }) => entity.entityId);
  const effects: OutboxEffects = {
    acknowledgeOperationIds: receipts.accepted.map(({ operation }) => operation.operationId),
  };
  const keep = (current: AppState): AppState => {
    const state = ownerState(current, ownerId);
    const before = state.cloudRecords ?? NO_RECORDS;
    const known = withCloudRecords(before, acceptedRecords(before, receipts));
    const settled = checked.flatMap((each) => settledRecord(state, each) ?? []);
    const replaced = replacedRecords(known, receipts);
    const settledIds = new Set(settled.map(({ entityId }) => entityId));

    const open = checked.filter(({ entity }) => !settledIds.has(entity.entityId));
    const next = { ...state, cloudRecords: withCloudRecords(known, [...settled, ...replaced]) };
    const { joined, conflicts, ...both } = joinConflicts(
      withAccountCopies(next, before, receipts, settledIds),
      open,
    );
    effects.acknowledgeEntityIds = [...settled, ...replaced, ...joined].map(({ entityId }) => entityId);
    kept = { undecided: conflicts.length, joined: joined.length };
    const told = withUnread(withWarnings(both.state, receipts), readIds, unread);
    return withConflicts(told, conflicts);
  };
  await commit(keep, false, effects);
  return kept;
}

/** Only what both phones have changed in the same place is left to the user. */
function joinConflicts(state: AppState, entities: readonly CheckedEntity[]) {
  const joined: CloudEntity[] = [];
  const conflicts: CloudEntity[] = [];
  let next = state;
  for (const checked of entities) {
    const both = joinedWith(next, checked);
    (both ? joined : conflicts).push(checked.entity);
    next = both ?? next;
  }
  return { state: next, joined, conflicts };
}

/**
 * The account has what it took, and what is the same there. What was sent before the phone lost some of it says nothing
 * of what was deleted: its record has begun anew since.
 */
function withAccountCopies(
  state: AppState,
  before: readonly CloudRecord[],
  { accepted, conflicts }: Receipts,
  settledIds: ReadonlySet<string>,
): AppState {
  const isFollowed = ({ operation, revision }: Receipts['accepted'][number]) =>
    (cloudRecordOf(before, operation.entityId)?.revision ?? 0) >= revision;
  const taken = accepted.filter(isFollowed).map(({ operation }) => operation);
  const same = conflicts.filter(({ entityId }) => settledIds.has(entityId));
  return [...taken, ...same].reduce(
    (next, { entityType, payload }) => withAccountCopy(next, entityType, payload),
    state,
  );
}

function acceptedRecords(known: readonly CloudRecord[], { accepted }: Receipts): readonly CloudRecord[] {
  const records = new Map<string, CloudRecord>();
  for (const { operation, revision } of accepted) {
    const { entityId, entityType, payload } = operation;
    const record = records.get(entityId) ?? cloudRecordOf(known, entityId);
    records.set(entityId, {
      ...record,
      entityId,
      entityType,
      // More changes of it may wait.
      revision: Math.max(record?.revision ?? 0, revision),
      acknowledgedRevision: revision,
      hash: record?.hash ?? (payload ? digest(payload) : DELETED),
    });
  }
  return [...records.values()];
}

/** Where two phones have made the same change, there is nothing to decide. */
function settledRecord(state: AppState, checked: CheckedEntity): CloudRecord | undefined {
  const { entity, newer } = checked;
  const local = localEntity(state, entity);
  if (!isSameEntity(local, checked)) return undefined;
  const { entityId, entityType, revision } = entity;
  const hash = local ? digest(withNewer(local.payload, newer)) : DELETED;
  const record = { entityId, entityType, revision, acknowledgedRevision: revision, hash };
  return newer ? { ...record, newer } : record;
}

/**
 * A record that was changed again after the version that the server refuses is sent anew as it is now. Its later
 * changes would follow on a revision that will never be.
 */
function replacedRecords(known: readonly CloudRecord[], { rejected }: Receipts): readonly CloudRecord[] {
  const records = new Map<string, CloudRecord>();
  for (const { operation } of rejected) {
    const { entityId, baseRevision } = operation;
    const record = cloudRecordOf(known, entityId);
    if (!record || record.revision <= (baseRevision ?? 0) + 1) continue;
    const revision = record.acknowledgedRevision ?? 0;
    records.set(entityId, { ...record, revision, hash: FORCE_LOCAL });
  }
  return [...records.values()];
}

/** One warning a record, for as long as the server refuses it. */
function withWarnings(state: AppState, { accepted, rejected }: Receipts): AppState {
  const { syncWarnings = [] } = state;
  const judged = new Set([...accepted, ...rejected].map(({ operation }) => operation.entityId));
  const isOutdated = (warning: string) =>
    warning.startsWith(REJECTED) && judged.has(warning.slice(REJECTED.length).split(':')[0] ?? '');
  const others = syncWarnings.filter((warning) => !isOutdated(warning));
  if (others.length === syncWarnings.length && rejected.length === 0) return state;
  const codes = new Map(rejected.map(({ operation, code }) => [operation.entityId, code]));
  return {
    ...state,
    syncWarnings: [...others, ...[...codes].map(([entityId, code]) => `${REJECTED}${entityId}:${code}`)],
  };
}
