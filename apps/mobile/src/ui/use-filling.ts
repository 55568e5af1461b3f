import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from './use-reduced-motion';

/**
 * What a ring or a bar shows of its share: it fills from empty when it is first seen, and moves on from there when the
 * share changes. With reduced motion it is there at once.
 */
export function useFilling(share: number): number {
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(0);
  const latest = useRef(0);

  useEffect(() => {
    if (reducedMotion || latest.current === share) return;
    const way = new Animated.Value(latest.current);
    way.addListener(({ value }) => {
      latest.current = value;
      setShown(value);
    });
    const filling = Animated.timing(way, {
      toValue: share,
      duration: FILLING_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [share, reducedMotion]);

  return reducedMotion ? share : shown;
}

const FILLING_MS = 300;
