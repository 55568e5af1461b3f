import { withNewer } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CloudRecord } from '../../../state/records/cloud';
import { uuid } from '../../../state/uuid';
import { allergiesOf } from '../../nutrition/allergies';
import { withSafeMeals } from '../../nutrition/planning/unsafe-meals';
import { cloudRecordOf, DELETED, FORCE_LOCAL, NO_RECORDS, withCloudRecords } from '../cloud-records';
import { digest } from '../digest';
import { withAccountCopy } from './account-copy';
import type { CheckedEntity } from './check-entity';
import type { Joining } from './join-versions';
import { openState } from './open-state';
import { isSameEntity, localEntity } from './same-entity';

const ACCOUNT_FIRST: Joining = { prefers: 'account' };

/** The state with a record that was changed both here and elsewhere; undefined when both changed the same of it. */
export function joinedWith(state: AppState, checked: CheckedEntity): AppState | undefined {
  const { deleted, entityType } = checked.entity;
  if (deleted || (entityType !== 'profile' && entityType !== 'preferences')) return;
  let clashes = 0;
  const joined = mergeEntities(state, [checked], false, { prefers: 'account', onClash: () => clashes++ });
  return clashes === 0 ? joined : undefined;
}

/**
 * Puts entities into the state, in their order. `wasSent` tells that the account knows what this phone had of them,
 * so that items which are missing in them were deleted elsewhere.
 */
export function mergeEntities(
  state: AppState,
  entities: readonly CheckedEntity[],
  wasSent: boolean,
  joining = ACCOUNT_FIRST,
): AppState {
  const open = openState(state, wasSent, joining);
  const merged = new Map<string, CheckedEntity | null>();
  for (const checked of entities) {
    merged.set(checked.entity.entityId, checked.mergeInto(open) ? checked : null);
  }
  if (merged.size === 0) return state;
  const next = entities.reduce(
    (all, { entity }) => withAccountCopy(all, entity.entityType, entity.payload),
    open.closed(),
  );
  const known = next.cloudRecords ?? NO_RECORDS;
  const records = [...merged].flatMap(([entityId, checked]) =>
    checked ? recordOf(checked, next) : forgotten(cloudRecordOf(known, entityId)),
  );
  const whole = { ...next, cloudRecords: withCloudRecords(known, records) };
  // Each phone plans its own meals, which must not hold what another phone has just told of.
  const harmful = new Set(harmfulTo(state));
  return harmfulTo(whole).every((what) => harmful.has(what))
    ? whole
    : withSafeMeals(whole, new Date().toISOString(), uuid);
}

const harmfulTo = (state: AppState): readonly string[] => [
  ...allergiesOf(state),
  ...(state.nutritionPrefs?.intolerances ?? []),
];

/** What was left out counts as never seen, so that it is taken when it comes again. */
const forgotten = (record: CloudRecord | undefined): CloudRecord[] =>
  record ? [{ ...record, revision: 0, acknowledgedRevision: 0, hash: DELETED }] : [];

/** Tells that nothing of the entity waits to be sent. */
function recordOf(checked: CheckedEntity, state: AppState): CloudRecord {
  const { entity, hash, newer } = checked;
  const { entityId, entityType, revision } = entity;
  const known = { entityId, entityType, revision, acknowledgedRevision: revision };
  const record = { ...known, hash, ...(newer && { newer }) };
  if (entityType !== 'profile' && entityType !== 'preferences') return record;
  // What this phone makes of it differs by what it keeps for itself, and that isn't worth sending.
  const local = localEntity(state, entity);
  if (local && isSameEntity(local, checked))
    return { ...record, hash: digest(withNewer(local.payload, newer)) };
  // What was put together from both is unsent, also for a pull that comes before it is queued.
  return { ...record, hash: FORCE_LOCAL };
}
