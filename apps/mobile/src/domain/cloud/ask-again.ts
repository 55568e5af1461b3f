import type { AppState } from '../../state/app-state';
import type { CloudRecord } from '../../state/records/cloud';
import { cloudRecordOf, DELETED, FORCE_LOCAL, NO_RECORDS, withCloudRecords } from './cloud-records';
import { digest } from './digest';
import { profileEntity } from './entities';
import { PROFILE_KEYS } from './snapshots';
import { withoutAccountCopy } from './sync/account-copy';

/** An item of the list that `kind` names, by its id, or else a whole key of the state. */
type Lost = { readonly kind?: string; readonly key: string };

/**
 * The state, so that the next sync brings back what this phone had and can't read any more. Until then nothing tells
 * the account that it was deleted.
 */
export function askingAgainFor(lost: readonly Lost[], state: AppState): AppState {
  const { cloudOwnerId, cloudRecords = NO_RECORDS } = state;
  if (lost.length === 0 || !cloudOwnerId) return state;
  const known = (entityId: string) => cloudRecordOf(cloudRecords, entityId) ?? [];
  const items = lost.flatMap(({ kind, key }) => (kind ? known(key) : []));
  const isInProfile = lost.some(({ kind, key }) => !kind && PROFILE_KEYS.some((each) => each === key));
  const records = [
    ...items.filter(isSent).map((record) => neverSeen(record, DELETED)),
    ...(isInProfile ? [known(state.id)].flat() : []).map((record) =>
      // What is left of the profile isn't worth sending. Where some of it still waits, it follows as a new one: the
      // account has another by then, and both are put together.
      neverSeen(record, isSent(record) ? digest(profileEntity(state).payload) : FORCE_LOCAL),
    ),
  ];
  if (records.length === 0) return state;
  // What is missing now would seem deleted beside what the account had.
  const rest = isInProfile ? withoutAccountCopy(state, 'profile') : state;
  return { ...rest, cloudRecords: withCloudRecords(cloudRecords, records), syncCursor: '' };
}

const isSent = ({ revision, acknowledgedRevision = 0 }: CloudRecord): boolean =>
  acknowledgedRevision > 0 && revision === acknowledgedRevision;

const neverSeen = (record: CloudRecord, hash: string): CloudRecord => ({
  ...record,
  revision: 0,
  acknowledgedRevision: 0,
  hash,
});
