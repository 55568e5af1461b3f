import { useMemo, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** What a vertical scroller hands over, so that its surroundings know what it hides. */
type ScrollEdgeHandlers = {
  readonly onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  readonly onLayout: (event: LayoutChangeEvent) => void;
  readonly onContentSizeChange: (width: number, height: number) => void;
};

/** Whether a scroller hides something above and below what is in sight: there a line shows that its content goes on. */
export function useScrollEdges() {
  const [hidden, setHidden] = useState({ above: false, below: false });
  const handlers = useMemo((): ScrollEdgeHandlers => {
    let [offset, view, content] = [0, 0, 0];
    const tell = () => {
      const above = offset > 0;
      // Half a pixel is rounding.
      const below = view > 0 && content - view - offset > 1;
      setHidden((known) => (known.above === above && known.below === below ? known : { above, below }));
    };
    return {
      onScroll: ({ nativeEvent }) => {
        offset = nativeEvent.contentOffset.y;
        tell();
      },
      onLayout: ({ nativeEvent }) => {
        view = nativeEvent.layout.height;
        tell();
      },
      onContentSizeChange: (_width, height) => {
        content = height;
        tell();
      },
    };
  }, []);
  return { ...hidden, handlers };
}
