import type { CloudRecord, SyncConflict } from './records/cloud';
import { stateKeys } from './state-key';

/** Whose data it is, and how far it is synchronised. */
export type IdentityState = {
  readonly schemaVersion: number;
  /** The local user. */
  readonly id: string;
  /** This installation. */
  readonly deviceId: string;
  /** The cloud's record of the training settings. */
  readonly preferencesId: string;
  /** The account that the data belongs to. */
  readonly cloudOwnerId: string | null;
  /** Where the next pull goes on. */
  readonly syncCursor: string;
  /** The version of the app that last looked through the whole account. */
  readonly accountReadBy?: string;
  /** One for each entity that was ever queued. */
  readonly cloudRecords?: readonly CloudRecord[];
  readonly syncConflicts?: readonly SyncConflict[];
  /** JSON of the account's profile and settings as this phone knew them last. */
  readonly accountCopy?: { readonly profile?: string; readonly preferences?: string };
  readonly syncWarnings?: readonly string[];
  readonly lastCloudSyncAtUtc?: string;
  /** Of the last automatic sync, when it failed. */
  readonly lastCloudSyncError?: string;
  /** Absent is on. */
  readonly autoSync?: boolean;
};

export const identityKeys = stateKeys<IdentityState>({
  schemaVersion: { kind: 'number' },
  id: { kind: 'text', entities: ['profile'] },
  deviceId: { kind: 'text' },
  preferencesId: { kind: 'text', entities: ['preferences'] },
  cloudOwnerId: { kind: 'text or null' },
  syncCursor: { kind: 'text' },
  accountReadBy: { kind: 'text?' },
  cloudRecords: { kind: 'records?', stored: 'rows', atFirst: 0 },
  syncConflicts: { kind: 'records?', stored: 'record' },
  accountCopy: { kind: 'record?', stored: 'record' },
  syncWarnings: { kind: 'texts?' },
  lastCloudSyncAtUtc: { kind: 'text?' },
  lastCloudSyncError: { kind: 'text?' },
  autoSync: { kind: 'switch?' },
});
