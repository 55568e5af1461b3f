/*
 * Stretches an animated view over its parent and hands it the opacity, transform and origin as one
 * style, so that the library applies changing values without React rendering the children again.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';

type Moving = Animated.WithAnimatedObject<Pick<ViewStyle, 'opacity' | 'transform'>>;

export type MovingViewProps = {
  readonly opacity?: Moving['opacity'];
  readonly transform?: Moving['transform'];
  readonly transformOrigin?: number[];
  readonly children: ReactNode;
};

/** A sheet over its parent that moves without being drawn anew. */
export const MovingView = ({ children, ...style }: MovingViewProps) => (
  <Animated.View style={[StyleSheet.absoluteFill, style]}>{children}</Animated.View>
);
