import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { withoutForgottenWorkout } from '../../workout/live/forgotten-workout';
import type { Account } from '../account/account';
import type { ApiClient } from '../api/api-client';
import { ApiClientError } from '../api/api-client-error';
import { hasCloudBacklog, makeBacklogAhead } from '../derive-operations';
import { parseCloudEntity } from '../entities';
import type { Outbox } from '../outbox';
import { type Commit, type Connection, currentState, ownerState } from './commit';
import { withoutAgreement } from './conflicts';
import { pullChanges } from './pull';
import { type Pushed, pushChanges } from './push';
import { restoreRecords } from './restore';
import { SyncError } from './sync-error';
import { mayReadMore } from './unread';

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
        const profile = await accountProfile(connection, outbox, commit);
        const { id } = await currentState(commit);
        if (profile && profile.entityId !== id) throw new SyncError('RESTORE_FIRST');
        const { acknowledged, conflicts, wasRejected } = await pushAndJoin(connection, outbox, commit);
        const received = await pullChanges(connection, outbox, commit);
        if (mayReadMore(await currentState(commit))) await restoreRecords(connection, outbox, commit);
        if (wasRejected) throw new SyncError('RECORDS_REJECTED');
        return { acknowledged, conflicts, received };
      }),

    /** Brings everything that the account has. What is only on this phone stays, and is sent too. */
    restoreAccount: (state: AppState, commit: Commit): Promise<void> =>
      alone(async () => {
        const connection = await connect(state);
        await queueEverything(commit);
        await accountProfile(connection, outbox, commit);
        await restoreRecords(connection, outbox, commit);
        // What only this phone has is queued by a change of the user's data. A workout that the phone before this one never
        // closed would stand in the place of today's, and hide what the others have earned.
        await commit((before) => {
          const state = ownerState(before, connection.ownerId);
          return { ...withoutForgottenWorkout(state, Date.now()) };
        }, true);
      }),
  };
}

/**
 * What the account tells of its user; undefined while it is new. The server also hears how much of its log the phone
 * knows: where it was put back to an older backup, both begin anew before it judges changes of what it no longer has.
 */
async function accountProfile(
  connection: Connection,
  outbox: Outbox,
  commit: Commit,
): Promise<CloudEntity | undefined> {
  const { syncCursor } = await currentState(commit);
  try {
    const profile = await connection.request(`/v1/profile?cursor=${encodeURIComponent(syncCursor)}`);
    return parseCloudEntity(profile);
  } catch (error) {
    const code = error instanceof ApiClientError ? error.code : undefined;
    if (code === 'NOT_FOUND') return undefined;
    if (code !== 'LOG_REPLACED') throw error;
    await beginAnew(connection, outbox, commit);
    return accountProfile(connection, outbox, commit);
  }
}

/**
 * The server was put back to an older backup. What the phone and the account had agreed on holds no longer: all that is
 * here is offered again, and nothing that the account lacks counts as deleted.
 */
async function beginAnew(connection: Connection, outbox: Outbox, commit: Commit): Promise<void> {
  const { ownerId } = connection;
  const forget = (before: AppState): AppState => withoutAgreement(ownerState(before, ownerId));
  await commit(forget, false, { clearOutboxOwnerId: ownerId });
  await queueEverything(commit);
  await restoreRecords(connection, outbox, commit);
  await queueEverything(commit);
}

/** So often in one sync another phone may be first with the same record. */
const MOST_ROUNDS = 5;

/** What was put together from both phones is news to the other one, and is sent in the same go. */
async function pushAndJoin(
  connection: Connection,
  outbox: Outbox,
  commit: Commit,
  rounds = MOST_ROUNDS,
): Promise<Pushed> {
  const pushed = await pushChanges(connection, outbox, commit);
  if (pushed.joined === 0 || rounds === 1) return pushed;
  await queueEverything(commit);
  const again = await pushAndJoin(connection, outbox, commit, rounds - 1);
  return {
    acknowledged: pushed.acknowledged + again.acknowledged,
    conflicts: pushed.conflicts + again.conflicts,
    wasRejected: pushed.wasRejected || again.wasRejected,
    joined: again.joined,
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

/**
 * Queues what isn't yet: what a merge has left to say, and a new account's history, a part at a time. Only of what is
 * queued can be told whether it is the same elsewhere.
 */
async function queueEverything(commit: Commit): Promise<void> {
  do {
    await makeBacklogAhead(await currentState(commit));
    await commit((state) => ({ ...state }), true);
  } while (hasCloudBacklog(await currentState(commit)));
}
