import { AppState } from 'react-native';

/** Calls back each time the user returns to the app. Returns what ends it. */
export function onForeground(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
