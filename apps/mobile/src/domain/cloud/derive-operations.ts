import { entityPayloadSchemas, type SyncOperation } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { goneIds, newItems } from '../../state/list-change';
import type { CloudRecord } from '../../state/records/cloud';
import { cloudRecordOf, withCloudRecords } from './cloud-records';
import { digest } from './digest';
import {
  correctedId,
  correctionsBySet,
  isSendableFood,
  type LocalEntity,
  mealEntity,
  PREFERENCES_SOURCES,
  PROFILE_SOURCES,
  preferencesEntity,
  profileEntity,
  setEntity,
  workoutEntity,
} from './entities';
import { snapshotFor } from './snapshots';

/** Begins the warning about a record that the cloud can't take; the record's id follows. */
const UNSENDABLE = 'CLOUD_SNAPSHOT_UNSUPPORTED_OR_TOO_LARGE:';
/** A food stays out of the account's record, which is sent without it. */
const UNSENDABLE_FOOD = `${UNSENDABLE}food:`;
const DELETED = 'deleted';
/** As a record's hash: whatever was sent, what this phone holds is to be sent again. */
export const FORCE_LOCAL = 'force-local';

/** How many records without bookkeeping are queued at a time: checking years of them takes a phone long. */
const BACKLOG_SLICE = 500;

/**
 * The last state whose changes were queued, and what of it still waits. What is the same in the next one needs no
 * second look, so that a change costs the same after years.
 */
let derived: { readonly state: AppState; readonly backlog: ReadonlySet<string> } | undefined;

/** Whether some of the account's records wait for their turn, or may, since nobody has looked at them yet. */
export const hasCloudBacklog = ({ cloudOwnerId, cloudRecords }: AppState): boolean =>
  cloudOwnerId !== null &&
  (derived?.state.cloudOwnerId !== cloudOwnerId ||
    derived.state.cloudRecords !== cloudRecords ||
    derived.backlog.size > 0);

/**
 * Queues what a change means for the cloud: an operation for each record that is new, differs or is gone. The state
 * comes back with its bookkeeping, and with a warning for each record that the cloud can't take.
 */
export function deriveOperations(
  previous: AppState,
  next: AppState,
  newId: () => string,
  clientOccurredAt: string,
): { readonly state: AppState; readonly operations: SyncOperation[] } {
  const { cloudOwnerId, cloudRecords = NO_RECORDS } = next;
  if (!cloudOwnerId) return { state: next, operations: [] };
  if (previous.cloudOwnerId && previous.cloudOwnerId !== cloudOwnerId) {
    throw new Error('Cloud owner cannot change without separating local data');
  }
  const conflicts = new Set(next.syncConflicts?.map(({ entityId }) => entityId));
  const refused = refusedBefore(next);
  const records = new Map<string, CloudRecord>();
  const operations: SyncOperation[] = [];
  const recordOf = (entityId: string) => records.get(entityId) ?? cloudRecordOf(cloudRecords, entityId);
  const queue = (entity: Omit<LocalEntity, 'payload'>, payload: object | null, hash: string) => {
    const { entityId, entityType } = entity;
    const record = recordOf(entityId);
    const revision = record?.revision ?? 0;
    operations.push({
      operationId: newId(),
      deviceId: next.deviceId,
      entityId,
      entityType,
      action: payload === null ? 'delete' : revision === 0 ? 'create' : 'update',
      baseRevision: revision === 0 ? null : revision,
      clientOccurredAt,
      schemaVersion: 1,
      payload,
    });
    records.set(entityId, { ...record, entityId, revision: revision + 1, hash, entityType });
  };

  const { drafts, backlog } = entitiesToCheck(previous, next, refused);
  for (const { entityId, workoutId, make } of drafts) {
    // The server would take no set of a workout that it doesn't have.
    if (conflicts.has(entityId) || (workoutId && refused.has(workoutId))) continue;
    const entity = sendable(make);
    if (entity === null) refused.add(entityId);
    else {
      refused.delete(entityId);
      if (recordOf(entityId)?.hash !== entity.hash) queue(entity, entity.payload, entity.hash);
    }
  }
  for (const entityId of goneEntities(previous, next)) {
    refused.delete(entityId);
    const record = recordOf(entityId);
    if (record && record.hash !== DELETED && !conflicts.has(entityId)) {
      queue({ entityId, entityType: record.entityType }, null, DELETED);
    }
  }

  const state = {
    ...next,
    cloudRecords: withCloudRecords(cloudRecords, [...records.values()]),
    syncWarnings: warnings(next, refused),
  };
  derived = { state, backlog };
  return { state, operations };
}

/** A record of the account that is yet to be made from the state. */
type Draft = {
  readonly entityId: string;
  readonly workoutId?: string;
  readonly make: () => LocalEntity;
};

/** What would be sent, with its digest; null when it can't be made, or the server or another device couldn't take it. */
function sendable(make: Draft['make']): (LocalEntity & { readonly hash: string }) | null {
  try {
    const entity = make();
    snapshotFor(entity.entityType, entity.payload);
    entityPayloadSchemas[entity.entityType].parse(entity.payload);
    return { ...entity, hash: digest(entity.payload) };
  } catch {
    return null;
  }
}

