/** A value and its instant, in milliseconds. Trends run from the oldest to the newest. */
export type TrendPoint = { readonly x: number; readonly y: number };

export type Spot = { readonly x: number; readonly y: number };

/** Where a trend's points and the heights of its limits stand, in layout pixels. */
export type TrendGeometry = {
  readonly spots: readonly Spot[];
  readonly high: { readonly value: number; readonly y: number };
  readonly low: { readonly value: number; readonly y: number };
  /** The lower edge of the plot. */
  readonly bottom: number;
};

export function trendGeometry(
  points: readonly TrendPoint[],
  width: number,
  height: number,
  rtl: boolean,
): TrendGeometry {
  const values = points.map(({ y }) => y);
  const high = Math.max(...values);
  const low = Math.min(...values);
  // Equal values stand in the middle.
  const span = high - low || 1;
  const [top, bottom] = [high + ROOM_BEYOND * span, low - ROOM_BEYOND * span];
  const plotHeight = height - MARGIN.top - MARGIN.bottom;
  const heightOf = (value: number) => MARGIN.top + (1 - (value - bottom) / (top - bottom)) * plotHeight;

  const start = points[0]?.x ?? 0;
  const duration = Math.max(1, (points.at(-1)?.x ?? 0) - start);
  const spots = points.map(({ x, y }) => {
    const time = points.length === 1 ? 0.5 : (x - start) / duration;
    const across = MARGIN.side + time * Math.max(1, width - 2 * MARGIN.side);
    return { x: rtl ? width - across : across, y: heightOf(y) };
  });

  return {
    spots,
    high: { value: high, y: heightOf(high) },
    low: { value: low, y: heightOf(low) },
    bottom: MARGIN.top + plotHeight,
  };
}

/** The dates stand below the plot. */
const MARGIN = { top: 14, bottom: 26, side: 8 };

/** Room above the highest and below the lowest value, as a share of their distance. */
const ROOM_BEYOND = 0.15;
