import type { AppState } from '../../../state/app-state';
import { amongOthers } from '../../basics/log/among-others';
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

function withMissing<Item extends { readonly id: string }>(
  held: readonly Item[],
  items: readonly Item[],
  timeOf: (item: Item) => string,
): readonly Item[] {
  const ids = new Set(held.map(({ id }) => id));
  return amongOthers(
    held,
    items.filter(({ id }) => !ids.has(id)),
    timeOf,
  );
}
