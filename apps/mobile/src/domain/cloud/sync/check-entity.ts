import type { EntityType, Newer } from '@velmo/contracts';
import type { CloudEntity } from '../../../state/records/cloud';
import { DELETED } from '../cloud-records';
import { digest } from '../digest';
import { type Contents, readContents } from '../snapshots';
import type { Merging } from './open-state';
import { readMeal, readSet, readSupplementLog, readWorkout } from './read-logs';
import { readPreferences } from './read-preferences';
import { readProfile } from './read-profile';

/** An entity of the server that needs no second look: merging it costs little, and can't fail on what it holds. */
export type CheckedEntity = {
  readonly entity: CloudEntity;
  /** What its record tells once it is merged. */
  readonly hash: string;
  /** What only a newer version knows of it. */
  readonly newer?: Newer;
  readonly mergeInto: Merging;
};

/** Undefined where a record disagrees with itself, or names what this version doesn't know. */
type Reader<Type extends EntityType> = (entityId: string, contents: Contents[Type]) => Merging | undefined;

const READERS: { readonly [Type in EntityType]: Reader<Type> } = {
  profile: readProfile,
  preferences: readPreferences,
  workout: readWorkout,
  set: readSet,
  food_log: readMeal,
  gym_equipment: () => () => true,
  supplement_log: readSupplementLog,
};

/** Reads what an entity holds. Undefined when this version can't. */
export function checkEntity(entity: CloudEntity): CheckedEntity | undefined {
  if (entity.deleted) return { entity, hash: DELETED, mergeInto: deletionOf(entity) };
  const read = readEntity(entity);
  return read && { entity, hash: digest(entity.payload), ...read };
}

/** The same for one of many: what can't be read is noted beside the others. */
export function checkOrNote(entity: CloudEntity, unread: CloudEntity[]): readonly CheckedEntity[] {
  const checked = checkEntity(entity);
  if (!checked) unread.push(entity);
  return checked ? [checked] : [];
}

/** Reads an entity, or one that is to be sent: undefined when a phone with this version couldn't take it over. */
export function readEntity<Type extends EntityType>({
  entityId,
  entityType,
  payload,
}: {
  readonly entityId: string;
  readonly entityType: Type;
  readonly payload: unknown;
}): Pick<CheckedEntity, 'mergeInto' | 'newer'> | undefined {
  const contents = readContents(entityType, payload);
  const mergeInto = contents && READERS[entityType](entityId, contents);
  return mergeInto && { mergeInto, ...(contents.newer && { newer: contents.newer }) };
}

function deletionOf({ entityId, entityType }: CloudEntity): Merging {
  return (state) => {
    if (entityType === 'workout') state.removeWorkout(entityId);
    if (entityType === 'set') state.removeSet(entityId);
    if (entityType === 'food_log') state.removeMeal(entityId);
    if (entityType === 'supplement_log') state.removeSupplementLog(entityId);
    return true;
  };
}

/** One version of each entity: the newest, in the place of the first. */
export function newestOf(entities: readonly CloudEntity[]): readonly CloudEntity[] {
  const newest = new Map<string, CloudEntity>();
  for (const entity of entities) {
    const known = newest.get(entity.entityId);
    if (!known || entity.revision > known.revision) newest.set(entity.entityId, entity);
  }
  return [...newest.values()];
}
