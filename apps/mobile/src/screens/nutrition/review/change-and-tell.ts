import type { AppState } from '../../../state/app-state';

/** Makes a change, and says whether it was saved. */
export type ChangeAndTell = (
  change: (state: AppState) => AppState,
  told: { readonly done?: string; readonly failed: string },
) => void;
