/*
 * Keeps its children mounted while they slide out: `shown` decides where the offset heads, and
 * `isThere` turns false only after the way down is complete.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from '../../ui/use-reduced-motion';

const FAR = 360;

/** Comes up from the foot of the screen, and sinks again before it is gone. */
export function Rising({ shown, children }: { readonly shown: boolean; readonly children: ReactNode }) {
  const isStill = useReducedMotion();
  const [isThere, setIsThere] = useState(shown);
  const [offset] = useState(() => new Animated.Value(shown ? 0 : FAR));
  if (shown && !isThere) setIsThere(true);

  useEffect(() => {
    const move = Animated.timing(offset, {
      toValue: shown ? 0 : FAR,
      duration: isStill ? 0 : shown ? 220 : 180,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    // A move that was stopped reports finished as false, so children that are shown again halfway
    // down are not removed.
    move.start(({ finished }) => {
      if (finished && !shown) setIsThere(false);
    });
    return () => move.stop();
  }, [offset, shown, isStill]);

  if (!isThere) return null;
  return <Animated.View style={{ transform: [{ translateY: offset }] }}>{children}</Animated.View>;
}