/** What may differ from what was queued last, workouts before their sets, and what waits for the next time. */
function entitiesToCheck(
  previous: AppState,
  next: AppState,
  refused: ReadonlySet<string>,
): { readonly drafts: Draft[]; readonly backlog: ReadonlySet<string> } {
  const isBound = previous.cloudOwnerId === next.cloudOwnerId;
  // Other bookkeeping than was derived last: a save failed, the server answered, or the app has just started.
  const last = derived?.state;
  const isDerived = isBound && last?.id === next.id && last.cloudRecords === next.cloudRecords;
  // Nothing of a new account's data is queued yet, so all of it waits.
  const known = isDerived ? last : isBound ? previous : next;
  const isSame = (keys: readonly (keyof AppState)[]) => keys.every((key) => known[key] === next[key]);
  const waiting = [...(isDerived && derived ? derived.backlog : unqueuedIds(next))];
  const due = new Set(waiting.slice(0, BACKLOG_SLICE));
  const changed = <Item extends { readonly id: string }>(before: readonly Item[], after: readonly Item[]) =>
    withIds(after, newItems(before, after), due);

  const sessions = changed(known.sessions, next.sessions);
  const freed = new Set(sessions.filter(({ id }) => refused.has(id)).map(({ id }) => id));
  const corrections = newItems(known.setCorrections ?? [], next.setCorrections ?? []);
  const corrected = new Set(corrections.map(correctedId));
  const sets =
    freed.size + corrected.size === 0
      ? changed(known.sets, next.sets)
      : withIds(next.sets, changed(known.sets, next.sets), corrected, freed);
  const history = correctionsBySet(sets.length > 0 ? next.setCorrections : []);
  return {
    backlog: new Set(waiting.slice(BACKLOG_SLICE)),
    drafts: [
      ...(isDerived && isSame(PROFILE_SOURCES)
        ? []
        : [{ entityId: next.id, make: () => profileEntity(next) }]),
      ...(isDerived && isSame(PREFERENCES_SOURCES)
        ? []
        : [{ entityId: next.preferencesId, make: () => preferencesEntity(next) }]),
      ...sessions.map((session) => ({
        entityId: session.id,
        make: () => workoutEntity(session, next.timezone),
      })),
      ...sets.map((set) => ({
        entityId: set.id,
        workoutId: set.sessionId,
        make: () => setEntity(set, history),
      })),
      ...changed(known.meals, next.meals).map((meal) => ({
        entityId: meal.id,
        make: () => mealEntity(meal),
      })),
    ],
  };
}

/**
 * A workout belongs to a day in the user's time zone, so after a journey all of them are sent again. Their records say
 * so, since the app may end before their turn comes.
 */
export function withWorkoutsOfZone(before: AppState, state: AppState): AppState {
  const { cloudRecords, sessions, timezone } = state;
  if (timezone === before.timezone || !cloudRecords) return state;
  const outdated = sessions.flatMap(({ id }) => {
    const record = cloudRecordOf(cloudRecords, id);
    return record && record.hash !== DELETED ? [{ ...record, hash: FORCE_LOCAL }] : [];
  });
  return { ...state, cloudRecords: withCloudRecords(cloudRecords, outdated) };
}

const NO_RECORDS: readonly CloudRecord[] = [];
const NONE: ReadonlySet<string> = new Set();

/** The chosen items, and those with one of the ids or of one of the workouts, in the list's order. */
function withIds<Item extends { readonly id: string; readonly sessionId?: string }>(
  items: readonly Item[],
  chosen: readonly Item[],
  ids: ReadonlySet<string>,
  sessionIds: ReadonlySet<string> = NONE,
): readonly Item[] {
  if (ids.size + sessionIds.size === 0) return chosen;
  const isChosen = new Set(chosen);
  return items.filter(
    (item) => isChosen.has(item) || ids.has(item.id) || (item.sessionId && sessionIds.has(item.sessionId)),
  );
}

/** The records that have no bookkeeping yet, or wait to be sent again. */
function unqueuedIds({ sessions, sets, meals, cloudRecords = NO_RECORDS }: AppState): ReadonlySet<string> {
  const ids = new Set<string>();
  for (const list of [sessions, sets, meals]) {
    for (const { id } of list) {
      const hash = cloudRecordOf(cloudRecords, id)?.hash;
      if (hash === undefined || hash === FORCE_LOCAL) ids.add(id);
    }
  }
  return ids;
}

const goneEntities = (previous: AppState, next: AppState): string[] => [
  ...(previous.id === next.id ? [] : [previous.id]),
  ...(previous.preferencesId === next.preferencesId ? [] : [previous.preferencesId]),
  ...goneIds(previous.sessions, next.sessions),
  ...goneIds(previous.sets, next.sets),
  ...goneIds(previous.meals, next.meals),
];

const refusedBefore = ({ syncWarnings = [] }: AppState): Set<string> =>
  new Set(
    syncWarnings.flatMap((warning) =>
      warning.startsWith(UNSENDABLE) && !warning.startsWith(UNSENDABLE_FOOD)
        ? [warning.slice(UNSENDABLE.length)]
        : [],
    ),
  );

function warnings({ customFoods, syncWarnings }: AppState, refused: ReadonlySet<string>): readonly string[] {
  const foods = customFoods.filter((food) => !isSendableFood(food));
  const found = [
    ...[...refused].map((id) => UNSENDABLE + id),
    ...foods.map(({ id }) => UNSENDABLE_FOOD + id),
  ];
  const isSame =
    found.length === syncWarnings?.length && found.every((each, at) => each === syncWarnings[at]);
  return isSame ? syncWarnings : found;
}
