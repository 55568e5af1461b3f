import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/use-theme';

export type BottomDockProps = {
  readonly children: ReactNode;
  /** A panel of its own, which lies over the page's end instead of standing below it. */
  readonly floats?: boolean | undefined;
  /** Tells how much room the page leaves it; 0 once it is gone. */
  readonly onHeight?: ((height: number) => void) | undefined;
  readonly testID?: string | undefined;
};

/** What stays in reach at the foot of a page, whatever is scrolled. Its page is a `DockedPage`. */
export function BottomDock({ children, floats = false, onHeight, testID }: BottomDockProps) {
  const { bottom } = useSafeAreaInsets();
  const { bg, line } = useTheme();
  const latest = useRef(onHeight);
  useLayoutEffect(() => {
    latest.current = onHeight;
  });
  useLayoutEffect(() => () => latest.current?.(0), []);
  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent }) => onHeight?.(Math.ceil(nativeEvent.layout.height))}
      style={
        floats
          ? [styles.floating, { paddingBottom: Math.max(bottom, 8) }]
          : [
              styles.standing,
              { paddingBottom: Math.max(bottom, 12), borderTopColor: line, backgroundColor: bg },
            ]
      }
    >
      {children}
    </View>
  );
}

/** Left to right in every language: rows mirror themselves. */
const LEFT_TO_RIGHT = { direction: 'ltr' } as const;

const styles = StyleSheet.create({
  standing: { ...LEFT_TO_RIGHT, paddingTop: 12, paddingHorizontal: 20, borderTopWidth: 1 },
  floating: {
    ...LEFT_TO_RIGHT,
    position: 'absolute',
    bottom: 0,
    left: 8,
    right: 8,
    pointerEvents: 'box-none',
  },
});
