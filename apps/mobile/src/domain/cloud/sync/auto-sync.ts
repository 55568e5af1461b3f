import { cutText } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { autoSyncDelayMs, backupKey, type SyncTrigger } from './auto-sync-delay';
import type { Commit } from './commit';
import { isTransientSyncClash } from './sync-error';

type Tools = {
  /** The state as it is now; undefined until it is loaded. */
  readonly current: () => AppState | undefined;
  readonly commit: Commit;
  readonly syncAccount: (state: AppState, commit: Commit) => Promise<unknown>;
  readonly track: (
    event: 'cloud_sync_auto',
    fields: { readonly outcome: 'ok' | 'failed'; readonly trigger: SyncTrigger },
  ) => void;
};

const CLASH_RETRY_MS = 5000;
const LONGEST_CODE = 200;

/** What of a state decides on the next sync. */
type Seen = {
  readonly hasAccount: boolean;
  readonly enabled: boolean;
  readonly training: boolean;
  readonly parts: readonly unknown[];
};

/** Keeps the account in step with the phone without being asked, but never during a workout. */
export function createAutoSync({ current, commit, syncAccount, track }: Tools) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let attempt: { readonly atMs: number | null; readonly failures: number } = { atMs: null, failures: 0 };
  let isRunning = false;
  /** What asked for a sync while one was running, and may have come too late for it. */
  let missed: SyncTrigger | undefined;
  let seen: Seen | undefined;

  function schedule(trigger: SyncTrigger, atLeastMs = 0): void {
    clearTimeout(timer);
    const state = current();
    const delayMs = autoSyncDelayMs(
      Boolean(state?.cloudOwnerId),
      state?.autoSync !== false,
      state !== undefined && activeWorkout(state) !== undefined,
      trigger,
      Date.now(),
      timeOf(state?.lastCloudSyncAtUtc),
      attempt.atMs,
      attempt.failures,
    );
    if (delayMs !== null) timer = setTimeout(() => run(trigger), Math.max(delayMs, atLeastMs));
  }

  async function run(trigger: SyncTrigger): Promise<void> {
    const state = current();
    const ownerId = state?.cloudOwnerId;
    if (!ownerId || state.autoSync === false || activeWorkout(state)) return;
    if (isRunning) {
      missed = trigger;
      return;
    }
    isRunning = true;
    attempt = { ...attempt, atMs: Date.now() };
    try {
      await syncAccount(state, commit);
      attempt = { ...attempt, failures: 0 };
      await markCloudSynced(commit, ownerId);
      track('cloud_sync_auto', { outcome: 'ok', trigger });
      if (missed) schedule(missed);
    } catch (error) {
      await noteFailure(error, ownerId, trigger);
    } finally {
      isRunning = false;
      missed = undefined;
    }
  }

  async function noteFailure(error: unknown, ownerId: string, trigger: SyncTrigger): Promise<void> {
    if (isTransientSyncClash(error)) return schedule('retry', CLASH_RETRY_MS);
    attempt = { ...attempt, failures: attempt.failures + 1 };
    const lastCloudSyncError = cutText(failureCode(error), LONGEST_CODE);
    const note = (state: AppState): AppState =>
      state.cloudOwnerId === ownerId ? { ...state, lastCloudSyncError } : state;
    // The store shows by itself that it can't save.
    await commit(note).catch(() => undefined);
    track('cloud_sync_auto', { outcome: 'failed', trigger });
    schedule('retry');
  }

  return {
    schedule: (trigger: SyncTrigger) => schedule(trigger),

    /** Looks at what has changed since the last time. */
    follow(): void {
      const state = current();
      if (!state) return;
      const before = seen;
      seen = {
        hasAccount: Boolean(state.cloudOwnerId),
        enabled: state.autoSync !== false,
        training: activeWorkout(state) !== undefined,
        parts: backupKey(state),
      };
      const { hasAccount, enabled, training, parts } = seen;
      if (before?.hasAccount !== hasAccount || before.enabled !== enabled) schedule('startup');
      else if (training && !before.training) clearTimeout(timer);
      else if (!training && before.training) schedule('workout_finished');
      else if (parts.some((part, index) => part !== before.parts[index])) schedule('change');
    },

    stop: () => clearTimeout(timer),
  };
}

/** Notes a successful sync, as long as the data still belongs to the account. */
export const markCloudSynced = (
  commit: Commit,
  ownerId: string | null,
  atUtc: string = new Date().toISOString(),
): Promise<void> =>
  commit((state) => {
    if (!ownerId || state.cloudOwnerId !== ownerId) return state;
    const { lastCloudSyncError: _settled, ...others } = state;
    return { ...others, lastCloudSyncAtUtc: atUtc };
  });

/** Settings have a text for each code. */
function failureCode(error: unknown): string {
  const { code } = (error ?? {}) as { readonly code?: unknown };
  return typeof code === 'string' ? code : 'SYNC_FAILED';
}

function timeOf(atUtc: string | undefined): number | null {
  const ms = Date.parse(atUtc ?? '');
  return Number.isNaN(ms) ? null : ms;
}
