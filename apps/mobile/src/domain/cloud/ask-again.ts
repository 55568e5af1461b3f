import type { AppState } from '../../state/app-state';
import type { CloudRecord } from '../../state/records/cloud';
import { cloudRecordOf, DELETED, FORCE_LOCAL, NO_RECORDS, withCloudRecords } from './cloud-records';
import { digest } from './digest';
import { profileEntity } from './entities';
import { PROFILE_KEYS } from './snapshots';

/** A row of a list, by the list and its id, or a whole key of the state. */
type Lost = { readonly kind?: string; readonly key: string };

/**
 * The state, so that the next sync brings back what this phone had and can't read any more. Until then nothing tells the
 * account that it was deleted.
 */
export function askingAgainFor(state: AppState, lost: readonly Lost[]): AppState {
  const { cloudOwnerId, cloudRecords = NO_RECORDS } = state;
  if (lost.length === 0 || !cloudOwnerId) return state;
  const isInProfile = lost.some(({ kind, key }) => !kind && PROFILE_KEYS.some((each) => each === key));
  const records = [
    ...lost.flatMap(({ kind, key }) => (kind ? (cloudRecordOf(cloudRecords, key) ?? []) : [])),
  ].filter((record) => isSent(record) && record.hash !== DELETED);
  const profile = isInProfile ? cloudRecordOf(cloudRecords, state.id) : undefined;
  const asked = [
    ...records.map((record) => ({ ...record, ...NEVER_SEEN, hash: DELETED })),
    ...(profile?.acknowledgedRevision
      ? [{ ...profile, ...NEVER_SEEN, hash: profileHash(state, profile) }]
      : []),
  ];
  if (asked.length === 0) return state;
  return { ...state, cloudRecords: withCloudRecords(cloudRecords, asked), syncCursor: '' };
}

const NEVER_SEEN = { revision: 0, acknowledgedRevision: 0 };

const isSent = ({ revision, acknowledgedRevision = 0 }: CloudRecord): boolean =>
  acknowledgedRevision > 0 && revision === acknowledgedRevision;

/**
 * What is left of the profile isn't worth sending. Where some of it was yet to be sent, it follows as a new one: the
 * account then has another, and the user decides with both at hand.
 */
const profileHash = (state: AppState, record: CloudRecord): string =>
  isSent(record) ? digest(profileEntity(state).payload) : FORCE_LOCAL;
