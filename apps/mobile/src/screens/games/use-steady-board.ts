import { type RefObject, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/**
 * A board stays under the thumb when something appears above it: where the free room there is too little, the page
 * scrolls on by the difference.
 */
export function useSteadyBoard(scroller: RefObject<ScrollView | null>, isBoardShown: boolean) {
  const page = useRef({ y: 0, height: 0, hasNews: false });
  return {
    /** Something is about to be drawn above the board. */
    expectNews: () => {
      page.current.hasNews = true;
    },
    scrolled: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        page.current.y = nativeEvent.contentOffset.y;
      },
      onContentSizeChange: (_width: number, height: number) => {
        const { y, height: before, hasNews } = page.current;
        page.current = { y, height, hasNews: false };
        if (!hasNews || !isBoardShown || height <= before) return;
        scroller.current?.scrollTo({ y: y + height - before, animated: false });
      },
    },
  };
}
