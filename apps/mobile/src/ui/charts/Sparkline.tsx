/*
 * Draws a series as a small line with a dot at either end. `sparklineSpots` turns the values into
 * places, already mirrored for right-to-left, and `LineOverArea` and the dots both draw from those
 * same spots.
 */
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { useTheme } from '../theme/use-theme';
import { LineOverArea } from './LineOverArea';
import type { Spot } from './trend-geometry';

export type SparklineProps = {
  /** From the oldest to the newest. */
  readonly values: readonly number[];
  readonly width?: number | undefined;
  readonly height?: number | undefined;
};

/** The course of a value in a small line. */
export function Sparkline({ values, width = 220, height = 70 }: SparklineProps) {
  const { rtl } = useDisplay();
  const { primary } = useTheme();
  // One value would make the step across divide by zero. An empty view of the same height keeps
  // the layout steady.
  if (values.length < 2) return <View style={{ height }} />;

  const spots = sparklineSpots(values, width, height, rtl);
  const ends = [spots[0], spots.at(-1)].filter((spot) => spot !== undefined);
  return (
    <View aria-hidden style={{ flexShrink: 1, width, maxWidth: '100%', height }}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
        <LineOverArea spots={spots} bottom={height} opacity={0.35} />
        {ends.map(({ x, y }) => (
          <Circle key={x} cx={x} cy={y} r={4.5} fill={primary} />
        ))}
      </Svg>
    </View>
  );
}

function sparklineSpots(values: readonly number[], width: number, height: number, rtl: boolean): Spot[] {
  const low = Math.min(...values);
  // The floor damps small changes: a rise of 0.1 climbs only a fifth of the room. Equal values all
  // lie on the lower inset, at y 42 in a height of 50.
  const span = Math.max(MIN_SPAN, Math.max(...values) - low);
  return values.map((value, index) => {
    const across = INSET.x + (index / (values.length - 1)) * (width - 2 * INSET.x);
    const up = (value - low) / span;
    // SVG's y grows downwards, hence `1 - up`.
    return { x: rtl ? width - across : across, y: INSET.y + (1 - up) * (height - 2 * INSET.y) };
  });
}

/**
 * Leaves room for the end dots, whose radius is 4.5.
 */
const INSET = { x: 6, y: 8 };

/** Small changes stay small. */
const MIN_SPAN = 0.5;
