/*
 * Draws a meter as two arcs on one half circle: a full track and, over it, the share that is done.
 * The value passes through `fraction` and `useFilling` before `arcTo` turns it into a path, so
 * both arcs have the same start and radius.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { fraction } from '../fraction';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useFilling } from '../use-filling';

export type GaugeProps = {
  /** From 0 to 1. */
  readonly value: number;
  readonly width?: number | undefined;
  readonly stroke?: number | undefined;
  readonly label?: string | undefined;
};

/** A half circle that fills from left to right in every language. */
export function Gauge({ value, width = 150, stroke = 14, label }: GaugeProps) {
  const { primary, surface2 } = useTheme();
  const done = useFilling(fraction(value));
  // The extra half stroke leaves room for the round caps below the centre line: a width of 150 and
  // a stroke of 14 give 82.
  const height = width / 2 + stroke / 2;
  const arc = { fill: 'none', strokeWidth: stroke, strokeLinecap: 'round' } as const;
  return (
    <View style={{ alignItems: 'center', justifyContent: 'flex-end', width, height }}>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Path {...arc} d={arcTo(1, width, stroke)} stroke={surface2} />
        {done > 0 && <Path {...arc} d={arcTo(done, width, stroke)} stroke={primary} />}
      </Svg>
      {label !== undefined && (
        <Label bold center size={24}>
          {label}
        </Label>
      )}
    </View>
  );
}

function arcTo(share: number, width: number, stroke: number): string {
  const centre = width / 2;
  const radius = (width - stroke) / 2;
  // A share of 0 points left and 1 points right. At width 114 and stroke 14, a share of 0.5 ends
  // at 57.00,7.00.
  const angle = Math.PI * (1 - share);
  const [x, y] = [centre + radius * Math.cos(angle), centre - radius * Math.sin(angle)];
  // Up to a share of 1 the arc is at most a half turn, so the large-arc flag stays 0; the sweep
  // flag 1 leads it over the top.
  return `M${centre - radius},${centre} A${radius},${radius} 0 0 1 ${x.toFixed(2)},${y.toFixed(2)}`;
}
