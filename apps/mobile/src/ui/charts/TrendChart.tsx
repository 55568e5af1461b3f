/*
 * Plots values over time with dashed lines at the highest and lowest, dots on the line, and labels
 * for limits and dates. The outer component only measures its width; once that is known, `Drawing`
 * asks `trendGeometry` for places in pixels. The SVG shapes and the text labels laid over them use
 * that one geometry, which is why they line up.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { accentOutline } from '../theme/edges';
import { textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { LineOverArea } from './LineOverArea';
import { type TrendPoint, trendGeometry } from './trend-geometry';

export type TrendChartProps = {
  /** From the oldest to the newest. */
  readonly points: readonly TrendPoint[];
  readonly height?: number | undefined;
  readonly format: (value: number) => string;
  readonly dateLabel: (instantMs: number) => string;
};

/** Values over time, as wide as its parent. Screen readers skip it: the screen tells the value in words. */
export function TrendChart({ points, height = 170, format, dateLabel }: TrendChartProps) {
  // The width is 0 until the first layout, so the first render only reserves the height. A later
  // change of the parent's width redraws the chart.
  const [width, setWidth] = useState(0);
  return (
    <View
      aria-hidden
      style={{ width: '100%', height }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && points.length > 0 && (
        <Drawing points={points} width={width} height={height} format={format} dateLabel={dateLabel} />
      )}
    </View>
  );
}

type DrawingProps = Omit<TrendChartProps, 'height'> & { readonly width: number; readonly height: number };

/**
 * Needs at least one point and a positive width, which `TrendChart` checks before rendering it:
 * without points the highest and lowest values would be infinite.
 */
function Drawing({ points, width, height, format, dateLabel }: DrawingProps) {
  const { enlarged, rtl } = useDisplay();
  const theme = useTheme();
  const { accent, line, primary } = theme;
  const { spots, high, low, bottom } = trendGeometry(points, width, height, rtl);
  // The last point counts as the newest, so the order of `points` decides which dot gets the
  // accent.
  const newest = spots.length - 1;
  // Puts the upper label just above its line, by the height of its text and 3 more. Enlarged text
  // may not fit there, so `top` is kept from going below 0.
  const overHigh = high.y - textSize(LABEL_SIZE, enlarged).lineHeight - 3;
  // The limit labels stand where reading starts, above the oldest points.
  const edge = rtl ? { right: 0 } : { left: 0 };
  return (
    <>
      <Svg width={width} height={height}>
        {[high, low].map(({ y }, limit) => (
          <Line
            key={limit === 0 ? 'high' : 'low'}
            x1={0}
            x2={width}
            y1={y}
            y2={y}
            stroke={line}
            strokeDasharray={[4, 6]}
          />
        ))}
        <LineOverArea spots={spots} bottom={bottom} opacity={0.3} />
        {spots.map(({ x, y }, index) => (
          <Circle
            // biome-ignore lint/suspicious/noArrayIndexKey: several values may share an instant
            key={index}
            cx={x}
            cy={y}
            r={index === newest ? 5.5 : 3.5}
            fill={index === newest ? accent : primary}
            stroke={index === newest ? accentOutline(theme) : 'none'}
          />
        ))}
      </Svg>
      <Label subtle size={LABEL_SIZE} style={{ position: 'absolute', top: Math.max(0, overHigh), ...edge }}>
        {format(high.value)}
      </Label>
      {low.value !== high.value && (
        <Label subtle size={LABEL_SIZE} style={{ position: 'absolute', top: low.y + 2, ...edge }}>
          {format(low.value)}
        </Label>
      )}
      <Row style={{ position: 'absolute', bottom: 0, left: 0, right: 0, justifyContent: 'space-between' }}>
        <Label subtle size={LABEL_SIZE}>
          {dateLabel(points[0]?.x ?? 0)}
        </Label>
        {points.length > 1 && (
          <Label subtle size={LABEL_SIZE}>
            {dateLabel(points.at(-1)?.x ?? 0)}
          </Label>
        )}
      </Row>
    </>
  );
}

/**
 * Also goes into `overHigh`, so the upper label's offset follows its text size.
 */
const LABEL_SIZE = 11;
