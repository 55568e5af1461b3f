import type { SyncOperation } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import type { Outbox } from '../outbox';
import { batches } from './batches';
import { type Commit, type Connection, currentState } from './commit';
import { type Kept, keepReceipts } from './keep-receipts';
import { type Receipts, readReceipts } from './receipts';
import { unreadIn } from './unread';

export type Pushed = {
  readonly acknowledged: number;
  readonly conflicts: number;
  /** Records that became one with what another phone had changed of them, and are to be sent again. */
  readonly joined: number;
  /** The server refused some records for good. */
  readonly wasRejected: boolean;
};

/** Sends what waits, until there is nothing more or the user has to decide something. */
export async function pushChanges(connection: Connection, outbox: Outbox, commit: Commit): Promise<Pushed> {
  const answers = keptAnswers(connection.ownerId, commit);
  try {
    return await pushParts(connection, outbox, commit, answers);
  } finally {
    await answers.keep();
  }
}

async function pushParts(
  { ownerId, request }: Connection,
  outbox: Outbox,
  commit: Commit,
  answers: ReturnType<typeof keptAnswers>,
): Promise<Pushed> {
  let acknowledged = 0;
  let joined = 0;
  let wasRejected = false;
  /** Records of which an earlier change didn't arrive: what was made on it can't be taken either. */
  const behind = new Set<string>();
  let part = await outbox.operationsAfter(ownerId, 0);
  while (part) {
    const isHeldBack = heldBackIn(await currentState(commit));
    for (const operation of part.operations) if (isHeldBack(operation)) behind.add(operation.entityId);
    for (const some of batches(part.operations.filter(({ entityId }) => !behind.has(entityId)))) {
      const batch = some.filter(({ entityId }) => !behind.has(entityId));
      if (batch.length === 0) continue;
      const body = { types: 'all', operations: batch };
      const answer = await request('/v1/sync/push', { method: 'POST', body });
      const receipts = readReceipts(batch, answer);
      const kept = await answers.add(receipts);
      acknowledged += receipts.accepted.length;
      wasRejected ||= receipts.rejected.length > 0;
      joined += kept.joined;
      if (kept.undecided > 0) return { acknowledged, conflicts: kept.undecided, joined, wasRejected };
      for (const { operation } of receipts.rejected) behind.add(operation.entityId);
      for (const { entityId } of receipts.conflicts) behind.add(entityId);
    }
    await answers.keep();
    part = await outbox.operationsAfter(ownerId, part.place);
  }
  return { acknowledged, conflicts: 0, joined, wasRejected };
}

/**
 * Saves the server's answers a few at a time, since each save costs a phone as much as a request. When the app ends
 * before that, the server hears the same operations again, and knows them.
 */
function keptAnswers(ownerId: string, commit: Commit) {
  let accepted: Receipts['accepted'] = [];

  async function keep(): Promise<void> {
    const waiting = accepted;
    accepted = [];
    if (waiting.length > 0) {
      await keepReceipts({ accepted: waiting, conflicts: [], rejected: [] }, ownerId, commit);
    }
  }

  return {
    keep,

    async add(receipts: Receipts): Promise<Kept> {
      if (receipts.conflicts.length + receipts.rejected.length === 0) {
        accepted = [...accepted, ...receipts.accepted];
        return { undecided: 0, joined: 0 };
      }
      await keep();
      return keepReceipts(receipts, ownerId, commit);
    },
  };
}

/**
 * A running workout would seem to run on the user's other phones too, and stop what they do by themselves. What is in
 * conflict waits for the user, and what the account has in a newer form for an update.
 */
function heldBackIn(state: AppState): (operation: SyncOperation) => boolean {
  const running = activeWorkout(state)?.id;
  const conflicts = new Set(state.syncConflicts?.map(({ entityId }) => entityId));
  const unread = unreadIn(state);
  return ({ entityId, payload }) =>
    conflicts.has(entityId) ||
    unread.has(entityId) ||
    (running !== undefined && (entityId === running || workoutOf(payload) === running));
}

const workoutOf = (payload: unknown): unknown =>
  (payload as { readonly workoutId?: unknown } | null | undefined)?.workoutId;
