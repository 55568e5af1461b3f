import type { AppState } from '../../../state/app-state';
import type { Commit } from '../sync/commit';
import { careSummaryFor, careSummaryKey } from './care-summary';
import type { CommunityAction } from './community';

type Tools = {
  readonly send: (ownerId: string, action: CommunityAction) => Promise<unknown>;
  readonly commit: Commit;
};

/** A warning sign that was marked by mistake is mostly taken back within this time. */
const SECOND_THOUGHT_MS = 8000;

/** Keeps those who help with the user's care informed: each changed summary goes out once. */
export function createCareReport({ send, commit }: Tools) {
  let seen: readonly unknown[] = [];
  let underWay: string | undefined;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  async function report(state: AppState, canWait: boolean): Promise<void> {
    clearTimeout(waiting);
    const { careHelpersLinked, cloudOwnerId: ownerId } = state;
    if (!careHelpersLinked || !ownerId) return;
    const summary = careSummaryFor(state, new Date().toISOString());
    const key = careSummaryKey(summary);
    if (key === state.careStatusSentKey || key === underWay) return;
    const isNewFor = Date.now() - Date.parse(summary.redFlagAt ?? '');
    if (canWait && isNewFor >= 0 && isNewFor < SECOND_THOUGHT_MS) {
      waiting = setTimeout(() => report(state, false), SECOND_THOUGHT_MS - isNewFor);
      return;
    }
    underWay = key;
    try {
      await send(ownerId, { action: 'careStatus', summary });
      const note = (latest: AppState): AppState =>
        latest.cloudOwnerId === ownerId ? { ...latest, careStatusSentKey: key } : latest;
      await commit(note);
    } catch {
      // The next change tries again, the next network, or the next time that the user comes to the app or leaves it.
    } finally {
      if (underWay === key) underWay = undefined;
    }
  }

  return {
    follow(state: AppState): void {
      const parts = PARTS.map((key) => state[key]);
      const isSame = parts.every((part, index) => part === seen[index]);
      seen = parts;
      if (!isSame) report(state, true);
    },

    /** Sends at once what waits or failed before: the phone may never come back to it. */
    catchUp(state: AppState): void {
      report(state, false);
    },

    /** Sends what failed before, now that there is a network; what is new still waits. */
    tryAgain(state: AppState): void {
      report(state, true);
    },

    stop: () => clearTimeout(waiting),
  };
}

/** What a summary and its sending depend on. */
const PARTS = [
  'careHelpersLinked',
  'cloudOwnerId',
  'sessions',
  'careCheckIns',
  'profile',
  'feedbackReportedAtUtc',
  'careStatusSentKey',
] as const satisfies readonly (keyof AppState)[];
