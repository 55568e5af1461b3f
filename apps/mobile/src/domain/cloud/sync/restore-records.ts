import type { EntityType } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { activeWorkout } from '../../basics/log/active-workout';
import { normalizeEquipment } from '../../person/places/equipment-status';
import { cloudRecordOf, NO_RECORDS } from '../cloud-records';
import type { PendingOperation } from '../outbox';
import type { CheckedEntity } from './check-entity';
import { withConflicts } from './conflicts';
import { isDeletedWorkout, withoutDeletedWorkouts } from './deleted-workouts';
import { joinedWith, mergeEntities } from './merge-entities';
import { isNews } from './merge-pulled';
import { isSameEntity, localEntity } from './same-entity';
import { unsentIn } from './unsent';

/** Sets need their workouts. */
export const RESTORE_ORDER: readonly EntityType[] = [
  'profile',
  'preferences',
  'workout',
  'set',
  'food_log',
  'gym_equipment',
  'supplement_log',
];

export type Restored = {
  readonly state: AppState;
  /** Operations that say nothing which the account doesn't have. */
  readonly acknowledgeOperationIds: readonly string[];
  /**
   * The profile and settings that this phone gave up for the account's, or put together with them. Nothing of them may
   * ever be sent as it was, not even what was queued a moment ago: an account has one of each.
   */
  readonly acknowledgeEntityIds: readonly string[];
};

/**
 * Puts everything that the account has into the state. What has also changed here, and isn't sent yet, stays as it is:
 * the account's version waits beside it for the user's decision. The entities come in `RESTORE_ORDER`.
 */
export function restoreCloudRecords(
  state: AppState,
  entities: readonly CheckedEntity[],
  pending: readonly PendingOperation[],
): Restored {
  const unsent = unsentIn(state, pending);
  const merged: CheckedEntity[] = [];
  const conflicts: CloudEntity[] = [];
  const settled = new Set<string>();
  const replaced: string[] = [];
  for (const checked of entities) {
    const { entityId, entityType } = checked.entity;
    if (!isNews(state, checked.entity)) continue;
    const clashes = unsent.has(entityId) || unsent.isUnsendable(entityId);
    const isSettled = !clashes || isUnchanged(state, checked);
    if (!isSettled && !joinedWith(state, checked)) {
      conflicts.push(checked.entity);
      continue;
    }
    merged.push(checked);
    if (!isSettled) replaced.push(entityId);
    else if (clashes) settled.add(entityId);
    if (entityType === 'profile' && state.id !== entityId) replaced.push(state.id);
    if (entityType === 'preferences' && state.preferencesId !== entityId) replaced.push(state.preferencesId);
  }
  const others = merged.filter(({ entity }) => !isDeletedWorkout(entity));
  const restored = withoutDeletedWorkouts(
    withConflicts(mergeEntities(state, others, false), conflicts),
    merged.filter(({ entity }) => isDeletedWorkout(entity)),
    unsent.has,
  );
  const now = new Date().toISOString();
  const { equipment, timezone } = restored;
  const session = activeWorkout(restored)?.id ?? null;
  return {
    state: { ...restored, equipment: normalizeEquipment(equipment, session, now, timezone) },
    acknowledgeOperationIds: pending
      .filter(({ entityId }) => settled.has(entityId))
      .map(({ operationId }) => operationId),
    acknowledgeEntityIds: replaced,
  };
}

/** The digest of what was queued last tells it at once, for thousands of records. */
function isUnchanged(state: AppState, checked: CheckedEntity): boolean {
  const { entity, hash } = checked;
  const record = cloudRecordOf(state.cloudRecords ?? NO_RECORDS, entity.entityId);
  return record?.hash === hash || isSameEntity(localEntity(state, entity), checked);
}
