/*
 * Turns changes of the app state into delayed sync requests. Each state is reduced to a text key;
 * a new key restarts the timer, and when it fires, the request is built from the state of that
 * moment.
 */
import type { AppState } from '../../../state/app-state';
import { mediaPrefs } from './download-policy';
import type { SyncRequest } from './download-sync';
import { notedPlansVersion } from './noted-plans';
import { upcomingRemoteSpecs } from './upcoming-media';

const DELAY_MS = 3000;

/** Asks for the clips of the coming exercises, a moment after the last change of what is coming. */
export function createMediaFollower(current: () => AppState, sync: (request: SyncRequest) => void) {
  let followed: string | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function request(): void {
    // Read now and not when the timer was set, so later changes are included.
    const state = current();
    const upcomingSpecs = upcomingRemoteSpecs(state, new Date().toISOString());
    sync({ upcomingSpecs, prefs: mediaPrefs(state) });
  }

  return {
    follow(state: AppState): void {
      const key = whatIsComing(state);
      // Other changes of state leave a running timer alone; they would otherwise keep putting the
      // request off.
      if (key === followed) return;
      followed = key;
      clearTimeout(timer);
      timer = setTimeout(request, DELAY_MS);
    },
    stop: (): void => clearTimeout(timer),
  };
}

function whatIsComing(state: AppState): string {
  const { sessions, profile, routines = [] } = state;
  const { mobileData, capMb, allStills } = mediaPrefs(state);
  const last = sessions.at(-1);
  // Whatever should set off a new request must be part of this key.
  return [
    notedPlansVersion(),
    sessions.length,
    [last?.id, last?.status, last?.plan.blocks.length],
    profile.favoriteExerciseIds,
    profile.lockedExerciseIds,
    routines.map(({ updatedAtUtc }) => updatedAtUtc),
    [mobileData, capMb, allStills],
  ].join('|');
}
