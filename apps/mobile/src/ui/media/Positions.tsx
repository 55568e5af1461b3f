/*
 * Stacks the pictures over each other and runs one animated value towards the shown place; each
 * picture after the first takes its opacity from that value.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import type { BuiltInPicture } from '../../domain/training/media/built-in-picture';
import { useReducedMotion } from '../use-reduced-motion';
import { Picture } from './Picture';

/** Pictures of one size that lie on each other: the shown one dissolves into the next. */
export function Positions({
  pictures,
  shown,
}: {
  readonly pictures: readonly BuiltInPicture[];
  readonly shown: number;
}) {
  const isReduced = useReducedMotion();
  // Made once, at the place shown first, so nothing dissolves when the view appears.
  const [position] = useState(() => new Animated.Value(shown));
  useEffect(() => {
    const duration = isReduced ? 0 : DISSOLVE_MS;
    Animated.timing(position, { toValue: shown, duration, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [position, shown, isReduced]);

  // A picture fades in over those beneath it, which keep their opacity. At position 0.5, picture 1
  // has opacity 0.5 and picture 0 still has 1, so the background doesn't shine through halfway.
  return pictures.map((picture, place) => (
    <Animated.View
      key={picture.builtIn}
      style={[
        StyleSheet.absoluteFill,
        place > 0 && {
          opacity: position.interpolate({
            inputRange: [place - 1, place],
            outputRange: [0, 1],
            extrapolate: 'clamp',
          }),
        },
      ]}
    >
      <Picture source={picture} style={StyleSheet.absoluteFill} />
    </Animated.View>
  ));
}

const DISSOLVE_MS = 320;
