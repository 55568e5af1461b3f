import type { AppState } from '../../../state/app-state';
import type { CloudEntity, SyncConflict } from '../../../state/records/cloud';
import { DELETED, FORCE_LOCAL, NO_RECORDS, withCloudRecords } from '../cloud-records';
import { refusedBefore } from '../derive-operations';
import type { OutboxEffects } from '../outbox';
import { withoutAccountCopy } from './account-copy';
import { type CheckedEntity, checkEntity } from './check-entity';
import { type Commit, ownerState } from './commit';
import { mergeEntities } from './merge-entities';
import { SyncError } from './sync-error';
import { lookedThroughByNobody } from './unread';

/** The state with these versions of the account beside its own, each in the place of an earlier one. */
export function withConflicts(state: AppState, entities: readonly CloudEntity[]): AppState {
  if (entities.length === 0) return state;
  const others = withoutConflicts(state, new Set(entities.map(({ entityId }) => entityId)));
  return { ...others, syncConflicts: [...(others.syncConflicts ?? []), ...entities] };
}

export function withoutConflicts(state: AppState, entityIds: ReadonlySet<string>): AppState {
  const { syncConflicts = [] } = state;
  const left = syncConflicts.filter(({ entityId }) => !entityIds.has(entityId));
  return left.length === syncConflicts.length ? state : { ...state, syncConflicts: left };
}

/** The user's decisions about conflicts. The first argument gives the account that is signed in. */
export const conflictDecisions = (verifiedOwner: () => Promise<string | undefined>) => ({
  /** Takes the account's version. */
  async acceptCloudConflict(conflict: SyncConflict, commit: Commit): Promise<void> {
    const ownerId = await requiredOwner(verifiedOwner);
    const { entityId, entityType, deleted } = conflict;
    const checked = readable(conflict);
    const effects: OutboxEffects = { acknowledgeEntityIds: [entityId] };
    const accept = (before: AppState): AppState => {
      const state = withOpenConflict(ownerState(before, ownerId), conflict);
      const settled = [entityId];
      if (entityType === 'workout' && deleted) {
        settled.push(...state.sets.flatMap((set) => (set.sessionId === entityId ? [set.id] : [])));
        effects.acknowledgeEntityIds = settled;
        effects.acknowledgeParentIds = [entityId];
      }
      const known = refusedBefore(state).has(entityId) ? withoutAccountCopy(state, entityType) : state;
      const merged = withoutConflicts(mergeEntities(known, [checked], false), new Set(settled));
      const isBack =
        entityType === 'workout' && !deleted && !state.sessions.some(({ id }) => id === entityId);
      // Sets that came while their workout was missing had no place: the next sync looks for them.
      return isBack ? lookedThroughByNobody(merged) : merged;
    };
    await commit(accept, false, effects);
  },

  /** Sends this phone's version, on top of the account's. */
  async keepLocalConflict(conflict: SyncConflict, commit: Commit): Promise<void> {
    if (conflict.deleted) throw new SyncError('DELETED_REMOTELY');
    const ownerId = await requiredOwner(verifiedOwner);
    const { entityId, entityType, revision } = conflict;
    const checked = readable(conflict);
    const known = { entityId, entityType, revision, acknowledgedRevision: revision, hash: FORCE_LOCAL };
    const record = { ...known, ...(checked.newer && { newer: checked.newer }) };
    const keep = (before: AppState): AppState => {
      const state = withOpenConflict(ownerState(before, ownerId), conflict);
      const joined = withOwnVersion(state, checked);
      return {
        ...withoutConflicts(joined, new Set([entityId])),
        cloudRecords: withCloudRecords(joined.cloudRecords ?? NO_RECORDS, [record]),
      };
    };
    await commit(keep, true, { acknowledgeEntityIds: [entityId] });
  },
});

/** The state after either decision; undefined where this version of the app can't read the account's. */
export function outcomesOf(
  state: AppState,
  conflict: SyncConflict,
): { readonly here: AppState; readonly there: AppState } | undefined {
  const checked = checkEntity(conflict);
  return checked && { here: withOwnVersion(state, checked), there: mergeEntities(state, [checked], false) };
}

/** Of settings, only what both phones have changed is the user's to decide. */
const withOwnVersion = (state: AppState, checked: CheckedEntity): AppState =>
  ['profile', 'preferences'].includes(checked.entity.entityType)
    ? mergeEntities(state, [checked], false, { prefers: 'phone' })
    : state;

/** Only an earlier version of the app, which was put back, meets one that it can't read. */
function readable(conflict: SyncConflict): CheckedEntity {
  const checked = checkEntity(conflict);
  if (!checked) throw new SyncError('CONFLICT_CHANGED');
  return checked;
}

async function requiredOwner(verifiedOwner: () => Promise<string | undefined>): Promise<string> {
  const ownerId = await verifiedOwner();
  if (!ownerId) throw new SyncError('SIGN_IN_TO_RESOLVE');
  return ownerId;
}

/** The state, as long as the conflict that the user saw is still the one to settle. */
function withOpenConflict(state: AppState, { entityId, revision }: SyncConflict): AppState {
  const isOpen = state.syncConflicts?.some(
    (conflict) => conflict.entityId === entityId && conflict.revision === revision,
  );
  if (!isOpen) throw new SyncError('CONFLICT_CHANGED');
  return state;
}

/**
 * The state without what it and the account had agreed on. What newer versions have added to its records stays, and goes
 * along when they are sent anew.
 */
export function withoutAgreement({ accountCopy: _copy, ...state }: AppState): AppState {
  const { cloudRecords = NO_RECORDS } = state;
  return {
    ...lookedThroughByNobody(state),
    syncCursor: '',
    cloudRecords: cloudRecords.flatMap(({ entityId, entityType, hash, newer }) =>
      newer && hash !== DELETED ? [{ entityId, entityType, revision: 0, hash: FORCE_LOCAL, newer }] : [],
    ),
    syncConflicts: [],
    syncWarnings: [],
  };
}

/** Unbinds the phone's data from its account. The data itself stays; what the account told of friends goes. */
export async function detachCloudAccount(commit: Commit): Promise<void> {
  const effects: OutboxEffects = {};
  const detach = ({
    friendAvailabilityCache: _friends,
    careHelpersLinked: _helpers,
    careStatusSentKey: _sent,
    togetherSessionId: _together,
    togetherEndsAt: _ends,
    lastCloudSyncAtUtc: _synced,
    lastCloudSyncError: _failed,
    ...state
  }: AppState): AppState => {
    if (state.cloudOwnerId) effects.clearOutboxOwnerId = state.cloudOwnerId;
    return { ...withoutAgreement(state), cloudOwnerId: null };
  };
  await commit(detach, false, effects);
}
