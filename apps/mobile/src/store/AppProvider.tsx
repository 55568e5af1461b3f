import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DisplayContext, type DisplaySettings, useDisplayValue } from '../display/display-context';
import { useSoon } from '../display/use-soon';
import { isExerciseName } from '../domain/basics/exercise-names';
import { activeWorkout } from '../domain/basics/log/active-workout';
import type { AppState } from '../state/app-state';
import { storeActions } from './actions';
import {
  type AppActions,
  AppActionsContext,
  useAppActions,
  useAppState,
  useAppStatus,
  ViewSourceContext,
} from './app-context';
import { StoreEffects } from './effects/StoreEffects';
import { useExerciseNames } from './effects/use-exercise-names';
import { useLanguagePack } from './effects/use-language-pack';
import { lastLook } from './last-look';
import { PageStatusContext } from './page-status';
import { createStore, type Store } from './store';

/** Holds the app's state, and hands it to everything inside. */
export function AppProvider({ children }: { readonly children: ReactNode }) {
  const [store] = useState(createStore);
  const [actions] = useState(() => appActions(store));
  useEffect(() => {
    store.load();
  }, [store]);
  return (
    <ViewSourceContext value={store}>
      <AppActionsContext value={actions}>
        <WorldOutside />
        <Display>
          <PageStatus>{children}</PageStatus>
        </Display>
      </AppActionsContext>
    </ViewSourceContext>
  );
}

/** Hears of the saved data once the first screen has shown it. */
function WorldOutside() {
  const isSoon = useSoon(useAppStatus(({ ready }) => ready));
  return isSoon && <StoreEffects />;
}

function appActions(store: Store): AppActions {
  const { view, update, clearError, load: retryLoad } = store;
  return { ...storeActions(store), current: () => view().state, update, clearError, retryLoad };
}

/** Everything inside looks and speaks as the user has chosen, also while that is still being read. */
function Display({ children }: { readonly children: ReactNode }) {
  const isOpen = useAppStatus((status) => status.isOpen);
  const [last] = useState(lastLook);
  const saved = useAppState(displaySettings);
  const settings = isOpen ? saved : { ...saved, ...last };
  useLanguagePack(settings);
  useExerciseNames(settings);
  const display = useDisplayValue(settings, isExerciseName);
  return (
    <DisplayContext value={display}>
      <View style={[styles.app, { direction: display.rtl ? 'rtl' : 'ltr' }]}>{children}</View>
    </DisplayContext>
  );
}

const displaySettings = ({
  locale,
  languageTag,
  numerals,
  exerciseTerminologyCountry,
  region,
  theme,
  largeMode,
}: AppState): DisplaySettings => ({
  locale,
  languageTag,
  numerals,
  exerciseTerminologyCountry,
  region,
  theme,
  largeMode,
});

function PageStatus({ children }: { readonly children: ReactNode }) {
  const { clearError } = useAppActions();
  const error = useAppStatus((status) => status.error);
  const hasActiveWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const status = useMemo(
    () => ({ error, clearError, hasActiveWorkout }),
    [error, clearError, hasActiveWorkout],
  );
  return <PageStatusContext value={status}>{children}</PageStatusContext>;
}

const styles = StyleSheet.create({ app: { flex: 1 } });
