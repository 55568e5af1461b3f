import { useSyncExternalStore } from 'react';
import { isAppActive, onAppActivity } from '../../device/foreground';
import { useReducedMotion } from '../use-reduced-motion';
import { useScreenFocus } from '../use-screen-focus';

/** Whether a demonstration may move: the user can see it, and hasn't asked the phone for less motion. */
export function useCanMove(): boolean {
  const isFocused = useScreenFocus();
  const isActive = useSyncExternalStore(onAppActivity, isAppActive);
  const isReduced = useReducedMotion();
  return isFocused && isActive && !isReduced;
}
