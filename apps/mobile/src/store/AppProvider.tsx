import { type ReactNode, useEffect, useMemo, useReducer, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { DisplayContext, useDisplayValue } from '../display/display-context';
import { isExerciseName } from '../domain/exercise-names';
import { activeWorkout } from '../domain/workout/active-workout';
import { storeActions } from './actions';
import { AppActionsContext, AppContext, type AppContextValue } from './app-context';
import { StoreEffects } from './effects/StoreEffects';
import { PageStatusContext } from './page-status';
import { createStore } from './store';

/** Holds the app's state, and hands it to everything inside. */
export function AppProvider({ children }: { readonly children: ReactNode }) {
  const [store] = useState(createStore);
  const [actions] = useState(() => storeActions(store));
  const [lastingActions] = useState(() => ({ logSet: actions.logSet, current: () => store.view().state }));
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const view = useSyncExternalStore(store.subscribe, store.view, store.view);
  useEffect(() => {
    store.load();
  }, [store]);

  const { state, error } = view;
  const display = useDisplayValue(state, isExerciseName);
  const active = useMemo(() => activeWorkout(state), [state]);
  const app = useMemo((): AppContextValue => {
    const { rtl, westernDigits, text, name } = display;
    const { update, clearError, load: retryLoad } = store;
    return { ...view, ...actions, rtl, westernDigits, text, name, update, clearError, retryLoad, active };
  }, [view, display, store, actions, active]);
  const hasActiveWorkout = active !== undefined;
  const pageStatus = useMemo(
    () => ({ error, clearError: store.clearError, hasActiveWorkout }),
    [error, store, hasActiveWorkout],
  );

  return (
    <AppContext value={app}>
      <DisplayContext value={display}>
        <AppActionsContext value={lastingActions}>
          <PageStatusContext value={pageStatus}>
            <StoreEffects onNewTexts={redraw} />
            <View style={[styles.app, { direction: display.rtl ? 'rtl' : 'ltr' }]}>{children}</View>
          </PageStatusContext>
        </AppActionsContext>
      </DisplayContext>
    </AppContext>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
