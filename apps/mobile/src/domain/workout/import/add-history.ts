import { plainOrder } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { HistoryImportPreview } from './import-history';

type HistoryState = Pick<AppState, 'sessions' | 'sets' | 'cloudOwnerId' | 'cloudRecords'>;

/**
 * The state with what a preview shows and it doesn't hold yet. Save it as a change of this device alone: the account
 * then takes the history a part at a time, as it does that of a new phone, while all at once would hold up this one.
 */
export function withImportedHistory<State extends HistoryState>(
  state: State,
  preview: Pick<HistoryImportPreview, 'sessions' | 'sets'>,
): State {
  const sessions = withMissing(state.sessions, preview.sessions, ({ startedAt }) => startedAt);
  const sets = withMissing(state.sets, preview.sets, ({ occurredAtUtc }) => occurredAtUtc);
  if (sessions === state.sessions && sets === state.sets) return state;
  return {
    ...state,
    sessions,
    sets,
    // Another list of what was sent makes the next sync look for records that aren't in it.
    ...(state.cloudOwnerId && { cloudRecords: [...(state.cloudRecords ?? [])] }),
  };
}

/**
 * Puts the new items among the others by their time, and leaves those in their order: whatever reads the log is quick
 * as long as it is in order, and takes what stands last for the latest.
 */
function withMissing<Item extends { readonly id: string }>(
  held: readonly Item[],
  items: readonly Item[],
  timeOf: (item: Item) => string,
): readonly Item[] {
  const ids = new Set(held.map(({ id }) => id));
  const missing = inOrder(
    items.filter(({ id }) => !ids.has(id)),
    timeOf,
  );
  if (missing.length === 0) return held;
  const all: Item[] = [];
  let next = 0;
  for (const item of held) {
    for (let earlier = missing[next]; earlier && timeOf(earlier) < timeOf(item); earlier = missing[next]) {
      all.push(earlier);
      next += 1;
    }
    all.push(item);
  }
  return all.concat(missing.slice(next));
}

/** Looks first: sorting what is in order takes a phone many times longer. */
function inOrder<Item>(items: readonly Item[], timeOf: (item: Item) => string): readonly Item[] {
  let last = '';
  const isInOrder = items.every((item) => {
    const isLater = timeOf(item) >= last;
    last = timeOf(item);
    return isLater;
  });
  return isInOrder ? items : items.concat().sort((one, other) => plainOrder(timeOf(one), timeOf(other)));
}
