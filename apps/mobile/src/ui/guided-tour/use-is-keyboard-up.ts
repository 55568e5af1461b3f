/*
 * Tells a component whether the on-screen keyboard is up, reading its state afresh after each show
 * or hide event.
 */
import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

export const useIsKeyboardUp = (): boolean => useSyncExternalStore(watch, () => Keyboard.isVisible());

function watch(listener: () => void): () => void {
  const shown = Keyboard.addListener('keyboardDidShow', listener);
  const hidden = Keyboard.addListener('keyboardDidHide', listener);
  return () => {
    shown.remove();
    hidden.remove();
  };
}
