import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { createContext, useContext } from 'react';
import type { DisplayContextValue } from '../display/display-context';
import type { AppState } from '../state/app-state';
import type { StoreActions } from './actions';
import type { Store, StoreView } from './store';

/** What screens know of the store, and what they can do with it. */
export type AppContextValue = StoreView &
  Pick<DisplayContextValue, 'rtl' | 'westernDigits' | 'text' | 'name'> &
  Pick<Store, 'update' | 'clearError'> &
  StoreActions & {
    readonly retryLoad: () => Promise<void>;
    /** The workout that is going on. */
    readonly active: WorkoutSession | undefined;
  };

/** For what must not be drawn anew with every change; it stays the same value for good. */
export type AppActions = {
  readonly logSet: (set: SetEvent, restSeconds: number) => Promise<void>;
  /** The state as it was shown last. */
  readonly current: () => AppState;
};

export const AppContext = createContext<AppContextValue | null>(null);
export const AppActionsContext = createContext<AppActions | null>(null);

export const useApp = (): AppContextValue => provided(useContext(AppContext));
export const useAppActions = (): AppActions => provided(useContext(AppActionsContext));

function provided<Value>(value: Value | null): Value {
  if (value === null) throw new Error('AppProvider missing');
  return value;
}
