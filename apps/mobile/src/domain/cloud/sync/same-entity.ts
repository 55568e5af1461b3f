import { canonicalJson, type EntityType, withNewer } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import {
  correctionsBySet,
  type LocalEntity,
  mealEntity,
  preferencesEntity,
  profileEntity,
  setEntity,
  supplementEntity,
  workoutEntity,
} from '../entities';
import type { CheckedEntity } from './check-entity';
import { joinWeekStarts } from './join-versions';

/** Any member of a record that JSON carries. */
type Json = { readonly [key: string]: Json | undefined };

/** The entity of a state as this phone would send it; undefined when it isn't there. */
export function localEntity(
  state: AppState,
  { entityId, entityType }: Pick<CloudEntity, 'entityId' | 'entityType'>,
): LocalEntity | undefined {
  const find = <Item extends { readonly id: string }>(items: readonly Item[]) =>
    items.find(({ id }) => id === entityId);
  const made = <Item>(item: Item | undefined, make: (item: Item) => LocalEntity) => item && make(item);
  switch (entityType) {
    case 'profile':
      return state.id === entityId ? profileEntity(state) : undefined;
    case 'preferences':
      return state.preferencesId === entityId ? preferencesEntity(state) : undefined;
    case 'workout':
      return made(find(state.sessions), (session) => workoutEntity(session, state.timezone));
    case 'set':
      return made(find(state.sets), (set) => setEntity(set, correctionsBySet(state.setCorrections)));
    case 'food_log':
      return made(find(state.meals), mealEntity);
    case 'supplement_log':
      return made(find(state.supplementLogs ?? []), supplementEntity);
    case 'gym_equipment':
      return undefined;
  }
}

/** Whether a phone and the account say the same, but for what each phone keeps for itself or doesn't know. */
export function isSameEntity(
  local: LocalEntity | undefined,
  { entity: cloud, newer }: Pick<CheckedEntity, 'entity' | 'newer'>,
): boolean {
  if (!local || cloud.deleted) return !local && cloud.deleted;
  const own = withCloudsOwn(local.entityType, local.payload as Json, cloud.payload as Json);
  return canonicalJson(withNewer(own, newer)) === canonicalJson(cloud.payload);
}

/** A phone's version, with the account's values wherever every phone keeps its own. */
function withCloudsOwn(type: EntityType, local: Json, cloud: Json): Json {
  const snapshot = local.sourceSnapshot ?? {};
  const theirs = cloud.sourceSnapshot ?? {};
  switch (type) {
    case 'workout':
      return { ...local, timezone: cloud.timezone, localDate: cloud.localDate };
    // A phone that joins an account takes its user over only then. What both have imported has the same ids before.
    case 'set':
      return { ...local, sourceSnapshot: { ...snapshot, userId: theirs.userId } };
    case 'food_log':
      return { ...local, sourceSnapshot: { ...snapshot, ownerId: theirs.ownerId } };
    case 'preferences': {
      const weekStartsIn = ({ profile }: Json) => (profile?.weekStarts ?? []) as unknown as string[];
      const [own, known] = [weekStartsIn(snapshot), weekStartsIn(theirs)];
      const isToldNothing = joinWeekStarts(own, known).length === own.length;
      return {
        ...local,
        sourceSnapshot: {
          ...snapshot,
          profile: {
            ...snapshot.profile,
            ...(isToldNothing && { weekStarts: theirs.profile?.weekStarts }),
            timezone: theirs.profile?.timezone,
            preferenceVersion: theirs.profile?.preferenceVersion,
          },
        },
      };
    }
    case 'profile':
      return {
        ...local,
        locale: cloud.locale,
        timezone: cloud.timezone,
        country: cloud.country,
        ...(cloud.displayName && { displayName: cloud.displayName }),
        ...(local.heightCm && cloud.heightCm && { heightCm: cloud.heightCm }),
        sourceSnapshot: {
          ...snapshot,
          ...(snapshot.region &&
            theirs.region && { region: { ...snapshot.region, country: theirs.region.country } }),
          // A phone keeps its own facts, but one that has none yet must not miss the account's.
          ...(snapshot.bodyFacts &&
            theirs.bodyFacts && { bodyFacts: { ...snapshot.bodyFacts, ...theirs.bodyFacts } }),
          ...(hasSameMembers(snapshot.allergies, theirs.allergies) && { allergies: theirs.allergies }),
          // Only earlier versions send it here.
          ...(theirs.supplementLogs && { supplementLogs: theirs.supplementLogs }),
        },
      };
    default:
      return local;
  }
}

function hasSameMembers(one: unknown, other: unknown): boolean {
  if (!Array.isArray(one) || !Array.isArray(other)) return false;
  return canonicalJson([...one].sort()) === canonicalJson([...other].sort());
}
