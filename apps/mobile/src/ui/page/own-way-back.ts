import { type RefObject, useEffect, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createWatchers } from '../../domain/basics/watchers';
import { useInView } from '../use-in-view';

/** The tabs, and the least of the button that is worth a tap. The floating way back would lie over a button that shows more. */
const COVERED_FOOT = 120;
/** The title of a tab, and most of the button: what is left below it leads nowhere any more. */
const COVERED_HEAD = 80;

const watchers = createWatchers();
/** Tabs stay open behind each other, each with a button of its own. */
let buttonsInView = 0;

function countInView(change: 1 | -1): void {
  buttonsInView += change;
  watchers.tell();
}

/** A button that leads back to the running workout. While it can be seen, the floating one would say the same again. */
export function useOwnWayBack(button: RefObject<View | null>): void {
  const { top } = useSafeAreaInsets();
  const isSeen = useInView(button, true, COVERED_FOOT, top + COVERED_HEAD);
  useEffect(() => {
    if (!isSeen) return;
    countInView(1);
    return () => countInView(-1);
  }, [isSeen]);
}

export const useSeesOwnWayBack = (): boolean =>
  useSyncExternalStore(watchers.subscribe, () => buttonsInView > 0);
