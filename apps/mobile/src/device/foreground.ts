import { AppState } from 'react-native';

/** Calls back each time the user returns to the app or leaves it. Returns what ends it. */
export function onAppActivity(listener: (isActive: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}

/** Calls back each time the user returns to the app. Returns what ends it. */
export const onForeground = (listener: () => void): (() => void) =>
  onAppActivity((isActive) => {
    if (isActive) listener();
  });

/** Whether the user is in the app right now. */
export const isAppActive = (): boolean => AppState.currentState === 'active';
