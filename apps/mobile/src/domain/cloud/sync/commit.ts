import type { AppState } from '../../../state/app-state';
import type { ApiRequestOptions } from '../api/api-client';
import type { OutboxEffects } from '../outbox';
import { SyncError, type SyncErrorCode } from './sync-error';

/** Changes the app's state and saves it: the store's `update`. */
export type Commit = (
  mutator: (state: AppState) => AppState,
  syncChange?: boolean,
  effects?: OutboxEffects,
) => Promise<void>;

/** The server, as the account that owns the local data. */
export type Connection = {
  readonly ownerId: string;
  readonly request: (path: string, options?: ApiRequestOptions) => Promise<unknown>;
};

/** The state once all changes until now are saved. */
export const currentState = (commit: Commit): Promise<AppState> =>
  new Promise((resolve, reject) => {
    commit((state) => {
      resolve(state);
      return state;
    }).catch(reject);
  });

/** The state, as long as it still belongs to the account. */
export function ownerState(
  state: AppState,
  ownerId: string,
  otherwise: SyncErrorCode = 'ACCOUNT_CHANGED',
): AppState {
  if (state.cloudOwnerId !== ownerId) throw new SyncError(otherwise);
  return state;
}
