import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { type CheckedEntity, checkEntity } from './check-entity';
import { withConflicts, withoutConflicts } from './conflicts';
import { mergeEntities } from './merge-entities';

export const isDeletedWorkout = ({ deleted, entityType }: CloudEntity): boolean =>
  deleted && entityType === 'workout';

/**
 * The state without workouts that were deleted elsewhere. Whoever deletes a workout deletes the sets that they see in
 * it: where some are left, nobody meant those, and the user decides.
 */
export function withoutDeletedWorkouts(
  state: AppState,
  deletions: readonly CheckedEntity[],
  isUnsent: (entityId: string) => boolean,
): AppState {
  const waiting = (state.syncConflicts ?? []).filter(
    (conflict) => isDeletedWorkout(conflict) && !isUnsent(conflict.entityId),
  );
  const all = [...waiting.flatMap((conflict) => checkEntity(conflict) ?? []), ...deletions];
  if (all.length === 0) return state;
  const inUse = new Set(state.sets.map(({ sessionId }) => sessionId));
  const hasSets = ({ entity }: CheckedEntity) => inUse.has(entity.entityId);
  const empty = all.filter((checked) => !hasSets(checked));
  const emptied = withoutConflicts(
    mergeEntities(state, empty, true),
    new Set(empty.map(({ entity }) => entity.entityId)),
  );
  return withConflicts(
    emptied,
    deletions.filter(hasSets).map(({ entity }) => entity),
  );
}
