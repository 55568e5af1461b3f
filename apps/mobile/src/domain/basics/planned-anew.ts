import type { AppState } from '../../state/app-state';

/** Forgets the next workout that was shown. A change that it doesn't fit any more brings another one at once. */
export function plannedAnew(state: AppState): AppState {
  const { nextWorkoutPreview: _shownBefore, ...rest } = state;
  return rest;
}
