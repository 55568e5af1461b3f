import type { AppState } from '../../../state/app-state';
import type { Account } from '../account/account';
import type { ApiClient } from '../api/api-client';
import { ApiClientError } from '../api/api-client-error';
import { hasCloudBacklog, makeBacklogAhead } from '../derive-operations';
import { parseCloudEntity } from '../entities';
import type { Outbox } from '../outbox';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { pullChanges } from './pull';
import { pushChanges } from './push';
import { restoreRecords } from './restore';
import { SyncError } from './sync-error';

export type SyncResult = {
  readonly acknowledged: number;
  readonly conflicts: number;
  readonly received: number;
};

type Tools = {
  readonly connect: (state: AppState) => Promise<Connection>;
  readonly outbox: Outbox;
};

/** Exchanges the phone's data with the account, one sync or restore at a time. */
export function createSyncController({ connect, outbox }: Tools) {
  let isRunning = false;

  async function alone<Result>(task: () => Promise<Result>): Promise<Result> {
    if (isRunning) throw new SyncError('SYNC_RUNNING');
    isRunning = true;
    try {
      return await task();
    } finally {
      isRunning = false;
    }
  }

  return {
    /** Sends what has changed here, and then brings what has changed elsewhere. */
    syncAccount: (state: AppState, commit: Commit): Promise<SyncResult> =>
      alone(async () => {
        const connection = await connect(state);
        await queueEverything(commit);
        // Asked last, since years of data take a while, and meanwhile another phone may have brought its profile.
        await requireSameProfile(connection, state.id);
        const { wasRejected, ...result } = await exchange(connection, outbox, commit).catch(async (error) => {
          if (!(error instanceof ApiClientError && error.code === 'LOG_REPLACED')) throw error;
          await beginAnew(connection, outbox, commit);
          return exchange(connection, outbox, commit);
        });
        if (wasRejected) throw new SyncError('RECORDS_REJECTED');
        return result;
      }),

    /** Brings everything that the account has. What is only on this phone stays, and is sent too. */
    restoreAccount: (state: AppState, commit: Commit): Promise<void> =>
      alone(async () => {
        const connection = await connect(state);
        await queueEverything(commit);
        await restoreRecords(connection, outbox, commit);
        // What only this phone has is queued by a change of the user's data.
        await commit((before) => ({ ...ownerState(before, connection.ownerId) }));
      }),
  };
}

/**
 * The server was put back to an older backup. What the phone and the account had agreed on holds no longer: all that is
 * here is offered again, and nothing that the account lacks counts as deleted.
 */
async function beginAnew(connection: Connection, outbox: Outbox, commit: Commit): Promise<void> {
  const { ownerId } = connection;
  const forget = (before: AppState): AppState => {
    const { accountCopy: _outdated, ...state } = ownerState(before, ownerId);
    return { ...state, syncCursor: '', cloudRecords: [], syncConflicts: [], syncWarnings: [] };
  };
  await commit(forget, false, { clearOutboxOwnerId: ownerId });
  await queueEverything(commit);
  await restoreRecords(connection, outbox, commit);
  await queueEverything(commit);
}

async function exchange(connection: Connection, outbox: Outbox, commit: Commit) {
  const { joined, ...pushed } = await pushChanges(connection, outbox, commit);
  const received = await pullChanges(connection, outbox, commit);
  if (joined === 0) return { ...pushed, received };
  // What was put together here is news to the other phones.
  await queueEverything(commit);
  const again = await pushChanges(connection, outbox, commit);
  return {
    acknowledged: pushed.acknowledged + again.acknowledged,
    conflicts: pushed.conflicts + again.conflicts,
    wasRejected: pushed.wasRejected || again.wasRejected,
    received,
  };
}

/** The connection of whoever is signed in, when the local data is theirs. */
export const accountConnection =
  (account: Pick<Account, 'getSession' | 'getVerifiedUser'>, { requestApi }: Pick<ApiClient, 'requestApi'>) =>
  async ({ cloudOwnerId }: AppState): Promise<Connection> => {
    const session = await account.getSession();
    const user = await account.getVerifiedUser();
    if (!session || !user || cloudOwnerId !== user.id || session.user.id !== user.id) {
      throw new SyncError('NOT_SIGNED_IN');
    }
    return {
      ownerId: user.id,
      request: (path, options) => requestApi(path, { ...options, expectedOwnerId: user.id }),
    };
  };

/** Another phone's profile means that this one has yet to take over the account's data. */
async function requireSameProfile({ request }: Connection, localId: string): Promise<void> {
  const answer = await request('/v1/profile').catch((error) => {
    if (error instanceof ApiClientError && error.code === 'NOT_FOUND') return undefined;
    throw error;
  });
  if (answer !== undefined && parseCloudEntity(answer).entityId !== localId) {
    throw new SyncError('RESTORE_FIRST');
  }
}

/**
 * Queues what isn't yet: what a merge has left to say, and a new account's history, a part at a time. Only of what is
 * queued can be told whether it is the same elsewhere.
 */
async function queueEverything(commit: Commit): Promise<void> {
  do {
    await makeBacklogAhead(await currentState(commit));
    await commit((state) => ({ ...state }));
  } while (hasCloudBacklog(await currentState(commit)));
}
