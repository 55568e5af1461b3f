import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useLiveWorkout } from '../live-workout';

/**
 * Ties a set's row to its place on the page. The next set comes into sight by itself, and so does what is noted under a
 * row: an error isn't to lie behind the number pad.
 */
export function useRowPlace(isCurrent: boolean, note: unknown) {
  const { scroll } = useLiveWorkout();
  const view = useRef<View>(null);
  useEffect(() => {
    if (note) scroll.showRow(view.current);
  }, [scroll, note]);
  return {
    view,
    show: () => void scroll.showRow(view.current),
    place: {
      ref: (row: View | null) => {
        view.current = row;
        if (isCurrent) scroll.registerNextRow(row);
      },
      collapsable: false,
      onLayout: isCurrent ? scroll.showWantedNext : undefined,
    },
  };
}
