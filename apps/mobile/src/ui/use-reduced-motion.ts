import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Whether the user asked the phone for less motion. */
export const useReducedMotion = (): boolean => useSyncExternalStore(watch, () => isReduced);

/** One reading for all views, so that a view that opens already knows it. */
let isReduced = Platform.OS === 'web' && matchMedia('(prefers-reduced-motion: reduce)').matches;
let isWatching = false;
const listeners = new Set<() => void>();

function watch(listener: () => void): () => void {
  listeners.add(listener);
  if (!isWatching) {
    isWatching = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
  }
  return () => listeners.delete(listener);
}

function setReduced(value: boolean): void {
  isReduced = value;
  for (const listener of listeners) listener();
}
