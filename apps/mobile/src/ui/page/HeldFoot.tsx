import { createContext, type ReactNode, useContext, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/use-theme';
import { useAndroidKeyboardInset } from './keyboard-inset';

/** How a page is scrolled. */
export type ScrollPosition = {
  readonly offset: Animated.Value;
  /** Of what is in sight, in layout pixels. */
  readonly height: number;
};

export const ScrollPositionContext = createContext<ScrollPosition | undefined>(undefined);

/**
 * The main action of a long page, held at the foot of the screen until its own place comes into sight; there it lets
 * go. It keeps its place for a screen reader, and stands directly in the column of a `DockedPage`.
 */
export function HeldFoot({ children }: { readonly children: ReactNode }) {
  const position = useContext(ScrollPositionContext);
  const { bg, line } = useTheme();
  const [end, setEnd] = useState(0);
  // The offset at which its own place is fully in sight.
  const letsGoAt = position ? Math.max(0, end - position.height) : 0;
  // Above an open keyboard it would cover the field that one types in.
  const isTyping = useAndroidKeyboardInset() > 0;
  const isHeld = position && letsGoAt > 0 && position.height > 0 && !isTyping;
  const moved = isHeld && {
    transform: [{ translateY: follow(position.offset, letsGoAt, -letsGoAt) }],
  };
  return (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => setEnd(Math.ceil(layout.y + layout.height))}
      style={[styles.foot, moved]}
    >
      {isHeld && (
        <Animated.View
          style={[
            styles.ground,
            { borderTopColor: line, backgroundColor: bg, opacity: fadeOut(position.offset, letsGoAt) },
          ]}
        />
      )}
      <View style={styles.content}>{children}</View>
    </Animated.View>
  );
}

const follow = (offset: Animated.Value, end: number, from: number) =>
  offset.interpolate({ inputRange: [0, end], outputRange: [from, 0], extrapolateRight: 'clamp' });

/** The ground under it goes with the last few pixels. */
const fadeOut = (offset: Animated.Value, end: number) =>
  offset.interpolate({
    inputRange: [end - Math.min(end, 12), end],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  // Over the page's inset, and over what follows it.
  foot: { zIndex: 1, marginHorizontal: -20, paddingVertical: 12, paddingHorizontal: 20 },
  ground: { ...StyleSheet.absoluteFill, borderTopWidth: 1 },
  content: { gap: 10 },
});
