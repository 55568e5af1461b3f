import type { Newer, SupplementLog } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { newItems } from '../../state/list-change';
import type { CloudRecord } from '../../state/records/cloud';
import { inSlices } from '../basics/in-slices';
import { cloudRecordOf, FORCE_LOCAL, indexAhead, NO_RECORDS } from './cloud-records';
import {
  correctedId,
  correctionsBySet,
  type LocalEntity,
  mealEntity,
  PREFERENCES_SOURCES,
  PROFILE_SOURCES,
  preferencesEntity,
  profileEntity,
  setEntity,
  supplementEntity,
  workoutEntity,
} from './entities';
import { listsOf } from './snapshots';

/** A record of the account that is yet to be made from the state. */
export type Draft = {
  readonly entityId: string;
  /** Of a set. */
  readonly workoutId?: string;
  /** What it is made from: the same values make the same record. */
  readonly sources: readonly unknown[];
  readonly make: () => LocalEntity;
  /** What only a newer version knows of it. */
  readonly newer?: Newer;
  /** It is looked at after every sync, and rarely differs. */
  readonly isLasting?: true;
};

/** A state whose changes were queued, and the ids of what still waits of it. */
export type Derived = { readonly state: AppState; readonly backlog: readonly string[] };

/**
 * What may differ from what was queued last, workouts before their sets, and what waits for the next time. As many
 * records without bookkeeping as `backlogPart` come along.
 */
export function entitiesToCheck(
  previous: AppState,
  next: AppState,
  refused: ReadonlySet<string>,
  derived: Derived | undefined,
  backlogPart: number,
): { readonly drafts: Draft[]; readonly backlog: readonly string[] } {
  const isBound = previous.cloudOwnerId === next.cloudOwnerId;
  // Other bookkeeping than was derived last: a save failed, the server answered, or the app has just started.
  const last = derived?.state;
  const isDerived = isBound && last?.id === next.id && last.cloudRecords === next.cloudRecords;
  // Nothing of a new account's data is queued yet, so all of it waits.
  const known = isDerived ? last : isBound ? previous : next;
  const isSame = (keys: readonly (keyof AppState)[]) => keys.every((key) => known[key] === next[key]);
  const waiting =
    isDerived && derived
      ? derived.backlog
      : isBound && derived && refused.size === 0 && isAllQueued(derived, previous, next)
        ? []
        : unqueuedIds(isBound ? previous : next, next.cloudRecords);
  const due = new Set(waiting.slice(0, backlogPart));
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
    backlog: waiting.slice(backlogPart),
    drafts: [
      ...(isDerived && isSame(PROFILE_SOURCES) ? [] : [profile(next)]),
      ...(isDerived && isSame(PREFERENCES_SOURCES) ? [] : [preferences(next)]),
      ...sessions.map((session): Draft => {
        const { timezone } = next;
        return {
          entityId: session.id,
          sources: [session, timezone],
          make: () => workoutEntity(session, timezone),
        };
      }),
      ...sets.map((set): Draft => {
        return {
          entityId: set.id,
          workoutId: set.sessionId,
          sources: [set, history.get(set.id)],
          make: () => setEntity(set, history),
        };
      }),
      ...changed(known.meals, next.meals).map((meal): Draft => {
        return { entityId: meal.id, sources: [meal], make: () => mealEntity(meal) };
      }),
      ...changed(known.supplementLogs ?? NO_LOGS, next.supplementLogs ?? NO_LOGS).map((log): Draft => {
        return { entityId: log.id, sources: [log], make: () => supplementEntity(log) };
      }),
    ].map((draft) => withNewerOf(next, draft)),
  };
}

const NO_LOGS: readonly SupplementLog[] = [];

function withNewerOf({ cloudRecords = NO_RECORDS }: AppState, draft: Draft): Draft {
  const newer = cloudRecordOf(cloudRecords, draft.entityId)?.newer;
  return { ...draft, ...(newer && { newer }), sources: [...draft.sources, newer] };
}

