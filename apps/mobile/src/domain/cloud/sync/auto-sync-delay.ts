import { MS_PER_HOUR } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { ACCOUNT_KEYS } from '../snapshots';

/** How soon a sync follows what asks for it, and how long after the last successful one at the earliest. */
const TRIGGERS = {
  startup: { leadMs: 3000, gapMs: 0 },
  foreground: { leadMs: 2000, gapMs: 300_000 },
  change: { leadMs: 30_000, gapMs: 120_000 },
  workout_finished: { leadMs: 5000, gapMs: 0 },
  retry: { leadMs: 0, gapMs: 0 },
} as const;

export type SyncTrigger = keyof typeof TRIGGERS;

const FIRST_BACKOFF_MS = 60_000;
export const MAX_BACKOFF_MS = MS_PER_HOUR;

/** How long to wait after so many failures in a row. */
export const backoffMs = (failures: number): number =>
  failures <= 0 ? 0 : Math.min(MAX_BACKOFF_MS, FIRST_BACKOFF_MS * 2 ** (failures - 1));

/** The time until the next automatic sync; null when there may be none. */
export function autoSyncDelayMs(
  hasAccount: boolean,
  enabled: boolean,
  activeWorkout: boolean,
  trigger: SyncTrigger,
  nowMs: number,
  lastSuccessMs: number | null,
  lastAttemptMs: number | null,
  failures: number,
): number | null {
  if (!hasAccount || !enabled || activeWorkout) return null;
  const { leadMs, gapMs } = TRIGGERS[trigger];
  // A time ahead is of a clock that was wrong, and would hold up the backup until then.
  const isPast = (ms: number | null): ms is number => ms !== null && ms <= nowMs;
  const dueMs = Math.max(
    nowMs + leadMs,
    isPast(lastSuccessMs) ? lastSuccessMs + gapMs : 0,
    isPast(lastAttemptMs) && failures > 0 ? lastAttemptMs + backoffMs(failures) : 0,
  );
  return dueMs - nowMs;
}

/** The parts of the state whose changes are worth a sync. */
export const backupKey = (state: AppState): readonly unknown[] => ACCOUNT_KEYS.map((key) => state[key]);
