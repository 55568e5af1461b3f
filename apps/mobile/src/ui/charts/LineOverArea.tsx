import { useId } from 'react';
import { Defs, LinearGradient, Path, Polyline, Stop } from 'react-native-svg';
import { useTheme } from '../theme/use-theme';
import type { Spot } from './trend-geometry';

export type LineOverAreaProps = {
  readonly spots: readonly Spot[];
  /** The lower edge of the area. */
  readonly bottom: number;
  /** Of the area's upper end; it fades downwards. */
  readonly opacity: number;
};

/** A line through all spots, on an area that fades out below it. Stands in an `Svg`. */
export function LineOverArea({ spots, bottom, opacity }: LineOverAreaProps) {
  const id = useId();
  const { primary } = useTheme();
  const first = spots[0];
  const last = spots.at(-1);
  if (!first || !last || spots.length < 2) return null;

  const line = spots.map(place).join(' ');
  const area = `M${place({ x: first.x, y: bottom })} L${line} ${place({ x: last.x, y: bottom })} Z`;
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={primary} stopOpacity={opacity} />
          <Stop offset="1" stopColor={primary} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={area} fill={`url(#${id})`} />
      <Polyline
        points={line}
        fill="none"
        stroke={primary}
        strokeWidth={3}
        strokeLinejoin="round"
        strokeLinecap="round"
      />
    </>
  );
}

const place = ({ x, y }: Spot) => `${x.toFixed(1)},${y.toFixed(1)}`;
