import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { getPlanBundleCache } from '../../training/plans/plan-cache';
import { regularPlanningKey } from '../../training/plans/planning-key';
import type { PlanFetcher } from './plan-fetcher';
import { hasWeekBundleFor, type RefreshReason, shouldRefreshWeek } from './refresh-decision';

type Tools = {
  /** The state as it is now; undefined until it is loaded. */
  readonly current: () => AppState | undefined;
  readonly fetcher: PlanFetcher;
};

const DELAY_MS: Readonly<Record<RefreshReason, number>> = {
  startup: 1500,
  change: 20_000,
  // Home names the next workout once the recap is read: by then it is to be the one that comes.
  workout_finished: 500,
  foreground: 2000,
  online: 1000,
};

/** What of a state decides on the next fetch. */
type Seen = {
  readonly ownerId: string | null;
  readonly completed: number;
  readonly parts: readonly unknown[];
};

/** Keeps the week's plan on the phone, and in step with what it is made from. */
export function createPlanRefresh({ current, fetcher }: Tools) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let seen: Seen | undefined;

  /** The latest reason counts. */
  function schedule(reason: RefreshReason): void {
    clearTimeout(timer);
    timer = setTimeout(() => refresh(reason), DELAY_MS[reason]);
  }

  async function refresh(reason: RefreshReason): Promise<void> {
    const state = current();
    if (!state?.cloudOwnerId) return;
    const now = new Date();
    const { lastFetchAtUtc } = getPlanBundleCache();
    const isDue = shouldRefreshWeek({
      ...fetcher.planFetchRecord(),
      activeWorkout: activeWorkout(state) !== undefined,
      nowMs: now.getTime(),
      reason,
      covered: hasWeekBundleFor(state, now.toISOString()),
      planningKey: regularPlanningKey(state, now.toISOString()),
      lastFetchMs: lastFetchAtUtc === null ? null : Date.parse(lastFetchAtUtc),
    });
    if (isDue) await fetcher.fetchPlanBundle(state);
  }

  return {
    schedule,

    /** The phone is connected again: what failed before may be tried at once. */
    online(): void {
      if (fetcher.planFetchRecord().failures > 0) schedule('online');
    },

    /** Looks at what has changed since the last time. */
    follow(): void {
      const state = current();
      if (!state) return;
      const before = seen;
      seen = {
        ownerId: state.cloudOwnerId,
        completed: state.sessions.filter(({ status }) => status === 'completed').length,
        parts: [state.profile, state.equipment, state.feedback, state.gymProfiles, state.timezone],
      };
      const { ownerId, completed, parts } = seen;
      if (before?.ownerId !== ownerId) {
        fetcher.loadPlanBundleCache().then(() => schedule('startup'));
      } else if (activeWorkout(state)) return;
      else if (completed > before.completed) schedule('workout_finished');
      else if (parts.some((part, index) => part !== before.parts[index])) schedule('change');
    },

    stop: () => clearTimeout(timer),
  };
}
