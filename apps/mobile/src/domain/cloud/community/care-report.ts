import type { AppState } from '../../../state/app-state';
import type { Commit } from '../sync/commit';
import { careSummaryFor, careSummaryKey } from './care-summary';
import type { CommunityAction } from './community';

type Tools = {
  readonly send: (ownerId: string, action: CommunityAction) => Promise<unknown>;
  readonly commit: Commit;
};

/** Keeps those who help with the user's care informed: each changed summary goes out once. */
export function createCareReport({ send, commit }: Tools) {
  let seen: readonly unknown[] = [];
  let underWay: string | undefined;

  async function report(state: AppState, ownerId: string): Promise<void> {
    const summary = careSummaryFor(state, new Date().toISOString());
    const key = careSummaryKey(summary);
    if (key === state.careStatusSentKey || key === underWay) return;
    underWay = key;
    try {
      await send(ownerId, { action: 'careStatus', summary });
      const note = (latest: AppState): AppState =>
        latest.cloudOwnerId === ownerId ? { ...latest, careStatusSentKey: key } : latest;
      await commit(note, false);
    } catch {
      // The next change tries again, or the next look at the app.
    } finally {
      if (underWay === key) underWay = undefined;
    }
  }

  /** `again` also sends what failed before, though nothing has changed since. */
  return (state: AppState, again = false): void => {
    const { careHelpersLinked, cloudOwnerId } = state;
    const parts = PARTS.map((key) => state[key]);
    const isSame = parts.every((part, index) => part === seen[index]);
    seen = parts;
    if ((again || !isSame) && careHelpersLinked && cloudOwnerId) report(state, cloudOwnerId);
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
