/*
 * Provides an animated style and a function that pushes it a distance one way and back, each leg
 * taking half the duration.
 */
import { useCallback, useState } from 'react';
import { Animated, Platform } from 'react-native';
import type { Direction } from '../../state/records/game-save';
import { useReducedMotion } from '../../ui/use-reduced-motion';

const WAY = { up: { x: 0, y: -1 }, down: { x: 0, y: 1 }, left: { x: -1, y: 0 }, right: { x: 1, y: 0 } };
/**
 * The web has no native animation driver.
 */
const useNativeDriver = Platform.OS !== 'web';

/** Leans what it is given to in a direction, and back. */
export function useNudge() {
  const isStill = useReducedMotion();
  // Made once and kept in state, so a render in the middle of a nudge doesn't reset it.
  const [offset] = useState(() => new Animated.ValueXY({ x: 0, y: 0 }));
  const nudge = useCallback(
    (direction: Direction, distance: number, durationMs: number) => {
      // With reduced motion the offset stays at 0, and callers needn't check for it.
      if (isStill) return;
      const { x, y } = WAY[direction];
      const leg = (toValue: { x: number; y: number }) =>
        Animated.timing(offset, { toValue, duration: durationMs / 2, useNativeDriver });
      Animated.sequence([leg({ x: x * distance, y: y * distance }), leg({ x: 0, y: 0 })]).start();
    },
    [offset, isStill],
  );
  return { nudge, style: { transform: offset.getTranslateTransform() } };
}
