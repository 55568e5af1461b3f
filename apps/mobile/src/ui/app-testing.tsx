import { act, cleanup, screen } from '@testing-library/react';
import { setLanguagePack } from '@velmo/localisation';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { removeDatabases } from '../device/database.testing';
import { writeLastLook } from '../device/last-look';
import { afterFrame } from '../display/after-frame';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { AppProvider } from '../store/AppProvider';
import { type AppActions, useAppActions, useAppStatus } from '../store/app-context';
import { closeStorage, saveState } from '../store/storage';
import { renderWith } from './testing';

/** The app that is open, for as long as it is. */
let opened: AppActions | undefined;

/**
 * Opens a view in the whole app, in English, over saved data that differs from a fresh start by these changes. Gives
 * the app's actions: `current()` is what the view has made of the data.
 */
export async function openInApp(view: ReactNode, changes: Partial<AppState> = {}): Promise<AppActions> {
  const state: AppState = {
    ...initialState(),
    locale: 'en',
    languageTag: 'en',
    languagePreference: 'en',
    onboardingDone: true,
    ...changes,
  };
  await saveState(state).catch(async () => {
    // An answer that came late to the app of the test before has saved that one's account.
    await closeStorage();
    removeDatabases();
    await saveState(state);
  });
  let actions: AppActions | undefined;
  renderWith(
    { locale: 'en' },
    <AppProvider>
      <Opened
        onOpen={(given) => {
          actions = given;
        }}
      >
        {view}
      </Opened>
    </AppProvider>,
  );
  await screen.findByTestId('opened');
  await secondDraw();
  if (!actions) throw new Error('The app gave no actions');
  opened = actions;
  return actions;
}

/** What comes a moment after the first draw is there too. */
export const secondDraw = () => act(() => new Promise<void>(afterFrame));

/** Ends what `openInApp` began, with its data. */
export async function closeApp(): Promise<void> {
  cleanup();
  // What it is still saving would end up in the data of the next test.
  await opened?.update((state) => state).catch(() => undefined);
  opened = undefined;
  setLanguagePack(null);
  // Many files share a page, and the next app would open in the language of this one.
  writeLastLook('');
  await closeStorage();
  removeDatabases();
}

function Opened({
  onOpen,
  children,
}: {
  readonly onOpen: (actions: AppActions) => void;
  readonly children: ReactNode;
}) {
  const ready = useAppStatus((status) => status.ready);
  const actions = useAppActions();
  useEffect(() => {
    if (ready) onOpen(actions);
  }, [ready, onOpen, actions]);
  return ready ? <View testID="opened">{children}</View> : null;
}
