/*
 * Draws progress as one dash on a circle, over a track of the same size, with the children laid
 * out in the middle. The share that comes from `fraction` and `useFilling` sets the dash's length,
 * and a transform sets where it starts and which way it runs.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { fraction } from '../fraction';
import { useTheme } from '../theme/use-theme';
import { useFilling } from '../use-filling';

export type RingProps = {
  /** From 0 to 1. */
  readonly value: number;
  readonly size?: number | undefined;
  readonly stroke?: number | undefined;
  readonly color?: string | undefined;
  /** Stands in the centre. */
  readonly children?: ReactNode;
};

/** Progress round a circle, from the top in reading direction. */
export function Ring({ value, size = 132, stroke = 12, color, children }: RingProps) {
  const { rtl } = useDisplay();
  const { primary, surface2 } = useTheme();
  const centre = size / 2;
  const radius = (size - stroke) / 2;
  // At size 132 and stroke 12 the radius is 60 and the length about 377, so a quarter is a dash of
  // about 94. The gap is a whole length, so no second dash appears.
  const length = 2 * Math.PI * radius;
  // At 0 the arc is left out, since a round cap would draw a dot even on an empty dash.
  const done = useFilling(fraction(value));
  // A circle's stroke starts at three o'clock; this turns it to the top. For right-to-left the
  // mirroring stands before it in the list, so it applies after the turn.
  const fromTop = `rotate(-90 ${centre} ${centre})`;
  const circle = { cx: centre, cy: centre, r: radius, fill: 'none', strokeWidth: stroke };
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center', width: size, height: size }}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={surface2} />
        {done > 0 && (
          <Circle
            {...circle}
            stroke={color ?? primary}
            strokeLinecap="round"
            strokeDasharray={[length * done, length]}
            transform={rtl ? `translate(${size} 0) scale(-1 1) ${fromTop}` : fromTop}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}
