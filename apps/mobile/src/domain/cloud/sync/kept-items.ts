import { type AppState, STATE_KEYS } from '../../../state/app-state';
import { lengthOf, MAX_SNAPSHOT_LENGTH, profileSnapshot } from '../entities';
import { PROFILE_KEYS, type ProfileSnapshot } from '../snapshots';

type Item = { readonly id: string };

/** A profile fuller than this may have left old items behind. */
const NEARLY_FULL = MAX_SNAPSHOT_LENGTH * 0.9;

/**
 * The lists of a profile that comes from another phone, with those items of this phone that the other never had: they
 * are missing there, but nobody deleted them. `wasSent` tells that the account has all of this phone's profile that it
 * takes, so that whatever else is missing was deleted.
 */
export function withKeptItems(
  state: AppState,
  incoming: ProfileSnapshot,
  wasSent: boolean,
): Partial<AppState> {
  const sent: ProfileSnapshot = wasSent ? profileSnapshot(state) : {};
  const isNearlyFull = lengthOf(incoming) > NEARLY_FULL;
  return changedLists(state, incoming, (own, theirs, key) => {
    const isTheirs = idsOf(theirs);
    const wasOwnSent = idsOf(itemsOf(sent[key]) ?? []);
    const { newest } = STATE_KEYS[key];
    const isCut = newest !== undefined && (isNearlyFull || theirs.length >= newest);
    // The other phone sends the newest items of a list that is too long.
    const firstShared = own.findIndex(({ id }) => isTheirs.has(id));
    const older = isCut ? own.slice(0, firstShared < 0 ? own.length : firstShared) : [];
    const mayBeCut = idsOf(older);
    const kept = own.filter(({ id }) => !isTheirs.has(id) && (!wasOwnSent.has(id) || mayBeCut.has(id)));
    return [...kept, ...theirs];
  });
}

/** This phone's lists, with what the other phone added to its own, and what was only ever set there. */
export const withAddedItems = (state: AppState, other: ProfileSnapshot): Partial<AppState> => ({
  ...Object.fromEntries(Object.entries(other).filter(([key]) => state[key as keyof AppState] === undefined)),
  ...changedLists(state, other, (own, theirs) => {
    const isOwn = idsOf(own);
    return [...theirs.filter(({ id }) => !isOwn.has(id)), ...own];
  }),
});

function changedLists(
  state: AppState,
  other: ProfileSnapshot,
  change: (own: readonly Item[], theirs: readonly Item[], key: keyof AppState) => readonly Item[],
): Partial<AppState> {
  const lists = PROFILE_KEYS.flatMap((key) => {
    const own = itemsOf(state[key]);
    const theirs = itemsOf(other[key]);
    return own && theirs ? [[key, change(own, theirs, key)]] : [];
  });
  return Object.fromEntries(lists);
}

const idsOf = (items: readonly Item[]): ReadonlySet<string> => new Set(items.map(({ id }) => id));

/** Undefined for what is no list of records. */
function itemsOf(value: unknown): readonly Item[] | undefined {
  const isItem = (item: unknown) => typeof (item as Item | null)?.id === 'string';
  return Array.isArray(value) && value.every(isItem) ? value : undefined;
}
