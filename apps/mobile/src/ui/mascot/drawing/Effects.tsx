/*
 * Chooses by mood what floats beside the figure and ties it to one shared clock. Most signs fade
 * in, drift and fade out within one round, while the thinking bubbles light up in turn. Opacity
 * and shift are derived from the clock as animated values, so the drawings themselves need not be
 * rendered again while it runs.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import type { MascotMood } from '../../../domain/basics/mascot-moods';
import { MovingView } from '../MovingView';
import { COLORS } from './colors';
import { CANVAS, Layer, Line } from './Layer';

type EffectsProps = {
  readonly mood: MascotMood;
  readonly size: number;
  /** Runs from 0 to 1, over and over. */
  readonly clock: Animated.Value;
};

/** What hangs in the air around him. It neither bounces nor turns with him. */
export function Effects({ mood, size, clock }: EffectsProps) {
  switch (mood) {
    case 'sleep':
      return (
        <Drifting size={size} clock={clock} by={-16}>
          <Line d="M210 69 H221 L210 82 H221 M229 43 H243 L229 60 H243" color={COLORS.shadow} width={4} />
        </Drifting>
      );
    // A positive distance lets the drop fall, where the sleeper's letters rise.
    case 'curl':
      return (
        <Drifting size={size} clock={clock} by={12}>
          <Path
            d="M204 65 C209 73 211 76 209 80 C207 84 201 84 199 80 C197 76 199 73 204 65 Z"
            fill={COLORS.drop}
          />
        </Drifting>
      );
    // With no distance to go, the sparks only fade in and out in place.
    case 'cheer':
      return (
        <Drifting size={size} clock={clock} by={0}>
          <Line
            d="M52 98 L42 92 M54 86 L48 77 M268 98 L278 92 M266 86 L272 77"
            color={COLORS.spark}
            width={5}
          />
        </Drifting>
      );
    case 'think':
      return <Thoughts size={size} clock={clock} />;
    // The other moods have nothing in the air.
    default:
      return null;
  }
}

type DriftingProps = Omit<EffectsProps, 'mood'> & {
  /** How far it goes in one round, on the canvas; up is negative. */
  readonly by: number;
  readonly children: ReactNode;
};

/** Appears, drifts and is gone before the clock starts anew. */
function Drifting({ size, clock, by, children }: DriftingProps) {
  // It is invisible at both ends, which hides the clock's jump from 1 back to 0. At 0.1 it is half
  // visible; from 0.2 to 0.8 it is fully there.
  const opacity = clock.interpolate({ inputRange: [0, 0.2, 0.8, 1], outputRange: [0, 1, 1, 0] });
  // Turns canvas units into those of the screen: at size 240, a distance of -16 becomes -16 * 240
  // / 320 = -12 at the end of the round.
  const translateY = Animated.multiply(clock, (by * size) / CANVAS.width);
  return (
    <MovingView opacity={opacity} transform={[{ translateY }]}>
      <Layer size={size}>{children}</Layer>
    </MovingView>
  );
}

/** Bubbles that light up one after the other. */
const Thoughts = ({ size, clock }: Omit<EffectsProps, 'mood'>) => (
  <View style={StyleSheet.absoluteFill}>
    {BUBBLES.map(({ startsAt, ...bubble }) => {
      // Clamping keeps a bubble dim before its turn and lit after it. At clock 0.375 the first is
      // at 1, the second half way at 0.625, and the third still at 0.25.
      const opacity = clock.interpolate({
        inputRange: [startsAt, startsAt + 0.25],
        outputRange: [0.25, 1],
        extrapolate: 'clamp',
      });
      return (
        <MovingView key={startsAt} opacity={opacity}>
          <Layer size={size}>
            <Circle {...bubble} fill={COLORS.offWhite} stroke={COLORS.shadow} strokeWidth={1.5} />
          </Layer>
        </MovingView>
      );
    })}
  </View>
);

/**
 * The start times also serve as React keys, so no two may be equal. The last bubble is fully lit
 * at 0.75, which leaves a quarter of the round with all three alight.
 */
const BUBBLES = [
  { startsAt: 0, cx: 211, cy: 69, r: 3 },
  { startsAt: 0.25, cx: 225, cy: 55, r: 4 },
  { startsAt: 0.5, cx: 241, cy: 42, r: 5 },
];
