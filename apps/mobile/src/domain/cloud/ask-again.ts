import type { SyncOperation } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import type { CloudRecord } from '../../state/records/cloud';
import { cloudRecordOf, DELETED, FORCE_LOCAL, NO_RECORDS, withCloudRecords } from './cloud-records';
import { digest } from './digest';
import { profileEntity } from './entities';
import type { PendingOperation } from './outbox';
import { listsOf, PROFILE_KEYS } from './snapshots';
import { accountCopyOf, withAccountCopy } from './sync/account-copy';
import { isReadByOther } from './sync/unread';

/** An item of the list that `kind` names, by its id, or else a whole key of the state. */
type Lost = { readonly kind?: string; readonly key: string };

/**
 * What only the account has of the profile since the app was updated: the version before kept it for newer ones. Until
 * it is here, a change would seem to delete it.
 */
export function keptForUpdate(state: AppState, saved: AppState): readonly Lost[] {
  if (!isReadByOther(state)) return [];
  const newer = cloudRecordOf(state.cloudRecords ?? NO_RECORDS, state.id)?.newer;
  const kept = newer?.parts?.sourceSnapshot?.members ?? {};
  return PROFILE_KEYS.filter((key) => saved[key] === undefined && Object.hasOwn(kept, key)).map((key) => ({
    key,
  }));
}

/**
 * The state with what the account knows of it and this phone can't read any more: the profile's part at once, from what
 * was sent last or waits to be sent, and the rest with the next sync. Nothing tells the account that it was deleted.
 */
export function withLostParts(
  state: AppState,
  lost: readonly Lost[],
  queued: readonly SyncOperation[],
): AppState {
  if (lost.length === 0 || !state.cloudOwnerId) return state;
  const keys = PROFILE_KEYS.filter((key) => lost.some((each) => !each.kind && each.key === key));
  const waiting = queued.findLast(({ entityId }) => entityId === state.id)?.payload;
  const sent = accountCopyOf(withAccountCopy(state, 'profile', waiting), 'profile')?.snapshot;
  const found = keys.flatMap((key) => (sent?.[key] === undefined ? [] : [[key, sent[key]]]));
  return askingAgain({ ...state, ...Object.fromEntries(found) }, lost, keys.length > 0 && !sent);
}

function askingAgain(state: AppState, lost: readonly Lost[], isProfileLost: boolean): AppState {
  const { cloudRecords = NO_RECORDS } = state;
  const known = (entityId: string) => cloudRecordOf(cloudRecords, entityId) ?? [];
  const items = lost.flatMap(({ kind, key }) => (kind ? known(key) : []));
  const profile = isProfileLost ? [known(state.id)].flat() : [];
  const records = [
    ...items
      .filter((item) => isSent(item) && item.hash !== DELETED)
      .map((record) => neverSeen(record, DELETED)),
    // What is left of the profile isn't worth sending.
    ...profile.map((record) => neverSeen(record, digest(profileEntity(state).payload))),
  ];
  // Without its bookkeeping the account may have anything of a record.
  const isForgotten = lost.some(({ kind }) => kind === 'cloudRecords');
  if (records.length === 0 && !isForgotten) return state;
  return { ...state, cloudRecords: withCloudRecords(cloudRecords, records), syncCursor: '' };
}

const isSent = ({ revision, acknowledgedRevision = 0 }: CloudRecord): boolean =>
  acknowledgedRevision > 0 && revision === acknowledgedRevision;

const neverSeen = (record: CloudRecord, hash: string): CloudRecord => ({
  ...record,
  revision: 0,
  acknowledgedRevision: 0,
  hash,
});

/**
 * The state that sends its changes anew where they are no longer queued, since a damaged file lost them: later ones would
 * follow on a revision that will never be. An item that was lost too isn't taken for a deleted one.
 */
export function withLostChanges(state: AppState, pending: readonly PendingOperation[]): AppState {
  const { cloudRecords = NO_RECORDS, id, preferencesId } = state;
  const queued = new Set(pending.map(({ entityId }) => entityId));
  const lost = cloudRecords.filter((record) => isQueued(record) && !queued.has(record.entityId));
  if (lost.length === 0) return state;
  const present = new Set([
    id,
    preferencesId,
    ...listsOf(state).flatMap((list) => list.map((item) => item.id)),
  ]);
  const records = lost.flatMap((record): CloudRecord[] => {
    const { entityId, hash, acknowledgedRevision: revision = 0 } = record;
    const isDeletion = hash === DELETED && revision > 0;
    return isDeletion || present.has(entityId) ? [{ ...record, revision, hash: FORCE_LOCAL }] : [];
  });
  return { ...state, cloudRecords: withCloudRecords(cloudRecords, records) };
}

/** Whether changes of it should wait in the outbox. */
export const isQueued = ({ revision, acknowledgedRevision = 0 }: CloudRecord): boolean =>
  revision > acknowledgedRevision;
