import type { AppState } from './app-state';

/**
 * Makes what selects some fields of the state, absent ones included: `useAppState(PARTS)`, with PARTS made once outside
 * of the view.
 */
export const partsOf =
  <Key extends keyof AppState>(...keys: readonly Key[]) =>
  (state: AppState): Pick<AppState, Key> =>
    Object.fromEntries(
      keys.filter((key) => state[key] !== undefined).map((key) => [key, state[key]]),
    ) as Pick<AppState, Key>;
