/*
 * Draws a strength tier as a hexagon filled with the tier's colour, with the division's numeral in
 * the middle. TierBadge takes its measures from `size`, lets `hexagon` work out the corners, and
 * scales the whole by the value that useSpring holds. It is hidden from screen readers, so the
 * text beside it has to name the rank.
 */
import { useEffect, useId, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Polygon, Stop } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { DIVISION_NUMERALS, type StrengthPosition } from '../../domain/progress/strength/strength-position';
import { TIERS } from '../../domain/progress/strength/strength-tier-table';
import { Label } from '../text/Label';
import { useReducedMotion } from '../use-reduced-motion';

export type TierBadgeProps = {
  /**
   * A null `division` is drawn as a diamond sign in place of a numeral.
   */
  readonly position: StrengthPosition;
  /** Its height. */
  readonly size?: number | undefined;
  /** It springs up when it first shows. */
  readonly animate?: boolean | undefined;
};

const INK = '#1A1326';

/** A strength tier with its division. What stands around it tells a screen reader the same. */
export function TierBadge({ position: { tier, division }, size = 64, animate = false }: TierBadgeProps) {
  const { name } = useDisplay();
  // On the web, an SVG id counts for the whole document. With a fixed one, several badges on a
  // page would all point at the same gradient and take its colour.
  const gradient = useId();
  const scale = useSpring(animate);
  const color = TIERS[tier]?.color ?? INK;
  // At the default size of 64 the badge is 57.6 wide, its letters are 19.2 high and their line is
  // 26.88.
  const width = 0.9 * size;
  return (
    <Animated.View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={{ width, height: size, transform: [{ scale }] }}
    >
      <Svg width={width} height={size}>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={color} />
            <Stop offset="1" stopColor={color} stopOpacity={0.55} />
          </LinearGradient>
        </Defs>
        <Polygon
          points={hexagon(width, size)}
          fill={`url(#${gradient})`}
          stroke="#FFFFFF"
          strokeOpacity={0.35}
          strokeWidth={2}
        />
      </Svg>
      <View style={styles.center}>
        <Label
          bold
          literal
          color={INK}
          allowFontScaling={false}
          // The letters belong to the drawing: they don't grow with the user's texts.
          style={{ fontSize: 0.3 * size, lineHeight: 0.42 * size }}
        >
          {division === null ? '◆' : name(DIVISION_NUMERALS[division])}
        </Label>
      </View>
    </Animated.View>
  );
}

/**
 * The corners run clockwise from the top, as "x,y" pairs parted by spaces. They stay 2 inside the
 * edges because the stroke is 2 wide and half of it falls outside the shape. For 57.6 by 64 the
 * first two are 28.8,2 and 55.6,16.64.
 */
const hexagon = (width: number, height: number): string =>
  [
    [width / 2, 2],
    [width - 2, 0.26 * height],
    [width - 2, 0.74 * height],
    [width / 2, height - 2],
    [2, 0.74 * height],
    [2, 0.26 * height],
  ]
    .map((corner) => corner.join())
    .join(' ');

/** From 0.4 to 1, once; 1 at once where nothing is to move. */
function useSpring(animate: boolean): Animated.Value {
  const isReduced = useReducedMotion();
  const moves = animate && !isReduced;
  // Made once and kept between renders, so that a new render doesn't restart the movement. It
  // starts small right away; set in the effect, the badge could first flash at full size.
  const [scale] = useState(() => new Animated.Value(moves ? 0.4 : 1));
  useEffect(() => {
    // Reduced motion can be turned on halfway through. The cleanup then stops the spring where it
    // is, and this brings the badge to full size.
    if (!moves) {
      scale.setValue(1);
      return;
    }
    // The native driver runs on phones; the web has none, so there the animation runs in
    // JavaScript.
    const spring = Animated.spring(scale, {
      toValue: 1,
      friction: 5,
      tension: 80,
      useNativeDriver: Platform.OS !== 'web',
    });
    spring.start();
    return () => spring.stop();
  }, [moves, scale]);
  return scale;
}

const styles = StyleSheet.create({
  center: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
