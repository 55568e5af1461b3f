import type { WorkoutSession } from '@velmo/training-engine';
import { createContext, useCallback, useContext, useMemo, useSyncExternalStore } from 'react';
import { type DisplayContextValue, useDisplay } from '../display/display-context';
import { activeWorkout } from '../domain/basics/log/active-workout';
import type { AppState } from '../state/app-state';
import type { StoreActions } from './actions';
import type { Mutator } from './apply-job';
import type { Store, StoreView } from './store';
import { useSelected } from './use-selected';
import type { ViewSource } from './view-source';

/** What can be done with the store. It stays the same value for good, so that nothing is drawn anew for it. */
export type AppActions = StoreActions &
  Pick<Store, 'clearError'> & {
    /** What goes to the account follows from what has changed. The sync, which is given this too, says more. */
    readonly update: (mutator: Mutator) => Promise<void>;
    /** The state as it was shown last. */
    readonly current: () => AppState;
    readonly retryLoad: () => Promise<void>;
  };

/** All that screens know of the store, and all that they can do with it. */
export type AppContextValue = StoreView &
  Pick<DisplayContextValue, 'rtl' | 'westernDigits' | 'text' | 'name'> &
  AppActions & {
    /** The workout that is going on. */
    readonly active: WorkoutSession | undefined;
  };

export const ViewSourceContext = createContext<ViewSource | null>(null);
export const AppActionsContext = createContext<AppActions | null>(null);

export const useViewSource = (): ViewSource => provided(useContext(ViewSourceContext));
export const useAppActions = (): AppActions => provided(useContext(AppActionsContext));

/**
 * A part of the state. The caller is drawn anew only when that part changes, and not while its screen is hidden.
 * Several fields come in one record: `useAppState(({ unit, sets }) => ({ unit, sets }))`. A list counts as changed
 * when it is another list, so filter it after this, in a `useMemo`.
 */
export function useAppState<Value>(select: (state: AppState) => Value): Value {
  return useSelected(
    useViewSource(),
    useCallback(({ state }: StoreView) => select(state), [select]),
  );
}

/** A part of how the store is doing: whether it is ready, or has failed. */
export const useAppStatus = <Value>(select: (status: Omit<StoreView, 'state'>) => Value): Value =>
  useSelected(useViewSource(), select);

/** Everything at once. The caller is drawn anew with every change of anything: most views want `useAppState`. */
export function useApp(): AppContextValue {
  const source = useViewSource();
  const actions = useAppActions();
  const view = useSyncExternalStore(source.subscribe, source.view, source.view);
  const { rtl, westernDigits, text, name } = useDisplay();
  const active = useMemo(() => activeWorkout(view.state), [view.state]);
  return { ...view, ...actions, rtl, westernDigits, text, name, active };
}

function provided<Value>(value: Value | null): Value {
  if (value === null) throw new Error('AppProvider missing');
  return value;
}
