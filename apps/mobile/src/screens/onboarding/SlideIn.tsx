import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../../ui/use-reduced-motion';

export type SlideInProps = {
  /** Where it comes from, in layout pixels from its place. */
  readonly x?: number | undefined;
  readonly y?: number | undefined;
  readonly ms: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
};

/** Moves its children to their place when they are first shown. */
export function SlideIn({ x = 0, y = 0, ms, style, children }: SlideInProps) {
  const isStill = useReducedMotion();
  const [way] = useState(() => new Animated.Value(isStill ? 0 : 1));
  useEffect(() => {
    const slide = Animated.timing(way, {
      toValue: 0,
      duration: ms,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [way, ms]);
  const transform = [{ translateX: Animated.multiply(way, x) }, { translateY: Animated.multiply(way, y) }];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}

/** A browser has none. */
const useNativeDriver = Platform.OS !== 'web';
