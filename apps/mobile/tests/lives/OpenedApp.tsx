import { type ReactNode, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TappedNotices } from '../../src/screens/shell/TappedNotices';
import { AppProvider } from '../../src/store/AppProvider';
import { type AppActions, useAppActions, useAppStatus } from '../../src/store/app-context';

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 840 },
  insets: { top: 24, bottom: 16, left: 0, right: 0 },
};

type Opened = { readonly onOpen: (actions: AppActions) => void; readonly children: ReactNode };

/** The app around whatever screen is open, with everything that it does by itself. */
export function OpenedApp({ onOpen, children }: Opened) {
  return (
    <SafeAreaProvider initialMetrics={PHONE}>
      <AppProvider>
        <Loaded onOpen={onOpen}>{children}</Loaded>
      </AppProvider>
    </SafeAreaProvider>
  );
}

function Loaded({ onOpen, children }: Opened) {
  const isReady = useAppStatus(({ ready }) => ready);
  const actions = useAppActions();
  useEffect(() => {
    if (isReady) onOpen(actions);
  }, [isReady, onOpen, actions]);
  return (
    isReady && (
      <>
        {children}
        <TappedNotices />
      </>
    )
  );
}
