import { type ReactNode, useId, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { OnHero } from '../theme/OnHero';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type HeroCardProps = {
  readonly children?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
  /** Makes the whole card a button. A card with a button in it has none: one can't hold the other. */
  readonly onPress?: (() => void) | undefined;
  readonly accessibilityLabel?: string | undefined;
  /** At the top left and at the bottom right. */
  readonly colors?: readonly [string, string] | undefined;
};

/** The card that a screen opens with, on a gradient. What lies on it takes the dark palette. */
export function HeroCard({ children, style, onPress, accessibilityLabel, colors }: HeroCardProps) {
  const { heroA, heroB } = useTheme();
  const [from, to] = colors ?? [heroA, heroB];
  // The lip is a shade over the card's own colour, since the gradient ends above it.
  const card = (
    <View style={[styles.card, { backgroundColor: to }, style]}>
      <Gradient from={from} to={to} />
      <OnHero>{children}</OnHero>
    </View>
  );
  if (!onPress) return card;
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {card}
    </Pressable>
  );
}

/** Fills its parent, from corner to corner. */
function Gradient({ from, to }: { readonly from: string; readonly to: string }) {
  const id = useId();
  const [size, setSize] = useState<Size>();
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize((known) => (known && isSameSize(known, layout) ? known : layout));
  const { width, height } = size ?? { width: '100%', height: '100%' };

  return (
    <View style={styles.gradient} onLayout={measure}>
      <Svg width={width} height={height}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={from} />
            <Stop offset="1" stopColor={to} />
          </LinearGradient>
        </Defs>
        <Rect width={width} height={height} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

type Size = { readonly width: number; readonly height: number };

/** Differences below half a pixel are rounding; following them would draw the gradient for ever. */
const isSameSize = (a: Size, b: Size) =>
  Math.abs(a.width - b.width) <= 0.5 && Math.abs(a.height - b.height) <= 0.5;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    gap: 10,
    padding: 22,
    borderRadius: radius.lg,
    borderBottomWidth: 5,
    borderBottomColor: 'rgba(0,0,0,0.28)',
  },
  pressed: { opacity: 0.92, transform: [{ scale: 0.99 }] },
  gradient: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
