import { type EntityType, entityTypeSchema } from '@velmo/contracts';
import { APP_VERSION } from '../../../device/app-version';
import type { AppState } from '../../../state/app-state';
import { NO_RECORDS } from '../cloud-records';
import { withOwnRecords } from './corrections';

// What only a newer version of the app can read stays in the account, and is asked for again after an update.

/** Begins the warning about it: its id follows or, for a type that isn't known, that. */
export const UNREAD = 'CLOUD_NEEDS_UPDATE:';

export type Unread = { readonly entityType: string; readonly entityId: string };

/** Tells an event of a type that isn't known here, which stands for all of its kind. */
export function newerTypeOf(event: unknown): Unread | undefined {
  const { entityType } = (event ?? {}) as { readonly entityType?: unknown };
  const isKnown = typeof entityType !== 'string' || entityTypeSchema.safeParse(entityType).success;
  return isKnown ? undefined : { entityType, entityId: entityType };
}

/** Changes of these wait for the update too: what they were made on is no longer what the account has. */
export const unreadIn = ({ syncWarnings = [] }: AppState): ReadonlySet<string> =>
  new Set(
    syncWarnings.flatMap((warning) => (warning.startsWith(UNREAD) ? warning.slice(UNREAD.length) : [])),
  );

/** The state that tells of what couldn't be read, and no longer of what could. */
export function withUnread(state: AppState, read: Iterable<string>, unread: readonly Unread[]): AppState {
  const before = unreadIn(state);
  const after = new Set(before);
  for (const id of read) after.delete(id);
  for (const { entityId } of unread) after.add(entityId);
  if (after.size === before.size && [...after].every((id) => before.has(id))) return state;
  const others = state.syncWarnings?.filter((warning) => !warning.startsWith(UNREAD)) ?? [];
  return { ...state, syncWarnings: [...others, ...[...after].map((id) => UNREAD + id)] };
}

/** The state under the ids of a profile and settings that can't be read. */
export function withIdsOf(state: AppState, unread: readonly Unread[]): AppState {
  const idOf = (type: EntityType) => unread.find(({ entityType }) => entityType === type)?.entityId;
  const { id, preferencesId } = state;
  const ids = { id: idOf('profile') ?? id, preferencesId: idOf('preferences') ?? preferencesId };
  return ids.id === id && ids.preferencesId === preferencesId ? state : withOwnRecords({ ...state, ...ids });
}

/** Notes that this version has looked through the whole account. */
export const READ_BY: Required<Pick<AppState, 'accountReadBy'>> = { accountReadBy: APP_VERSION ?? '' };

/** Lets the next sync look through the whole account. */
export function lookedThroughByNobody({ accountReadBy: _outdated, ...state }: AppState): AppState {
  return state;
}

/** Another version has looked through it last. */
export const isReadByOther = ({ accountReadBy }: AppState): boolean =>
  accountReadBy !== READ_BY.accountReadBy;

/** Whether the account has what another version couldn't read, and this one may. */
export const mayReadMore = (state: AppState): boolean =>
  isReadByOther(state) &&
  state.syncCursor !== '' &&
  // The first versions weren't told of everything.
  (state.accountReadBy === undefined ||
    unreadIn(state).size > 0 ||
    (state.cloudRecords ?? NO_RECORDS).some(({ newer }) => newer !== undefined));
