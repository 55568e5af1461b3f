import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Line, Polyline } from 'react-native-svg';
import { useDisplay } from '../../../display/display-context';
import { Label } from '../../../ui/text/Label';
import { accentOutline } from '../../../ui/theme/edges';
import { textSize } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { apart, type WeightPoint, weightGeometry } from './weight-geometry';

export type WeightChartProps = {
  /** From the oldest to the newest. */
  readonly points: readonly WeightPoint[];
  /** Drawn as a line across. */
  readonly goal?: number | undefined;
  readonly height?: number | undefined;
  readonly format: (value: number) => string;
  readonly dateLabel: (day: number) => string;
  /** What a screen reader says of it all. */
  readonly summary: string;
};

/** The user's weight over the last weeks, as wide as its parent. */
export function WeightChart({ height = 170, summary, ...drawing }: WeightChartProps) {
  const [width, setWidth] = useState(0);
  return (
    <View
      role="img"
      accessible
      aria-label={spokenLabel(summary)}
      style={{ direction: 'ltr', width: '100%', height }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && drawing.points.length > 0 && <Drawing {...drawing} width={width} height={height} />}
    </View>
  );
}

type DrawingProps = Omit<WeightChartProps, 'height' | 'summary'> & {
  readonly width: number;
  readonly height: number;
};

function Drawing({ points, goal, width, height, format, dateLabel }: DrawingProps) {
  const { rtl } = useDisplay();
  const theme = useTheme();
  const { accent, primary, success } = theme;
  const { goalY, left, right, ...geometry } = weightGeometry(points, goal, width, height);
  const across = (x: number) => (rtl ? width - x : x);
  const spots = geometry.spots.map(({ x, y }) => ({ x: across(x), y }));
  const newest = spots.length - 1;
  // With its weight, either end tells which way the line is read.
  const endLabel = ({ x, y }: WeightPoint = { x: 0, y: 0 }) => `${dateLabel(x)} • ${format(y)}`;
  return (
    <>
      <Svg width={width} height={height}>
        {goalY !== undefined && (
          <Line
            x1={across(left)}
            x2={across(right)}
            y1={goalY}
            y2={goalY}
            stroke={success}
            strokeWidth={2}
            strokeDasharray={[6, 6]}
          />
        )}
        {spots.length > 1 && (
          <Polyline
            points={spots.map(({ x, y }) => `${x.toFixed(1)},${y.toFixed(1)}`).join(' ')}
            fill="none"
            stroke={primary}
            strokeWidth={3}
            strokeLinejoin="round"
            strokeLinecap="round"
          />
        )}
        {spots.map(({ x, y }, index) => (
          <Circle
            // biome-ignore lint/suspicious/noArrayIndexKey: several weights may share an instant
            key={index}
            cx={x}
            cy={y}
            r={index === newest ? 5 : 3}
            fill={index === newest ? accent : primary}
            stroke={index === newest ? accentOutline(theme) : 'none'}
          />
        ))}
      </Svg>
      <ValueLabels
        newest={{ y: spots[newest]?.y ?? 0, text: format(points[newest]?.y ?? 0) }}
        goal={goal === undefined || goalY === undefined ? undefined : { y: goalY, text: format(goal) }}
      />
      <DateLabel atRight={rtl}>{endLabel(points[0])}</DateLabel>
      {points.length > 1 && <DateLabel atRight={!rtl}>{endLabel(points[newest])}</DateLabel>}
    </>
  );
}

type Mark = { readonly y: number; readonly text: string };

/** Level with what they name, but never on top of each other. */
function ValueLabels({ newest, goal }: { readonly newest: Mark; readonly goal: Mark | undefined }) {
  const { enlarged, rtl } = useDisplay();
  const { success } = useTheme();
  const { lineHeight } = textSize(LABEL_SIZE, enlarged);
  const [newestY, goalY] = goal ? apart(newest.y, goal.y, lineHeight) : [newest.y, 0];
  const at = (y: number) =>
    ({ position: 'absolute', [rtl ? 'left' : 'right']: 0, top: y - lineHeight / 2 }) as const;
  return (
    <>
      <Label subtle size={LABEL_SIZE} style={at(newestY)}>
        {newest.text}
      </Label>
      {goal && (
        <Label size={LABEL_SIZE} weight="semibold" color={success} style={at(goalY)}>
          {goal.text}
        </Label>
      )}
    </>
  );
}

/** At the right edge, or else at the left one. */
function DateLabel({ atRight, children }: { readonly atRight: boolean; readonly children: string }) {
  return (
    <Label
      subtle
      size={LABEL_SIZE}
      style={{ position: 'absolute', bottom: 0, [atRight ? 'right' : 'left']: 0 }}
    >
      {children}
    </Label>
  );
}

const LABEL_SIZE = 11;
