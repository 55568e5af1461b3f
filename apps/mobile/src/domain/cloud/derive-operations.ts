import { entityPayloadSchemas, type SyncOperation } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { goneIds, newItems } from '../../state/list-change';
import type { CloudRecord } from '../../state/records/cloud';
import { cloudRecordOf, withCloudRecords } from './cloud-records';
import { digest } from './digest';
import {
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
/** As a record's hash: the server has another version, and the user kept this one. */
export const FORCE_LOCAL = 'force-local';

/** How many records without bookkeeping are queued at a time: checking years of them takes a phone long. */
const BACKLOG_SLICE = 500;

/**
 * The last state whose changes were queued, and what of it still waits. What is the same in the next one needs no
 * second look, so that a change costs the same after years.
 */
let derived: { readonly state: AppState; readonly backlog: ReadonlySet<string> } | undefined;

/** Whether some of the account's records wait for their turn, or nobody has looked since the app started. */
export const hasCloudBacklog = ({ cloudOwnerId }: AppState): boolean =>
  cloudOwnerId !== null && (derived?.state.cloudOwnerId !== cloudOwnerId || derived.backlog.size > 0);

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

  const { entities, backlog } = entitiesToCheck(previous, next, refused);
  for (const entity of entities) {
    const { entityId, payload } = entity;
    // The server would take no set of a workout that it doesn't have.
    if (conflicts.has(entityId) || ('workoutId' in payload && refused.has(String(payload.workoutId))))
      continue;
    const hash = hashOf(entity);
    if (hash === null) refused.add(entityId);
    else {
      refused.delete(entityId);
      if (recordOf(entityId)?.hash !== hash) queue(entity, payload, hash);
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

/** The digest of what would be sent, or null when the server or another device couldn't take it. */
function hashOf({ entityType, payload }: LocalEntity): string | null {
  try {
    snapshotFor(entityType, payload);
  } catch {
    return null;
  }
  return entityPayloadSchemas[entityType].safeParse(payload).success ? digest(payload) : null;
}

/** What may differ from what was queued last, workouts before their sets, and what waits for the next time. */
function entitiesToCheck(
  previous: AppState,
  next: AppState,
  refused: ReadonlySet<string>,
): { readonly entities: LocalEntity[]; readonly backlog: ReadonlySet<string> } {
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

  const sessions = isSame(['timezone']) ? changed(known.sessions, next.sessions) : next.sessions;
  const freed = new Set(sessions.filter(({ id }) => refused.has(id)).map(({ id }) => id));
  const corrections = newItems(known.setCorrections ?? [], next.setCorrections ?? []);
  const corrected = new Set(corrections.map(({ after }) => after.id));
  const sets =
    freed.size + corrected.size === 0
      ? changed(known.sets, next.sets)
      : withIds(next.sets, changed(known.sets, next.sets), corrected, freed);
  const history = correctionsBySet(sets.length > 0 ? next.setCorrections : []);
  return {
    backlog: new Set(waiting.slice(BACKLOG_SLICE)),
    entities: [
      ...(isDerived && isSame(PROFILE_SOURCES) ? [] : [profileEntity(next)]),
      ...(isDerived && isSame(PREFERENCES_SOURCES) ? [] : [preferencesEntity(next)]),
      ...sessions.map((session) => workoutEntity(session, next.timezone)),
      ...sets.map((set) => setEntity(set, history)),
      ...changed(known.meals, next.meals).map(mealEntity),
    ],
  };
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
