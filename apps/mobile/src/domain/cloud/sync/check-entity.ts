import { type EntityType, entityPayloadSchemas } from '@velmo/contracts';
import type { CloudEntity } from '../../../state/records/cloud';
import { DELETED } from '../cloud-records';
import { digest } from '../digest';
import type { Merging } from './open-state';
import { readMeal, readSet, readWorkout } from './read-logs';
import { readPreferences } from './read-preferences';
import { readProfile } from './read-profile';

/** An entity of the server that needs no second look: merging it costs little, and can't fail on what it holds. */
export type CheckedEntity = {
  readonly entity: CloudEntity;
  /** What its record tells once it is merged. */
  readonly hash: string;
  readonly mergeInto: Merging;
};

const CONTENTS: Readonly<Record<EntityType, (entityId: string, payload: unknown) => Merging>> = {
  profile: readProfile,
  preferences: readPreferences,
  workout: readWorkout,
  set: readSet,
  food_log: readMeal,
  gym_equipment: (_entityId, payload) => {
    entityPayloadSchemas.gym_equipment.parse(payload);
    return () => true;
  },
};

/** Checks what an entity holds. Throws when that disagrees with itself, or this build doesn't know it. */
export function checkEntity(entity: CloudEntity): CheckedEntity {
  const { entityId, entityType, payload } = entity;
  return entity.deleted
    ? { entity, hash: DELETED, mergeInto: deletionOf(entity) }
    : { entity, hash: digest(payload), mergeInto: readContents({ entityId, entityType, payload }) };
}

/** Throws unless every phone with this build can take the entity over. */
export const readContents = ({
  entityId,
  entityType,
  payload,
}: Pick<CloudEntity, 'entityId' | 'entityType' | 'payload'>): Merging =>
  CONTENTS[entityType](entityId, payload);

function deletionOf({ entityId, entityType }: CloudEntity): Merging {
  return (state) => {
    if (entityType === 'workout') state.removeWorkout(entityId);
    if (entityType === 'set') state.removeSet(entityId);
    if (entityType === 'food_log') state.removeMeal(entityId);
    return true;
  };
}

/** One version of each entity: the newest, in the place of the first. */
export function newestOf(entities: readonly CheckedEntity[]): readonly CheckedEntity[] {
  const newest = new Map<string, CheckedEntity>();
  for (const checked of entities) {
    const { entityId, revision } = checked.entity;
    const known = newest.get(entityId);
    if (!known || revision > known.entity.revision) newest.set(entityId, checked);
  }
  return [...newest.values()];
}
