import { type RefObject, useEffect, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import { createWatchers } from '../../domain/watchers';
import { useInView } from '../use-in-view';

/** The tabs, and the floating way back above them. */
const COVERED_FOOT = 150;

const watchers = createWatchers();
let isInView = false;

function setIsInView(next: boolean): void {
  if (next === isInView) return;
  isInView = next;
  watchers.tell();
}

/** A button that leads back to the running workout. While it can be seen, the floating one would say the same again. */
export function useOwnWayBack(button: RefObject<View | null>): void {
  const isSeen = useInView(button, true, COVERED_FOOT);
  useEffect(() => {
    setIsInView(isSeen);
    return () => setIsInView(false);
  }, [isSeen]);
}

export const useSeesOwnWayBack = (): boolean => useSyncExternalStore(watchers.subscribe, () => isInView);
