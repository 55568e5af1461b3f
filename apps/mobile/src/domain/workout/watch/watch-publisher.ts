import type { WorkoutSession } from '@velmo/training-engine';
import { hasWatch, publishToWatch } from '../../../device/watch';
import type { AppState } from '../../../state/app-state';
import { buildWearState, encodeWearState } from './watch-state';

let lastIdentity: string | undefined;
let lastShown: string | undefined;
let publishing: Promise<void> = Promise.resolve();

/** Keeps the watch up to date: sends what it shows when that changes, one state after another. */
export function publishWatchSnapshot(
  state: AppState,
  session: WorkoutSession | undefined,
  clear = false,
): Promise<void> {
  if (!hasWatch()) return Promise.resolve();
  const identity = `${state.id}:${state.cloudOwnerId ?? 'guest'}`;
  // The watch still belongs to whoever used the app before.
  const isOtherUser = lastIdentity !== undefined && identity !== lastIdentity;
  lastIdentity = identity;
  const isShown = state.watchCompanionEnabled === true && !clear && !isOtherUser;
  const shown = buildWearState(state, isShown ? session : undefined);
  const key = encodeWearState({ ...shown, updatedAtMs: 0 });
  if (key === lastShown) return publishing;
  lastShown = key;
  const publish = () => publishToWatch(encodeWearState(shown));
  publishing = publishing.then(publish, publish);
  return publishing;
}
