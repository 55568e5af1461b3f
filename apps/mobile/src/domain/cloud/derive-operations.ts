import type { SyncOperation } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { goneIds, newItems } from '../../state/list-change';
import type { CloudRecord } from '../../state/records/cloud';
import { cloudRecordOf, DELETED, FORCE_LOCAL, NO_RECORDS, withCloudRecords } from './cloud-records';
import type { LocalEntity } from './entities';
import { type Derived, entitiesToCheck, readUnqueuedAhead } from './entities-to-check';
import { countMadeAhead, makeAhead, sendable } from './made-ahead';
import { isSendable } from './sendable-items';
import { isListed, listsOf } from './snapshots';

/** Begins the warning about a record that the cloud can't take; the record's id follows. */
const UNSENDABLE = 'CLOUD_SNAPSHOT_UNSUPPORTED_OR_TOO_LARGE:';
/** A food stays out of the account's record, which is sent without it. */
const UNSENDABLE_FOOD = `${UNSENDABLE}food:`;
/** How many records without bookkeeping a change takes along by itself, and how many once they are made ahead. */
const BACKLOG_PART = 15;
const BACKLOG_PART_AHEAD = 250;
/**
 * The last state whose changes were queued, and what of it still waits. What is the same in the next one needs no
 * second look, so that a change costs the same after years.
 */
let derived: Derived | undefined;

/** Whether some of the account's records wait for their turn, or nobody has looked since the app started. */
export const hasCloudBacklog = ({ cloudOwnerId }: AppState): boolean =>
  cloudOwnerId !== null && (derived?.state.cloudOwnerId !== cloudOwnerId || derived.backlog.length > 0);

/** Makes the next part of the backlog, so that the change which queues it is quick. */
export async function makeBacklogAhead(state: AppState): Promise<void> {
  if (hasCloudBacklog(state)) await readUnqueuedAhead(state);
  const { drafts } = entitiesToCheck(state, state, refusedBefore(state), derived, BACKLOG_PART_AHEAD);
  await makeAhead(drafts);
}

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

  const backlogPart = Math.max(BACKLOG_PART, countMadeAhead());
  const { drafts, backlog } = entitiesToCheck(previous, next, refused, derived, backlogPart);
  for (const draft of drafts) {
    const { entityId, workoutId } = draft;
    // The server would take no set of a workout that it doesn't have.
    if (conflicts.has(entityId) || (workoutId && refused.has(workoutId))) continue;
    const entity = sendable(draft);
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

const goneEntities = (previous: AppState, next: AppState): string[] => [
  ...(previous.id === next.id ? [] : [previous.id]),
  ...(previous.preferencesId === next.preferencesId ? [] : [previous.preferencesId]),
  ...goneItems(listsOf(previous), listsOf(next)),
  ...keptDeletions(previous, next),
];

const goneItems = (previous: ReturnType<typeof listsOf>, next: ReturnType<typeof listsOf>): string[] =>
  previous.flatMap((list, place) => goneIds(list, next[place] ?? list));

/**
 * What was deleted here and changed elsewhere, when the user has decided for the deletion. An account's profile and
 * settings are never deleted by themselves.
 */
function keptDeletions(previous: AppState, next: AppState): string[] {
  const { cloudRecords = NO_RECORDS } = next;
  const forced = newItems(previous.cloudRecords ?? NO_RECORDS, cloudRecords)
    .filter(({ hash, entityType }) => hash === FORCE_LOCAL && isListed(entityType))
    .map(({ entityId }) => entityId);
  if (forced.length === 0) return forced;
  const present = new Set(listsOf(next).flatMap((list) => list.map(({ id }) => id)));
  return forced.filter((id) => !present.has(id));
}

/** The records that the cloud can't take as they are. */
export const refusedBefore = ({ syncWarnings = [] }: AppState): Set<string> =>
  new Set(
    syncWarnings.flatMap((warning) =>
      warning.startsWith(UNSENDABLE) && !warning.startsWith(UNSENDABLE_FOOD)
        ? [warning.slice(UNSENDABLE.length)]
        : [],
    ),
  );

function warnings({ customFoods, syncWarnings }: AppState, refused: ReadonlySet<string>): readonly string[] {
  // What the server refused stays until a sync settles it.
  const others = syncWarnings?.filter((warning) => !warning.startsWith(UNSENDABLE)) ?? [];
  const foods = customFoods.filter((food) => !isSendable('customFoods', food));
  const found = [
    ...others,
    ...[...refused].map((id) => UNSENDABLE + id),
    ...foods.map(({ id }) => UNSENDABLE_FOOD + id),
  ];
  const isSame =
    found.length === syncWarnings?.length && found.every((each, at) => each === syncWarnings[at]);
  return isSame ? syncWarnings : found;
}
