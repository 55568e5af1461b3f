import type { AppState } from '../../../state/app-state';
import type { CloudRecord } from '../../../state/records/cloud';
import { cloudRecordOf, DELETED, NO_RECORDS, withCloudRecords } from '../cloud-records';
import { digest } from '../digest';
import { parseCloudEntity } from '../entities';
import { type CheckedEntity, checkEntity } from './check-entity';
import { openState } from './open-state';
import { isSameEntity, localEntity } from './same-entity';

/** Puts one entity of the account into the state, whatever the state has of it. */
export const mergeCloudEntity = (state: AppState, value: unknown): AppState =>
  mergeEntities(state, [checkEntity(parseCloudEntity(value))], false);

/**
 * Puts entities into the state, in their order. `wasSent` tells that the account knows what this phone had of them,
 * so that items which are missing in them were deleted elsewhere.
 */
export function mergeEntities(
  state: AppState,
  entities: readonly CheckedEntity[],
  wasSent: boolean,
): AppState {
  const open = openState(state, wasSent);
  const merged = new Map<string, CheckedEntity | null>();
  for (const checked of entities) {
    merged.set(checked.entity.entityId, checked.mergeInto(open) ? checked : null);
  }
  if (merged.size === 0) return state;
  const next = open.closed();
  const known = next.cloudRecords ?? NO_RECORDS;
  const records = [...merged].flatMap(([entityId, checked]) =>
    checked ? recordOf(checked, next) : forgotten(cloudRecordOf(known, entityId)),
  );
  return { ...next, cloudRecords: withCloudRecords(known, records) };
}

/** What was left out counts as never seen, so that it is taken when it comes again. */
const forgotten = (record: CloudRecord | undefined): CloudRecord[] =>
  record ? [{ ...record, revision: 0, acknowledgedRevision: 0, hash: DELETED }] : [];

/** Tells that nothing of the entity waits to be sent. */
function recordOf({ entity, hash }: CheckedEntity, state: AppState): CloudRecord {
  const { entityId, entityType, revision } = entity;
  const record = { entityId, entityType, revision, acknowledgedRevision: revision, hash };
  if (entityType !== 'profile' && entityType !== 'preferences') return record;
  // What this phone makes of it differs by what it keeps for itself, and that isn't worth sending.
  const local = localEntity(state, entity);
  return local && isSameEntity(local, entity) ? { ...record, hash: digest(local.payload) } : record;
}