const profile = (state: AppState): Draft => ({
  entityId: state.id,
  sources: PROFILE_SOURCES.map((key) => state[key]),
  make: () => profileEntity(state),
  isLasting: true,
});
const preferences = (state: AppState): Draft => ({
  entityId: state.preferencesId,
  sources: PREFERENCES_SOURCES.map((key) => state[key]),
  make: () => preferencesEntity(state),
  isLasting: true,
});

const NONE: ReadonlySet<string> = new Set();

/** The chosen items, and those with one of the ids or of one of the workouts, in the list's order. */
function withIds<Item extends { readonly id: string; readonly sessionId?: string }>(
  items: readonly Item[],
  chosen: readonly Item[],
  ids: ReadonlySet<string>,
  sessionIds: ReadonlySet<string> = NONE,
): readonly Item[] {
  if (ids.size + sessionIds.size === 0) return chosen;
  if (chosen.length + sessionIds.size === 0) return itemsOf(items, ids);
  const isChosen = new Set(chosen);
  return items.filter(
    (item) => isChosen.has(item) || ids.has(item.id) || (item.sessionId && sessionIds.has(item.sessionId)),
  );
}

/** Looks no further than it must: the log holds years, and a new account's is gone through in many parts. */
function itemsOf<Item extends { readonly id: string }>(
  items: readonly Item[],
  ids: ReadonlySet<string>,
): readonly Item[] {
  const found: Item[] = [];
  for (let place = 0; place < items.length && found.length < ids.size; place++) {
    const item = items[place];
    if (item && ids.has(item.id)) found.push(item);
  }
  return found;
}

/**
 * Whether nothing waits but what has just changed: all was queued before the sync, and what that brought is settled. Years
 * of records needn't be looked through for it after each sync.
 */
function isAllQueued({ state: before, backlog }: Derived, previous: AppState, next: AppState): boolean {
  const hasConflicts = [before, next].some(({ syncConflicts = [] }) => syncConflicts.length > 0);
  if (backlog.length > 0 || hasConflicts || before.cloudOwnerId !== next.cloudOwnerId) return false;
  const { cloudRecords: known = NO_RECORDS } = before;
  const { cloudRecords = NO_RECORDS } = next;
  if (!keepsPlaces(known, cloudRecords)) return false;
  const lists = listsOf(before);
  return (
    newItems(known, cloudRecords).every(isQueued) &&
    listsOf(previous).every((list, at) =>
      newItems(lists[at] ?? [], list).every(({ id }) => isQueued(cloudRecordOf(cloudRecords, id))),
    )
  );
}

/** Whether no record has left the list. */
function keepsPlaces(before: readonly CloudRecord[], after: readonly CloudRecord[]): boolean {
  for (let place = 0; place < before.length; place++) {
    if (before[place] !== after[place] && before[place]?.entityId !== after[place]?.entityId) return false;
  }
  return true;
}

const isQueued = (record: CloudRecord | undefined): boolean =>
  record?.hash !== undefined && record.hash !== FORCE_LOCAL;

type Unqueued = { readonly sources: readonly unknown[]; readonly ids: readonly string[] };

/** The last answer: what was looked for ahead takes no time when it is asked for. */
let unqueued: Unqueued | undefined;

const sourcesOf = (state: AppState, records: readonly CloudRecord[]) => [records, ...listsOf(state)];

/** The ids of a state's records that have no bookkeeping yet, or wait to be sent again. */
function unqueuedIds(state: AppState, records = NO_RECORDS): readonly string[] {
  const sources = sourcesOf(state, records);
  if (unqueued?.sources.every((source, at) => source === sources[at])) return unqueued.ids;
  const ids: string[] = [];
  for (const list of listsOf(state)) {
    for (const { id } of list) if (!isQueued(cloudRecordOf(records, id))) ids.push(id);
  }
  unqueued = { sources, ids };
  return ids;
}

/** Looks for them with pauses: the first change after a start would else wait for years of records. */
export async function readUnqueuedAhead(state: AppState): Promise<void> {
  const { cloudRecords = NO_RECORDS } = state;
  await indexAhead(cloudRecords);
  const ids = await inSlices(listsOf(state).flat(), ({ id }) =>
    isQueued(cloudRecordOf(cloudRecords, id)) ? [] : [id],
  );
  unqueued = { sources: sourcesOf(state, cloudRecords), ids: ids.flat() };
}
